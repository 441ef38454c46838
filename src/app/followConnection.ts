import { watch } from 'vue';

import { isConnectionLost } from '@/api/connection';
import { isSignInMissing } from '@/api/httpClient';
import { userApi } from '@/api/userApi';
import { outdatePages } from '@/pages/pageEdition';
import { useUserStore } from '@/user/useUserStore';
import { getToday } from '@/utils/chinaTime';

const MIN_WAIT_MS = 2000;
const MAX_WAIT_MS = 60_000;

/** A browser doesn't ask again for what it couldn't get. */
function reloadPictures(): void {
  for (const picture of document.querySelectorAll<HTMLImageElement>('img[src]')) {
    if (picture.complete && !picture.naturalWidth) picture.setAttribute('src', picture.src);
  }
}

async function isServerThere(): Promise<boolean> {
  const userStore = useUserStore();
  if (userStore.isKnown) return userApi.getCurrent({ isSilent: true }).then(() => true, isSignInMissing);
  await userStore.fetchUserInfo(true);
  return userStore.isKnown;
}

const readDay = (): number => getToday().valueOf();

/** Asks for the server until a lost connection is back, and when the user comes back to the app on a later day. */
export function followConnection(): void {
  let shownDay = readDay();
  let wait = MIN_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function askLater(): void {
    clearTimeout(timer);
    timer = setTimeout(() => void ask(), wait);
    wait = Math.min(wait * 2, MAX_WAIT_MS);
  }

  async function ask(): Promise<void> {
    if (document.hidden || (!isConnectionLost.value && readDay() === shownDay)) return;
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

  watch(isConnectionLost, (isLost) => {
    if (isLost) return askLater();
    reloadPictures();
    // What never gets an answer soon loses the connection again: it is tried ever more rarely.
    clearTimeout(timer);
    timer = setTimeout(() => (wait = MIN_WAIT_MS), MAX_WAIT_MS);
  });
  document.addEventListener('visibilitychange', askAtOnce);
  window.addEventListener('online', askAtOnce);
  // Pictures and code don't come through the clients of the API.
  for (const type of ['offline', 'vite:preloadError']) {
    window.addEventListener(type, () => (isConnectionLost.value = true));
  }
}
