/*
 * Checks which measures a valuation chart offers for comparison, depending on the market, source
 * and kind of record.
 */
import { expect, it } from 'vitest';

import { getRightMetricsNames } from '@/analytics/ii/fundamental/valuationChoices';
import type { StockRecord } from '@/api/types';

// `r_cp` needs a `totalReturnIndexId`. A `zovi` index has `cp` only with a `simulate` entry, and
// the industry is left with `mc` alone.
it.each([
  [{ areaCode: 'cn', source: 'csi', totalReturnIndexId: 1 }, ['cp', 'r_cp', 'mc', 'cmc']],
  [{ areaCode: 'cn', source: 'csi' }, ['cp', 'mc', 'cmc']],
  [{ areaCode: 'cn', source: 'zovi', totalReturnIndexId: 1 }, ['mc', 'cmc']],
  [{ areaCode: 'cn', source: 'zovi', simulate: { stockCode: '000300' } }, ['cp', 'mc', 'cmc']],
  [{ areaCode: 'us', source: 'usi' }, ['cp', 'mc']],
  [{ areaCode: 'hk', source: 'hsi', stockType: 'industry' }, ['mc']],
])('%j can be compared with %j', (record, names) => {
  expect(getRightMetricsNames({ stockType: 'index', ...record } as StockRecord)).toEqual(names);
});
