import { ANALYTICS_ROOT } from './config/analytics';
import { PROFILE_ROUTE_CONFIG } from './config/profile';
import { USER_ROUTE_CONFIG } from './config/user';
import { RouteMap } from './RouteMap';
import type { JoinedRoute } from './RouteMap';
import type { DisplayedStock, PageComponent, RouteMeta, ViewRouteConfig } from './types';

/** A page of the phone app. */
export interface ViewRoute {
  /** The dotted route name; the page gets it as `componentName`. */
  name: string;
  path: string;
  meta: RouteMeta;
  props: Record<string, unknown> & { componentName: string };
  component?: PageComponent;
}

const listAll = (routes: JoinedRoute[]): JoinedRoute[] =>
  routes.flatMap((route) => [route, ...listAll(route.children ?? [])]);

export class MobileRouteMap extends RouteMap {
  readonly #viewRoutes = new Map<string, ViewRoute>();
  /** Pages that show other pages as tabs. */
  readonly #groups = new Set<string>();

  /** Called once at start-up, with the pages of all features. */
  override initViewRoutes(views: ViewRouteConfig[]): ViewRoute[] {
    return listAll(super.initViewRoutes(views)).map(
      ({ name, path, fullPath = path, meta, props, component, children }) => {
        const route = { name, path: fullPath, meta, props: { ...props, componentName: name }, component };
        this.#viewRoutes.set(name, route);
        if (children?.length) this.#groups.add(name);
        return route;
      },
    );
  }

  getViewRoute(name: string): ViewRoute | undefined {
    return this.#viewRoutes.get(name);
  }

  /** The tabs of a page for a security, in the order of the navigation tree. */
  getChildViewRoutes(name: string, stock?: DisplayedStock): ViewRoute[] {
    return (this.routes.get(name)?.children ?? []).flatMap((child) => {
      const view = this.#viewRoutes.get(child.name);
      const isOffered = child.displayCallback?.(stock) ?? true;
      if (!view || isOffered === 'invisible' || (stock && !isOffered)) return [];
      return this.#isEmptyGroup(view, stock) ? [] : [view];
    });
  }

  /** Tabs without a page would open on nothing. */
  #isEmptyGroup({ name, props }: ViewRoute, stock?: DisplayedStock): boolean {
    const target = props['targetComponentName'];
    if (typeof target === 'string') return !this.getChildViewRoutes(`${name}.${target}`, stock).length;
    return this.#groups.has(name) && !this.getChildViewRoutes(name, stock).length;
  }
}

export const mobileRouteMap = new MobileRouteMap(
  { nodes: [ANALYTICS_ROOT], basePath: '/' },
  { nodes: [PROFILE_ROUTE_CONFIG], basePath: '/profile' },
  { nodes: [USER_ROUTE_CONFIG], basePath: '/user' },
);
