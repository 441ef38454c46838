import type { AreaCode, FsTableType } from '@/constants';
import { SETTINGS_GROUP_TYPE as TYPE } from '@/constants';
import { getCompanyMixedMetricsFsConfig } from '@/metrics/getCompanyMixedMetricsFsConfig';
import { getCompanyStatementFsConfig } from '@/metrics/getCompanyStatementFsConfig';
import { getIndexStatementFsConfig } from '@/metrics/getIndexStatementFsConfig';
import type { FsConfig } from '@/metrics/types';

import type { SettingsGroupType } from './SettingsGroupRecord';

export type AreaFsConfig = Partial<Record<AreaCode, FsConfig>>;

/** The statements of one kind of securities. */
export interface StatementFamily {
  areaCode?: AreaCode;
  fsTableType?: FsTableType;
}

const CATALOGUES: Partial<Record<SettingsGroupType, (areaCode: AreaCode) => FsConfig>> = {
  [TYPE.METRICS_SETTINGS_COMPANY_GROUP]: getCompanyMixedMetricsFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_DASHBOARD_LATEST_FS]: getCompanyMixedMetricsFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_DASHBOARD_SPECIAL_TREATMENT]: getCompanyMixedMetricsFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_BJ_SELECTION]: getCompanyMixedMetricsFsConfig,
  [TYPE.METRICS_SETTINGS_II_CONSTITUENTS]: getCompanyMixedMetricsFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_FS_CHART_MAKER]: getCompanyStatementFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_CUSTOMIZE_FS]: getCompanyStatementFsConfig,
  [TYPE.METRICS_SETTINGS_COMPANY_CUSTOM_CHART]: getCompanyStatementFsConfig,
  [TYPE.METRICS_SETTINGS_II_FS_CHART_MARKER]: getIndexStatementFsConfig,
  [TYPE.METRICS_SETTINGS_II_CUSTOM_CHART]: getIndexStatementFsConfig,
};

/** The metrics that groups of a type can hold, by area and statement family. */
export function getSettingsGroupMetrics(type: SettingsGroupType, families: readonly StatementFamily[]): AreaFsConfig {
  const getCatalogue = CATALOGUES[type];
  const result: AreaFsConfig = {};
  if (!getCatalogue) return result;
  for (const { areaCode, fsTableType } of families) {
    if (!areaCode || !fsTableType) continue;
    result[areaCode] = { ...result[areaCode], [fsTableType]: getCatalogue(areaCode)[fsTableType] };
  }
  return result;
}
