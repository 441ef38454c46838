import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { addMonths } from './calendar';
import { getConstituents } from './constituents';
import { readValue } from './PriceTable';
import { getPriceTable } from './price-series';
import { createRandom, round } from './random';
import { weigh, WEIGHTED_CODES } from './series';
import { toPriceMetrics, toTableStock } from './stock-records';
import { MixMetricsListUtil } from '@/tables/MixMetricsListUtil';

type Weighting = Parameters<typeof weigh>[2];

const METRICS = ['pe_ttm', 'pb', 'ps_ttm'];

interface Standing {
  value: number;
  /** Part of the window's days that were as cheap or cheaper. */
  position: number;
}

const standings = new Map<string, Record<string, Standing>>();

/** Latest ratios of an index with their places in a window such as "y10". */
function getStandings(security: StockIndex | Industry, window: string): Record<string, Standing> {
  const key = `${security._id} ${window}`;
  const known = standings.get(key);
  if (known) return known;
  const table = getPriceTable(security);
  const last = table.length - 1;
  const years = Number(window.slice(1));
  const start = years ? table.findIndex(addMonths(table.getDay(last), -12 * years)) + 1 : 0;
  const values = METRICS.map((code) => readValue(table, code, last) ?? 0);
  const counts = METRICS.map(() => 0);
  for (let index = start; index <= last; index++) {
    METRICS.forEach((code, place) => {
      if ((readValue(table, code, index) ?? 0) <= (values[place] as number)) (counts[place] as number)++;
    });
  }
  const created = Object.fromEntries(
    METRICS.map((code, place) => [
      code,
      { value: values[place] as number, position: round((counts[place] as number) / (last + 1 - start)) },
    ]),
  );
  standings.set(key, created);
  return created;
}

/** ROE of an index at the report dates that a table shows. */
function getReturnsOnEquity({ _id, source }: StockIndex | Industry): Record<string, number> {
  const random = createRandom(`roe ${_id}`);
  const level = 0.04 + random() * 0.16;
  return Object.fromEntries(
    MixMetricsListUtil.getFsMetricsDates(source).map((date) => [date, round(level * (0.9 + random() * 0.2))]),
  );
}

/** An index or industry with its latest valuation, as the tables across all of them read it. */
export function createIiMixedRow(security: StockIndex | Industry, window: string, weighting: Weighting) {
  const latest = toPriceMetrics(security);
  const statistics = Object.entries(getStandings(security, window)).map(([code, { value, position }]) => [
    code,
    { [window]: { [weighting]: { cv: { value: weigh(code, value, weighting) }, cvpos: { value: position } } } },
  ]);
  const getMain = (code: string): unknown => {
    const value = latest[code];
    return WEIGHTED_CODES.includes(code) ? (value as { mcw?: number } | undefined)?.mcw : value;
  };
  return {
    stockId: security._id,
    stock: { ...toTableStock(security), stocksNum: getConstituents(security).length },
    pm: { date: latest['date'], dyr: getMain('dyr'), mc: latest['mc'], statistics: Object.fromEntries(statistics) },
    fsm: { mcw: { m: { roe: { t: getReturnsOnEquity(security) } } } },
  };
}
