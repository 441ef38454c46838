import { getPriceSeries } from './price-series';
import type { AnySecurity } from './securities';
import { getValuation } from './valuation';
import type { Weighting } from './weightings';
import { weigh, WEIGHTED_CODES } from './weightings';

interface Query {
  granularity: string;
  metricsTypes?: Weighting[];
  leftMetricsNames: string[];
  rightMetricsNames: string[];
}

type Fields = Record<string, unknown>;

/** The valuation of an index or industry in one weighting, below whose code its values and statistics stand. */
export function getIiValuation(security: AnySecurity, { metricsTypes: [weighting = 'mcw'] = [], ...query }: Query) {
  const rows = getPriceSeries(security).map((row) => {
    const weighted = { ...row };
    for (const code of WEIGHTED_CODES) {
      const value = row[code];
      if (value != null) weighted[code] = weigh(security, code, value, weighting);
    }
    return weighted;
  });
  const { priceMetricsList, allStatisticsData, ...answer } = getValuation(security, rows, query);
  const nest = (record: Fields, codes: string[]): Fields => ({
    ...record,
    ...Object.fromEntries(
      codes.flatMap((code) => (record[code] == null ? [] : [[code, { [weighting]: record[code] }]])),
    ),
  });
  return {
    ...answer,
    priceMetricsList: (priceMetricsList as Fields[]).map((row) => ({
      ...nest(row, query.leftMetricsNames),
      statistics: nest(row['statistics'] as Fields, query.leftMetricsNames),
    })),
    allStatisticsData: nest(allStatisticsData as Fields, query.leftMetricsNames),
    // An index dates no reports.
    fsMetricsList: security.stockType === 'index' ? [] : answer['fsMetricsList'],
  };
}
