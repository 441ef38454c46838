import type { AreaCode } from '@/constants';

import { buildFsConfig } from './buildFsConfig';
import { expandValuationStatistics } from './expandValuationStatistics';
import { getCompanyHotMetrics } from './getCompanyHotMetrics';
import { getFsAttributesConfig } from './getFsAttributesConfig';
import { isForStockType } from './isForStockType';
import { memoizeByValue } from './memoizeByValue';
import { fillStatisticsLabels } from './statisticsLabels';
import type { StatisticsDataType } from './types';
import { DEFAULT_STATISTICS_DATA_TYPES } from './valuationStatistics';

const getConfig = memoizeByValue((areaCode: AreaCode, statisticsDataTypes: readonly StatisticsDataType[]) => {
  const attributes = getFsAttributesConfig(areaCode);
  return buildFsConfig(areaCode, {
    isIncluded: (definition) => isForStockType(definition, 'company'),
    expand: (table) => expandValuationStatistics(table, statisticsDataTypes),
    fillLabels: fillStatisticsLabels,
    sharedTables: { hm: getCompanyHotMetrics(areaCode), ...(attributes && { fs_a: attributes }) },
  });
});

/** Every metric of the companies of an area, by statement family, table and field. */
export const getCompanyFsConfig = (areaCode: AreaCode, statisticsDataTypes = DEFAULT_STATISTICS_DATA_TYPES) =>
  getConfig(areaCode, statisticsDataTypes);
