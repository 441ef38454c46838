/*
 * Reads the `pm` table out of an area's convertible bond metrics, or an empty table when there is
 * none.
 */
import type { AreaCode } from '@/constants';

import { getConvertibleBondFsConfig } from './getConvertibleBondFsConfig';
import type { FsConfigTable } from './types';

export const getConvertibleBondPriceMetrics = (areaCode: AreaCode): FsConfigTable =>
  getConvertibleBondFsConfig(areaCode).fake?.pm ?? {};
