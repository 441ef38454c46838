import type { AreaCode } from '@/constants';

import { fillPinyin } from './fillPinyin';
import { getFundHotMetrics } from './getFundHotMetrics';
import { getFundItemsConfig } from './getFundItemsConfig';
import { memoizeByValue } from './memoizeByValue';

/** Every metric of the funds of an area; funds have the one family "fake". */
export const getFundFsConfig = memoizeByValue((areaCode: AreaCode) => {
  const config = getFundItemsConfig(areaCode);
  for (const family of Object.values(config)) family.hm = getFundHotMetrics(areaCode);
  fillPinyin(config);
  return config;
});
