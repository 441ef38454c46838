/*
 * Picks one period for a group of series, by table for securities and by the item's own
 * granularity for the economy.
 */
import type { Granularity } from '@/constants';
import { FS_TABLE_NAME, GRANULARITY } from '@/constants';

import type { CompareItem } from './items/CompareItem';
import { MacroCompareItem } from './items/MacroCompareItem';
import { StockCompareItem } from './items/StockCompareItem';

const { DAY, WEEK, MONTH, QUARTER, YEAR } = GRANULARITY;

/** The finest period of some series; securities decide before the economy does. */
export function getDataGranularity(items: readonly CompareItem[]): Granularity {
  const stocks = items.filter((item) => item instanceof StockCompareItem);
  if (stocks.length) {
    return stocks.some(({ tableName }) => tableName === FS_TABLE_NAME.PRICE_METRICS) ? DAY : QUARTER;
  }
  const granularities = items.map((item) => (item instanceof MacroCompareItem ? item.granularity : undefined));
  // The list runs from fine to coarse, so monthly and yearly series give MONTH. Formulas add no
  // period; with nothing else, DAY remains.
  return [DAY, WEEK, MONTH, QUARTER, YEAR].find((granularity) => granularities.includes(granularity)) ?? DAY;
}
