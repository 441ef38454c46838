import { watch } from 'vue';

import { isConnectionLost } from '@/api/connection';
import { isSignInMissing } from '@/api/httpClient';
import { userApi } from '@/api/userApi';
import { outdatePages } from '@/pages/pageEdition';
import { useUserStore } from '@/user/useUserStore';
import { getToday } from '@/utils/chinaTime';

const MIN_WAIT_MS = 2000;
const MAX_WAIT_MS = 600_000;

/** A browser doesn't ask again for what it couldn't get. */
function reloadPictures(): void {
  for (const picture of document.querySelectorAll<HTMLImageElement>('img[src]')) {
    if (picture.complete && !picture.naturalWidth) picture.setAttribute('src', picture.src);
  }
}

const readDay = (): number => getToday().valueOf();

/**
 * Asks for the server as long as something on the screen waits for it: what has failed without a connection, the
 * figures of a new day, or what needs to know the user. Answers the function that asks at once.
 */
export function followConnection(): () => Promise<void> {
  const userStore = useUserStore();
  let shownDay = readDay();
  let wait = MIN_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function isServerThere(): Promise<boolean> {
    if (!userStore.isKnown) {
      await userStore.fetchUserInfo(true);
      return userStore.isKnown;
    }
    return userApi.getCurrent({ isSilent: true }).then(() => true, isSignInMissing);
  }

  /** Later each time, also when the server is there: what it never answers isn't asked for again and again. */
  function askLater(): void {
    clearTimeout(timer);
    timer = setTimeout(() => void ask(), wait);
    wait = Math.min(wait * 2, MAX_WAIT_MS);
  }

  async function ask(): Promise<void> {
    clearTimeout(timer);
    const isWaitedFor = isConnectionLost.value || !userStore.isKnown || readDay() !== shownDay;
    if (document.hidden || !isWaitedFor) return;
    // Without a connection the figures of yesterday are better than none.
    if (!(await isServerThere())) return askLater();
    // Two events can ask at the same time.
    if (readDay() !== shownDay) {
      shownDay = readDay();
      outdatePages();
    }
    isConnectionLost.value = false;
  }

  function askAtOnce(): void {
    wait = MIN_WAIT_MS;
    void ask();
  }

  document.addEventListener('visibilitychange', askAtOnce);
  window.addEventListener('online', askAtOnce);
  // Pictures and code tell nobody that they didn't get through.
  window.addEventListener('offline', () => (isConnectionLost.value = true));
  watch(isConnectionLost, (isLost) => (isLost ? askLater() : reloadPictures()));
  return ask;
}
