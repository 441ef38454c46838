/*
 * Samples, sums, averages and fills series of dated points, and orders tree rows. The two period
 * functions share one path: points are split by group, sorted by date, then split into periods by
 * a numeric key, and each period is reduced to its last point or to a copy with sums. The average
 * and growth functions search their lists as ascending ones, whereas the gap filler takes lists
 * and reference newest first and turns them round while it works.
 */
import dayjs from 'dayjs';
import type { Dayjs, ManipulateType } from 'dayjs';
import { cloneDeep, groupBy } from 'es-toolkit';

import type { AreaCode, DateFlag } from '@/constants';
import { DATE_FLAG } from '@/constants';
import { $t } from '@/i18n/translate';

import { AreaTimeUtil } from './AreaTimeUtil';
import { SortedListUtil } from './SortedListUtil';

export interface DatedPoint {
  date: Date | string;
}

export interface ValuePoint extends DatedPoint {
  value: number;
}

export interface SamplingOptions {
  /** Yield the first point of the first period too. */
  needFirstItem?: boolean;
  groupKey?: string;
  areaCode?: AreaCode;
}

const DAY_MS = 86_400_000;
/** The first day of the epoch was a Thursday. */
const EPOCH_WEEKDAY = 3;

/** One number per period; far quicker than a formatted text. */
const PERIOD_KEYS: Partial<Record<DateFlag, (date: Dayjs) => number>> = {
  [DATE_FLAG.YEAR]: (date) => date.year(),
  // Four per year keeps quarters distinct across years: the last of 2023 is 8096, the first of
  // 2024 is 8097. The quarter() method comes from the dayjs plugin quarterOfYear, which must be
  // loaded.
  [DATE_FLAG.QUARTER]: (date) => date.year() * 4 + date.quarter(),
  [DATE_FLAG.MONTH]: (date) => date.year() * 12 + date.month(),
  // Weeks start on Monday: Sunday 4 January 1970 is day 3 and gives 6 / 7, so week 0, and the next
  // day gives 7 / 7, so week 1. Date.UTC on the calendar fields keeps the day count whole,
  // whatever the summer time.
  [DATE_FLAG.WEEK]: (date) =>
    Math.floor((Date.UTC(date.year(), date.month(), date.date()) / DAY_MS + EPOCH_WEEKDAY) / 7),
};

const getDate = (point: DatedPoint): Date | string => point.date;
const getTime = (point: DatedPoint): number => new Date(point.date).getTime();

const sortByDate = <T extends DatedPoint>(points: readonly T[]): T[] =>
  SortedListUtil.sort(points, { iteratees: [getTime], orders: ['asc'] });

function splitIntoGroups<T extends DatedPoint>(points: readonly T[], groupKey: string | undefined): T[][] {
  if (!groupKey) return [sortByDate(points)];
  // Points without the field share the group "undefined". Keys that look like whole numbers come
  // first and in ascending order, as in any object, so the groups need not follow the order of the
  // input.
  const groups = groupBy([...points], (point) => String((point as Record<string, unknown>)[groupKey]));
  return Object.values(groups).map(sortByDate);
}

function splitIntoPeriods<T extends DatedPoint>(
  points: readonly T[],
  getKey: (date: Dayjs) => number,
  areaCode: AreaCode | undefined,
): T[][] {
  // A Map keeps the order of insertion, so points sorted by date give periods in order of time;
  // callers rely on that when they take the first or last point.
  const periods = new Map<number, T[]>();
  for (const point of points) {
    const key = getKey(areaCode ? AreaTimeUtil.toAreaTime(point.date, areaCode) : dayjs(point.date));
    const period = periods.get(key);
    if (period) period.push(point);
    else periods.set(key, [point]);
  }
  return [...periods.values()];
}

