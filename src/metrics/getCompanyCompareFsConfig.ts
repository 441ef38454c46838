import type { AreaCode } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getCompanyFsConfig } from './getCompanyFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

const OMITTED_TABLES = ['hm', 'fs_a'];
const OMITTED_PRICE_METRICS = ['peg', 'd_peg', 'ipoDate', 'delistedDate'];

export const getCompanyCompareFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(
    getCompanyFsConfig(areaCode),
    (_, field, table) => !OMITTED_TABLES.includes(table) && !(table === 'pm' && OMITTED_PRICE_METRICS.includes(field)),
  ),
);
