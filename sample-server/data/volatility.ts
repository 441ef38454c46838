import type { Day } from './calendar';
import { readWireDate } from './calendar';
import { readRows } from './PriceTable';
import { getPriceTable } from './price-series';
import type { AnySecurity } from './securities';
import { getVolatility } from './series';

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
  const code = PRICE_CODES[security.stockType];
  const start = readWireDate(startDate, security.areaCode) ?? 0;
  const rows = readRows(getPriceTable(security), [code], { endDate }, security.areaCode);
  return rows.flatMap(({ day }, index) => {
    if (day < start || index < daysSpan) return [];
    const value = getVolatility(rows.slice(index - daysSpan, index + 1).map((row) => Number(row[code])));
    return value === null ? [] : [{ day, value }];
  });
}
