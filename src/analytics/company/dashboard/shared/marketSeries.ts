import { indexLine } from '@/analytics/shared/indexLine';
import { iiApi } from '@/api/iiApi';
import type { Fields } from '@/api/requestFields';
import { stockApi } from '@/api/stockApi';
import type { ChartDataPoint, ChartDataset } from '@/charts/core/types';
import { DISPLAY_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import { SortedListUtil } from '@/utils/SortedListUtil';

/** A day of the index behind a market's figures. */
export type IndexPrice = { date: Date; cp?: number | null; mc?: number | null };

/** Asks for an index: its record, and its course between two dates. */
export const askIndex = (stockId: number, filter: Fields<'startDate' | 'endDate' | 'metricsNames' | 'dateFlag'>) =>
  [stockApi.getStockById(stockId), iiApi.getPriceMetricsList({ ...filter, stockIds: [stockId] })] as const;

/** The last price at or before a day: figures are also published on days without trading. */
export const findPrice = (prices: readonly IndexPrice[], date: Date): IndexPrice | undefined =>
  SortedListUtil.getLteItemFromSortedList<IndexPrice, { date: Date }>(prices, 'asc', { date }, ({ date: day }) => day);

/** The name of a series of money: the legend says the currency, too. */
export const nameAmounts = (label: MessageKey, currency: string): Pick<ChartDataset, 'label' | 'displayLabel'> => ({
  label: `${$t(label)} (${$t(currency)})`,
  displayLabel: $t(label),
});

export const toPoints = <T extends { date: Date }>(
  records: readonly T[],
  getValue: (record: T) => number | null | undefined,
  currency?: string,
): ChartDataPoint[] => records.map((record) => ({ x: record.date, y: getValue(record), currency }));

/** The market cap of an index, where a chart compares amounts with it. */
export const marketCapLine = (name: string, prices: readonly IndexPrice[], currency: string): ChartDataset => ({
  ...indexLine(name, []),
  label: `${name}-${$t('Market Cap')} (${$t(currency)})`,
  displayLabel: `${name}-${$t('Market Cap')}`,
  displayType: DISPLAY_TYPE.NUMBER_LARGE,
  data: toPoints(prices, ({ mc }) => mc, currency),
});
