import { kebabCase } from 'es-toolkit';

import type { RouteConfig } from './types';

/** A node under its dotted route name, with its full path. */
export interface FlatRoute extends RouteConfig {
  path: string;
  fullPath: string;
  children?: FlatRoute[];
}

function joinPaths(base: string, path: string): string {
  const joined = `${base}/${path}`.replaceAll('\\', '/');
  const segments: string[] = [];
  for (const segment of joined.split('/')) {
    if (segment === '..') segments.pop();
    else if (segment && segment !== '.') segments.push(segment);
  }
  const end = joined.endsWith('/') && segments.length ? '/' : '';
  return (joined.startsWith('/') ? '/' : '') + segments.join('/') + end;
}

/** Every node before its subtree, siblings in their order; the trees stay as they are. */
export function flattenRoutes(nodes: RouteConfig[], basePath: string, parentName?: string): Map<string, FlatRoute> {
  const routes = new Map<string, FlatRoute>();
  for (const node of nodes) {
    const name = parentName ? `${parentName}.${node.name}` : node.name;
    const path = node.path ?? kebabCase(node.name);
    const route: FlatRoute = { ...node, name, path, fullPath: joinPaths(basePath, path), children: undefined };
    if (node.defaultRedirect) route.defaultRedirect = `${name}.${node.defaultRedirect}`;
    routes.set(name, route);
    if (!node.children) continue;
    const below = flattenRoutes(node.children, route.fullPath, name);
    for (const [key, value] of below) routes.set(key, value);
    route.children = node.children.map((child) => below.get(`${name}.${child.name}`) as FlatRoute);
  }
  return routes;
}
