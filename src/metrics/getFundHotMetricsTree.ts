/*
 * Flattens an area's groups of fund hot metrics into one tree; an area without groups passes an
 * empty table.
 */
import type { AreaCode } from '@/constants';

import { flattenHotMetricsGroups } from './flattenHotMetricsGroups';
import { HOT_METRICS_CONFIG } from './HOT_METRICS_CONFIG';
import { memoizeByValue } from './memoizeByValue';

export const getFundHotMetricsTree = memoizeByValue((areaCode: AreaCode) =>
  flattenHotMetricsGroups(HOT_METRICS_CONFIG.fund[areaCode] ?? {}, true),
);
