/*
 * Leaves two date fields out of an area's convertible bond metrics and keeps the result for each
 * area.
 */
import type { AreaCode } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getConvertibleBondFsConfig } from './getConvertibleBondFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

const OMITTED_FIELDS = ['ipoDate', 'delistedDate'];

/**
 * The test looks at the field name alone, whatever table it stands in.
 */
export const getConvertibleBondCompareFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(getConvertibleBondFsConfig(areaCode), (_, field) => !OMITTED_FIELDS.includes(field)),
);
