import { kebabCase, last } from 'es-toolkit';
import type { InjectionKey } from 'vue';
import { inject, provide, shallowRef, watch } from 'vue';
import type { LocationQuery } from 'vue-router';
import { useRoute, useRouter } from 'vue-router';

import type { PageRouter } from '@/router/createPageRouter';
import { mobileRouteMap } from '@/router/mobileRouteMap';

import { PageStateUtil } from './PageStateUtil';

export interface PageAddress {
  /** The page that the router shows there. */
  rootName: string | undefined;
  /** The tab that the address names for a page. */
  getTab: (name: string) => string | undefined;
  /** Whether it names a tab of this page or of one below it. */
  hasTabsIn: (name: string) => boolean;
  /** Names the way to a page in the address, for those pages above it that are to stand there. */
  writeTabs: (name: string, isNamed: (parentName: string) => boolean) => void;
}

const isSame = (query: LocationQuery, other: LocationQuery): boolean => JSON.stringify(query) === JSON.stringify(other);

const pageAddress: InjectionKey<PageAddress> = Symbol('pageAddress');

/**
 * The tabs in the query of the calling page's own address, also while another page is on screen. What loads later in a
 * page shares its address.
 */
export function usePageAddress(): PageAddress {
  const outer = inject(pageAddress, undefined);
  if (outer) return outer;

  const route = useRoute();
  const router = useRouter() as PageRouter;
  const getPageKey = () => last(router.wayBack.getPlace()?.pageKeys ?? []);
  const pageKey = getPageKey();
  /** The same security may lie above itself: two pages that both write their tabs into one address would never end. */
  const isOnScreen = (): boolean => getPageKey() === pageKey;
  const query = shallowRef(route.query);
  /** Names the tabs that came while another page was on screen, or on its way. */
  let writeMissed: (() => void) | undefined;
  // Not at once: the way back hears of a step after the route has changed.
  watch(
    () => route.query,
    (current) => {
      if (!isOnScreen()) return;
      const isAsLeft = isSame(current, query.value);
      query.value = current;
      if (isAsLeft) writeMissed?.();
    },
  );

  const address: PageAddress = {
    rootName: mobileRouteMap.getRouteInfo(route.path)?.name,

    getTab(name) {
      const value = query.value[PageStateUtil.getActivePageNameQueryStringKey(name)];
      return typeof value === 'string' ? value : undefined;
    },

    hasTabsIn(name) {
      const prefix = `${kebabCase(name)}-`;
      return Object.keys(query.value).some((key) => key.startsWith(prefix));
    },

    writeTabs(name, isNamed) {
      // A replacement would cancel a navigation that waits for its page to load.
      const mustWait = !isOnScreen() || router.isNavigating();
      writeMissed = mustWait ? () => address.writeTabs(name, isNamed) : undefined;
      if (mustWait) return;
      const query: LocationQuery = Object.fromEntries(
        Object.entries(route.query).filter(([key]) => !key.endsWith('-active')),
      );
      const segments = name.split('.');
      for (let i = 1; i < segments.length; i++) {
        const parentName = segments.slice(0, i).join('.');
        const key = PageStateUtil.getActivePageNameQueryStringKey(parentName);
        if (key in route.query || isNamed(parentName)) query[key] = segments[i] as string;
      }
      if (!isSame(query, route.query)) void router.replace({ query });
    },
  };
  provide(pageAddress, address);
  return address;
}
