/*
 * Checks the date rules for financial reports: listing period ends, choosing a granularity,
 * keeping to an area's calendar, and finding report dates and announcements. Days are built and
 * printed through two helpers in the cn time zone, so expectations hold on any machine. A last
 * test covers counting years from a start date.
 */
import { describe, expect, it } from 'vitest';

import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { createYearCounter } from '@/utils/createYearCounter';
import { FsDateUtil } from '@/utils/FsDateUtil';
import {
  convertAreaDate,
  getChartGranularityBySpan,
  getDateRangeStartDate,
  getGranularityBySpan,
  getPeriodDateList,
  isQuarterEndDate,
} from '@/utils/reportPeriods';

const cn = (day: string) => AreaTimeUtil.parseToAreaTime(day, 'cn').toDate();
const format = (date: string | number | Date) => AreaTimeUtil.toAreaTime(date, 'cn').format('YYYY-MM-DD');

describe('report periods', () => {
  it('lists the ends of periods, newest first', () => {
    const list = (newer: string, older: string, step: number, unit: 'quarter' | 'month') =>
      getPeriodDateList(cn(newer), cn(older), step, unit, 'endOf').map((date) => date.format('YYYY-MM-DD'));
    // The quarter of 2024-05-15 isn't over yet, so the list starts at 03-31. The oldest end is the
    // first one after 2023-02-10.
    expect(list('2024-05-15', '2023-02-10', 1, 'quarter')).toEqual([
      '2024-03-31',
      '2023-12-31',
      '2023-09-30',
      '2023-06-30',
      '2023-03-31',
    ]);
    // An end that falls on both bounds is included, whereas swapped bounds give an empty list.
    expect(list('2024-12-31', '2024-12-31', 1, 'quarter')).toEqual(['2024-12-31']);
    expect(list('2023-01-01', '2024-01-01', 1, 'quarter')).toEqual([]);
    const halves = ['2024-06-30', '2023-12-31', '2023-06-30', '2022-12-31', '2022-06-30'];
    expect(list('2024-08-15', '2022-01-01', 6, 'month')).toEqual(halves);
    expect(list('2024-05-15', '2022-01-01', 6, 'month')).toEqual(halves);
  });

  it('asks for denser series over shorter spans', () => {
    const end = new Date(2025, 5, 12);
    const ask = (years: number, days = 0) => getGranularityBySpan(new Date(2025 - years, 5, 12 - days), end);
    // The limits are inclusive: exactly 5 years still gives days, and one day more gives weeks.
    expect([ask(5), ask(5, 1), ask(30), ask(30, 1)]).toEqual(['day', 'week', 'week', 'month']);
    expect([3, 10, 11].map((years) => getChartGranularityBySpan(new Date(2025 - years, 5, 12), end))).toEqual([
      'day',
      'week',
      'month',
    ]);
  });

  it('keeps to the calendar of the area', () => {
    // The instant is judged in the area's zone: 23:59 there still belongs to 06-30.
    expect(isQuarterEndDate('2024-06-30T23:59:00+08:00', 'cn')).toBe(true);
    expect(isQuarterEndDate('2024-12-30T00:00:00+08:00', 'cn')).toBe(false);
    // The calendar day is carried over, not the instant: 1 March in Hong Kong becomes midnight of
    // 1 March in New York, which is 05:00 UTC.
    expect(convertAreaDate(new Date('2024-03-01T00:30:00+08:00'), 'hk', 'us').toISOString()).toBe(
      '2024-03-01T05:00:00.000Z',
    );
    // Five years back starts on the day after, so the range doesn't hold 03-15 twice.
    expect(format(getDateRangeStartDate('y5', cn('2024-03-15'), 'cn'))).toBe('2019-03-16');
    expect(format(getDateRangeStartDate('fs', new Date(), 'hk'))).toBe('2001-01-01');
  });
});

