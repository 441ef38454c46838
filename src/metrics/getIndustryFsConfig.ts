/*
 * Builds the industry catalogue of an area by selecting definitions, expanding their valuation
 * statistics and filling labels. Unlike the index catalogue, it gets no hot-metrics table and its
 * data types are fixed.
 */
import type { AreaCode } from '@/constants';

import { buildFsConfig } from './buildFsConfig';
import { expandIiValuationStatistics } from './expandIiValuationStatistics';
import { isForStockType } from './isForStockType';
import { memoizeByValue } from './memoizeByValue';
import { fillIiStatisticsLabels } from './statisticsLabels';
import { DEFAULT_STATISTICS_DATA_TYPES } from './valuationStatistics';

/** Every metric of the industries of an area, by statement family, table and field. */
export const getIndustryFsConfig = memoizeByValue((areaCode: AreaCode) =>
  buildFsConfig(areaCode, {
    // Definitions with an empty list of stock types pass as well.
    isIncluded: (definition) => isForStockType(definition, 'industry'),
    expand: (table) => expandIiValuationStatistics(table, DEFAULT_STATISTICS_DATA_TYPES),
    fillLabels: fillIiStatisticsLabels,
  }),
);
