import type { AnySecurity } from './securities';
import { getValuation } from './valuation';
import type { Weighting } from './weightings';

interface Query {
  granularity: string;
  metricsTypes?: Weighting[];
  leftMetricsNames: string[];
  rightMetricsNames: string[];
}

type Fields = Record<string, unknown>;

/** The valuation of an index or industry in one weighting, below whose code its values and statistics stand. */
export function getIiValuation(security: AnySecurity, { metricsTypes: [weighting = 'mcw'] = [], ...query }: Query) {
  const { priceMetricsList, allStatisticsData, ...answer } = getValuation(security, query, weighting);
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
