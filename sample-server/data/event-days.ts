import type { Company } from './companies';
import { pickEventIndices, pickWildIndices } from './event-indices';
import type { PriceRow } from './PriceRow';
import { readRow } from './PriceTable';
import { getPriceTable } from './price-series';

const readDays = (company: Company, codes: readonly string[], pick: (length: number) => number[]): PriceRow[] => {
  const table = getPriceTable(company);
  return pick(table.length).map((index) => readRow(table, index, codes));
};

/** The trading days on which something happened, oldest first, with their price or what else is asked for. */
export const pickEventDays = (
  company: Company,
  kind: string,
  yearly: number,
  codes: readonly string[] = ['sp'],
): PriceRow[] => readDays(company, codes, (length) => pickEventIndices(company, kind, yearly, length));

export const getWildDays = (company: Company, codes: readonly string[]): PriceRow[] =>
  readDays(company, codes, (length) => pickWildIndices(company, length));
