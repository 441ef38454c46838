import type { RouteLocationRaw } from 'vue-router';
import { useRouter } from 'vue-router';

import { forgetPages, getPathBelow, returnTo } from '@/router/appRouter';

/**
 * Leaves the pages of a circle that the user is no longer in: back to the list of circles where it lies below them, else
 * the list takes the place of the page on screen. None of them is kept.
 */
export function useGroupExit(): (groupId: string, list: RouteLocationRaw) => Promise<void> {
  const router = useRouter();

  return async (groupId, list) => {
    let steps = 1;
    let path = getPathBelow(steps);
    while (path?.endsWith(`/${groupId}`)) {
      // Below the list a step back could still lead there.
      forgetPages(path);
      path = getPathBelow(++steps);
    }
    await returnTo(list, router, steps);
  };
}
