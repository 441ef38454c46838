import { computed } from 'vue';

import type { StockSummary } from '@/api/types';
import { userApi } from '@/api/userApi';
import { useUserStore } from '@/user/useUserStore';

const MAX_RECORDS = 24;

/** The securities that the user picked last, newest first. */
export function useSearchRecords() {
  const userStore = useUserStore();
  const records = computed(() => userStore.user?.settings?.searchRecords ?? []);

  function addRecord(stock: StockSummary): void {
    const { user } = userStore;
    if (!user) return;
    const others = records.value.filter(({ _id }) => _id !== stock._id);
    const searchRecords = [stock, ...others].slice(0, MAX_RECORDS);
    user.settings = { ...user.settings, searchRecords };
    if (!user.name) return;
    // A failure is reported by the error policy; the list keeps its order.
    userApi.setSettings({ searchRecords: searchRecords.map(({ _id }) => ({ _id })) }).catch(() => undefined);
  }

  return { records, addRecord };
}
