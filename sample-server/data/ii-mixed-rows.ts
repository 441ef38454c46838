import { memoize } from 'es-toolkit';

import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { toWireDate } from './calendar';
import { getLastRows } from './price-series';
import { getStatementRows } from './statement-rows';
import { toTableStock } from './stock-records';
import { getSpanStatistics } from './valuation';
import type { Weighting } from './weightings';
import { weigh } from './weightings';
import { MixMetricsListUtil } from '@/tables/MixMetricsListUtil';

const METRICS = ['pe_ttm', 'pb', 'ps_ttm'];

/** Latest ratios of an index with their places in a window such as "y10". */
const getStandings = memoize((window: string) =>
  memoize((security: StockIndex | Industry) => getSpanStatistics(security, window, METRICS)),
);

/** ROE of an index at the report dates that a table shows. */
function getReturnsOnEquity(security: StockIndex | Industry): Record<string, number> {
  const entries = MixMetricsListUtil.getFsMetricsDates(security.source).flatMap((date) => {
    const query = { startDate: date, endDate: date, granularities: ['q' as const], metricsNames: ['m.roe'] };
    const value = getStatementRows(security, query)[0]?.values.q?.['m']?.['roe']?.['t'];
    return value === undefined ? [] : [[date, value]];
  });
  return Object.fromEntries(entries);
}

/** An index or industry with its latest valuation, as the tables across all of them read it. */
export function createIiMixedRow(security: StockIndex | Industry, window: string, weighting: Weighting) {
  const [latest] = getLastRows(security, 1, ['dyr', 'mc']);
  const statistics = Object.entries(getStandings(window)(security)).map(([code, { cv = 0, cvpos } = {}]) => [
    code,
    { [window]: { [weighting]: { cv: { value: weigh(security, code, cv, weighting) }, cvpos: { value: cvpos } } } },
  ]);
  return {
    stockId: security._id,
    stock: toTableStock(security),
    pm: {
      ...(latest && { date: toWireDate(latest.day, security.areaCode), dyr: latest['dyr'], mc: latest['mc'] }),
      statistics: Object.fromEntries(statistics),
    },
    fsm: { mcw: { m: { roe: { t: getReturnsOnEquity(security) } } } },
  };
}
