import type { RouteLocationRaw } from 'vue-router';
import { useRouter } from 'vue-router';

import { getPathBelow, returnTo } from '@/router/appRouter';
import { useForgetPage } from '@/router/kitInternals';

/**
 * Leaves the pages of a circle that the user is no longer in: back to the list of circles where it lies below them, else
 * the list takes the place of the page on screen. None of them is kept.
 */
export function useGroupExit(): (groupId: string, list: RouteLocationRaw) => Promise<void> {
  const router = useRouter();
  const forgetPage = useForgetPage();

  return async (groupId, list) => {
    let steps = 1;
    let path = getPathBelow(steps);
    while (path?.endsWith(`/${groupId}`)) {
      // The UI kit only closes the page on screen.
      forgetPage(path);
      path = getPathBelow(++steps);
    }
    await returnTo(list, router, steps);
  };
}