describe('FsDateUtil', () => {
  // A report counts from the day after its deadline: on 04-30 the one for 03-31 isn't due yet, on
  // 05-01 it is.
  it.each([
    ['2024-04-30', '2023-09-30'],
    ['2024-05-01', '2024-03-31'],
    ['2024-10-31', '2024-06-30'],
    ['2024-11-01', '2024-09-30'],
  ])('on %s the reports up to %s are due', (day, expected) => {
    const date = FsDateUtil.getFsDate(`${day}T12:00:00`);
    // The parts are joined as plain numbers, so the expected text loses its leading zeros.
    expect([date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-')).toBe(expected.replace(/-0/g, '-'));
  });

  it('finds the standard end nearest to an irregular one', () => {
    const find = (day: string, reportType: 'annual_report' | 'interim_report') =>
      format(FsDateUtil.getFsStandardDate({ date: cn(day), reportType }, 'cn'));
    expect(find('2024-01-15', 'annual_report')).toBe('2023-12-31');
    expect(find('2024-07-01', 'interim_report')).toBe('2024-06-30');
    // The type of report decides, not the date: 03-31 ends a quarter, yet an annual report goes to
    // the nearest 12-31.
    expect(find('2024-03-31', 'annual_report')).toBe('2023-12-31');
  });

  it('makes up reports for an axis', () => {
    const types = (list: ReturnType<typeof FsDateUtil.getMockFsList>) => list.map(({ reportType }) => reportType);
    const all = FsDateUtil.getMockFsList(cn('2023-01-01'), cn('2023-12-31'));
    expect(types(all)).toEqual(['first_quarterly_report', 'interim_report', 'third_quarterly_report', 'annual_report']);
    expect(FsDateUtil.isMixedList(all)).toBe(false);
    // One annual report ending on 05-05 among the regular ends is enough to make the list mixed.
    expect(FsDateUtil.isMixedList([...all, { stockId: 1, date: cn('2023-05-05'), reportType: 'annual_report' }])).toBe(
      true,
    );
  });

  it('picks the announcement with the full report', () => {
    const date = cn('2024-03-30');
    const summary = { date, types: ['fs_main'], linkText: 'summary' };
    const full = { date, types: ['fs_full'], linkText: 'annual report 2023', linkSize: 5 };
    const copy = { date, types: ['fs_full_s'], linkText: 'annual report 2023.', linkSize: 9 };
    expect(FsDateUtil.getTargetFsAnnouncement('cn', [summary, full])).toBe(full);
    // Among the full reports the largest file wins, here 9 over 5 and 1.
    expect(FsDateUtil.getTargetFsAnnouncement('cn', [summary, full, { ...full, linkSize: 1 }, copy])).toBe(copy);
    expect(FsDateUtil.getTargetFsAnnouncement('cn', [])).toBeUndefined();
    const small = { date, types: [], linkFileInfo: '356KB' };
    const large = { date, types: [], linkFileInfo: '2MB' };
    // The sizes are texts with units, so 2MB must beat 356KB although 2 is the smaller number.
    expect(FsDateUtil.getTargetFsAnnouncement('hk', [small, large])).toBe(large);
    const same = { date, types: [], announcementId: 1000, linkUrl: 'a/12345_c.pdf' };
    expect(FsDateUtil.isSameContentHkAnnouncement(same, { ...same, announcementId: 9, linkUrl: 'b/12346.pdf' })).toBe(
      true,
    );
  });
});

it('a year is whole on the same day of the calendar, however many days it had', () => {
  const countYears = createYearCounter(cn('2024-02-29'), 'cn');
  // From the leap day a year is whole on 02-28, since the later years have no 29 February. Six
  // months count as 0.5.
  const days = ['2023-02-28', '2024-02-29', '2024-08-29', '2025-02-28', '2026-02-28'];
  expect(days.map((day) => countYears(cn(day)))).toEqual([-1, 0, 0.5, 1, 2]);
  // Part of a month counts by its own length: 14 of the 29 days up to 03-29, as a twelfth of a
  // year.
  expect(countYears(cn('2024-03-14'))).toBeCloseTo(14 / 29 / 12);
});
