import { MobileChartService } from '@/charts/core/MobileChartService';
import type { AreaCode } from '@/constants';
import { createYearCounter } from '@/utils/createYearCounter';

import type { Benchmark, FundRecord, IndexMetricsName, IndexRecord } from './fittingRecords';

interface Point {
  x: Date;
  y: number;
}

interface DifferencePoint extends Point {
  relativeFundNetValue: number;
  relativeClosePoint: number;
}

export interface FittingSeries {
  /** The first day that both have. */
  start?: Date;
  fund: Point[];
  benchmark: Point[];
  difference: DifferencePoint[];
}

/** A bond index has close points under a name of its own. */
const getPoint = (record: IndexRecord, metricsName: IndexMetricsName): number | null | undefined =>
  record[metricsName] || (metricsName === 'cp' ? record.ip : undefined);

function getRelativePoints<T extends { date: Date }>(
  records: readonly T[],
  start: Date | undefined,
  getValue: (record: T) => number,
): Point[] {
  return MobileChartService.getRelativeData(records, {
    relativeX: start,
    xIteratee: ({ date }) => date,
    yIteratee: getValue,
  })
    .map(({ x, y }) => ({ x: x as Date, y }))
    .filter(({ y }) => Number.isFinite(y));
}

/** How a fund, its benchmark and the way between them developed since their first common day. */
export function getFittingSeries(
  fundList: readonly FundRecord[],
  indexList: readonly IndexRecord[],
  metricsName: IndexMetricsName,
  { indexWeight, indexFloatingRatio }: Benchmark,
  areaCode: AreaCode,
): FittingSeries {
  // Days without the series shown would count as a loss of everything.
  const indexDays = indexList.filter((record) => getPoint(record, metricsName));
  const start = MobileChartService.getCommonStartDate([fundList, indexDays]);
  const fund = getRelativePoints(fundList, start, ({ zov_nv_fc }) => Number(zov_nv_fc ?? NaN));
  const countYears = start ? createYearCounter(start, areaCode) : () => 0;
  const benchmark = getRelativePoints(indexDays, start, (record) => Number(getPoint(record, metricsName))).map(
    ({ x, y }) => ({ x, y: indexWeight * y + indexFloatingRatio * countYears(x) }),
  );
  const fundByTime = new Map(fund.map(({ x, y }) => [x.getTime(), y]));
  const difference = benchmark.flatMap(({ x, y }): DifferencePoint[] => {
    const own = fundByTime.get(x.getTime());
    if (own === undefined) return [];
    return [{ x, y: (1 + own) / (1 + y) - 1, relativeFundNetValue: own, relativeClosePoint: y }];
  });
  return { start, fund, benchmark, difference };
}
