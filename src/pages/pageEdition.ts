import { readonly, shallowRef, watch } from 'vue';

import { isSignInMissing } from '@/api/httpClient';
import { userApi } from '@/api/userApi';
import { getToday } from '@/utils/chinaTime';

const edition = shallowRef(0);

/** Goes up when everything that the pages show is out of date: what is on screen loads anew, the rest is forgotten. */
export const pageEdition = readonly(edition);

export const outdatePages = (): void => void edition.value++;

/** Loads a page anew once it is out of date, for as long as the calling component lives. */
export function useFreshData(load: () => unknown): void {
  // Pages that are forgotten are gone by then.
  watch(edition, () => void load(), { flush: 'post' });
}

const readDay = (): number => getToday().valueOf();
let shownDay = readDay();

/** The user comes back to the app on a later day in China. */
async function followDay(): Promise<void> {
  if (document.hidden || readDay() === shownDay) return;
  try {
    // Without a connection the figures of yesterday are better than none.
    await userApi.getCurrent({ isSilent: true });
  } catch (error) {
    if (!isSignInMissing(error)) return;
  }
  // Two events can ask at the same time.
  if (readDay() === shownDay) return;
  shownDay = readDay();
  outdatePages();
}

document.addEventListener('visibilitychange', () => void followDay());
window.addEventListener('online', () => void followDay());
