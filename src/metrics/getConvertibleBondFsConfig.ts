import type { AreaCode } from '@/constants';

import { fillPinyin } from './fillPinyin';
import { getConvertibleBondItemsConfig } from './getConvertibleBondItemsConfig';
import { memoizeByValue } from './memoizeByValue';

/** Every metric of the convertible bonds of an area; they have the one family "fake". */
export const getConvertibleBondFsConfig = memoizeByValue((areaCode: AreaCode) => {
  const config = getConvertibleBondItemsConfig(areaCode);
  fillPinyin(config);
  return config;
});
