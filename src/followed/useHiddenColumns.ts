import { xor } from 'es-toolkit';
import { computed } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { userApi } from '@/api/userApi';
import type { FOLLOWED_FILTER_FIELD, ValueOf } from '@/constants';
import { useUserStore } from '@/user/useUserStore';

export type FollowedColumn = ValueOf<typeof FOLLOWED_FILTER_FIELD>;

/** Columns that the user doesn't want to see in one of his tables; kept in his settings. */
export function useHiddenColumns(table: 'myFollowedCompanies' | 'myFollowedFunds') {
  const userStore = useUserStore();
  const hiddenColumns = computed(
    () => (userStore.user?.settings?.pageSettings?.[table]?.hiddenColumns ?? []) as FollowedColumn[],
  );

  function toggle(column: FollowedColumn): void {
    const { user } = userStore;
    if (!user) return;
    const pageSettings = { [table]: { hiddenColumns: xor(hiddenColumns.value, [column]) } };
    user.settings = { ...user.settings, pageSettings: { ...user.settings?.pageSettings, ...pageSettings } };
    userApi.setSettings({ pageSettings }).catch(reportFailure);
  }

  return { hiddenColumns, toggle };
}