/** Samples dated points at the ends of their periods. */
export function getTargetDateFlagList<T extends DatedPoint>(
  points: readonly T[] | undefined,
  dateFlag: DateFlag,
  { needFirstItem, groupKey, areaCode }: SamplingOptions = {},
): T[] {
  if (!points?.length) return [];
  const getKey = PERIOD_KEYS[dateFlag];
  return splitIntoGroups(points, groupKey).flatMap((group) => {
    if (dateFlag === DATE_FLAG.LATEST) return group.slice(-1);
    // A flag without a period key, such as DAY, yields no points here, while the cumulative
    // function below hands the list back for DAY.
    if (!getKey) return [];
    return splitIntoPeriods(group, getKey, areaCode).flatMap((period, index) => {
      // The length check keeps a lone point from appearing twice. With a groupKey, every group
      // opens with its own first point.
      const isOpened = needFirstItem && index === 0 && period.length > 1;
      return [...(isOpened ? period.slice(0, 1) : []), ...period.slice(-1)];
    });
  });
}

/** One point per period that carries the period's sums. */
export function getTargetDateFlagListForCumulativeCaculation<T extends DatedPoint>(
  points: T[],
  dateFlag: DateFlag | undefined,
  sumFields: readonly string[] = [],
  { areaCode, groupKey }: SamplingOptions = {},
): T[] {
  // In these cases the caller gets the same array back, neither sorted nor copied.
  if (!points.length || !dateFlag || dateFlag === DATE_FLAG.DAY) return points;
  // For other flags without a key the instant itself is the key, so only points of exactly the
  // same time are added up.
  const getKey = PERIOD_KEYS[dateFlag] ?? ((date: Dayjs) => date.valueOf());
  const sums = splitIntoGroups(points, groupKey).flatMap((group) =>
    splitIntoPeriods(group, getKey, areaCode).map((period) => {
      // The copy keeps the sums out of the caller's points. Fields not named in sumFields hold the
      // values of the period's last point.
      const point = cloneDeep(period[period.length - 1] as T) as T & Record<string, number>;
      for (const field of sumFields) {
        // Missing or unreadable values count as 0, so one gap does not turn the whole sum into
        // NaN.
        const values = period.map((item) => Number((item as Record<string, unknown>)[field]) || 0);
        (point as Record<string, unknown>)[field] = values.reduce((sum, value) => sum + value, 0);
      }
      return point;
    }),
  );
  return sortByDate(sums);
}

const WINDOW = /^(\d+)(td|d|w|m|y)$/;
const WINDOW_UNITS: Record<string, ManipulateType> = { d: 'day', w: 'week', m: 'month', y: 'year' };

/**
 * An empty list gives 0 / 0, so a window without points has the average NaN.
 */
const getMean = (points: readonly ValuePoint[]): number =>
  points.reduce((sum, { value }) => sum + value, 0) / points.length;

/** The moving average at a date over a window such as "20td" (trading days), "5d", "2w", "3m" or "1y". */
export function getMavgValue(points: readonly ValuePoint[] | undefined, date: Date, period: string): number {
  if (!points?.length) return NaN;
  const match = WINDOW.exec(period.trim());
  if (!match) throw new Error($t('The time period format is incorrect'));
  const [count, unit] = [Number(match[1]), match[2] as string];
  const probe = { date };
  if (unit === 'td') {
    const known = SortedListUtil.filterSortedList(points, 'asc', null, probe, getDate);
    // The check on count is needed because slice(-0) would return the whole list instead of
    // nothing.
    return getMean(count ? known.slice(-count) : []);
  }
  // The added hour shuts out the point at the far edge: for "5d" at midnight on 10 March the
  // window starts on 5 March at 01:00 and holds the daily points of 6 to 10 March.
  const start = dayjs(date).subtract(count, WINDOW_UNITS[unit]).add(1, 'hour').toDate();
  return getMean(SortedListUtil.filterSortedList(points, 'asc', { date: start }, probe, getDate));
}

/** The growth over the last n steps, each measured against the base series of its day. */
export function getCumulativeGrowthRate(
  points: readonly ValuePoint[],
  base: readonly ValuePoint[],
  steps: number,
): number | undefined {
  if (!points.length || !base.length) return undefined;
  // One point more than steps, since each step needs its predecessor; after slice(1) the same
  // index in last is the point before. Values 10, 12, 15 over bases 100 and 120 give 0.02 + 0.025
  // = 0.045.
  const last = points.slice(-(steps + 1));
  return last.slice(1).reduce((sum, point, index) => {
    const ground = SortedListUtil.getLteItemFromSortedList(base, 'asc', point as DatedPoint, getDate);
    return ground ? sum + (point.value - (last[index] as ValuePoint).value) / ground.value : sum;
  }, 0);
}

