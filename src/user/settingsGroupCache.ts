import { reactive } from 'vue';

import type { SettingsGroupRecord, SettingsGroupType } from './SettingsGroupRecord';

interface CachedGroups {
  list: SettingsGroupRecord[];
  selectedId: string | undefined;
}

/** Shared by all selectors of a type and parent group, so that a page opens on the group chosen before. */
export const settingsGroupCache = reactive(new Map<string, CachedGroups>());

export function getCachedGroups(type: SettingsGroupType, parentGroupId?: string): CachedGroups {
  const key = parentGroupId ? `${type}_${parentGroupId}` : type;
  if (!settingsGroupCache.has(key)) settingsGroupCache.set(key, { list: [], selectedId: undefined });
  return settingsGroupCache.get(key) as CachedGroups;
}
