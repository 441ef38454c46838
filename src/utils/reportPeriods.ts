import type { Dayjs } from 'dayjs';

import type { AreaCode, DateFlag, Granularity, ReportType } from '@/constants';
import { AREA_CODE, DATE_FLAG, GRANULARITY, REPORT_TYPE } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';
import { toChinaTime } from './chinaTime';

type DateInput = string | number | Date | Dayjs;
type PeriodUnit = 'day' | 'week' | 'month' | 'quarter' | 'year';

/** The month, counted from 0, that ends a report's period. */
export const REPORT_TYPE_END_MONTH: Partial<Record<ReportType, number>> = {
  [REPORT_TYPE.FIRST_QUARTERLY_REPORT]: 2,
  [REPORT_TYPE.INTERIM_REPORT]: 5,
  [REPORT_TYPE.THIRD_QUARTERLY_REPORT]: 8,
  [REPORT_TYPE.ANNUAL_REPORT]: 11,
};

const FIRST_MARKET_DATE: Record<AreaCode, string> = { cn: '1991-01-01', hk: '2001-01-01', us: '1986-01-01' };

const SPAN_YEARS: Partial<Record<Granularity, number>> = {
  [GRANULARITY.YEARS20]: 20,
  [GRANULARITY.YEARS10]: 10,
  [GRANULARITY.YEARS5]: 5,
  [GRANULARITY.YEARS3]: 3,
  [GRANULARITY.YEAR1]: 1,
};

export function isQuarterEndDate(date: DateInput, areaCode: AreaCode): boolean {
  return ['03-31', '06-30', '09-30', '12-31'].includes(AreaTimeUtil.toAreaTime(date, areaCode).format('MM-DD'));
}

function getFlagBySpan(start: DateInput, end: DateInput, dayYears: number, weekYears: number): DateFlag {
  const years = toChinaTime(end).diff(toChinaTime(start), 'year', true);
  if (years <= dayYears) return DATE_FLAG.DAY;
  return years <= weekYears ? DATE_FLAG.WEEK : DATE_FLAG.MONTH;
}

/** How densely a daily series is asked for. */
export const getGranularityBySpan = (start: DateInput, end: DateInput): DateFlag => getFlagBySpan(start, end, 5, 30);

/** The same for pages that draw several series of a day. */
export const getChartGranularityBySpan = (start: DateInput, end: DateInput): DateFlag =>
  getFlagBySpan(start, end, 3, 10);

/** The same calendar day in another area. */
export function convertAreaDate(date: Date, source: AreaCode, target: AreaCode): Date {
  if (source === target) return date;
  return AreaTimeUtil.parseToAreaTime(AreaTimeUtil.toAreaTime(date, source).format('YYYY-MM-DD'), target).toDate();
}

/** Boundaries of periods between two dates, newest first, at 00:00 in the area. */
export function getPeriodDateList(
  newer: DateInput,
  older: DateInput,
  step: number,
  unit: PeriodUnit,
  boundary: 'startOf' | 'endOf',
  areaCode: AreaCode = AREA_CODE.CN,
): Dayjs[] {
  const [end, start] = [newer, older].map((date) => AreaTimeUtil.toAreaTime(date, areaCode)) as [Dayjs, Dayjs];
  const snap = (date: Dayjs) => date[boundary](unit as 'month').startOf('day');
  const isHalfYear = unit === 'month' && step === 6;
  let first = isHalfYear ? end.endOf('year').startOf('day') : snap(end);
  let last = isHalfYear ? start.month(5).endOf('month').startOf('day') : snap(start);
  if (first.isAfter(end)) first = snap(first.subtract(step, unit as 'month'));
  if (last.isBefore(start)) last = snap(last.add(step, unit as 'month'));
  if (first.isBefore(last)) return [];
  const dates = [first];
  for (let date = first; date.isAfter(last); dates.push(date)) date = snap(date.subtract(step, unit as 'month'));
  return dates;
}

export function getDateRangeStartDate(granularity: Granularity, end: DateInput, areaCode: AreaCode): Date {
  const years = SPAN_YEARS[granularity];
  const start = years
    ? AreaTimeUtil.toAreaTime(end, areaCode).startOf('day').subtract(years, 'year').add(1, 'day')
    : AreaTimeUtil.parseToAreaTime(FIRST_MARKET_DATE[areaCode], areaCode);
  return start.toDate();
}
