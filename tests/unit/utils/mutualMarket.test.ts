/*
 * Checks the names MutualMarketUtil gives to the cross-border connect for a stock, and the figures
 * it adds to a list of trading days.
 */
import { describe, expect, it } from 'vitest';

import { MutualMarketUtil } from '@/utils/MutualMarketUtil';

type Stock = Parameters<typeof MutualMarketUtil.getMutualMarketText>[0];

describe('the cross-border connect', () => {
  // The market comes from the stock's own list, the texts from its area and exchange, so a
  // Shenzhen share without a list still has both texts.
  it.each<[string, Stock, (string | undefined)[]]>([
    [
      'Shanghai',
      { areaCode: 'cn', exchange: 'sh', mutualMarkets: ['ha'] },
      ['ha', 'Northbound SH', 'Northbound shareholdings'],
    ],
    [
      'Shenzhen, not listed',
      { areaCode: 'cn', exchange: 'sz' },
      [undefined, 'Northbound SZ', 'Northbound shareholdings'],
    ],
    ['Beijing', { areaCode: 'cn', exchange: 'bj', mutualMarkets: [] }, [undefined, 'mutual market', undefined]],
    ['Hong Kong', { areaCode: 'hk', mutualMarkets: ['ah'] }, ['ah', 'Southbound SZ&SH', 'Southbound shareholdings']],
    ['New York', { areaCode: 'us', mutualMarkets: ['ah'] }, [undefined, undefined, undefined]],
  ])('has names for a share of %s', (_, stock, names) => {
    const { getMutualMarket, getMutualMarketText, getMutualMarketTitle } = MutualMarketUtil;
    expect([getMutualMarket(stock), getMutualMarketText(stock), getMutualMarketTitle(stock)]).toEqual(names);
  });
});

it('adds up the changes of the days before, and compares the close with the average price', () => {
  const days = [
    { change: 0.1, volume: 10, amount: 100, close: 11 },
    { change: -0.1, volume: 0, amount: 0, close: 11 },
    { change: 0.2, volume: 10, amount: 100, close: 9 },
  ];
  // Extends the days in place, oldest first. The changes are compounded: 1.1 × 0.9 - 1 = -0.01. A
  // day without volume has no average price and gets 0.
  MutualMarketUtil.mergeAccumulateAndCurrentDayChange(days);
  expect(
    days.map((day) =>
      Object.values(day)
        .slice(4)
        .map((value) => Number(value.toFixed(6))),
    ),
  ).toEqual([
    [0, 0.1],
    [0.1, 0],
    [-0.01, -0.1],
  ]);
});
