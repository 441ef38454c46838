/*
 * Lists one group of an area's industry hot metrics, narrowed by the options; an unknown area or
 * group gives an empty list.
 */
import type { AreaCode } from '@/constants';

import { getHotMetricsGroupList } from './getHotMetricsGroupList';
import { HOT_METRICS_CONFIG } from './HOT_METRICS_CONFIG';
import type { HotMetricsListOptions } from './types';

export const getIndustryHotMetricsList = (areaCode: AreaCode, group: string, options?: HotMetricsListOptions) =>
  getHotMetricsGroupList(HOT_METRICS_CONFIG.industry[areaCode], group, options);
