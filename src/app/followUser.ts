import { outdatePages } from '@/pages/pageEdition';
import { getCurrentUser, loadCurrentUser } from '@/user/currentUser';
import { useUserNotyStore } from '@/user/useUserNotyStore';
import { useUserStore } from '@/user/useUserStore';

const UNREAD_COUNT_MS = 60_000;

/**
 * Finds out who is signed in, and keeps count of what he hasn't read. An app that has started without a connection asks
 * again as soon as there may be one; then the pages load anew, which have failed as well.
 */
export async function followUser(isReady: Promise<unknown>): Promise<void> {
  const userStore = useUserStore();
  const { fetchUnreadCount } = useUserNotyStore();
  let isLate = false;

  function askAgain(): void {
    if (userStore.isKnown || document.hidden) return;
    isLate = true;
    void userStore.fetchUserInfo(true);
  }
  document.addEventListener('visibilitychange', askAgain);
  window.addEventListener('online', askAgain);

  const asking = loadCurrentUser().then(() => (isLate ||= !userStore.isKnown));
  void getCurrentUser().then(() => {
    if (!isLate) return;
    outdatePages();
    void fetchUnreadCount();
  });
  await Promise.allSettled([asking, isReady]);
  void fetchUnreadCount();
  setInterval(() => {
    askAgain();
    void fetchUnreadCount();
  }, UNREAD_COUNT_MS);
}
