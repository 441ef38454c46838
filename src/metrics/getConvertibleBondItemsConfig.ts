/*
 * Builds an area's convertible bond metrics from its market configuration and the shared
 * definitions.
 */
import type { AreaCode } from '@/constants';

import { CONVERTIBLE_BOND_MARKET_CONFIG, CONVERTIBLE_BOND_TOTAL_CONFIG } from './data/CONVERTIBLE_BOND_ITEMS';
import { memoizeByValue } from './memoizeByValue';
import { mergeTotalConfig } from './mergeTotalConfig';

/**
 * An area without a market configuration gets an empty result, not an error.
 */
export const getConvertibleBondItemsConfig = memoizeByValue((areaCode: AreaCode) =>
  mergeTotalConfig(areaCode, CONVERTIBLE_BOND_MARKET_CONFIG[areaCode] ?? {}, CONVERTIBLE_BOND_TOTAL_CONFIG),
);
