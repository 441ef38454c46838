import { createBondIndexSeries } from './bond-index-series';
import { createCompanySeries } from './company-series';
import { createFundSeries } from './fund-series';
import { createIndexSeries } from './index-series';
import type { PriceRow } from './PriceRow';
import type { AnySecurity } from './securities';

/** The series last used; those of all securities would fill the memory. */
const cache = new Map<number, PriceRow[]>();
const MAX_CACHED = 24;

/** The newest trading days of all. */
const lastRows = new Map<number, PriceRow | undefined>();

/** Every trading day of a security since its start, oldest first. */
export function getPriceSeries(security: AnySecurity): PriceRow[] {
  const rows = cache.get(security._id) ?? createSeries(security);
  // The one used last moves to the end.
  cache.delete(security._id);
  cache.set(security._id, rows);
  lastRows.set(security._id, rows[rows.length - 1]);
  const [oldest] = cache.keys();
  if (oldest !== undefined && cache.size > MAX_CACHED) cache.delete(oldest);
  return rows;
}

/** The same for who needs it once: it isn't kept. */
export function readPriceSeries(security: AnySecurity): PriceRow[] {
  const rows = cache.get(security._id) ?? createSeries(security);
  lastRows.set(security._id, rows[rows.length - 1]);
  return rows;
}

/** The newest trading day, without the series once it is known. */
export function getLastRow(security: AnySecurity): PriceRow | undefined {
  if (!lastRows.has(security._id)) readPriceSeries(security);
  return lastRows.get(security._id);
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
