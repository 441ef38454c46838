/*
 * Checks from when ShareholdersUtil regards the holders for a report date as fully published. The
 * tests move the system clock around each deadline in +08:00, because the answer depends on the
 * current time as well as the report date.
 */
import { afterEach, expect, it, vi } from 'vitest';

import { ShareholdersUtil } from '@/analytics/company/shareholders/ShareholdersUtil';

afterEach(() => void vi.useRealTimers());

it.each([
  // Report date, then the last day on which each is still open: all companies, all funds, the funds' quarterlies.
  ['2025-12-31', '2026-04-30', '2026-03-31', '2026-01-31'],
  ['2026-03-31', '2026-04-30', '2026-04-30', '2026-04-30'],
  ['2026-06-30', '2026-08-31', '2026-08-31', '2026-07-31'],
  ['2026-09-30', '2026-10-31', '2026-10-31', '2026-10-31'],
])('knows by when the holders of %s are published', (reportDate, ...lastDays) => {
  // The functions are taken off their object, so they must work without it.
  const { isAllCompaniesDisclosed, isAllFundsDisclosed, isFundQuarterlyDisclosed } = ShareholdersUtil;
  const date = new Date(`${reportDate}T00:00:00+08:00`);
  [isAllCompaniesDisclosed, isAllFundsDisclosed, isFundQuarterlyDisclosed].forEach((isDisclosed, index) => {
    // Hour 24 is the start of the following day, so one millisecond earlier is the last moment at
    // which the list is still open.
    const midnight = new Date(`${lastDays[index]}T24:00:00+08:00`).getTime();
    vi.setSystemTime(date);
    expect(isDisclosed(date, 'cn')).toBe(false);
    vi.setSystemTime(midnight - 1);
    expect(isDisclosed(date, 'cn')).toBe(false);
    vi.setSystemTime(midnight);
    expect(isDisclosed(date, 'cn')).toBe(true);
    vi.setSystemTime(new Date('2028-01-01T00:00:00+08:00'));
    expect(isDisclosed(date, 'cn')).toBe(true);
    expect(isDisclosed(date, 'hk')).toBeUndefined();
  });
});

it('takes a short list of a fund as complete, a long one only where all holdings are listed', () => {
  vi.setSystemTime(new Date('2026-12-01T00:00:00+08:00'));
  const isComplete = (day: string, count: number) =>
    ShareholdersUtil.isFundDisclosedAll(new Date(`${day}T00:00:00+08:00`), Array(count).fill({}), 'cn');
  // For 09-30 ten holdings may be a cut-off list, but nine count as complete. For 06-30 the length
  // doesn't matter.
  expect([isComplete('2026-06-30', 40), isComplete('2026-09-30', 10), isComplete('2026-09-30', 9)]).toEqual([
    true,
    false,
    true,
  ]);
  expect(ShareholdersUtil.shouldFundDiscloseAll(new Date('2026-02-28T00:00:00+08:00'), 'cn')).toBeUndefined();
});
