import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { getRelativeDateText } from '@/ui/relativeDate';
import { findSpan, getSpanStart } from '@/ui/spans';

const NOW = new Date(2025, 5, 12, 10, 0);

beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

it.each([
  ['2015-06-13', ['10y', '5y', '3y'], '10y'],
  ['2018-06-13', ['10y', '5y', '3y'], undefined],
  ['2025-01-01', ['1y', 'currentYear'], 'currentYear'],
  ['2024-12-13', ['6m', '1m'], '6m'],
  ['2025-06-05', ['1m', '1w'], '1w'],
  ['2025-06-11', ['1d'], undefined],
  [undefined, ['10y', 'all'], 'all'],
])('the days from %s on are, of the spans %j, %s', (start, offered, span) => {
  expect(findSpan(start, new Date(2025, 5, 12), offered)).toBe(span);
});

it('a span chosen is recognised again from the dates that it gives', () => {
  const today = dayjs().startOf('day');
  for (const span of ['50y', '10y', '1y', '6m', '3m', '1m', '1w', 'currentYear', 'all']) {
    expect(findSpan(getSpanStart(span, today)?.toDate(), today.toDate(), [span])).toBe(span);
  }
});

it.each([
  [new Date(2025, 5, 12, 10, 5), '刚刚', '10:05'],
  [new Date(2025, 5, 12, 9, 59), '1分钟前', '09:59'],
  [new Date(2025, 5, 12, 8, 30), '1小时前', '08:30'],
  [new Date(2025, 5, 12, 6, 0), '4小时前', '06:00'],
  [new Date(2025, 5, 11, 23, 10), '昨天 23:10', '昨天'],
  [new Date(2025, 4, 2, 9, 30), '05-02 09:30', '05-02'],
  [new Date(2024, 10, 5, 9, 30), '2024-11-05 09:30', '24-11-05'],
])('%s reads %s, in short %s', (date, text, short) => {
  expect([getRelativeDateText(date, NOW, false), getRelativeDateText(date, NOW, true)]).toEqual([text, short]);
});
