import type { Dayjs, ManipulateType } from 'dayjs';

import { $t } from '@/i18n/translate';
import { getToday, toChinaTime } from '@/utils/chinaTime';

/** "10y", "6m", "1w", "1d", "currentYear", "currentMonth", "latestDay" or "all". */
export type SpanCode = string;

const UNITS: Record<string, { unit: ManipulateType; label: string; argument: string }> = {
  y: { unit: 'year', label: '{year} years', argument: 'year' },
  m: { unit: 'month', label: '{month} months', argument: 'month' },
  w: { unit: 'week', label: '{week} weeks', argument: 'week' },
  d: { unit: 'day', label: '{day} days', argument: 'day' },
};

function parseSpan(code: SpanCode) {
  const unit = UNITS[code.slice(-1)];
  const count = Number.parseFloat(code);
  return unit && !Number.isNaN(count) ? { ...unit, count } : undefined;
}

export function getSpanLabel(code: SpanCode): string {
  const span = parseSpan(code);
  if (span) return $t(span.label, { [span.argument]: Math.trunc(span.count) });
  return $t(code === 'currentYear' ? 'since this year' : code);
}

/** The first day of the span that ends on a day; none for "all". */
export function getSpanStart(code: SpanCode, end: Dayjs): Dayjs | undefined {
  const span = parseSpan(code);
  if (span) return end.subtract(span.count, span.unit);
  if (code === 'currentYear') return getToday().startOf('year');
  if (code === 'currentMonth') return getToday().startOf('month');
  return code === 'latestDay' ? getToday() : undefined;
}

type DateInput = Date | string | null | undefined;

/** The span that two dates form, when it is one of those offered. */
export function findSpan(start: DateInput, end: DateInput, offered: readonly SpanCode[]): SpanCode | undefined {
  if (!start) return offered.includes('all') ? 'all' : undefined;
  const thisYear = getToday().startOf('year');
  const first = toChinaTime(start);
  if (offered.includes('currentYear') && Math.abs(first.diff(thisYear, 'day', true)) <= 1) return 'currentYear';
  // Ranges that begin one day after the same date n years before count as exactly n years.
  const dayBefore = first.subtract(1, 'day').startOf('day');
  const last = end ? toChinaTime(end).startOf('day') : getToday();
  for (const [letter, { unit }] of Object.entries(UNITS).slice(0, 3)) {
    const count = Math.trunc(last.diff(dayBefore, unit as 'year', true));
    if (count < 1) continue;
    const code = `${count}${letter}`;
    return offered.includes(code) ? code : undefined;
  }
  return undefined;
}
