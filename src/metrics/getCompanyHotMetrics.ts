import type { AreaCode } from '@/constants';

import { flattenHotMetricsGroups } from './flattenHotMetricsGroups';
import { HOT_METRICS_CONFIG } from './HOT_METRICS_CONFIG';
import { memoizeByValue } from './memoizeByValue';

export const getCompanyHotMetrics = memoizeByValue((areaCode: AreaCode) =>
  flattenHotMetricsGroups(HOT_METRICS_CONFIG.company[areaCode] ?? {}),
);
