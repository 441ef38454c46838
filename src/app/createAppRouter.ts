import { isEmptyObject } from 'es-toolkit';
import { isNavigationFailure, NavigationFailureType } from 'vue-router';
import type { RouteLocationNormalized, RouteRecordRaw } from 'vue-router';

import { getRouterLinkTarget } from '@/components/routerLinkTargets';
import { createPageRouter } from '@/router/createPageRouter';
import type { PageRouter } from '@/router/createPageRouter';
import type { ViewRoute } from '@/router/mobileRouteMap';
import { mobileRouteMap } from '@/router/mobileRouteMap';

import { createAppHistory } from './createAppHistory';
import { getHostPageRoutes } from './hostPageRoutes';
import Layout from './Layout.vue';
import { closeSheets } from './sheets';
import { getTabs } from './tabs';

const toRecord = ({ name, path, meta, props, component }: ViewRoute): RouteRecordRaw =>
  ({ name, path, meta, props, component }) as unknown as RouteRecordRaw;

const hasGallery = import.meta.env.DEV || import.meta.env.MODE === 'test';

/** A link may name a page that a container shows, or one of the web site: the nearest page of the phone opens. */
function findPage(path: string): string {
  const page = mobileRouteMap.getRouteInfo(path);
  for (let name = page?.name; name; name = name.slice(0, Math.max(name.lastIndexOf('.'), 0))) {
    const address = getRouterLinkTarget(name, page?.params);
    if (address) return address;
  }
  return '/';
}

/** The start may ask for something before it shows its first page, which a link may have opened. */
const hasPage = (): boolean => Boolean(document.querySelector('ion-router-outlet > .ion-page'));

/** Only tabs and pages that stand alone are routes; containers show all others. */
export function createAppRouter(allViews: ViewRoute[]): PageRouter {
  const views = allViews.filter(({ meta }) => meta.underRouterControl);
  const isStandalone = ({ meta }: ViewRoute) => Boolean(meta.isStandalone);
  const tabs = getTabs();
  /**
   * A container replaces the address to name its tab there. All dashboards share one path. A step back whose page can't
   * be had ends where it began.
   */
  const isSamePage = (to: RouteLocationNormalized, from: RouteLocationNormalized) =>
    to.fullPath === from.fullPath || (to.path === from.path && router.options.history.state['replaced']);
  const router = createPageRouter({
    tabs,
    history: createAppHistory(),
    routes: [
      { path: '/', redirect: tabs[0]?.href ?? '/analytics' },
      { path: '/', component: Layout, children: views.filter((view) => !isStandalone(view)).map(toRecord) },
      ...views.filter(isStandalone).map(toRecord),
      ...(hasGallery ? [{ path: '/dev/gallery/:name?', component: () => import('@/dev/Gallery.vue') }] : []),
      ...getHostPageRoutes(),
      { path: '/:unknown(.*)*', redirect: ({ path }) => findPage(path) },
    ],
  });
  const { push } = router;
  /** To the page on screen a link is no step, whichever of its tabs is open: the way back would lead to it again. */
  router.push = (target) => {
    const { path, query, meta } = router.resolve(target);
    const current = router.currentRoute.value;
    return push(meta['isStandalone'] && path === current.path && isEmptyObject(query) ? current.fullPath : target);
  };
  // A link in a sheet or from outside the app opens its page, also the one below the sheet.
  router.afterEach((to, from, failure) => {
    const isOpened = failure ? isNavigationFailure(failure, NavigationFailureType.duplicated) : !isSamePage(to, from);
    if (isOpened && hasPage()) closeSheets();
  });
  return router;
}
