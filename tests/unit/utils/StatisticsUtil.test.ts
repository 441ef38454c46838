/*
 * Checks StatisticsUtil in three groups: calculations on plain numbers, calculations on dated
 * points, and the ordering and cleaning of records. The dated tests share a helper that fixes
 * every point to midnight at +08:00, so that periods end on the same day wherever the tests run.
 * Several cases pin what comes back for empty, NaN or out-of-range input, which differs from
 * method to method.
 */
import { describe, expect, it } from 'vitest';

import { StatisticsUtil as util } from '@/utils/StatisticsUtil';

describe('numbers', () => {
  it('finds medians, also at the seam between positive and negative ratios', () => {
    // The method goes to map without its object, so it must work without a receiver. Pairs across
    // the signs are not averaged plainly: 3 and -5 give 4, where the mean would be -1.
    expect([[1, 2, 3, 4], [3, -5], [5, -2], []].map(util.getMedianValue)).toEqual([2.5, 4, 5, NaN]);
    // NaN and null are left out of the divisor as well as the sum: (1 + 3) / 2 = 2.
    expect(util.getAvgValue([1, NaN, 3, null])).toBe(2);
    expect(util.getAvgValue([])).toBe(0);
  });

  it('sets outliers apart', () => {
    // The kept values come back sorted, and NaN lands in neither list.
    const { leftData, removedData } = util.getInterquartileRangeResult([1000, 1, 2, NaN, 3, 4, 5, 6]);
    expect([leftData, removedData]).toEqual([[1, 2, 3, 4, 5, 6], [1000]]);
    expect(util.getInterquartileRangeResult([1, 2, 3, 4, 100]).removedData).toEqual([]);
  });

  it('ranks losses above all gains', () => {
    expect(util.parseSortedData([-3, -1, 0, 2, 5]).sortedData).toEqual([2, 5, 0, -3, -1]);
    // NaN is dropped first. The current value is the last one given, 15, and it sits at index 1 of
    // 10, 15, 20, hence the position 1 / 2.
    expect(util.getAnalyizedStatisticData([10, 20, NaN, 15])).toMatchObject({
      cv: 15,
      cvpos: 0.5,
      minv: 10,
      maxv: 20,
      q2v: 10,
      q5v: 15,
      q8v: 20,
    });
    // In the order 2, 5, 0, -3, -1 the value -3 has index 3 of a last index of 4, so 0.75. A value
    // that isn't in the list gives -1.
    expect(util.getNegativeLargerValuePosition([-3, -1, 0, 2, 5], -3)).toBe(0.75);
    expect(util.getNegativeLargerValuePosition([1, 2], 3)).toBe(-1);
    expect(util.getNormalValuePosition([7], 7)).toBeNaN();
  });

  // Growth from a negative start is measured against its size: from -50 to 100 is 150 / 50 = 3.
  it.each([
    [100, 121, 2, 0.1],
    [100, 110, 1, 0.1],
    [-50, 100, 1, 3],
    [0, 5, 3, NaN],
    [10, -5, 2, NaN],
    [100, 121, -1, NaN],
    [0, -5, 3, NaN],
    [-5, 0, 3, NaN],
  ])('getCagr(%d, %d, %d)', (start, end, years, expected) => {
    const rate = util.getCagr(start, end, years);
    // NaN needs its own branch because toBeCloseTo fails even when both sides are NaN.
    if (Number.isNaN(expected)) expect(rate).toBeNaN();
    else expect(rate).toBeCloseTo(expected, 10);
  });

  it('makes tidy axis ranges', () => {
    // Four steps of 30 span exactly -10 to 110, which leaves room around 3 and 97.
    expect(util.sliceNumbers(3, 97, 4)).toEqual({ min: -10, max: 110, stepSize: 30 });
    expect(util.sliceNumbers(0, 1, 4)).toEqual({ min: -0.1, max: 1.1, stepSize: 0.3 });
    expect(util.sliceNumbers(5, 5, 4).min).toBeNaN();
    // The binary value of 1.005 lies just below it, so multiplying by 100 and rounding would give
    // 1.
    expect(util.roundDecimal(1.005, 2)).toBe(1.01);
    expect(util.roundDecimal(1.2e-9, 10)).toBe(1.2e-9);
  });

  it('measures spread', () => {
    expect(util.getStandardDeviation([7])).toBe(7);
    // The squared deviations add up to 32 and are divided by n - 1 = 7, whose root is 2.138.
    // Dividing by 8 would give 2.
    expect(util.getStandardDeviation([2, 4, 4, 4, 5, 5, 7, 9])).toBeCloseTo(2.138, 3);
    expect(util.getCorrelationCoefficient([1, 2, 3], [2, 4, 6])).toBeCloseTo(1, 10);
  });

  it('scales values for spreadsheets', () => {
    // 1.23456789 hundred millions are rounded to four decimals. The medium type ignores this unit
    // and leaves the number whole, but does follow ten_thousand.
    expect(util.getCsvExportValue(123456789, 'number_large', 'hundred_million')).toBe(1.2346);
    expect(util.getCsvExportValue(123456789, 'number_medium', 'hundred_million')).toBe(123456789);
    expect(util.getCsvExportValue(123456789, 'number_medium', 'ten_thousand')).toBe(12345.6789);
    expect(util.getCsvExportValue(NaN, 'number_large', 'one')).toBe('');
    expect(util.getCsvDisplayUnit('number_large', 'one')).toBeUndefined();
    expect(util.getCsvDisplayUnit('number_medium', 'ten_thousand')).toBe('ten_thousand');
  });
});

