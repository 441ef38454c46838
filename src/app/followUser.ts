import { isConnectionLost } from '@/api/connection';
import { outdatePages } from '@/pages/pageEdition';
import { loadCurrentUser, untilUserIsKnown } from '@/user/currentUser';
import { useUserNotyStore } from '@/user/useUserNotyStore';
import { useUserStore } from '@/user/useUserStore';

const UNREAD_COUNT_MS = 60_000;

/**
 * Finds out who is signed in, and keeps count of what he hasn't read. When the server says only later who that is, the
 * pages load anew: they have been built without him.
 */
export async function followUser(isReady: Promise<unknown>): Promise<void> {
  const { fetchUnreadCount } = useUserNotyStore();
  const asking = loadCurrentUser().then(() => {
    if (useUserStore().isKnown) return;
    isConnectionLost.value = true;
    void untilUserIsKnown().then(() => {
      outdatePages();
      void fetchUnreadCount();
    });
  });
  await Promise.allSettled([asking, isReady]);
  void fetchUnreadCount();
  setInterval(() => void fetchUnreadCount(), UNREAD_COUNT_MS);
}
