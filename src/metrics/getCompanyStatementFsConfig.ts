/*
 * Cuts the full company catalogue of an area down to the tables named in FS_STATEMENT_TABLES, and
 * keeps the result for each area.
 */
import type { AreaCode } from '@/constants';
import { FS_STATEMENT_TABLES } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getCompanyFsConfig } from './getCompanyFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

/**
 * The wider type lets `includes` take any table name.
 */
const STATEMENT_TABLES: readonly string[] = FS_STATEMENT_TABLES;

export const getCompanyStatementFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(getCompanyFsConfig(areaCode), (_, __, table) => STATEMENT_TABLES.includes(table)),
);
