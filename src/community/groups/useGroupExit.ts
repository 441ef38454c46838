import { inject } from 'vue';
import type { RouteLocationRaw } from 'vue-router';
import { useRouter } from 'vue-router';

import { getPathBelow, returnTo } from '@/router/appRouter';

/** How the UI kit keeps a page that lies below another one. */
interface KeptPage {
  mount: boolean;
  ionRoute: boolean;
  ionPageElement?: HTMLElement;
}

interface KeptPages {
  findViewItemByPathname: (path: string) => KeptPage | undefined;
}

/**
 * Leaves the pages of a circle that the user is no longer in: back to the list of circles where it lies below them, else
 * the list takes the place of the page on screen. None of them is kept.
 */
export function useGroupExit(): (groupId: string, list: RouteLocationRaw) => Promise<void> {
  const router = useRouter();
  const keptPages = inject<KeptPages | undefined>('viewStacks', undefined);

  return async (groupId, list) => {
    let steps = 1;
    let path = getPathBelow(steps);
    while (path?.endsWith(`/${groupId}`)) {
      // The UI kit only closes the page on screen.
      Object.assign(keptPages?.findViewItemByPathname(path) ?? {}, {
        mount: false,
        ionRoute: false,
        ionPageElement: undefined,
      });
      path = getPathBelow(++steps);
    }
    await returnTo(list, router, steps);
  };
}
