import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { splitDay } from './calendar';
import { countOwnShares } from './capital-history';
import type { Company } from './companies';
import { findRow, getLastRows } from './price-series';
import { createRandom, nextGaussian, round } from './random';

const FRIDAY = 5;
/** Older sales aren't on record. */
const KNOWN_DAYS = 3000;

interface ShortSales {
  trading: { day: Day; shares: number }[];
  /** Reported for the end of each week. */
  aggregated: { day: Day; shares: number; sharesToCapRation: number; sharesChange: number }[];
}

/** What the reported positions were worth. */
export const getShortPositions = (company: Company): { day: Day; amount: number }[] =>
  getShortSales(company).aggregated.map(({ day, shares }) => ({
    day,
    amount: Math.round(shares * Number(findRow(company, day, ['sp'])?.['sp'])),
  }));

/** What was sold short of a Hong Kong company, and the position that is left. */
export const getShortSales = memoize((company: Company): ShortSales => {
  if (company.market !== 'h') return { trading: [], aggregated: [] };
  const random = createRandom(`short sales ${company._id}`);
  const total = countOwnShares(company, Infinity);
  let [ratio, previous] = [0.008, 0];
  const sales: ShortSales = { trading: [], aggregated: [] };
  getLastRows(company, KNOWN_DAYS, ['tv']).forEach(({ day, tv }, index, rows) => {
    const age = rows.length - index;
    const isFriday = splitDay(day).weekday === FRIDAY;
    // Some days have no sales, also among those of the reports.
    const hasSales = random() > 0.06 && !(isFriday && age > 10 && age < 16);
    if (hasSales) sales.trading.push({ day, shares: Math.round((tv || 1e6) * (0.05 + random() * 0.22)) });
    if (!isFriday) return;
    ratio = Math.max(0.001, ratio + nextGaussian(random) * 0.0006 + (0.008 - ratio) * 0.02);
    // One report names no position at all.
    const shares = age > 30 && age < 36 ? 0 : Math.round(total * ratio);
    sales.aggregated.push({
      day,
      shares,
      sharesToCapRation: round(shares / total, 6),
      sharesChange: shares - previous,
    });
    previous = shares;
  });
  return sales;
});
