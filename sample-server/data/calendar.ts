import { memoize } from 'es-toolkit';

import type { AreaCode } from '@/constants';
import { getAreaOffset, getWallOffset } from '@/utils/areaZone';

/** Days are whole numbers (days since 1970-01-01), free of zones; the wire form adds the market's. */
export type Day = number;

const DAY_MS = 86_400_000;
const MINUTE_MS = 60_000;

export function toDay(year: number, month: number, date: number): Day {
  return Date.UTC(year, month - 1, date) / DAY_MS;
}

export function splitDay(day: Day): { year: number; month: number; date: number; weekday: number } {
  const utc = new Date(day * DAY_MS);
  return { year: utc.getUTCFullYear(), month: utc.getUTCMonth() + 1, date: utc.getUTCDate(), weekday: utc.getUTCDay() };
}

export function addMonths(day: Day, months: number): Day {
  const { year, month, date } = splitDay(day);
  const lastDate = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return toDay(year, month + months, Math.min(date, lastDate));
}

/** When the figures of a day are out, in hours after midnight UTC: 19:00 in China. */
const PUBLICATION_HOUR = 11;

const FIXED_TODAY = process.env['SAMPLE_TODAY'];

/** The day that counts as today: SAMPLE_TODAY ("YYYY-MM-DD") or the last one in China whose figures are out. */
export function getToday(): Day {
  return Math.floor(
    (FIXED_TODAY ? Date.parse(`${FIXED_TODAY}T00:00:00Z`) : Date.now() - PUBLICATION_HOUR * 3_600_000) / DAY_MS,
  );
}

/** 1970-01-01 was a Thursday. */
export const isWeekday = (day: Day): boolean => ((day + 4) % 7) % 6 !== 0;

/** Numbers the weekdays one after another; a weekend has the number of its Friday. */
export function getWeekdayNumber(day: Day): number {
  const week = Math.floor((day + 3) / 7);
  return week * 5 + Math.min(day + 3 - week * 7, 4);
}

/** When exchanges are closed each year (month and date), and for so many days from the Chinese new year on. */
const HOLIDAYS: Record<AreaCode, { dates: readonly number[]; newYear: number }> = {
  cn: { dates: [101, 501, 502, 503, 504, 505, 1001, 1002, 1003, 1004, 1005, 1006, 1007], newYear: 7 },
  hk: { dates: [101, 501, 701, 1001, 1225, 1226], newYear: 3 },
  us: { dates: [101, 704, 1225], newYear: 0 },
};

const CHINESE_DATE = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric', timeZone: 'UTC' });

/** It begins between 21 January and 20 February. */
const getChineseNewYear = memoize((year: number): Day => {
  let day = toDay(year, 1, 21);
  while (CHINESE_DATE.format(day * DAY_MS) !== '1/1') day++;
  return day;
});

export function isTradingDay(day: Day, areaCode: AreaCode = 'cn'): boolean {
  if (!isWeekday(day)) return false;
  const { dates, newYear } = HOLIDAYS[areaCode];
  const { year, month, date } = splitDay(day);
  if (dates.includes(month * 100 + date)) return false;
  const sinceNewYear = newYear && month < 3 ? day - getChineseNewYear(year) : -1;
  return sinceNewYear < 0 || sinceNewYear >= newYear;
}

/** The day itself or the last one before it on which an area trades. */
export const getTradingDayUpTo = (day: Day, areaCode?: AreaCode): Day =>
  isTradingDay(day, areaCode) ? day : getTradingDayUpTo(day - 1, areaCode);

export const getTradingDayFrom = (day: Day, areaCode?: AreaCode): Day =>
  isTradingDay(day, areaCode) ? day : getTradingDayFrom(day + 1, areaCode);

/** The newest day of trade of an area; when that of China is over, that of America is still to begin. */
export const getLastTradingDay = (areaCode: AreaCode): Day =>
  getTradingDayUpTo(areaCode === 'us' ? getToday() - 1 : getToday(), areaCode);

/** Midnight in the market's zone, the one text form of all dates. */
export function toWireDate(day: Day, areaCode: AreaCode = 'cn'): string {
  const hours = getWallOffset(day * DAY_MS, areaCode) / 60;
  const zone = `${hours < 0 ? '-' : '+'}${String(Math.abs(hours)).padStart(2, '0')}:00`;
  return `${new Date(day * DAY_MS).toISOString().slice(0, 10)}T00:00:00${zone}`;
}

/** The day of a date that a request names, read in the market's zone. */
export function readWireDate(text: unknown, areaCode: AreaCode = 'cn'): Day | undefined {
  if (typeof text !== 'string' && typeof text !== 'number') return undefined;
  if (typeof text === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(text)) return Date.parse(`${text}T00:00:00Z`) / DAY_MS;
  const time = new Date(text).getTime();
  if (Number.isNaN(time)) return undefined;
  return Math.floor((time + getAreaOffset(time, areaCode) * MINUTE_MS) / DAY_MS);
}

/** The entries between the dates of a request, both included. */
export function cutRange<T extends { day: Day }>(
  list: T[],
  { startDate, endDate }: { startDate?: unknown; endDate?: unknown },
  areaCode: AreaCode,
): T[] {
  const start = readWireDate(startDate, areaCode) ?? -Infinity;
  const end = readWireDate(endDate, areaCode) ?? Infinity;
  return list.filter(({ day }) => day >= start && day <= end);
}

/** The last days of the quarters between two days, both included. */
export function getQuarterEnds(first: Day, last: Day): Day[] {
  const ends: Day[] = [];
  for (let start = toDay(splitDay(first).year, 1, 1); start <= last; start = addMonths(start, 3)) {
    const end = addMonths(start, 3) - 1;
    if (end >= first && end <= last) ends.push(end);
  }
  return ends;
}

const PERIOD_MONTHS: Partial<Record<string, number>> = { m: 1, q: 3, y: 12 };

/** Numbers the periods of a date flag ("d", "w", "m", "q", "y" or the whole words); days need none. */
export function getSamplePeriod(dateFlag: unknown): ((day: Day) => number) | undefined {
  const unit = String(dateFlag ?? 'd').charAt(0);
  if (unit === 'w') return (day) => Math.floor((day + 3) / 7);
  const months = PERIOD_MONTHS[unit];
  if (!months) return undefined;
  return (day) => {
    const { year, month } = splitDay(day);
    return Math.floor((year * 12 + month - 1) / months);
  };
}

/** Keeps the last entry of each period of a series in ascending order. */
export function sampleSeries<T>(list: T[], getDay: (item: T) => Day, dateFlag: unknown): T[] {
  const getPeriod = getSamplePeriod(dateFlag);
  if (!getPeriod) return list;
  return list.filter((item, index) => {
    const next = list[index + 1];
    return next === undefined || getPeriod(getDay(next)) !== getPeriod(getDay(item));
  });
}
