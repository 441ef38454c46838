import type { AreaCode } from '@/constants';
import { groupToMap } from '@/utils/groupToMap';

import type { Day } from './calendar';
import { getToday, readWireDate, splitDay, toDay, toWireDate } from './calendar';

interface MonthQuery {
  startDate?: unknown;
  endDate?: unknown;
  accumulatedByYear?: boolean;
}

const MONTHS = 12;

const getMonth = (day: Day): number => {
  const { year, month } = splitDay(day);
  return year * MONTHS + month - 1;
};

/** What events add up to by month, or running within each year, from the first month with one up to this one or that of the last. */
export function sumByMonth<T extends { day: Day }>(
  events: readonly T[],
  fields: Record<string, (event: T) => number>,
  areaCode: AreaCode,
  { startDate, endDate, accumulatedByYear }: MonthQuery,
): object[] {
  const [start, end] = [readWireDate(startDate, areaCode) ?? 0, readWireDate(endDate, areaCode) ?? getToday()];
  const months = groupToMap(events, ({ day }) => getMonth(day));
  const first = Math.max(getMonth(start), Math.min(...months.keys()));
  const last = Math.min(getMonth(end), Math.max(getMonth(getToday()), ...months.keys()));
  const sums: Record<string, number> = {};
  const answer: object[] = [];
  for (let month = first - (first % MONTHS); month <= last; month++) {
    const isRunning = accumulatedByYear && month % MONTHS !== 0;
    for (const [field, read] of Object.entries(fields)) {
      const sum = (months.get(month) ?? []).reduce((total, event) => total + read(event), 0);
      sums[field] = Math.round(sum + (isRunning ? (sums[field] ?? 0) : 0));
    }
    const day = toDay(Math.floor(month / MONTHS), (month % MONTHS) + 1, 1);
    if (month >= first) answer.push({ date: toWireDate(day, areaCode), ...sums });
  }
  return answer;
}
