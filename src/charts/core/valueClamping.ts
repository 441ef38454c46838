import { STATISTICS_ORDER } from '@/constants';
import type { StatisticsSummary } from '@/utils/seriesStatistics';
import { StatisticsUtil } from '@/utils/StatisticsUtil';

import { isNumber } from './isNumber';

type Value = number | null | undefined;
type Sample = readonly Value[] | readonly (readonly Value[])[];

interface PriceMetricsDisplay {
  displayData: Value[];
  statisticData: StatisticsSummary;
  maxDisplayVal: number;
  maxNegativeDisplayVal: number;
  maxIndexes: number[];
  negativeIndexes: number[];
}

interface FsMetricsDisplay {
  displayData: Value[];
  maxDisplayVal: number;
  minDisplayVal: number;
  negativeIndexes: number[];
}

const PRICE_HEADROOM = 1.02;
const LOSS_LEVEL = 1.05;
const FEW_VALUES = 8;
const FS_FACTOR = 6.4;
const FS_MARGIN = 0.16;

const flatten = (sample: Sample): Value[] => (sample as readonly Value[]).flat();

const findIndexes = (values: readonly Value[], test: (value: number) => boolean): number[] =>
  values.flatMap((value, index) => (isNumber(value) && test(value) ? [index] : []));

/** Draws outliers of a valuation ratio at the top, and losses above them: they are dearer than any positive ratio. */
export function parsePriceMetricsData(values: readonly Value[], sample: Sample = values): PriceMetricsDisplay {
  const known = flatten(sample).filter(isNumber);
  const statisticData = StatisticsUtil.getAnalyizedStatisticData(known, STATISTICS_ORDER.NEGATIVE_LARGER);
  const { maxrv = NaN, maxpv = Infinity, maxv = NaN } = statisticData;
  const maxDisplayVal = Math.min(PRICE_HEADROOM * maxrv, maxpv) || maxv;
  const maxNegativeDisplayVal = LOSS_LEVEL * maxDisplayVal;
  // Without a positive value there is no top to clamp at.
  const isClamped = known.some((value) => value > 0);
  const maxIndexes = isClamped ? findIndexes(values, (value) => value > maxDisplayVal) : [];
  const negativeIndexes = isClamped ? findIndexes(values, (value) => value < 0) : [];
  const displayData = [...values];
  for (const index of maxIndexes) displayData[index] = maxDisplayVal;
  for (const index of negativeIndexes) displayData[index] = maxNegativeDisplayVal;
  return { displayData, statisticData, maxDisplayVal, maxNegativeDisplayVal, maxIndexes, negativeIndexes };
}

function getFsBounds(sample: readonly Value[]): [min: number, max: number] {
  const sorted = sample.filter(isNumber).sort((a, b) => a - b);
  const getEnds = (list: readonly number[]) => [list[0], list[list.length - 1]] as [number, number];
  if (sample.length <= FEW_VALUES) return getEnds(sorted);
  const { leftData, removedData } = StatisticsUtil.getInterquartileRangeResultBySortedData(
    sorted.filter((value) => value !== 0),
    FS_FACTOR,
  );
  let [low, high] = leftData.length ? getEnds(leftData) : [0, 0];
  if (sorted.includes(0)) [low, high] = [Math.min(low, 0), Math.max(high, 0)];
  const margin = (high - low) * FS_MARGIN;
  const isPositive = low > 0 && removedData.length > 0 && removedData.every((value) => value >= 0);
  return [isPositive ? Math.max(low - margin, 0) : low - margin, high + margin];
}

/** Draws far outliers of a statement metric at the edge of what is usual. */
export function parseFsMetricsData(values: readonly Value[], sample: Sample = values): FsMetricsDisplay {
  const [minDisplayVal, maxDisplayVal] = getFsBounds(flatten(sample));
  return {
    displayData: values.map((value) => {
      if (!isNumber(value)) return value;
      return value > maxDisplayVal ? maxDisplayVal : value < minDisplayVal ? minDisplayVal : value;
    }),
    maxDisplayVal,
    minDisplayVal,
    negativeIndexes: findIndexes(values, (value) => value < 0),
  };
}
