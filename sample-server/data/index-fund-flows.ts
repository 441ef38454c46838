import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { funds, isListed } from './funds';
import type { StockIndex } from './indices';
import { createRateReader } from './market-series';
import type { PriceTable } from './PriceTable';
import { readValue } from './PriceTable';
import { getPriceTable } from './price-series';

/** What the codes of an index are called in the series of its funds. */
const FUND_CODES = { fet_as_ma: 'et_as', fet_snif_ma: 'et_snif' };

/** The days of an index with what its exchange-traded funds hold, and what came into them, in the index's currency. */
export const withFundFlows = memoize((index: StockIndex): PriceTable => {
  const table = getPriceTable(index);
  const tables = funds.filter((fund) => fund.index === index && isListed(fund)).map(getPriceTable);
  const getRate = createRateReader('CNY', index.currency);
  const add = (code: string) => {
    const sums: (number | null)[] = [];
    return (place: number) => {
      const day = table.getDay(place);
      return (sums[place] ??= sumUp(tables, code, day, getRate(day)));
    };
  };
  const flows = Object.entries(FUND_CODES).map(([code, fundCode]) => [code, add(fundCode)] as const);
  return { ...table, columns: { ...table.columns, ...Object.fromEntries(flows) } };
});

/** Nothing on a day without any fund. */
function sumUp(tables: PriceTable[], code: string, day: Day, rate: number): number | null {
  let sum: number | null = null;
  for (const table of tables) {
    const index = table.findIndex(day);
    if (index >= 0 && table.getDay(index) === day) sum = (sum ?? 0) + Number(readValue(table, code, index));
  }
  return sum === null ? null : Math.round(sum * rate);
}
