import type { AreaCode, FsTableType, MEMO_SHARE_TYPE, SETTINGS_GROUP_TYPE, ValueOf } from '@/constants';

export type SettingsGroupType = ValueOf<typeof SETTINGS_GROUP_TYPE>;

/** A named set of the user's choices: followed securities, or the metrics that a table shows. */
export interface SettingsGroupRecord {
  _id: string;
  name: string;
  type: SettingsGroupType;
  shareType: ValueOf<typeof MEMO_SHARE_TYPE>;
  /** Absent when a metrics group applies to all follow groups. */
  parentGroupId?: string;
  areaCode?: AreaCode;
  fsTableType?: FsTableType;
  settings?: { metricsIds?: string[] };
}
