import { formatData } from '@/format/formatData';
import { StatisticsUtil } from '@/utils/StatisticsUtil';

interface Bar {
  label: string;
  range: [lower: number, upper: number];
  /** The share of all values that fall into the range. */
  value: number;
}

interface Distribution {
  bars: Bar[];
  /** The bar of the latest value. */
  latestIndex: number;
}

const OUTLIER_FACTOR = 2.8;

const cut = (value: number): number => Math.floor(value * 100) / 100;
const format = (value: number): string => formatData(value, { formatter: '0.00' });
const getLast = <T>(list: readonly T[]): T => list[list.length - 1] as T;

/** Splits the kept values from outliers; ratios at or below zero count as outliers among positive ones. */
function splitOutliers(values: readonly number[]): { kept: number[]; removed: number[] } {
  const { leftData, removedData } = StatisticsUtil.getInterquartileRangeResult(values, OUTLIER_FACTOR);
  const firstPositive = leftData.findIndex((value) => value > 0);
  const start = Math.max(firstPositive, 0);
  const removed = [...removedData, ...leftData.slice(0, start)].sort((a, b) => a - b);
  return { kept: leftData.slice(start), removed };
}

function createRegularBars(values: readonly number[], kept: readonly number[], count: number): Bar[] {
  const [low, high] = [kept[0] as number, getLast(kept)];
  const width = (high - low) / count;
  return Array.from({ length: count }, (_, index) => {
    const lower = cut(low + index * width);
    const upper = index === count - 1 ? Math.ceil(high * 100) / 100 : cut(low + (index + 1) * width);
    const isInside = (value: number) => value <= upper && (value > lower || (index === 0 && value === lower));
    return {
      label: `${lower} - ${upper}`,
      range: [lower, upper],
      value: values.filter(isInside).length / values.length,
    };
  });
}

/** How often a valuation stood in each range of values; the latest value comes last. */
export function createDistribution(data: readonly unknown[], count: number): Distribution | undefined {
  const values = data.filter((value): value is number => Number.isFinite(value));
  if (!values.length) return undefined;
  const { kept, removed } = splitOutliers(values);
  const [low, high] = [kept[0] as number, getLast(kept)];
  const bars = createRegularBars(values, kept, count);

  const add = (outliers: readonly number[], label: string, range: Bar['range']): Bar[] =>
    outliers.length ? [{ label, range, value: outliers.length / values.length }] : [];
  const above = removed.filter((value) => value > high);
  const atMostZero = removed.filter((value) => value <= 0 && value <= high);
  const below = removed.filter((value) => value > 0 && value <= high);
  const allBars = [
    ...add(below, `${format(below[0] as number)} - ${format(low)}`, [below[0] as number, low]),
    ...bars,
    ...add(above, `> ${format(high)}`, [high, getLast(above)]),
    ...add(atMostZero, '<=0', [atMostZero[0] as number, 0]),
  ];

  const latest = getLast(values);
  const found = allBars.findIndex(
    ({ range: [lower, upper] }, index) => latest <= upper && (latest > lower || (index === 0 && latest === lower)),
  );
  return { bars: allBars, latestIndex: found < 0 ? allBars.length - 2 : found };
}
