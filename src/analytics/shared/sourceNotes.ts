import { DATA_SOURCES } from './DATA_SOURCES';
import type { Note } from './Notes.vue';

export const FROM_MAINLAND_EXCHANGES: Note = {
  key: 'Data from {source} & {otherSource}.',
  args: { source: DATA_SOURCES.SZSE, otherSource: DATA_SOURCES.SSE },
};

export const FROM_HKEX: Note = { key: 'Data from {source}.', args: { source: DATA_SOURCES.HKEX } };

export const SETTLED_LATER: Note = { key: 'Exchange data <strong>T+2</strong> settlement.', isWarning: true };

export const MARGIN_RATIO_CHANGE: Note = {
  key: 'The change in the ratio of balance to market value is calculated by dividing the daily balance change by the cumulative market value on that day.',
};

export const updatedDaily = (time: string): Note => ({ key: 'Updated every day on {time}.', args: { time } });