describe('dated series', () => {
  const point = (day: string, value = 0) => ({ date: new Date(`2024-${day}T00:00:00+08:00`), value });
  const days = ['01-02', '01-31', '02-29'].map((day) => point(day));
  const cn = { areaCode: 'cn' } as const;

  it('samples at the ends of periods', () => {
    // Only the last point present in a month counts, so 01-02 gives way to 01-31.
    expect(util.getTargetDateFlagList(days, 'month', cn)).toEqual(days.slice(1));
    expect(util.getTargetDateFlagList(days, 'month', { ...cn, needFirstItem: true })).toEqual(days);
    expect(util.getTargetDateFlagList(days, 'latest')).toEqual(days.slice(2));
    expect(util.getTargetDateFlagList(days, 'day')).toEqual([]);
    const turnOfYear = ['12-29', '12-30', '12-31'].map((day) => point(day));
    const newYear = { date: new Date('2025-01-05T00:00:00+08:00'), value: 0 };
    // 2024-12-30 is a Monday, so its week runs on to Sunday 2025-01-05. Grouping by year as well
    // would wrongly split it at New Year.
    expect(util.getTargetDateFlagList([...turnOfYear, newYear], 'week', cn)).toEqual([turnOfYear[0], newYear]);
  });

  it('sums up periods', () => {
    const points = [point('01-05', 3), point('01-20', 4), point('02-01', 5)];
    const sums = util.getTargetDateFlagListForCumulativeCaculation(points, 'month', ['value'], cn);
    // Each sum carries the date of the last point in its month: 3 + 4 is put on 01-20.
    expect(sums).toEqual([point('01-20', 7), point('02-01', 5)]);
    expect(util.getTargetDateFlagListForCumulativeCaculation(points, 'day')).toBe(points);
  });

  it('averages over a moving window', () => {
    const points = [point('03-01', 1), point('03-10', 2), point('03-15', 6), point('03-20', 9)];
    const { date } = point('03-15');
    // Points after the date are ignored, and fewer than five are enough: (1 + 2 + 6) / 3 = 3.
    expect(util.getMavgValue(points, date, '5td')).toBe(3);
    expect(util.getMavgValue(points, date, '0td')).toBeNaN();
    // Two weeks before 03-15 is 03-01, which is itself outside the window, so (2 + 6) / 2 = 4.
    expect(util.getMavgValue(points, date, ' 2w ')).toBe(4);
    expect(() => util.getMavgValue(points, date, '5x')).toThrow();
  });

  it('measures growth against a base series', () => {
    const points = [point('01-01', 10), point('01-02', 12), point('01-03', 15)];
    expect(util.getCumulativeGrowthRate(points, [point('01-01', 10)], 2)).toBeCloseTo(0.5, 10);
    // A base that starts after all the points gives 0, while an empty list of points gives
    // undefined.
    expect(util.getCumulativeGrowthRate(points, [point('02-01', 10)], 2)).toBe(0);
    expect(util.getCumulativeGrowthRate([], points, 1)).toBeUndefined();
  });

  it('fills the gaps of lists against a calendar', () => {
    const calendar = ['01-05', '01-04', '01-03', '01-02', '01-01'].map((day) => point(day));
    const lists = [[point('01-04', 4), point('01-02', 2)]];
    // The lists are filled in place. A gap takes the value of the next older point, so 01-05 gets
    // 4 and 01-03 gets 2; 01-01 has none older and takes the 2 of 01-02.
    util.fillMissingData(lists, calendar, {
      fillLtMissingData: true,
      fillMiddleMissingData: true,
      fillGtMissingData: true,
    });
    expect(lists[0]!.map(({ value }) => value)).toEqual([4, 4, 2, 2, 2]);
  });
});

describe('records', () => {
  it('puts rows of a tree in order and leaves circles out', () => {
    const row = (id: string, parentId?: string) => ({ id, parentId });
    // Roots keep their input order, so d precedes a, and children follow their parent. Rows x and
    // y point at each other, so neither hangs from a root and both are dropped.
    const sorted = util.sortDataListByTree([row('c', 'b'), row('d'), row('b', 'a'), row('a')]);
    expect(sorted.map(({ id }) => id)).toEqual(['d', 'a', 'b', 'c']);
    expect(util.sortDataListByTree([row('x', 'y'), row('y', 'x')])).toEqual([]);
  });

  it('keeps only what is worth storing', () => {
    const record = { a: '', b: { c: null, d: 1 }, e: [null, ''] };
    // Nested keys are reported as dotted paths. A list counts as one value: e stays whole with its
    // null and empty string.
    expect(util.cleanForDbData(record, { ignoreNullUndefinedNaNEmptyValue: true })).toEqual({
      dbData: { b: { d: 1 }, e: [null, ''] },
      ignoreKeys: ['a', 'b.c'],
      keyValueEntries: [
        ['b.d', 1],
        ['e', [null, '']],
      ],
    });
  });
});
