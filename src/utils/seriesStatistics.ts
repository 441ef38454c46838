import type { ValueOf } from '@/constants';
import { DISPLAY_TYPE, STATISTICS_ORDER, UNIT_NAME_VALUE } from '@/constants';

import { findInsertion } from './findInsertion';

type StatisticsOrder = ValueOf<typeof STATISTICS_ORDER>;
type Value = number | null | undefined;

export interface SortedParts {
  sortedData: number[];
  sortedPositiveData: number[];
  zeroData: number[];
  sortedNegativeData: number[];
}

export interface InterquartileResult {
  leftData: number[];
  removedData: number[];
}

/** Keyed by the short codes of the statistics: "cv", "cvpos", "minv" … */
export interface StatisticsSummary {
  cv?: number;
  cvpos?: number;
  minv?: number;
  maxv?: number;
  maxpv?: number;
  maxrv?: number;
  avgv?: number;
  q2v?: number;
  q8v?: number;
  q5v?: number;
}

export interface AxisRange {
  min: number;
  max: number;
  stepSize: number;
}

const DEFAULT_FACTOR = 2.8;
const TRADING_DAYS = 252;

const isValue = (value: Value): value is number => value != null && !Number.isNaN(value);
const ascending = (a: number, b: number): number => a - b;
const getLast = (list: readonly number[]): number | undefined => list[list.length - 1];
const getSum = (list: readonly number[]): number => list.reduce((sum, value) => sum + value, 0);
const getMean = (list: readonly number[]): number => getSum(list) / list.length;

/** Rounds the shortest decimal form, halves upwards: 1.005 becomes 1.01. */
export function roundDecimal(value: number, decimals: number): number {
  if (!Number.isFinite(value)) return value;
  const [mantissa, exponent = 0] = String(value).split('e').map(Number) as [number, number?];
  const rounded = Math.round(Number(`${mantissa}e${exponent + decimals}`));
  const [whole, power = 0] = String(rounded).split('e').map(Number) as [number, number?];
  return Number(`${whole}e${power - decimals}`);
}

const getLowerBound = (list: readonly number[], x: number): number => findInsertion(list, (value) => value < x);
const getUpperBound = (list: readonly number[], x: number): number => findInsertion(list, (value) => value <= x);

function findExact(list: readonly number[], x: number): number {
  const index = getLowerBound(list, x);
  return list[index] === x ? index : -1;
}

export function getMedianValue(sorted: readonly number[]): number {
  const { length } = sorted;
  if (!length) return NaN;
  const upper = sorted[length >> 1] as number;
  if (length % 2) return upper;
  const lower = sorted[(length >> 1) - 1] as number;
  // The seam between the positive values and the negative ones that rank above them.
  if (lower > 0 && upper < 0) return -upper > lower ? (lower - upper) / 2 : lower;
  return (lower + upper) / 2;
}

export function getAvgValue(values: readonly Value[]): number {
  const finite = values.filter((value): value is number => isValue(value) && Number.isFinite(value));
  return finite.length ? getMean(finite) : 0;
}

export function getInterquartileRangeResultBySortedData(
  sorted: readonly number[],
  factor = DEFAULT_FACTOR,
): InterquartileResult {
  const { length } = sorted;
  if (length < 3) return { leftData: [...sorted], removedData: [] };
  const half = length >> 1;
  const lowerQuartile = getMedianValue(sorted.slice(0, half));
  const upperQuartile = getMedianValue(sorted.slice(length - half));
  const reach = (factor || DEFAULT_FACTOR) * (upperQuartile - lowerQuartile);
  const start = getLowerBound(sorted, lowerQuartile - reach);
  const end = getUpperBound(sorted, upperQuartile + reach);
  return { leftData: sorted.slice(start, end), removedData: [...sorted.slice(0, start), ...sorted.slice(end)] };
}

export const getInterquartileRangeResult = (values: readonly Value[], factor?: number): InterquartileResult =>
  getInterquartileRangeResultBySortedData(values.filter(isValue).sort(ascending), factor);

export function parseSortedData(
  sorted: readonly number[],
  order: StatisticsOrder = STATISTICS_ORDER.NEGATIVE_LARGER,
): SortedParts {
  const [zeroStart, zeroEnd] = [getLowerBound(sorted, 0), getUpperBound(sorted, 0)];
  const sortedNegativeData = sorted.slice(0, zeroStart);
  const zeroData = sorted.slice(zeroStart, zeroEnd);
  const sortedPositiveData = sorted.slice(zeroEnd);
  const isNormal = order === STATISTICS_ORDER.NORMAL;
  return {
    sortedData: isNormal ? [...sorted] : [...sortedPositiveData, ...zeroData, ...sortedNegativeData],
    sortedPositiveData,
    zeroData,
    sortedNegativeData,
  };
}

export function getNormalValuePosition(sorted: readonly number[], value: Value): number {
  if (!isValue(value) || !sorted.length) return NaN;
  const index = findExact(sorted, value);
  return index < 0 ? -1 : index / (sorted.length - 1);
}

export function getNegativeLargerValuePosition(sorted: readonly number[], value: Value): number {
  if (!isValue(value) || !sorted.length) return NaN;
  const { sortedPositiveData, zeroData, sortedNegativeData } = parseSortedData(sorted);
  const last = sorted.length - 1;
  if (value === 0) return sortedPositiveData.length / last;
  const index = findExact(value > 0 ? sortedPositiveData : sortedNegativeData, value);
  if (index < 0) return -1;
  return (value > 0 ? index : sortedPositiveData.length + zeroData.length + index) / last;
}

