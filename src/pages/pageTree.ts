import { groupBy } from 'es-toolkit';

import type { PageComponent, ViewRouteConfig } from '@/router/types';

const CONTAINERS = [() => import('./PagesLevelThree.vue'), () => import('./PagesLevelFour.vue')];

/** The pages below a screen, by their dotted names there. */
export type PageList = Record<string, PageComponent>;

/** A name that holds others shows them as tabs, in a container of its own or in that of its depth. */
export function pageTree(pages: PageList, depth = 0): ViewRouteConfig[] {
  const groups = groupBy(Object.entries(pages), ([path]) => path.split('.')[0] as string);
  return Object.entries(groups).map(([name, entries]) => {
    const inner = entries
      .filter(([path]) => path !== name)
      .map(([path, page]) => [path.slice(name.length + 1), page] as const);
    return {
      name,
      component: pages[name] ?? CONTAINERS[depth],
      ...(inner.length && { children: pageTree(Object.fromEntries(inner), depth + 1) }),
    };
  });
}

/** The same page for each market, as the tabs of its group. */
export const ofMarkets = (name: string, component: PageComponent, ...markets: string[]): PageList =>
  Object.fromEntries(markets.map((market) => [`${name}.${market}`, component]));
