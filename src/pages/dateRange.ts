import type { Dayjs } from 'dayjs';

import { getSpanStart } from '@/ui/spans';
import type { SpanCode } from '@/ui/spans';
import { getToday, toChinaTime } from '@/utils/chinaTime';

export interface DateRange {
  startDate?: Date;
  endDate: Date;
}

export interface StoredDateRange {
  startDate: string | null;
  endDate: string;
  /** The day on which the range was chosen. */
  savedAt: string;
}

/** The span up to today; both ends at the start of their day, so that n years count as exactly n years. */
export function getDateRange(span: SpanCode): DateRange {
  const today = getToday();
  return { startDate: getSpanStart(span, today)?.toDate(), endDate: today.toDate() };
}

export const toStoredDateRange = ({ startDate, endDate }: DateRange): StoredDateRange => ({
  startDate: startDate?.toISOString() ?? null,
  endDate: endDate.toISOString(),
  savedAt: new Date().toISOString(),
});

function findWholeSpan(start: Dayjs, end: Dayjs): SpanCode | undefined {
  for (const unit of ['year', 'month', 'week', 'day'] as const) {
    const count = end.diff(start, unit);
    if (count > 0 && end.subtract(count, unit).isSame(start, 'day')) return `${count}${unit[0]}`;
  }
  return undefined;
}

function findSpan(start: Dayjs, end: Dayjs, defaultSpan: SpanCode): SpanCode | undefined {
  const span = findWholeSpan(start, end);
  // On the first of a month "since this year" is a whole number of months as well.
  const isWholeMonths = span?.endsWith('m') && defaultSpan !== 'currentYear';
  return start.isSame(end.startOf('year'), 'day') && !isWholeMonths ? 'currentYear' : span;
}

/** A range that ended on the day it was chosen moves on with the days, by the same span. */
export function fromStoredDateRange(stored: StoredDateRange, defaultSpan: SpanCode): DateRange {
  const start = stored.startDate ? toChinaTime(stored.startDate) : undefined;
  const end = toChinaTime(stored.endDate);
  if (!end.isSame(toChinaTime(stored.savedAt), 'day')) return { startDate: start?.toDate(), endDate: end.toDate() };
  const span = start ? findSpan(start.startOf('day'), end.startOf('day'), defaultSpan) : 'all';
  return getDateRange(span ?? defaultSpan);
}
