import type { Day } from './calendar';
import { addMonths, readWireDate } from './calendar';
import { readRows } from './PriceTable';
import { getPriceTable } from './price-series';
import type { AnySecurity } from './securities';
import { round } from './random';

const PERIOD_MONTHS: Record<string, number> = { m: 1, q: 3, hy: 6, y1: 12, y3: 36, y5: 60 };
const CODES: Partial<Record<string, string>> = { fund: 'zov_nv_fc', bond_index: 'ip' };

interface DrawdownBody {
  startDate?: unknown;
  endDate?: unknown;
  granularity?: string;
  metricsName?: string;
}

interface Drawdown {
  day: Day;
  /** How far the price stands below its highest value of the period, which it had on `startDay`. */
  value: number;
  startDay: Day;
}

export function getDrawdowns(security: AnySecurity, body: DrawdownBody): Drawdown[] {
  const code = CODES[security.stockType] ?? body.metricsName ?? 'cp';
  const months = PERIOD_MONTHS[body.granularity ?? 'y1'];
  const start = readWireDate(body.startDate, security.areaCode) ?? 0;
  /** Candidates for the highest value, falling: each is the highest once those before it have left the period. */
  const peaks: { day: Day; price: number }[] = [];
  const drawdowns: Drawdown[] = [];
  for (const row of readRows(getPriceTable(security), [code], { endDate: body.endDate }, security.areaCode)) {
    const { day } = row;
    const price = row[code];
    if (price == null) continue;
    while ((peaks[peaks.length - 1]?.price ?? Infinity) <= price) peaks.pop();
    peaks.push({ day, price });
    if (day < start) continue;
    const first = months ? addMonths(day, -months) : 0;
    while ((peaks[0]?.day ?? day) < first) peaks.shift();
    const peak = peaks[0] ?? { day, price };
    drawdowns.push({ day, value: round(price / peak.price - 1, 6), startDay: peak.day });
  }
  return drawdowns;
}
