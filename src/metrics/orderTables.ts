import { pick } from 'es-toolkit';

import type { FsConfigFamily } from './types';

export const FS_CONFIG_TABLE_ORDER = ['pm', 'hm', 'bs', 'ps', 'cfs', 'm', 'fs_a'] as const;

/** Pickers and tables list metrics in the order of their catalogue. */
export const orderTables = (family: FsConfigFamily): FsConfigFamily => pick(family, [...FS_CONFIG_TABLE_ORDER]);
