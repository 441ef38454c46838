import type { RankedChoice, RankedDashboardSettings, RankedPlace } from '@/analytics/shared/RankedDashboardSettings';
import type { AreaCode } from '@/constants';
import {
  AREA_INDUSTRY_SOURCES,
  INDEX_SOURCE,
  INDUSTRY_LEVEL,
  INDUSTRY_SOURCE,
  SETTINGS_GROUP_TYPE,
  STOCK_TYPE,
} from '@/constants';
import { INDEX_SOURCE_LABELS, INDUSTRY_LEVEL_LABELS, INDUSTRY_SOURCE_LABELS } from '@/i18n/labels/securities';
import { getIndexHotMetricsList } from '@/metrics/getIndexHotMetricsList';
import { getIndustryHotMetricsList } from '@/metrics/getIndustryHotMetricsList';
import type { HotMetricsListOptions } from '@/metrics/types';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import { FormUtil } from '@/utils/FormUtil';

const { getFormOptions } = FormUtil;

/** Dashboards of indices share the publisher that was chosen on one of them, those of industries publisher and level. */
const INDEX_STORE = { type: 'local', namespace: 'analytics.index.dashboard' } as const;
const INDUSTRY_STORE = { type: 'local', namespace: 'analytics.industry.dashboard' } as const;

type IndexSource = (typeof INDEX_SOURCE)[keyof typeof INDEX_SOURCE];

export const indexSourceChoice = (
  sources: readonly IndexSource[],
  storeConfig: RankedChoice['storeConfig'] = INDEX_STORE,
): RankedChoice => ({
  type: 'text',
  defaultValue: 'all',
  allow: ['all', ...Object.values(INDEX_SOURCE)],
  options: getFormOptions(['all', ...sources], INDEX_SOURCE_LABELS, { translate: true }),
  storeConfig,
});

const industryChoices = (areaCode: AreaCode): RankedDashboardSettings['choices'] => {
  const sources = areaCode === 'hk' ? AREA_INDUSTRY_SOURCES.hk : AREA_INDUSTRY_SOURCES.cn;
  const levels = Object.values(INDUSTRY_LEVEL);
  return {
    source: {
      type: 'text',
      defaultValue: areaCode === 'hk' ? INDUSTRY_SOURCE.HSI : INDUSTRY_SOURCE.SW_2021,
      allow: sources,
      options: getFormOptions(sources, INDUSTRY_SOURCE_LABELS, { translate: true }),
      storeConfig: INDUSTRY_STORE,
    },
    level: {
      type: 'text',
      defaultValue: INDUSTRY_LEVEL.THREE,
      allow: levels,
      options: getFormOptions(levels, INDUSTRY_LEVEL_LABELS, { translate: true }),
      storeConfig: INDUSTRY_STORE,
    },
  };
};

/** A table of indices with the metrics of one group in its columns. */
export const indexRanking = (areaCode: AreaCode, group: HotMetricsType, metrics?: HotMetricsListOptions) => ({
  areaCode,
  stockType: STOCK_TYPE.INDEX,
  groupType: SETTINGS_GROUP_TYPE.FOLLOWED_INDEX,
  fields: getIndexHotMetricsList(areaCode, group, metrics),
});

const industryRanking = (areaCode: AreaCode, group: HotMetricsType) => ({
  areaCode,
  stockType: STOCK_TYPE.INDUSTRY,
  groupType: SETTINGS_GROUP_TYPE.FOLLOWED_INDUSTRY,
  fields: getIndustryHotMetricsList(areaCode, group, { omitMetricsNames: ['spc'] }),
  choices: industryChoices(areaCode),
});

/** The same table for indices or industries: the area that the page belongs to decides. */
export const iiRanking = (
  { name, areaCode }: RankedPlace,
  group: HotMetricsType,
  indexChoices?: RankedDashboardSettings['choices'],
) =>
  name.startsWith('analytics.industry.')
    ? industryRanking(areaCode, group)
    : { ...indexRanking(areaCode, group), choices: indexChoices };
