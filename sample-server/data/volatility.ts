import type { Day } from './calendar';
import { readWireDate } from './calendar';
import { getPriceSeries } from './price-series';
import type { AnySecurity } from './securities';
import { findLastIndex, getVolatility } from './series';

const PRICE_CODES = { company: 'zov_fc_rights', fund: 'zov_nv_fc', index: 'cp', industry: 'cp', bond_index: 'ip' };

interface VolatilityBody {
  startDate?: unknown;
  endDate?: unknown;
  daysSpan?: number;
}

/** For each trading day the volatility of the days up to it. */
export function getVolatilities(
  security: AnySecurity,
  { startDate, endDate, daysSpan = 20 }: VolatilityBody,
): { day: Day; value: number }[] {
  const rows = getPriceSeries(security);
  const code = PRICE_CODES[security.stockType];
  const first = findLastIndex(rows, (readWireDate(startDate, security.areaCode) ?? 0) - 1) + 1;
  const end = findLastIndex(rows, readWireDate(endDate, security.areaCode) ?? Infinity) + 1;
  return rows.slice(first, end).flatMap(({ day }, offset) => {
    const window = rows.slice(Math.max(0, first + offset - daysSpan), first + offset + 1);
    const value = window.length > daysSpan ? getVolatility(window.map((row) => Number(row[code]))) : null;
    return value === null ? [] : [{ day, value }];
  });
}
