import type { AreaCode } from '@/constants';
import { parseFsConfigFields } from '@/fs/expression';
import { FS_ITEMS_CONFIG } from '@/fs/trees';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { expandValuationStatistics } from './expandValuationStatistics';
import { getCompanyHotMetrics } from './getCompanyHotMetrics';
import { getFsAttributesConfig } from './getFsAttributesConfig';
import { isForStockType } from './isForStockType';
import { memoizeByValue } from './memoizeByValue';
import { ALL_STATISTICS_DATA_TYPES } from './valuationStatistics';

/** The company metrics of an area with the expressions that compute them from report fields. */
export const getCompanyFsItemsConfig = memoizeByValue((areaCode: AreaCode) => {
  const hotMetrics = getCompanyHotMetrics(areaCode);
  const attributes = getFsAttributesConfig(areaCode);
  const config = mapNestedConfig(FS_ITEMS_CONFIG[areaCode] ?? {}, (item) => isForStockType(item, 'company'));
  for (const family of Object.values(config)) {
    family.hm = hotMetrics;
    if (attributes) family.fs_a = attributes;
    family.pm = expandValuationStatistics(family.pm, ALL_STATISTICS_DATA_TYPES);
  }
  parseFsConfigFields(config);
  return config;
});
