/*
 * Reduces an area's index catalogue, built with the default statistics, to the tables named in
 * FS_STATEMENT_TABLES.
 */
import type { AreaCode } from '@/constants';
import { FS_STATEMENT_TABLES } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getIndexFsConfig } from './getIndexFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

/**
 * Typed as strings so that `includes` accepts any table name.
 */
const STATEMENT_TABLES: readonly string[] = FS_STATEMENT_TABLES;

export const getIndexStatementFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(getIndexFsConfig(areaCode), (_, __, table) => STATEMENT_TABLES.includes(table)),
);
