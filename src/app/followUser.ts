import { outdatePages } from '@/pages/pageEdition';
import { loadCurrentUser, untilUserIsKnown } from '@/user/currentUser';
import { useUserNotyStore } from '@/user/useUserNotyStore';
import { useUserStore } from '@/user/useUserStore';

import { followConnection } from './followConnection';

const UNREAD_COUNT_MS = 60_000;

/**
 * Finds out who is signed in, and keeps count of what he hasn't read. When the server says only later who that is, the
 * pages load anew: they have been built without him.
 */
export async function followUser(isReady: Promise<unknown>): Promise<void> {
  const userStore = useUserStore();
  const { fetchUnreadCount } = useUserNotyStore();
  const askAgain = followConnection();
  const asking = loadCurrentUser().then(async () => {
    if (userStore.isKnown) return;
    void untilUserIsKnown().then(() => {
      outdatePages();
      void fetchUnreadCount();
    });
    void askAgain();
  });
  await Promise.allSettled([asking, isReady]);
  void fetchUnreadCount();
  setInterval(() => void fetchUnreadCount(), UNREAD_COUNT_MS);
}
