import type { Company } from './companies';
import type { PriceRow } from './PriceRow';
import { getPriceSeries } from './price-series';
import { createRandom } from './random';

const YEAR_DAYS = 250;

/** Companies with exactly so many events of each kind in the last year: the ends of a list's pages. */
const LAST_YEAR_COUNTS: Partial<Record<string, number>> = { '698000': 0, '698002': 20, '698004': 45, '698006': 51 };

const cache = new Map<string, unknown>();

/** What was made once for a company: its days come from a long series. */
export function remember<T>(company: Company, kind: string, create: () => T[]): T[] {
  const key = `${kind} ${company._id}`;
  if (!cache.has(key)) cache.set(key, create());
  return cache.get(key) as T[];
}

/** The trading days on which something happened, oldest first: about so many a year, and the last one not long ago. */
export function pickEventDays(company: Company, kind: string, yearly: number): PriceRow[] {
  const rows = getPriceSeries(company);
  const random = createRandom(`${kind} ${company._id}`);
  const fixed = LAST_YEAR_COUNTS[company.stockCode];
  const firstOfLastYear = fixed === undefined ? rows.length : rows.length - YEAR_DAYS - 12;
  const lately = rows.length - 6 - Math.floor(random() * 20);
  const picked = rows.filter(
    (_, index) => (random() < yearly / YEAR_DAYS || index === lately) && index < firstOfLastYear,
  );
  if (!fixed) return picked;
  const step = YEAR_DAYS / fixed;
  return [
    ...picked,
    ...rows
      .slice(-YEAR_DAYS + 4)
      .filter((_, index) => Math.floor(index / step) !== Math.floor((index - 1) / step))
      .slice(0, fixed),
  ];
}
