import { memoize } from 'es-toolkit';

import { getToday, splitDay } from './calendar';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { readValue } from './PriceTable';
import { getPriceTable } from './price-series';
import type { QuarterReport } from './reports';
import { getReportDays } from './reports';

/** The sums of what the members of an index or industry report: those that its valuation is worked out from. */
export const getCollectionReports = memoize((collection: StockIndex | Industry): QuarterReport[] => {
  const table = getPriceTable(collection);
  return getReportDays(splitDay(collection.startDay).year, getToday()).flatMap(
    ({ day, publishDay, quarter, year }): QuarterReport[] => {
      const index = table.findIndex(day);
      if (index < 0) return [];
      const read = (code: string) => Number(readValue(table, code, index));
      const profit = read('mc') / read('pe_ttm') / 4;
      const revenue = read('mc') / read('ps_ttm') / 4;
      const equity = read('mc') / read('pb');
      /** Good and bad times follow one another. */
      const wave = Math.sin((year * 4 + quarter) / 7 + collection._id);
      return [
        {
          day,
          publishDay,
          quarter,
          year,
          revenue: Math.round(revenue),
          operatingCost: Math.round(revenue * (0.72 + wave * 0.015)),
          profit: Math.round(profit),
          deductedProfit: Math.round(profit * 0.93),
          operatingCash: Math.round(profit * 1.25),
          assets: Math.round(equity * (2.3 + wave * 0.08)),
          equity: Math.round(equity),
          goodwill: Math.round(equity * 0.05),
          currency: collection.currency,
          exchangeRate: 1,
          dividend: quarter === 4 ? Math.round(read('mc') * read('dyr')) : 0,
        },
      ];
    },
  );
});
