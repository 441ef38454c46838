import type { AreaCode } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getCompanyFsConfig } from './getCompanyFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';

const OMITTED: Record<string, string[] | undefined> = {
  hm: ['tr_dri.p_r'],
  pm: ['fc_rights', 'bc_rights', 'zov_fc_rights', 'peg', 'd_peg'],
  fs_a: ['reportDate'],
};

export const getCompanyMixedMetricsFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(getCompanyFsConfig(areaCode), (_, field, table) => !OMITTED[table]?.includes(field)),
);
