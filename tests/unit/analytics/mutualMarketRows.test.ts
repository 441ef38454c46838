import { expect, it } from 'vitest';

import type { MutualMarketInfo } from '@/analytics/ii/capitalFlow/mutualMarketRows';
import { getMutualMarketRows } from '@/analytics/ii/capitalFlow/mutualMarketRows';

const toDate = (day: number) => new Date(`2026-06-${String(day).padStart(2, '0')}T00:00:00+08:00`);
const toDay = (day: number, netBuyAmount = 1) => ({ date: toDate(day), netBuyAmount });
const toWindow = (start: number, end: number) => ({
  date: toDate(start),
  latestDate: toDate(end),
  netBuyAmount: 1,
  rank: 3,
  total: 9,
});

/** Days as numbers, windows as "length"; a rank is marked. */
const read = (info: MutualMarketInfo) =>
  getMutualMarketRows(info, 'cn').map(({ days, date, rank }) =>
    days ? `${days}` : new Date(Number(date) + 8 * 3_600_000).getUTCDate() + (rank ? 0.5 : 0),
  );

it.each([
  [
    'the newest day, then the windows that end on it, the longest first',
    {
      recentDates: [toDay(30), toDay(29), toDay(28)],
      latest: { 1: toWindow(30, 30), 5: toWindow(24, 30), 20: toWindow(3, 30), 60: toWindow(1, 30) },
    },
    [30.5, '60', '20', '5'],
  ],
  [
    'a single day without a row of its own comes last',
    { recentDates: [toDay(29)], latest: { 1: toWindow(30, 30) } },
    [29, '1'],
  ],
  ['a day without trade is left out', { recentDates: [toDay(30, 0), toDay(29)], latest: {} }, [29]],
  ['days alone stay as they are', { recentDates: [toDay(30, 0), toDay(29)] }, [30, 29]],
  ['nothing', {}, []],
])('%s', (_, info, rows) => {
  expect(read(info)).toEqual(rows);
});
