import { buildRouteQuery } from './buildRouteQuery';
import type { FlatRoute } from './flattenRoutes';
import { flattenRoutes } from './flattenRoutes';
import type { RouteConfig, RouteMeta, ViewRouteConfig } from './types';

type Values = Record<string, unknown>;

export interface RouteInfo extends RouteMeta {
  name: string;
  params: Record<string, string>;
}

/** A view node with its navigation node merged in. */
export interface JoinedRoute
  extends Omit<ViewRouteConfig, 'children'>, Partial<Pick<FlatRoute, 'fullPath' | 'defaultRedirect'>> {
  path: string;
  meta: RouteMeta;
  children?: JoinedRoute[];
}

export interface RouteRoot {
  nodes: RouteConfig[];
  basePath: string;
}

const PARAMETER = /:(\w+)/g;

/** Answers every question about the pages of one site by their dotted names. */
export class RouteMap {
  readonly #roots: RouteRoot[];
  #routes?: Map<string, FlatRoute>;

  constructor(...roots: RouteRoot[]) {
    this.#roots = roots;
  }

  /** Flattened on first use: a launch of the app needs one map of several. */
  protected get routes(): Map<string, FlatRoute> {
    this.#routes ??= new Map(this.#roots.flatMap(({ nodes, basePath }) => [...flattenRoutes(nodes, basePath)]));
    return this.#routes;
  }

  getRoute(name: string): FlatRoute | undefined {
    const route = this.routes.get(name);
    if (!route) console.error(`Has no matched route name ${name}`);
    return route;
  }

  /** Nothing for an unknown page or one whose path lacks a parameter. */
  getRouteUrl(name: string, params: Values = {}, query: Values = {}): string | undefined {
    const route = name ? this.getRoute(name) : undefined;
    if (!route) return undefined;
    const keys = [...route.fullPath.matchAll(PARAMETER)].map(([, key]) => key as string);
    if (keys.some((key) => params[key] == null || params[key] === '')) return undefined;
    const path = route.fullPath.replace(PARAMETER, (_, key: string) => encodeURIComponent(String(params[key])));
    const segments = name.split('.');
    const search = segments
      .map((_, index) => this.routes.get(segments.slice(0, index + 1).join('.'))?.search)
      .filter(Boolean)
      .join('&');
    return path + buildRouteQuery(search, { ...params, ...query });
  }

  getRouteInfo(path: string): RouteInfo | undefined {
    const root = path.split('/').slice(0, 2).join('/');
    for (const { name, fullPath, meta } of this.routes.values()) {
      if (!fullPath.startsWith(root)) continue;
      const pattern = fullPath.replace(/\/$/, '').replace(PARAMETER, '(?<$1>[^/]+)');
      const match = new RegExp(`^${pattern}/?$`).exec(path);
      if (match) return { ...meta, name, params: { ...match.groups } };
    }
    return undefined;
  }

  /** Joins pages with the navigation nodes of the same names; the given trees stay as they are. */
  initViewRoutes(views: ViewRouteConfig[]): JoinedRoute[] {
    return this.#join(views);
  }

  #join(views: ViewRouteConfig[], parentName?: string): JoinedRoute[] {
    return views.map((view) => {
      const name = parentName ? `${parentName}.${view.name}` : view.name;
      const route = this.routes.get(name);
      const path = route?.path ?? view.path;
      if (path === undefined)
        throw new Error(`${name} has no path in the view-route configuration: add its node to src/router/config/`);
      return {
        ...view,
        ...route,
        name,
        path,
        meta: { ...view.meta, ...route?.meta },
        children: view.children && this.#join(view.children, name),
      };
    });
  }
}
