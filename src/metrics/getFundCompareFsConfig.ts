/*
 * Selects from an area's fund metrics those that suit a comparison on one exchange.
 */
import type { AreaCode, ExchangeType } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getFundFsConfig } from './getFundFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

/**
 * A definition without an exchange list passes for every exchange; one with a list must name the
 * exchange.
 */
const getConfig = memoizeByValue((areaCode: AreaCode, exchange: ExchangeType): FsConfig =>
  mapNestedConfig(
    getFundFsConfig(areaCode),
    ({ exchanges }, field, table) =>
      table !== 'hm' && field !== 'inceptionDate' && (!exchanges || exchanges.includes(exchange)),
  ),
);

/**
 * Unpacking the object keeps its other properties out of the memo key.
 */
export const getFundCompareFsConfig = ({ areaCode, exchange }: { areaCode: AreaCode; exchange: ExchangeType }) =>
  getConfig(areaCode, exchange);
