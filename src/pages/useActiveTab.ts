import { ref, watch } from 'vue';
import type { Ref } from 'vue';

import type { ViewRoute } from '@/router/mobileRouteMap';

import { PageStateUtil } from './PageStateUtil';
import type { PageAddress } from './usePageAddress';

/**
 * The index of a page's active tab. It starts at the one that the address names, else at the
 * last one chosen; at the first when there is no such tab. `choose` is called when a link
 * names another later.
 */
export function useActiveTab(
  name: string,
  pages: ViewRoute[],
  address: PageAddress,
  choose: (index: number) => void,
): Ref<number> {
  const findIndex = (tab?: string): number => pages.findIndex((page) => page.name === `${name}.${tab}`);
  let named = findIndex(address.getTab(name));
  const activeIndex = ref(Math.max(0, findIndex(address.getTab(name) ?? PageStateUtil.getActiveChild(name))));

  watch(
    () => findIndex(address.getTab(name)),
    (index) => {
      // Coming back to the page is no wish for the tab that its address named before.
      if (index < 0 || index === named) return;
      named = index;
      if (index !== activeIndex.value) choose(index);
    },
  );
  return activeIndex;
}
