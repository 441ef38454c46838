import type { AreaCode } from '@/constants';
import { INDEX_ID } from '@/constants';

import type { Day } from './calendar';
import { addMonths, readWireDate, splitDay, toDay, toWireDate } from './calendar';
import type { PriceRow } from './PriceRow';
import { getPriceSeries } from './price-series';
import { createRandom } from './random';
import { findSecurity } from './securities';

interface MonthQuery {
  startDate?: unknown;
  endDate?: unknown;
  accumulatedByYear?: boolean;
}

const getMonthStart = (day: Day): Day => {
  const { year, month } = splitDay(day);
  return toDay(year, month, 1);
};

/** Sums of a whole market by month, or running within each year; a month may have none of its own. */
export function getMonthlySums(
  fields: Record<string, number>,
  areaCode: AreaCode,
  { startDate, endDate, accumulatedByYear }: MonthQuery,
  chance = 1,
): object[] {
  const [first, last] = [readWireDate(startDate, areaCode) ?? 0, readWireDate(endDate, areaCode) ?? 0];
  const sums: Record<string, number> = {};
  const months: object[] = [];
  for (let day = toDay(splitDay(first).year, 1, 1); day <= last; day = addMonths(day, 1)) {
    const isJanuary = splitDay(day).month === 1;
    const random = createRandom(`month ${Object.keys(fields).join()} ${areaCode} ${day}`);
    const values = Object.entries(fields).map(([field, size]) => [field, Math.round(size * (0.3 + random() * 1.4))]);
    for (const [field, value] of values as [string, number][])
      sums[field] = value + (isJanuary || !accumulatedByYear ? 0 : (sums[field] ?? 0));
    if (day < getMonthStart(first) || random() > chance) continue;
    months.push({ date: toWireDate(day, areaCode), ...sums });
  }
  return months;
}

/** The series of the index that stands for a whole market. */
export function getMarketRows(areaCode: AreaCode): PriceRow[] {
  const index = findSecurity(areaCode === 'hk' ? INDEX_ID.GGQZ : INDEX_ID.ZZQZ);
  return index ? getPriceSeries(index) : [];
}
