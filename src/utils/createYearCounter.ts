import type { AreaCode } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';

const MONTH_MS = 2_629_746_000;

/**
 * Counts the years from a date to others, with fractions, by the area's calendar. The library's own difference takes
 * some twenty steps of the calendar for each date; here a whole series shares one for each month.
 */
export function createYearCounter(start: Date, areaCode: AreaCode): (date: Date) => number {
  const first = AreaTimeUtil.toAreaTime(start, areaCode);
  const times = new Map<number, number>();
  const getTime = (month: number): number => {
    const time = times.get(month) ?? first.add(month, 'month').valueOf();
    times.set(month, time);
    return time;
  };
  return (date) => {
    const time = date.getTime();
    let month = Math.floor((time - start.getTime()) / MONTH_MS);
    while (getTime(month) > time) month--;
    while (getTime(month + 1) <= time) month++;
    return (month + (time - getTime(month)) / (getTime(month + 1) - getTime(month))) / 12;
  };
}
