import { describe, expect, it } from 'vitest';

import { createDistribution } from '@/charts/createDistribution';

const getRange = (from: number, to: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => from + ((to - from) * index) / (count - 1));

const getSum = (bars: { value: number }[]): number => bars.reduce((sum, { value }) => sum + value, 0);

describe('distribution of a valuation', () => {
  it('spreads ordinary values over 48 ranges', () => {
    const bars = createDistribution(getRange(10, 20, 100), 48)?.bars ?? [];
    expect(bars).toHaveLength(48);
    expect(getSum(bars)).toBeCloseTo(1);
    expect(bars[0]?.label).toBe('10 - 10.2');
  });

  it('puts outliers beside the ranges, and losses last: they are dearest', () => {
    const values = [...getRange(50, 60, 100), 0.5, 900, -3, 0];
    const { bars, latestIndex } = createDistribution([...values, 850], 48) ?? { bars: [] };
    expect([bars[0]?.label, bars[49]?.label, bars[50]?.label]).toEqual(['0.50 - 50.00', '> 60.00', '<=0']);
    expect(bars[50]?.value).toBeCloseTo(2 / 105);
    expect(latestIndex).toBe(49);
    expect(getSum(bars)).toBeCloseTo(1);
  });

  it('leaves gaps out and marks the bar before the last for the lowest loss', () => {
    const { bars = [], latestIndex } = createDistribution([null, ...getRange(10, 20, 100), -1, -3, NaN], 48) ?? {};
    expect(getSum(bars)).toBeCloseTo(1);
    expect(latestIndex).toBe(bars.length - 2);
    expect(createDistribution([null, undefined], 48)).toBeUndefined();
  });
});
