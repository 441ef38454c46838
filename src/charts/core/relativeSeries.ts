import type { DateInput } from './types';

export interface RelativeSettings<T> {
  /** From here on values are compared; nothing is when it is missing. */
  relativeX: DateInput | undefined;
  xIteratee?(item: T): DateInput;
  yIteratee?(item: T, options?: { isRelative: boolean }): number;
}

interface RelativePoint {
  x: DateInput;
  y: number;
  value: number;
}

const getTime = (date: DateInput): number => new Date(date).getTime();

/** Growth of each value since the first item at or after a date. */
export function getRelativeData<T>(items: readonly T[], settings: RelativeSettings<T>): RelativePoint[] {
  const { relativeX, xIteratee = (item) => item as DateInput, yIteratee = (item) => Number(item) } = settings;
  const start = relativeX === undefined ? NaN : getTime(relativeX);
  const base = items.find((item) => getTime(xIteratee(item)) >= start);
  const baseValue = base === undefined ? NaN : yIteratee(base, { isRelative: true });
  return items.map((item) => {
    const value = yIteratee(item);
    return { x: xIteratee(item), y: value / baseValue - 1, value };
  });
}

/** The first date that all lists share, leaving out empty ones. */
export function getCommonStartDate(lists: readonly (readonly { date: DateInput }[])[]): Date | undefined {
  const [first, ...others] = lists.filter(({ length }) => length).map((list) => list.map(({ date }) => getTime(date)));
  const sets = others.map((times) => new Set(times));
  const common = first?.find((time) => sets.every((times) => times.has(time)));
  return common === undefined ? undefined : new Date(common);
}
