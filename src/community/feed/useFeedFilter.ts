import { computed, ref, shallowRef, watch } from 'vue';

import { isConnectionLost } from '@/api/connection';
import { reportFailure } from '@/api/reportFailure';
import { ugdSettingsGroupApi } from '@/api/ugdSettingsGroupApi';
import { useRequest } from '@/api/useRequest';
import { getCurrentUser } from '@/user/currentUser';
import type { SettingsGroupRecord } from '@/user/SettingsGroupRecord';

import type { FeedFilter, FeedKind, FeedStockType } from './feedChoices';
import { FOLLOW_GROUP_TYPES, getCategoryOptions, getGroupOptions, getStockTypeOptions } from './feedChoices';

/** The choices above a feed; they live as long as it. */
export function useFeedFilter(kind: FeedKind) {
  const filter = ref<FeedFilter>({ stockType: null, groupId: null, notificationCategoryTypes: null });
  /** Of the chosen kind of securities, once they have loaded. */
  const groups = shallowRef<SettingsGroupRecord[]>();
  const { doRequest } = useRequest();

  async function loadGroups(): Promise<void> {
    const { stockType } = filter.value;
    if (!stockType || groups.value) return;
    try {
      const user = await getCurrentUser();
      const list = await doRequest<SettingsGroupRecord[] | undefined>(
        ugdSettingsGroupApi.getList(user?._id ?? '', FOLLOW_GROUP_TYPES[stockType]),
      );
      if (filter.value.stockType === stockType) groups.value = list ?? [];
    } catch (error) {
      reportFailure(error);
    }
  }

  // Nothing stands in the place of choices that couldn't be had.
  watch(isConnectionLost, (isLost) => !isLost && loadGroups());

  /** In one step, so that the list asks once. */
  function chooseStockType(stockType: FeedStockType | null): void {
    filter.value = { stockType, groupId: null, notificationCategoryTypes: null };
    groups.value = undefined;
    void loadGroups();
  }

  return {
    filter,
    chooseStockType,
    stockTypes: getStockTypeOptions(kind),
    categories: computed(() => getCategoryOptions(kind, filter.value.stockType)),
    groupChoices: computed(() => (groups.value ? getGroupOptions(groups.value) : [])),
  };
}
