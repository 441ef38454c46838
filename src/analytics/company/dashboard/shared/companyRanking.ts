import type { RankedPlace } from '@/analytics/shared/RankedDashboardSettings';
import { SETTINGS_GROUP_TYPE, STOCK_TYPE } from '@/constants';
import { getCompanyHotMetricsList } from '@/metrics/getCompanyHotMetricsList';
import type { HotMetricsListOptions } from '@/metrics/types';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';

/** A table of companies with the metrics of one group in its columns. */
export const companyRanking = (
  { areaCode }: Pick<RankedPlace, 'areaCode'>,
  group: HotMetricsType,
  metrics?: HotMetricsListOptions,
) => ({
  areaCode,
  stockType: STOCK_TYPE.COMPANY,
  groupType: SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
  fields: getCompanyHotMetricsList(areaCode, group, metrics),
  hotMetricsType: group,
});