export function getAnalyizedStatisticDataBySortedData(
  sorted: readonly number[],
  current: Value,
  order: StatisticsOrder = STATISTICS_ORDER.NEGATIVE_LARGER,
): StatisticsSummary {
  if (!isValue(current)) return {};
  const { sortedData, sortedPositiveData, sortedNegativeData } = parseSortedData(sorted, order);
  const isNormal = order === STATISTICS_ORDER.NORMAL;
  const signed = sortedPositiveData.length ? sortedPositiveData : sortedNegativeData;
  const regular = getInterquartileRangeResultBySortedData(isNormal ? sorted : signed).leftData;
  const getQuantile = (share: number) => sortedData[Math.floor(share * (sortedData.length - 1) + 0.5)];
  return {
    cv: current,
    cvpos: isNormal ? getNormalValuePosition(sorted, current) : getNegativeLargerValuePosition(sorted, current),
    minv: sortedData[0],
    maxv: getLast(sortedData),
    ...(sortedPositiveData.length && { maxpv: getLast(sortedPositiveData) }),
    ...(regular.length && { maxrv: getLast(regular) }),
    avgv: getMean(regular),
    q2v: getQuantile(0.2),
    q8v: getQuantile(0.8),
    q5v: getMedianValue(sortedData),
  };
}

/** The summary of a series in time order; its last value is the current one. */
export function getAnalyizedStatisticData(values: readonly Value[], order?: StatisticsOrder): StatisticsSummary {
  const known = values.filter(isValue);
  return getAnalyizedStatisticDataBySortedData([...known].sort(ascending), getLast(known), order);
}

/** Compound annual growth; not a number where the rate has no meaning. */
export function getCagr(start: number, end: number, years: number): number {
  if (start === 0 || end === 0 || years < 0 || (start > 0 && end < 0)) return NaN;
  if (start < 0 && end > 0) {
    const base = Math.abs(start);
    return years <= 1 ? (end - start) / base : ((end - 2 * start) / base) ** (1 / years) - 1;
  }
  return years <= 1 ? end / start - 1 : (end / start) ** (1 / years) - 1;
}

/** A tidy range of an axis that holds both ends, with room beside them. */
export function sliceNumbers(min: number, max: number, steps: number, marginRatio = 0): AxisRange {
  const span = max - min;
  const pad = span * marginRatio;
  let unit = 10 ** (Math.floor(Math.log10(span)) - 1);
  if (span + 10 * unit > 100 * unit) unit *= 10;
  const decimals = unit < 1 ? Math.round(-Math.log10(unit)) : 0;
  const tidy = (value: number) => (unit < 1 ? roundDecimal(value, decimals) : value);
  const down = (value: number) => (value % unit === 0 ? value : Math.floor(value / unit) * unit);
  const up = (value: number) => (value % unit === 0 ? value : Math.ceil(value / unit) * unit);

  let low = down(min);
  if (min - low < pad) low = down(min - pad);
  let high = up(max);
  if (high - max < pad) high = up(max + pad);

  const range = high - low;
  const step = Math.ceil(range / (steps * unit)) * unit;
  const extra = tidy(step * steps - range);
  if (extra > 0 && extra + range - span < step) {
    const half = extra / 2;
    const shift = half % unit === 0 ? 0 : unit / 2;
    const isRoomBelow = min - low > high - max;
    low -= isRoomBelow ? half - shift : half + shift;
    high += isRoomBelow ? half + shift : half - shift;
  }
  low = tidy(low);
  high = tidy(high);
  return { min: low, max: high, stepSize: roundDecimal((high - low) / steps, 10) };
}

export function getStandardDeviation(values: readonly number[]): number {
  if (values.length < 2) return values[0] ?? 0;
  const mean = getMean(values);
  return Math.sqrt(getSum(values.map((value) => (value - mean) ** 2)) / (values.length - 1));
}

export function getCorrelationCoefficient(x: readonly number[], y: readonly number[]): number {
  const [meanX, meanY] = [getMean(x), getMean(y)];
  const offsetsX = x.map((value) => value - meanX);
  const offsetsY = x.map((_, index) => (y[index] as number) - meanY);
  const products = offsetsX.map((offset, index) => offset * (offsetsY[index] as number));
  const square = (offsets: number[]) => getSum(offsets.map((offset) => offset ** 2));
  return getSum(products) / Math.sqrt(square(offsetsX) * square(offsetsY));
}

export const getVolatility = (values: readonly number[], factor = TRADING_DAYS): number =>
  getStandardDeviation(values) * Math.sqrt(factor);

const getUnitValue = (unitName: string): number =>
  (UNIT_NAME_VALUE as Partial<Record<string, number>>)[unitName] ?? NaN;

const isScaledInCsv = (displayType: string, unit: number): boolean =>
  displayType === DISPLAY_TYPE.NUMBER_LARGE || (displayType === DISPLAY_TYPE.NUMBER_MEDIUM && unit <= 1e4);

/** The number as a spreadsheet column in this unit holds it. */
export function getCsvExportValue(value: Value, displayType: string, unitName: string): number | string {
  if (!isValue(value) || !Number.isFinite(value)) return '';
  const unit = getUnitValue(unitName);
  const isScaled = displayType === DISPLAY_TYPE.NUMBER_LARGE || (isScaledInCsv(displayType, unit) && unit > 1);
  return isScaled && unit ? roundDecimal(value / unit, 4) : value;
}

export function getCsvDisplayUnit(displayType: string, unitName: string): string | undefined {
  const unit = getUnitValue(unitName);
  return unit > 1 && isScaledInCsv(displayType, unit) ? unitName : undefined;
}
