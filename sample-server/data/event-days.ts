import type { Company } from './companies';
import { pickEventIndices, pickWildIndices } from './event-indices';
import type { PriceRow } from './PriceRow';
import { readRow } from './PriceTable';
import { getPriceTable } from './price-series';

const cache = new Map<string, unknown>();

/** What was made once for a company: its days come from a long series. */
export function remember<T>(company: Company, kind: string, create: () => T[]): T[] {
  const key = `${kind} ${company._id}`;
  if (!cache.has(key)) cache.set(key, create());
  return cache.get(key) as T[];
}

/** What events tell of their trading day. */
const TRADE_CODES = ['sp', 'spc', 'spa', 'tv', 'ta'];

const readDays = (company: Company, pick: (length: number) => number[]): PriceRow[] => {
  const table = getPriceTable(company);
  return pick(table.length).map((index) => readRow(table, index, TRADE_CODES));
};

/** The trading days on which something happened, oldest first. */
export const pickEventDays = (company: Company, kind: string, yearly: number): PriceRow[] =>
  readDays(company, (length) => pickEventIndices(company, kind, yearly, length));

export const getWildDays = (company: Company): PriceRow[] =>
  readDays(company, (length) => pickWildIndices(company, length));
