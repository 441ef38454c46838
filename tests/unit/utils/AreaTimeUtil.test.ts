import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';

import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

const FULL = 'YYYY-MM-DD HH:mm Z';
const { toAreaTime, parseToAreaTime } = AreaTimeUtil;

describe.each(['UTC', 'Asia/Shanghai', 'America/New_York'])('AreaTimeUtil on a device in %s', (deviceZone) => {
  beforeAll(() => {
    vi.stubEnv('TZ', deviceZone);
    expect(new Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(deviceZone);
  });
  afterAll(() => vi.unstubAllEnvs());

  it.each([
    ['2024-03-01T00:30:00+08:00', 'cn', '2024-03-01 00:30 +08:00'],
    ['2024-03-01T00:30:00+08:00', 'us', '2024-02-29 11:30 -05:00'],
    ['2024-07-01T12:00:00Z', 'us', '2024-07-01 08:00 -04:00'],
    ['1991-06-01T00:00:00+09:00', 'cn', '1991-06-01 00:00 +09:00'],
  ] as const)('shows %s on the clock of %s', (text, area, expected) => {
    expect(toAreaTime(text, area).format(FULL)).toBe(expected);
  });

  it('reads a day as midnight in the area', () => {
    expect(parseToAreaTime('2024-07-01', 'us').toISOString()).toBe('2024-07-01T04:00:00.000Z');
    expect(parseToAreaTime('2024-12-01', 'us').toISOString()).toBe('2024-12-01T05:00:00.000Z');
    expect(parseToAreaTime('2024-12-01', 'hk').toISOString()).toBe('2024-11-30T16:00:00.000Z');
  });

  it('keeps the area through calculations, also over a change of summer time', () => {
    const winter = parseToAreaTime('2024-01-31', 'us');
    expect(winter.add(1, 'month').format(FULL)).toBe('2024-02-29 00:00 -05:00');
    expect(winter.add(6, 'month').format(FULL)).toBe('2024-07-31 00:00 -04:00');
    expect(winter.add(6, 'month').subtract(6, 'month').valueOf()).toBe(winter.valueOf());
    expect(winter.endOf('year').format(FULL)).toBe('2024-12-31 23:59 -05:00');
    expect(parseToAreaTime('2024-07-15', 'us').startOf('year').format(FULL)).toBe('2024-01-01 00:00 -05:00');
    expect(parseToAreaTime('2024-07-15', 'us').startOf('quarter').format(FULL)).toBe('2024-07-01 00:00 -04:00');
    expect(parseToAreaTime('2024-07-15', 'cn').month(0).format(FULL)).toBe('2024-01-15 00:00 +08:00');
    // The clocks of New York go back during this day.
    expect(parseToAreaTime('2024-11-03', 'cn').hour(12).format(FULL)).toBe('2024-11-03 12:00 +08:00');
    expect(parseToAreaTime('2024-11-03', 'us').add(3, 'hour').format(FULL)).toBe('2024-11-03 02:00 -05:00');
  });

  it('measures fractions of months and years and writes quarters and weeks', () => {
    const day = parseToAreaTime('2024-03-15', 'cn');
    expect(parseToAreaTime('2029-03-15', 'cn').diff(day, 'year', true)).toBe(5);
    expect(parseToAreaTime('2024-03-30', 'cn').diff(day, 'month', true)).toBeCloseTo(0.5, 1);
    expect(day.diff(day.subtract(1, 'day').toDate(), 'day', true)).toBe(1);
    expect(day.quarter()).toBe(1);
    expect(day.format('YYYY-[Q]Q GGGG-WW')).toBe('2024-Q1 2024-11');
  });
});
