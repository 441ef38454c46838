/*
 * Keeps the unread notification counts of the signed-in user, one per category and a total under
 * 'all'. A fetch replaces the whole record, a clearing lowers it here once the server has accepted
 * the change, and losing the user sets it back to zeros. Fetching and clearing share a counter, so
 * that a fetch begun before a clearing was done cannot bring the old counts back.
 */
import { defineStore } from 'pinia';
import { ref, watch } from 'vue';

import { userApi } from '@/api/userApi';
import type { ValueOf } from '@/constants';
import { NOTIFICATION_CATEGORY, NOTIFICATION_CATEGORY_TYPES } from '@/constants';

import { useUserStore } from './useUserStore';

export type NotificationCategory = ValueOf<typeof NOTIFICATION_CATEGORY>;
type UnreadCount = Record<'all' | NotificationCategory, number>;

const createEmptyCount = (): UnreadCount =>
  Object.fromEntries(['all', ...Object.values(NOTIFICATION_CATEGORY)].map((key) => [key, 0])) as UnreadCount;

export const useUserNotyStore = defineStore('user-noty', () => {
  const unreadCount = ref(createEmptyCount());
  /** How often something was read: a count from before that is out of date. */
  let readings = 0;
  const userStore = useUserStore();
  watch(
    () => userStore.user,
    (user) => {
      if (!user) unreadCount.value = createEmptyCount();
    },
  );

  async function fetchUnreadCount(): Promise<void> {
    if (!userStore.user?._id || document.visibilityState !== 'visible') return;
    const reading = readings;
    try {
      const { data } = await userApi.getUnreadNotificationsCount<Partial<UnreadCount> | undefined>();
      // A category that the answer leaves out counts as 0, and an undefined answer gives zeros
      // throughout.
      if (reading === readings) unreadCount.value = { ...createEmptyCount(), ...data };
    } catch (error) {
      console.error('unread counts:', error instanceof Error ? error.message : error);
    }
  }

  async function clearUnread(category: NotificationCategory): Promise<void> {
    await (category === NOTIFICATION_CATEGORY.SUBSCRIBED
      ? userApi.updateUnreadSubscribedNotificationsStatus()
      : userApi.updateUnreadNotificationListStatus([...NOTIFICATION_CATEGORY_TYPES[category]]));
    readings++;
    // The total goes first, while the category still has its count: with 5 in all and 3 here, 2
    // remain.
    unreadCount.value.all -= unreadCount.value[category];
    unreadCount.value[category] = 0;
  }

  return { unreadCount, fetchUnreadCount, clearUnread };
});
