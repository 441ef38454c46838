import { getWindowOptions } from '@/analytics/shared/statisticsOptions';
import { INDEX_CATEGORY, INDEX_SOURCE, INDUSTRY_LEVEL, INDUSTRY_SOURCE, STOCK_TYPE, WEIGHTING_TYPE } from '@/constants';
import { WEIGHTING_TYPE_LABELS } from '@/i18n/labels/metrics';
import {
  INDEX_CATEGORY_LABELS,
  INDEX_SOURCE_LABELS,
  INDUSTRY_LEVEL_LABELS,
  INDUSTRY_SOURCE_LABELS,
} from '@/i18n/labels/securities';
import type { WeightingType } from '@/metrics/types';
import { FormUtil } from '@/utils/FormUtil';

import '../iiTexts';

const translate = { translate: true };
const { SIZE, SECTOR, STYLE, THEMATIC, STRATEGY } = INDEX_CATEGORY;
const { SW, SW_2021, CNI, HSI } = INDUSTRY_SOURCE;
const { MARKET_CAP_WEIGHTED, EQUAL_WEIGHTED, EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY, AVERAGE, MEDIAN } = WEIGHTING_TYPE;

/** Publishers and groups that indices and industries are chosen by. */
export const VALUE_CHOICES = {
  [STOCK_TYPE.INDEX]: {
    sources: FormUtil.getFormOptions<string>(
      ['all', INDEX_SOURCE.CSI, INDEX_SOURCE.CNI, INDEX_SOURCE.HSI, INDEX_SOURCE.USI, INDEX_SOURCE.ZOVI],
      INDEX_SOURCE_LABELS,
      translate,
    ),
    defaultSource: 'all' as string,
    /** The dashboards of indices share their publisher. */
    sourceNamespace: 'analytics.index.dashboard' as string | undefined,
    groupField: 'series',
    groups: FormUtil.getFormOptions<string>(
      ['all', SIZE, SECTOR, STYLE, THEMATIC, STRATEGY],
      INDEX_CATEGORY_LABELS,
      translate,
    ),
    defaultGroup: 'all' as string,
  },
  [STOCK_TYPE.INDUSTRY]: {
    sources: FormUtil.getFormOptions<string>([SW, SW_2021, CNI, HSI], INDUSTRY_SOURCE_LABELS, translate),
    defaultSource: SW_2021,
    sourceNamespace: undefined,
    groupField: 'level',
    groups: FormUtil.getFormOptions<string>(Object.values(INDUSTRY_LEVEL), INDUSTRY_LEVEL_LABELS, translate),
    defaultGroup: INDUSTRY_LEVEL.THREE,
  },
} as const;

export const WEIGHTINGS = FormUtil.getFormOptions<WeightingType>(
  [MARKET_CAP_WEIGHTED, EQUAL_WEIGHTED, EQUAL_WEIGHTED_POSITIVIE_VALUES_ONLY, AVERAGE, MEDIAN],
  WEIGHTING_TYPE_LABELS,
  translate,
);

export const WINDOWS = getWindowOptions();
