import { computed, ref, shallowRef, watch } from 'vue';

import { ugdSettingsGroupApi } from '@/api/ugdSettingsGroupApi';
import { useRequest } from '@/api/useRequest';
import { FOLLOWED_GROUP_FILTER } from '@/constants';
import { createStorage } from '@/platform/storage';

import { getCurrentUser } from './currentUser';
import type { SettingsGroupRecord } from './SettingsGroupRecord';
import { useUserStore } from './useUserStore';

export type FilterGroupType = 'fo_co' | 'fo_idx' | 'fo_ind' | 'fo_fnd' | 'fo_cb';
export type FollowedType = typeof FOLLOWED_GROUP_FILTER.ALL | typeof FOLLOWED_GROUP_FILTER.MY_FOLLOWED;
/** Everything, everything followed, or what is in any of some follow groups. */
export type FollowedGroupIds = FollowedType | string[];

const MAX_SEARCH_LENGTH = 10;
const MAX_SEARCH_RESULTS = 10;

const SEARCH_OPTIONS = {
  threshold: 0.6,
  location: 0,
  distance: 100,
  minMatchCharLength: 1,
  keys: [{ name: 'name', weight: 0.8 }],
};

const { status: fetchDataStatus, doRequest } = useRequest();

/**
 * Narrows lists to followed securities; the choice is kept for each kind of follow group. A visitor follows nothing: he
 * sees everything, and the user of an expired session finds his choice again.
 */
export function useStockFollowedFilter(groupType: FilterGroupType) {
  const userStore = useUserStore();
  const storage = createStorage('local', `zov-app.StockFollowedFilter.${groupType}`);

  const groups = shallowRef<SettingsGroupRecord[]>([]);
  const loaded = ref(false);
  const groupIds = shallowRef<FollowedGroupIds>(FOLLOWED_GROUP_FILTER.ALL);
  const selectedGroups = shallowRef<SettingsGroupRecord[]>([]);
  const defaultGroupNames = ref<string>(FOLLOWED_GROUP_FILTER.ALL);
  const queryGroups = shallowRef<SettingsGroupRecord[]>([]);

  const selectedStockFollowedType = computed(() => (Array.isArray(groupIds.value) ? undefined : groupIds.value));
  const selectedGroupIds = computed(() => selectedGroups.value.map(({ _id }) => _id));

  const findGroups = (ids: FollowedGroupIds): SettingsGroupRecord[] =>
    Array.isArray(ids) ? groups.value.filter(({ _id }) => ids.includes(_id)) : [];
  const joinNames = (ids: FollowedGroupIds): string =>
    findGroups(ids)
      .map(({ name }) => name)
      .join();
  /** As stored until the groups are there, and for a deleted one, which filters until another choice is made. */
  const shownNames = computed(() =>
    (joinNames(selectedGroupIds.value) || defaultGroupNames.value).replaceAll(',', '、'),
  );

  function init(): void {
    const stored = userStore.isVisitor ? undefined : storage.get<FollowedGroupIds>('groupIds');
    groupIds.value = stored ?? FOLLOWED_GROUP_FILTER.ALL;
    defaultGroupNames.value = storage.get<string>('groupNames') ?? FOLLOWED_GROUP_FILTER.ALL;
    selectedGroups.value = findGroups(groupIds.value);
  }

  async function fetchData(): Promise<void> {
    const list = await doRequest<SettingsGroupRecord[] | undefined>(
      getCurrentUser().then((user) => ugdSettingsGroupApi.getList(user?._id ?? '', groupType)),
    );
    groups.value = list ?? [];
    loaded.value = true;
  }

  watch(
    groups,
    () => {
      if (Array.isArray(groupIds.value)) selectedGroups.value = findGroups(groupIds.value);
    },
    { flush: 'sync' },
  );

  function onSelectStockFollowedType(type: FollowedType): void {
    selectedGroups.value = [];
    groupIds.value = type;
  }

  function onSelectGroup(group: SettingsGroupRecord): void {
    const others = selectedGroups.value.filter(({ _id }) => _id !== group._id);
    selectedGroups.value = others.length < selectedGroups.value.length ? others : [...others, group];
    if (selectedGroups.value.length) groupIds.value = selectedGroupIds.value;
  }

  function syncGroupIds(): void {
    if (userStore.isVisitor) return;
    storage.set('groupIds', groupIds.value);
    if (Array.isArray(groupIds.value)) storage.set('groupNames', joinNames(groupIds.value));
  }

  return {
    groups,
    loaded,
    groupIds,
    selectedStockFollowedType,
    selectedGroups,
    selectedGroupIds,
    defaultGroupNames,
    shownNames,
    queryGroups,
    fetchDataStatus,
    init,
    fetchData,
    onSelectStockFollowedType,
    onSelectGroup,
    onClearGroups: () => void (selectedGroups.value = []),
    syncGroupIds,
    async onSearchGroups(text: string): Promise<void> {
      const { default: Fuse } = await import('fuse.js');
      const matches = new Fuse(groups.value, SEARCH_OPTIONS).search(text.slice(0, MAX_SEARCH_LENGTH), {
        limit: MAX_SEARCH_RESULTS,
      });
      queryGroups.value = matches.map(({ item }) => item);
    },
  };
}
