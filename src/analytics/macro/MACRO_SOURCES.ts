import type { DataSource } from '@/analytics/shared/DATA_SOURCES';
import type { Note } from '@/analytics/shared/Notes.vue';
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

const from = (label: MessageKey, url: string): Note => {
  const source: DataSource = { label, url };
  return { key: I18nMarker('Data from {source}.'), args: { source } };
};

/** Who publishes the series of a page. */
export const MACRO_SOURCES = {
  STATISTICS_OF_CHINA: from(I18nMarker('Statistics of China'), 'https://data.stats.gov.cn'),
  US_ECONOMIC_ANALYSIS: from(I18nMarker('U.S. Bureau of Economic Analysis'), 'https://www.bea.gov/data'),
};
