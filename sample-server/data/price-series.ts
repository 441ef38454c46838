import { memoize } from 'es-toolkit';

import { createBondIndexTable } from './bond-index-series';
import type { Day } from './calendar';
import { getCompanyTable } from './company-series';
import { createFundTable } from './fund-series';
import { createIndexTable } from './index-series';
import type { PriceRow } from './PriceRow';
import type { PriceTable } from './PriceTable';
import { readRow } from './PriceTable';
import type { AnySecurity } from './securities';

/** The trading days of a security for who needs few of their values. */
export const getPriceTable: (security: AnySecurity) => PriceTable = memoize(createTable);

function createTable(security: AnySecurity): PriceTable {
  switch (security.stockType) {
    case 'company':
      return getCompanyTable(security);
    case 'fund':
      return createFundTable(security, security.index && getPriceTable(security.index));
    case 'bond_index':
      return createBondIndexTable(security, (company) => getLastRow(company)?.['sp'] ?? 0);
    default:
      return createIndexTable(security);
  }
}

/** The newest trading day up to a day, with the values of some codes or with all. */
export function findRow(security: AnySecurity, day: Day, codes?: readonly string[]): PriceRow | undefined {
  const table = getPriceTable(security);
  const index = table.findIndex(day);
  return index < 0 ? undefined : readRow(table, index, codes);
}

/** The newest trading days, oldest first. */
export function getLastRows(security: AnySecurity, count: number, codes?: readonly string[]): PriceRow[] {
  const table = getPriceTable(security);
  const first = Math.max(0, table.length - count);
  return Array.from({ length: table.length - first }, (_, index) => readRow(table, first + index, codes));
}

/** The newest trading day with all its values. */
export const getLastRow = memoize((security: AnySecurity): PriceRow | undefined => getLastRows(security, 1)[0]);
