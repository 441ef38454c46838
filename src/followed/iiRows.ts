import { iiApi } from '@/api/iiApi';
import type { Fields } from '@/api/requestFields';
import type { Granularity } from '@/constants';
import type { WeightingType } from '@/metrics/types';
import type { IiMixMetricsRow } from '@/tables/MixMetricsListUtil';

export type FollowedIiRow = IiMixMetricsRow & { stockId?: number };

const COMMON = { fsMetricsType: 'mcw', fsMetricsNames: ['roe'] };
const PRICE_METRICS = ['pe_ttm', 'pb', 'ps_ttm', 'dyr', 'cpc', 'cp'];

interface IiQuery {
  groupId: string;
  metricsType: WeightingType;
  granularity: Granularity;
  source?: string;
}

/** The latest valuation of the followed indices or industries of a group. */
export function requestFollowedIi(
  stockType: 'index' | 'industry',
  { groupId, metricsType, granularity, source }: IiQuery,
) {
  const filter: Fields<'groupIds' | 'granularity'> & { priceMetricsType: WeightingType } = {
    groupIds: [groupId],
    granularity,
    priceMetricsType: metricsType,
  };
  return stockType === 'index'
    ? iiApi.getLatestIndexMixMetricsList<FollowedIiRow[]>({ ...COMMON, ...filter, priceMetricsNames: PRICE_METRICS })
    : iiApi.getLatestIndustryMixMetricsList<FollowedIiRow[]>({
        ...COMMON,
        ...filter,
        source,
        priceMetricsNames: [...PRICE_METRICS, 'mc'],
      });
}
