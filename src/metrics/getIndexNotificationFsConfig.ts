/*
 * Derives the metrics for index notifications from an index catalogue built with the notification
 * data types instead of the default ones.
 */
import type { AreaCode } from '@/constants';
import { mapNestedConfig } from '@/utils/mapNestedConfig';

import { getIndexFsConfig } from './getIndexFsConfig';
import { memoizeByValue } from './memoizeByValue';
import type { FsConfig } from './types';
import { NOTIFICATION_STATISTICS_DATA_TYPES } from './valuationStatistics';

/**
 * Whole names are compared, so a longer key that merely begins with `cp` stays.
 */
const OMITTED_FIELDS = ['cp', 'r_cp', 'r_cpc', 'launchDate'];

export const getIndexNotificationFsConfig = memoizeByValue((areaCode: AreaCode): FsConfig =>
  mapNestedConfig(
    getIndexFsConfig(areaCode, NOTIFICATION_STATISTICS_DATA_TYPES),
    (_, field) => !OMITTED_FIELDS.includes(field),
  ),
);
