import { expect, it } from 'vitest';

import { getFundManagerPriceMetrics } from '@/metrics/getFundManagerPriceMetrics';

it('offers the return of managed funds, built once for an area', () => {
  const metrics = getFundManagerPriceMetrics('cn');
  expect(metrics).toEqual({
    fake: { pm: { pr: { label: 'return rate of managed fund', displayType: 'number_percentage' } } },
  });
  expect(getFundManagerPriceMetrics('cn')).toBe(metrics);
  expect(getFundManagerPriceMetrics('us')).toEqual({});
});
