import { readonly, shallowRef } from 'vue';

import { RequestError } from '@/api/httpClient';
import { userApi } from '@/api/userApi';
import { getToday } from '@/utils/chinaTime';

const readDay = (): number => getToday().valueOf();
const day = shallowRef(readDay());

/**
 * The day in China that the open pages show. It moves on when the user comes back to the app on a later one, and what
 * is on screen loads anew.
 */
export const shownDay = readonly(day);

async function followDay(): Promise<void> {
  if (document.hidden || readDay() === day.value) return;
  try {
    // Without a connection the figures of yesterday are better than none.
    await userApi.getCurrent();
  } catch (error) {
    const hasSessionEnded = error instanceof RequestError && error.response?.status === 401;
    if (!hasSessionEnded) return;
  }
  day.value = readDay();
}

document.addEventListener('visibilitychange', () => void followDay());
window.addEventListener('online', () => void followDay());
