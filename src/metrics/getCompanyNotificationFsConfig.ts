import type { AreaCode } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getCompanyFsConfig } from './getCompanyFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';
import { NOTIFICATION_STATISTICS_DATA_TYPES } from './valuationStatistics';

const OMITTED_PRICE_METRICS = [
  'sp',
  'fc_rights',
  'bc_rights',
  'zov_fc_rights',
  'peg',
  'd_peg',
  'shn',
  'ipoDate',
  'delistedDate',
];

export const getCompanyNotificationFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(
    getCompanyFsConfig(areaCode, NOTIFICATION_STATISTICS_DATA_TYPES),
    (_, field, table) => !(table === 'pm' && OMITTED_PRICE_METRICS.includes(field)),
  ),
);
