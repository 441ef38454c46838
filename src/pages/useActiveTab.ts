import { ref, watch } from 'vue';
import type { Ref } from 'vue';

import type { ViewRoute } from '@/router/mobileRouteMap';

import { PageStateUtil } from './PageStateUtil';
import type { PageAddress } from './usePageAddress';

/**
 * The index of a page's active tab. It starts at the one that the address names, or that holds a page named there;
 * else at the last one chosen; at the first when there is no such tab. `choose` is called when a link names another
 * later.
 */
export function useActiveTab(
  name: string,
  pages: ViewRoute[],
  address: PageAddress,
  choose: (index: number) => void,
): Ref<number> {
  const findIndex = (tab: string | undefined): number =>
    Math.max(
      0,
      pages.findIndex((page) => page.name === `${name}.${tab}`),
    );
  const findNamed = (): number => {
    const tab = address.getTab(name);
    return tab === undefined ? pages.findIndex((page) => address.hasTabsIn(page.name)) : findIndex(tab);
  };
  let named = findNamed();
  const activeIndex = ref(named < 0 ? findIndex(PageStateUtil.getActiveChild(name)) : named);

  watch(findNamed, (index) => {
    // Coming back to the page is no wish for the tab that its address named before.
    if (index < 0 || index === named) return;
    named = index;
    if (index !== activeIndex.value) choose(index);
  });
  return activeIndex;
}
