/*
 * Builds the index catalogue of an area: definitions are selected, valuation statistics expanded,
 * labels filled and the hot metrics added as a shared table. The exported function only supplies
 * the default data types, so leaving them out and passing equal ones lead to the same kept result.
 */
import type { AreaCode } from '@/constants';

import { buildFsConfig } from './buildFsConfig';
import { expandIiValuationStatistics } from './expandIiValuationStatistics';
import { getIndexHotMetrics } from './getIndexHotMetrics';
import { isForStockType } from './isForStockType';
import { memoizeByValue } from './memoizeByValue';
import { fillIiStatisticsLabels } from './statisticsLabels';
import type { StatisticsDataType } from './types';
import { DEFAULT_STATISTICS_DATA_TYPES } from './valuationStatistics';

/**
 * The data types count in their order: the same types in another order make a second catalogue.
 */
const getConfig = memoizeByValue((areaCode: AreaCode, statisticsDataTypes: readonly StatisticsDataType[]) =>
  buildFsConfig(areaCode, {
    // In `hk`, `to_r` is dropped from the price table even if its stock types admit indices.
    isIncluded: (definition, field, table) =>
      isForStockType(definition, 'index') && !(areaCode === 'hk' && table === 'pm' && field === 'to_r'),
    expand: (table) => expandIiValuationStatistics(table, statisticsDataTypes),
    fillLabels: fillIiStatisticsLabels,
    sharedTables: { hm: getIndexHotMetrics(areaCode) },
  }),
);

/** Every metric of the indices of an area, by statement family, table and field. */
export const getIndexFsConfig = (areaCode: AreaCode, statisticsDataTypes = DEFAULT_STATISTICS_DATA_TYPES) =>
  getConfig(areaCode, statisticsDataTypes);
