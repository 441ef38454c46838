import type { ChartFsRecord } from '@/charts/core/types';
import { isNumber } from '@/charts/core/isNumber';
import type { PriceMetricsEvent, PriceMetricsRow } from '@/charts/getPriceMetricsChartConfig';
import type { Granularity } from '@/constants';
import { PRICE_METRICS_NAME, REPORT_TYPE } from '@/constants';
import { FsDateUtil } from '@/utils/FsDateUtil';
import { readPath } from '@/utils/readPath';
import type { StatisticsSummary } from '@/utils/seriesStatistics';

/** What the server says of an index or industry; lists are oldest first. */
export interface ValuationInfo {
  granularity: Granularity;
  granularities?: Granularity[] | null;
  priceMetricsList?: PriceMetricsRow[] | null;
  /** By metric and weighting. */
  allStatisticsData?: Record<string, Record<string, StatisticsSummary>> | null;
  priceMetricsInfluencesList?: PriceMetricsEvent[] | null;
  fsMetricsList?: ChartFsRecord[] | null;
}

/** Ends of years for the time axis of an index whose reports nobody dates. */
function createYearEnds(rows: readonly PriceMetricsRow[]): ChartFsRecord[] {
  const [first, last] = [rows[0], rows[rows.length - 1]];
  return first && last ? FsDateUtil.getMockFsList(first.date, last.date, [REPORT_TYPE.ANNUAL_REPORT]) : [];
}

/** One metric in one weighting, as its two charts show it; nothing when it has no value. */
export function readValuation(info: ValuationInfo, metric: string, weighting: string, isIndex: boolean) {
  const rows = info.priceMetricsList ?? [];
  const values = rows.map((row) => readPath(row, `${metric}.${weighting}`));
  if (!values.some(isNumber)) return undefined;
  const reports = info.fsMetricsList ?? [];
  // The distribution writes plain numbers: a yield of 2 % is 2.
  const factor = metric === PRICE_METRICS_NAME.DIVIDEND_YIELD_RATIO ? 100 : 1;
  return {
    metric,
    weighting,
    rows,
    statistics: info.allStatisticsData?.[metric]?.[weighting],
    events: (info.priceMetricsInfluencesList ?? []).filter(({ metricsName }) => metricsName === metric),
    reports: isIndex && !reports.length ? createYearEnds(rows) : reports,
    distribution: values.map((value) => (isNumber(value) ? value * factor : undefined)),
  };
}
