import { kebabCase } from 'es-toolkit';

import { createStorage } from '@/platform/storage';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const NAMESPACE = 'ps';
const storage = createStorage('local', NAMESPACE);

const getKey = (name: string): string => kebabCase(`${name}.active`);
const getActiveChild = (name: string): string | undefined => storage.get<string>(getKey(name));

/** Remembers the chosen tab of every page that has tabs: the last name segment of the child. */
export const PageStateUtil = {
  getStoreNamespace: (): string => NAMESPACE,

  /** The key of a page's chosen tab, in the storage and in the query of the address. */
  getActivePageNameQueryStringKey: getKey,

  getActiveChild,

  /** Stores the way to a page, from the page that the router shows down. */
  storeParentPagesState(name: string, rootName = ''): void {
    const segments = name.split('.');
    for (let i = rootName.split('.').length; i < segments.length; i++) {
      storage.set(getKey(segments.slice(0, i).join('.')), segments[i]);
    }
  },

  /** The page on screen at an address: the remembered tabs, followed to the last one. */
  getFinalRedirectRouteName(path = window.location.pathname): string | undefined {
    let name = mobileRouteMap.getRouteInfo(path)?.name;
    if (name === 'analytics') {
      const area = getActiveChild(name);
      // An area's first page is its dashboard, also when a detail page was open last.
      if (area) name = area === 'macro' ? 'analytics.macro' : `analytics.${area}.dashboard`;
    }
    for (let next = name; next && mobileRouteMap.getViewRoute(next); next = `${name}.${getActiveChild(next)}`)
      name = next;
    return name;
  },
};
