import { createBondIndexSeries } from './bond-index-series';
import type { Day } from './calendar';
import { createCompanySeries } from './company-series';
import { createFundSeries } from './fund-series';
import { createIndexSeries } from './index-series';
import type { AnySecurity } from './securities';

/** One trading day of a security: the codes of price metrics with their values, null where there is none. */
export interface PriceRow {
  day: Day;
  [code: string]: number | null;
}

/** The series last used; those of all securities would fill the memory. */
const cache = new Map<number, PriceRow[]>();
const MAX_CACHED = 24;

/** Every trading day of a security since its start, oldest first. */
export function getPriceSeries(security: AnySecurity): PriceRow[] {
  const rows = cache.get(security._id) ?? createSeries(security);
  // The one used last moves to the end.
  cache.delete(security._id);
  cache.set(security._id, rows);
  const [oldest] = cache.keys();
  if (oldest !== undefined && cache.size > MAX_CACHED) cache.delete(oldest);
  return rows;
}

function createSeries(security: AnySecurity): PriceRow[] {
  switch (security.stockType) {
    case 'company':
      return createCompanySeries(security);
    case 'fund':
      return createFundSeries(security, security.index && getPriceSeries(security.index));
    case 'bond_index':
      return createBondIndexSeries(security);
    default:
      return createIndexSeries(security);
  }
}
