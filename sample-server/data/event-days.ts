import type { Company } from './companies';
import type { PriceRow } from './PriceRow';
import { readRow } from './PriceTable';
import { getPriceTable } from './price-series';
import { createRandom } from './random';

const YEAR_DAYS = 250;
/** What happened before isn't on record. */
const KNOWN_YEARS = 12;

/** Companies with exactly so many events of each kind in the last year: the ends of a list's pages. */
const LAST_YEAR_COUNTS: Partial<Record<string, number>> = { '698000': 0, '698002': 20, '698004': 45, '698006': 51 };

const cache = new Map<string, unknown>();

/** What was made once for a company: its days come from a long series. */
export function remember<T>(company: Company, kind: string, create: () => T[]): T[] {
  const key = `${kind} ${company._id}`;
  if (!cache.has(key)) cache.set(key, create());
  return cache.get(key) as T[];
}

/** What events tell of their trading day. */
const TRADE_CODES = ['sp', 'spc', 'spa', 'tv', 'ta'];

/** The trading days on which something happened, oldest first: about so many a year, and the last one not long ago. */
export function pickEventDays(company: Company, kind: string, yearly: number): PriceRow[] {
  const table = getPriceTable(company);
  const random = createRandom(`${kind} ${company._id}`);
  const fixed = LAST_YEAR_COUNTS[company.stockCode];
  const end = fixed === undefined ? table.length : table.length - YEAR_DAYS - 12;
  const lately = table.length - 6 - Math.floor(random() * 20);
  const picked: number[] = [];
  for (let index = Math.max(0, table.length - KNOWN_YEARS * YEAR_DAYS); index < end; index++) {
    if (random() < yearly / YEAR_DAYS || index === lately) picked.push(index);
  }
  for (let place = 0; place < (fixed ?? 0); place++) {
    picked.push(table.length - YEAR_DAYS + 4 + Math.floor((place * (YEAR_DAYS - 10)) / (fixed ?? 1)));
  }
  return picked.map((index) => readRow(table, index, TRADE_CODES));
}