export interface FillOptions {
  dateKey?: string;
  fillMissingFields?: readonly string[];
  fillZeroMissingFields?: readonly string[];
  fillLtMissingData?: boolean;
  fillMiddleMissingData?: boolean;
  fillGtMissingData?: boolean;
}

/** Fills the gaps of several lists, newest first, against a calendar of reference points; changes the lists. */
export function fillMissingData<T extends Record<string, unknown>>(
  lists: T[][],
  reference: readonly Record<string, unknown>[],
  options: FillOptions = {},
): T[][] {
  const { dateKey = 'date', fillMissingFields = [], fillZeroMissingFields = [] } = options;
  const readTime = (point: Record<string, unknown>) => new Date(point[dateKey] as Date).getTime();
  // Later entries win: the new date replaces the copied one, and the zero fields override copied
  // values.
  const copyTo = (source: T, date: unknown): T => {
    const fields = fillMissingFields.length ? fillMissingFields : Object.keys(source);
    return Object.fromEntries([
      ...fields.map((field) => [field, source[field]]),
      [dateKey, date],
      ...fillZeroMissingFields.map((field) => [field, 0]),
    ]) as T;
  };
  const days = [...reference].reverse();

  for (const list of lists) {
    // An empty list has no point to copy from and stays empty.
    if (!list.length) continue;
    const points = [...list].reverse();
    const [earliest, latest] = [points[0] as T, points[points.length - 1] as T];
    const [start, end] = [readTime(earliest), readTime(latest)];
    const known = new Map(points.map((point) => [readTime(point), point]));
    const filled: T[] = [];
    // Moves known points over strictly before the given time, so the last filled entry is the one
    // to carry forward. It empties points, which is why the ends and the known times are read
    // beforehand.
    const addKnownBefore = (time: number) => {
      while (points.length && readTime(points[0] as T) < time) filled.push(points.shift() as T);
    };
    for (const day of days) {
      const time = readTime(day);
      addKnownBefore(time);
      if (known.has(time)) continue;
      if (time < start) {
        if (options.fillLtMissingData) filled.push(copyTo(earliest, day[dateKey]));
      } else if (time > end ? options.fillGtMissingData : options.fillMiddleMissingData) {
        // Beyond the start, at least the earliest point has been moved over, so there is an entry
        // to copy. With points on days 1 and 4 and reference days 1 to 5, days 2 and 3 repeat day
        // 1, and day 5 repeats day 4, each if its option is set.
        filled.push(copyTo(filled[filled.length - 1] as T, day[dateKey]));
      }
    }
    addKnownBefore(Infinity);
    // Replaces the contents in place, newest first again, so the caller's own arrays change.
    list.splice(0, list.length, ...filled.reverse());
  }
  return lists;
}

/** Puts rows of a tree in order: each parent is followed by its subtree. */
export function sortDataListByTree<T>(
  rows: T[],
  getId: (row: T) => unknown = (row) => (row as { id: unknown }).id,
  getParentId: (row: T) => unknown = (row) => (row as { parentId: unknown }).parentId,
): T[] {
  const ids = new Set(rows.map(getId));
  // A row whose parent is not in the list counts as a root, so part of a tree can be sorted too.
  // Siblings keep their order.
  const roots = rows.filter((row) => !ids.has(getParentId(row)));
  if (roots.length === rows.length) return rows;
  const withSubtree = (row: T): T[] => [
    row,
    ...rows.filter((child) => getParentId(child) === getId(row)).flatMap(withSubtree),
  ];
  return roots.flatMap(withSubtree);
}

const INTERVAL_SPANS = ['days', 'weeks', 'months', 'quarters', 'years'] as const;
type IntervalSpan = (typeof INTERVAL_SPANS)[number];

export function getDateIntervalData(data: Partial<Record<IntervalSpan, number>>): {
  interval: number;
  span: IntervalSpan;
} {
  // The smallest span with a count other than 0 wins: { days: 0, weeks: 2, years: 1 } gives 2
  // weeks.
  const span = INTERVAL_SPANS.find((name) => data[name]);
  if (!span) throw new Error('Invalid date interval');
  return { interval: data[span] as number, span };
}
