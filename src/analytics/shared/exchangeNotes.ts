import type { MarketType } from '@/constants';
import { MARKET_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

import { DATA_SOURCES } from './DATA_SOURCES';
import type { Note } from './Notes.vue';
import './sharedTexts';

/** Both mainland exchanges publish them; how often we look says the second line. */
export const getMainlandNotes = (update: MessageKey, args?: Note['args']): Note[] => [
  {
    key: I18nMarker('Data from {source} & {otherSource}.'),
    args: { source: DATA_SOURCES.SZSE, otherSource: DATA_SOURCES.SSE },
  },
  { key: update, args },
];

export function getAnnouncementNotes(market: MarketType | string | undefined): Note[] {
  if (market === MARKET_TYPE.A || market === MARKET_TYPE.B) {
    return getMainlandNotes(I18nMarker('Data updated every two hours.'));
  }
  if (market !== MARKET_TYPE.H) return [];
  return [
    { key: I18nMarker('Data from {source}.'), args: { source: DATA_SOURCES.HKEX_NEWS } },
    { key: I18nMarker('Data updated every hour.') },
  ];
}
