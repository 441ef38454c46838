import { DATA_SOURCES } from '@/analytics/shared/DATA_SOURCES';
import type { Note } from '@/analytics/shared/Notes.vue';
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

import './macroTexts';

const from = (label: MessageKey, url: string): Note => ({
  key: I18nMarker('Data from {source}.'),
  args: { source: { label, url } },
});

const STATISTICS = { label: I18nMarker('Statistics of China'), url: 'https://data.stats.gov.cn' };
const CENTRAL_BANK = { label: I18nMarker("People's Bank of China"), url: 'http://www.pbc.gov.cn' };

/** Who publishes the series of a page. */
export const MACRO_SOURCES = {
  STATISTICS_OF_CHINA: from(STATISTICS.label, STATISTICS.url),
  CENTRAL_BANK_OF_CHINA: from(CENTRAL_BANK.label, CENTRAL_BANK.url),
  STATISTICS_AND_CENTRAL_BANK_OF_CHINA: {
    key: I18nMarker('Data from {source} & {otherSource}.'),
    args: { source: STATISTICS, otherSource: CENTRAL_BANK },
  },
  CSDS: from(DATA_SOURCES.CSDS.label, DATA_SOURCES.CSDS.url),
  CHINA_BOND: from(I18nMarker('China Bond'), 'https://yield.chinabond.com.cn'),
  NIFD: from(I18nMarker('NIFD'), 'http://www.nifd.cn'),
  FOREIGN_EXCHANGE_ADMINISTRATION: from(
    I18nMarker('State Administration of Foreign Exchange'),
    'https://www.safe.gov.cn',
  ),
  US_ECONOMIC_ANALYSIS: from(I18nMarker('U.S. Bureau of Economic Analysis'), 'https://www.bea.gov/data'),
  FEDERAL_RESERVE: from(I18nMarker('federal reserve'), 'https://www.federalreserve.gov'),
  FEDERAL_RESERVE_OF_ST_LOUIS: from(I18nMarker('Federal Reserve Bank of St. Louis'), 'https://fred.stlouisfed.org'),
  US_ENERGY_INFORMATION: from(I18nMarker('U.S. Energy Information Adminstration'), 'https://www.eia.gov'),
  WORLD_GOLD_COUNCIL: from(I18nMarker('World Gold Council'), 'https://www.gold.org'),
  LBMA: from(I18nMarker('LBMA'), 'https://www.lbma.org.uk'),
} satisfies Record<string, Note>;
