/*
 * Builds an area's fund metrics from its market configuration, where each field except title rows
 * needs a shared definition.
 */
import type { AreaCode } from '@/constants';

import { FUND_ITEMS_MARKET_CONFIG, FUND_ITEMS_TOTAL_CONFIG } from './data/FUND_ITEMS';
import { memoizeByValue } from './memoizeByValue';
import { mergeTotalConfig } from './mergeTotalConfig';

export const getFundItemsConfig = memoizeByValue((areaCode: AreaCode) =>
  mergeTotalConfig(areaCode, FUND_ITEMS_MARKET_CONFIG[areaCode] ?? {}, FUND_ITEMS_TOTAL_CONFIG),
);
