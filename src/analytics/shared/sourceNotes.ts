import { I18nMarker } from '@/i18n/translate';

import type { DataSource } from './DATA_SOURCES';
import { DATA_SOURCES } from './DATA_SOURCES';
import type { Note } from './Notes.vue';

export const fromSource = (source: DataSource): Note => ({ key: I18nMarker('Data from {source}.'), args: { source } });

export const FROM_MAINLAND_EXCHANGES: Note = {
  key: I18nMarker('Data from {source} & {otherSource}.'),
  args: { source: DATA_SOURCES.SZSE, otherSource: DATA_SOURCES.SSE },
};

export const FROM_HKEX = fromSource(DATA_SOURCES.HKEX);

export const FROM_HKEX_NEWS = fromSource(DATA_SOURCES.HKEX_NEWS);

export const BASED_ON_HKEX_NEWS: Note = {
  key: I18nMarker('®Basic data is from {source}.'),
  args: { source: DATA_SOURCES.HKEX_NEWS },
};

export const SETTLED_LATER: Note = {
  key: I18nMarker('Exchange data <strong>T+2</strong> settlement.'),
  isWarning: true,
};

export const MARGIN_RATIO_CHANGE: Note = {
  key: I18nMarker(
    'The change in the ratio of balance to market value is calculated by dividing the daily balance change by the cumulative market value on that day.',
  ),
};

export const EVERY_TWO_HOURS: Note = { key: I18nMarker('Data updated every two hours.') };

export const updatedDaily = (time: string): Note => ({
  key: I18nMarker('Updated every day on {time}.'),
  args: { time },
});
