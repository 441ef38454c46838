/*
 * Checks how the dated rows of an index or industry become chart values and report marks, with one
 * shared `info` whose middle row has no yield.
 */
import { describe, expect, it } from 'vitest';

import type { ValuationInfo } from '@/analytics/ii/fundamental/readValuation';
import { readValuation } from '@/analytics/ii/fundamental/readValuation';

const info = {
  granularity: 'y10',
  granularities: ['y10'],
  priceMetricsList: [
    { date: new Date('2024-06-03T00:00:00+08:00'), dyr: { mcw: 0.02 } },
    { date: new Date('2025-06-03T00:00:00+08:00'), dyr: {} },
    { date: new Date('2026-06-03T00:00:00+08:00'), dyr: { mcw: 0.03 } },
  ],
  fsMetricsList: [],
} as unknown as ValuationInfo;

describe('valuation of an index or industry', () => {
  it('spreads yields in percent and leaves a missing one out', () => {
    const valuation = readValuation(info, 'dyr', 'mcw', true);
    // 0.02 becomes 2. The missing yield keeps its place as undefined, so positions still match
    // `rows`.
    expect(valuation?.distribution).toEqual([2, undefined, 3]);
    expect(valuation?.rows).toBe(info.priceMetricsList);
  });

  it('marks the ends of years for an index without dated reports, but not for an industry', () => {
    // The rows run from June 2024 to June 2026, and two ends of years lie between them.
    expect(readValuation(info, 'dyr', 'mcw', true)?.reports).toHaveLength(2);
    expect(readValuation(info, 'dyr', 'mcw', false)?.reports).toEqual([]);
  });

  it('is nothing without a value in the chosen weighting', () => {
    expect(readValuation(info, 'dyr', 'median', true)).toBeUndefined();
  });
});
