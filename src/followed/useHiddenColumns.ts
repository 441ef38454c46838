import { xor } from 'es-toolkit';
import { ref } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { userApi } from '@/api/userApi';
import type { FOLLOWED_FILTER_FIELD, ValueOf } from '@/constants';
import { useUserStore } from '@/user/useUserStore';

export type FollowedColumn = ValueOf<typeof FOLLOWED_FILTER_FIELD>;

/** Columns that the user doesn't want to see in one of his tables; kept in his settings. */
export function useHiddenColumns(table: 'myFollowedCompanies' | 'myFollowedFunds') {
  const userStore = useUserStore();
  const stored = userStore.user?.settings?.pageSettings?.[table]?.hiddenColumns ?? [];
  const hiddenColumns = ref([...stored] as FollowedColumn[]);

  function toggle(column: FollowedColumn): void {
    hiddenColumns.value = xor(hiddenColumns.value, [column]);
    const pageSettings = { [table]: { hiddenColumns: hiddenColumns.value } };
    const { settings } = userStore.user ?? {};
    if (settings) settings.pageSettings = { ...settings.pageSettings, ...pageSettings };
    userApi.setSettings({ pageSettings }).catch(reportFailure);
  }

  return { hiddenColumns, toggle };
}
