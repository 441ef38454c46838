/*
 * Picks the table of price metrics that alerts may use from the notification configs, by kind of
 * security and area.
 */
import type { AreaCode } from '@/constants';
import { FS_TABLE_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { getCompanyNotificationFsConfig } from '@/metrics/getCompanyNotificationFsConfig';
import { getIndexNotificationFsConfig } from '@/metrics/getIndexNotificationFsConfig';
import type { FsConfigTable, MetricsDefinition } from '@/metrics/types';

/** The price metrics whose thresholds a user can set, by their keys, which may hold dots. */
export function getAlertMetrics(stockType: string | undefined, areaCode: AreaCode): FsConfigTable {
  // Any type but 'index', undefined included, gets the non-financial company table.
  const family =
    stockType === 'index'
      ? getIndexNotificationFsConfig(areaCode)[FS_TABLE_TYPE.HYBRID]
      : getCompanyNotificationFsConfig(areaCode)[FS_TABLE_TYPE.NON_FINANCIAL];
  // Without a table, lookups by key find nothing instead of throwing.
  return family?.pm ?? {};
}

export const getMetricsLabel = ({ displayLabel, label }: MetricsDefinition): string => displayLabel ?? $t(label);
