import type { StockType } from '@/constants';
import type { PageList } from '@/pages/pageTree';
import { pageTree } from '@/pages/pageTree';
import type { ViewRouteConfig } from '@/router/types';

import { loadHeaderPanel } from './headerPanels';

/** The screen of one security with its tabs. */
export const createDetailRouteTree = (stockType: StockType, tabs: PageList, name = 'detail'): ViewRouteConfig => ({
  name,
  component() {
    // Travels beside the screen, which reports a failure itself.
    loadHeaderPanel(stockType).catch(() => undefined);
    return import('./StockDetailContainer.vue');
  },
  props: { stockType },
  meta: { underRouterControl: true, isStandalone: true },
  children: pageTree(tabs),
});

/** An area of the analytics tab: what ranks and lists its securities, and the screens of single ones. */
export const createAreaRouteTree = (
  name: string,
  dashboards: PageList,
  ...details: ViewRouteConfig[]
): ViewRouteConfig => ({
  name,
  component: () => import('@/pages/PageOnTarget.vue'),
  props: { targetComponentName: 'dashboard' },
  children: [
    ...details,
    { name: 'dashboard', component: () => import('@/pages/PagesSwiper.vue'), children: pageTree(dashboards) },
  ],
});
