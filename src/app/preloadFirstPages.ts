import { loadPageComponent } from '@/pages/pageComponent';
import { PageStateUtil } from '@/pages/PageStateUtil';
import { mobileRouteMap } from '@/router/mobileRouteMap';

import { getTabs } from './tabs';

/** The page that the app opens on and the containers around it load together, not one after the other. */
export function preloadFirstPages({ pathname, search }: Pick<Location, 'pathname' | 'search'> = location): void {
  const query = new URLSearchParams(search);
  let name = pathname === '/' ? getTabs()[0]?.routeName : mobileRouteMap.getRouteInfo(pathname)?.name;
  for (let view = name && mobileRouteMap.getViewRoute(name); view; view = name && mobileRouteMap.getViewRoute(name)) {
    // The page itself reports a failure when it is shown.
    if (view.component) loadPageComponent(view.component).catch(() => undefined);
    const tab =
      view.props['targetComponentName'] ??
      query.get(PageStateUtil.getActivePageNameQueryStringKey(view.name)) ??
      PageStateUtil.getActiveChild(view.name);
    const child = mobileRouteMap.getViewRoute(`${view.name}.${String(tab)}`);
    name = (child ?? mobileRouteMap.getChildViewRoutes(view.name)[0])?.name;
  }
}
