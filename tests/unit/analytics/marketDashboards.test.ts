import { describe, expect, it } from 'vitest';

import { getLatestBalances } from '@/analytics/company/dashboard/marginTradingAndSecuritiesLending/balanceTrend';
import type { TopTenRecord } from '@/analytics/company/dashboard/mutualMarket/aggregateTopTenByStock';
import { aggregateTopTenByStock } from '@/analytics/company/dashboard/mutualMarket/aggregateTopTenByStock';
import { getNetSums } from '@/analytics/company/dashboard/sharesIncreaseDecrease/netShareChanges';
import { accumulate } from '@/analytics/fund/dashboard/fundInflows';
import { addClosePoints } from '@/analytics/fund/dashboard/setUpStatistics';
import { toFundFields } from '@/analytics/fund/fundFilters';

const day = (text: string): Date => new Date(`${text}T00:00:00+08:00`);

describe('top ten of the connects', () => {
  const createRecord = (stockId: number, buyTurnover: number, sellTurnover: number | null, amount?: number) =>
    ({
      stockId,
      buyTurnover,
      sellTurnover,
      totalTurnover: buyTurnover + (sellTurnover ?? 0),
      candlestick: amount === undefined ? undefined : { amount },
      mutualMarketType: 'ah',
    }) as TopTenRecord;

  it('adds up a share that both connects trade and ranks by turnover', () => {
    const merged = aggregateTopTenByStock({
      sh: [createRecord(1, 5, 1, 0), createRecord(2, 30, 50, 400)],
      sz: [createRecord(3, 40, 20), createRecord(2, 10, 10, 400), createRecord(4, 2, null)],
    });
    expect(
      merged.map(({ stockId, totalAmount, totalNetBuyAmount }) => [stockId, totalAmount, totalNetBuyAmount]),
    ).toEqual([
      [2, 100, -20],
      [3, 60, 20],
      [1, 6, 4],
      [4, 2, undefined],
    ]);
    expect(merged.map(({ proportionOfTransactions }) => proportionOfTransactions)).toEqual([
      -0.05,
      undefined,
      undefined,
      undefined,
    ]);
    expect(merged[0]).toMatchObject({ sh: { buyTurnover: 30 }, sz: { buyTurnover: 10 } });
    expect(aggregateTopTenByStock(undefined)).toEqual([]);
  });
});

it.each([
  ['2026-03-20', { month: 4, year: 9 }],
  // Nothing was disclosed yet in April.
  ['2026-04-02', { month: 0, year: 9 }],
])('the net purchases of insiders on %s', (now, sums) => {
  const create = (date: string, bought: number, sold: number) => ({
    date: day(date),
    sharesIncreasedAmount: bought,
    sharesDecreasedAmount: sold,
  });
  const months = [create('2026-02-01', 8, 3), create('2026-03-01', 6, 2)];
  const running = [create('2026-02-01', 8, 3), create('2026-03-01', 14, 5)];
  expect(getNetSums(months, running, 'cn', day(now))).toEqual(sums);
  expect(getNetSums([], running, 'cn', day(now))).toBeUndefined();
});

it('compares the newest balances with the ones before, whatever days lack them', () => {
  const create = (date: string, financingBalance?: number, securitiesBalance?: number) => ({
    date: day(date),
    financingBalance,
    securitiesBalance,
  });
  const records = [
    create('2026-03-02', 90, 5),
    create('2026-03-03', 100, 7),
    create('2026-03-04'),
    create('2026-03-05', 0),
  ];
  expect(getLatestBalances(records)).toMatchObject({
    financingBalance: 100,
    newFinancingBalance: 10,
    newSecuritiesBalance: 2,
  });
  expect(getLatestBalances(records.slice(0, 1))).toMatchObject({
    financingBalance: 90,
    newFinancingBalance: undefined,
  });
  expect(getLatestBalances([])).toBeUndefined();
});

it('inflows run up for each kind of fund by itself', () => {
  const records = [
    [1, 5],
    [2, -3],
    [1, 2],
    [2, -1],
  ].map(([stockId = 0, exchangeTradedNetInflow = 0], index) => ({
    stockId,
    exchangeTradedNetInflow,
    date: day(`2026-03-0${index + 1}`),
  }));
  expect(accumulate(records).map(({ exchangeTradedNetInflow }) => exchangeTradedNetInflow)).toEqual([5, -3, 7, -4]);
});

it('a period without trading at its end takes the close before it', () => {
  const closes = [
    { date: day('2026-01-30'), cp: 10 },
    { date: day('2026-02-27'), cp: 11 },
  ];
  const periods = ['2026-01-02', '2026-01-31', '2026-02-28'].map((date) => ({ date: day(date) }));
  expect(addClosePoints(periods, closes).map(({ cp }) => cp)).toEqual([undefined, 10, 11]);
});

it.each([
  [{ fundLevel: 'all' }, { fundSecondLevel: 'all' }],
  [{ fundLevel: 'mutual_recognition' }, { fundFirstLevel: 'mutual_recognition' }],
  [{ fundLevel: 'bond', fundTypeFlag: 'indexFundFlag' }, { fundSecondLevel: 'bond' }],
  [
    { fundLevel: 'company', fundTypeFlag: 'indexFundFlag', fundTradingType: 'otc' },
    { fundSecondLevel: 'company', fundFlags: ['indexFundFlag'], exchanges: ['jj'] },
  ],
])('%o asks for %o', (filter, fields) => {
  expect(toFundFields({ fundTradingType: 'all', fundTypeFlag: 'all', ...filter })).toEqual(fields);
});
