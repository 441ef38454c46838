import { DATA_SOURCES } from './DATA_SOURCES';
import type { Note } from './Notes.vue';

export const FROM_MAINLAND_EXCHANGES: Note = {
  key: 'Data from {source} & {otherSource}.',
  args: { source: DATA_SOURCES.SZSE, otherSource: DATA_SOURCES.SSE },
};

export const updatedDaily = (time: string): Note => ({ key: 'Updated every day on {time}.', args: { time } });
