import { createStorage } from '@/platform/storage';

import type { FlatRoute } from './flattenRoutes';
import type { RouteRoot } from './RouteMap';
import { RouteMap } from './RouteMap';
import type { DisplayedStock } from './types';

const storage = createStorage('local', 'global');
const STORED_CHILDREN = 'route.state';

interface DisplayTest {
  /** Also every group above the page must be shown. */
  shouldLoopOnTop?: boolean;
  /** A group is shown only with a page to open. */
  shouldLoopOnBottom?: boolean;
}

const getParent = (name: string): string => name.slice(0, Math.max(name.lastIndexOf('.'), 0));

/** How many segments of a name stand for the area of the site, which its navigation doesn't list. */
function getFirstLevel(segments: string[]): number {
  const index = [1, 2].find((position) => ['detail', 'dashboard'].includes(segments[position] ?? ''));
  if (index) return index + 1;
  return segments[0] === 'profile' && segments.length > 1 ? 2 : 1;
}

/** The names of a page and of the groups above it, from the first navigable level. */
function getLevels(name: string): string[] {
  const segments = name.split('.');
  const first = getFirstLevel(segments);
  return segments.slice(first - 1).map((_, index) => segments.slice(0, first + index).join('.'));
}

/** A site whose navigation shows all levels at once and opens each group at the child chosen last. */
export class PcRouteMap extends RouteMap {
  readonly #isOnSite: (route: FlatRoute) => boolean;
  readonly #storedChildren = new Map(storage.get<[string, string][]>(STORED_CHILDREN));

  constructor(isOnSite: (route: FlatRoute) => boolean, ...roots: RouteRoot[]) {
    super(...roots);
    this.#isOnSite = isOnSite;
  }

  storeRouteState(name: string): void {
    const route = this.routes.get(name);
    if (!route || route.children || route.meta?.disableNavSessionStorage) return;
    const segments = name.split('.');
    for (let level = getFirstLevel(segments); level < segments.length; level++) {
      this.#storedChildren.set(segments.slice(0, level).join('.'), segments[level] as string);
    }
    storage.set(STORED_CHILDREN, [...this.#storedChildren]);
  }

  /** The page that opens when a page or a group of pages is asked for. */
  getFinalRedirectRouteName(name: string, stock?: DisplayedStock): string {
    const asked = this.routes.get(name);
    const [firstLevel] = getLevels(name);
    if (firstLevel && name !== firstLevel && !this.#isDisplayed(asked, stock, { shouldLoopOnTop: true })) {
      return this.getFinalRedirectRouteName(firstLevel, stock);
    }
    let route = asked;
    for (let redirect = this.#getRedirect(route); route && redirect; redirect = this.#getRedirect(route)) {
      const children = this.#getDisplayedChildren(route, stock);
      const parent = getParent(name);
      if (!children.length) return parent ? this.getFinalRedirectRouteName(parent, stock) : route.name;
      route = children.find((child) => child.name === redirect) ?? children[0];
    }
    return route?.name ?? name;
  }

  /** The rows of the navigation, one for each level above a page. */
  getDisplayRoutesList(name: string, stock?: DisplayedStock): FlatRoute[][] {
    return getLevels(name)
      .slice(0, -1)
      .map((level) =>
        this.#getDisplayedChildren(this.routes.get(level), stock).filter(
          ({ displayCallback }) => displayCallback?.(stock) !== 'invisible',
        ),
      );
  }

  /** Labels of a page and of the groups above it, the page first. */
  getRoutePathTexts(name: string): string[] {
    return getLevels(name)
      .reverse()
      .flatMap((level) => this.routes.get(level)?.meta?.text || []);
  }

  getRouteParams(name: string, record?: Record<string, unknown>): Record<string, unknown> {
    const keys = this.getRoute(name)?.fullPath.match(/(?<=:)\w+/g) ?? [];
    return record ? Object.fromEntries(keys.map((key) => [key, record[key]])) : {};
  }

  #getRedirect(route?: FlatRoute): string | undefined {
    const child = route && this.#storedChildren.get(route.name);
    if (!child) return route?.defaultRedirect;
    if (this.routes.has(`${route.name}.${child}`)) return `${route.name}.${child}`;
    for (const name of [...this.#storedChildren.keys()]) {
      if (name.startsWith(route.name)) this.#storedChildren.delete(name);
    }
    return route.defaultRedirect;
  }

  #getDisplayedChildren(route?: FlatRoute, stock?: DisplayedStock): FlatRoute[] {
    return (route?.children ?? []).filter((child) => this.#isDisplayed(child, stock, { shouldLoopOnBottom: true }));
  }

  #isDisplayed(route: FlatRoute | undefined, stock: DisplayedStock | undefined, test: DisplayTest = {}): boolean {
    if (!route || !this.#isOnSite(route) || route.displayCallback?.(stock) === false) return false;
    if (test.shouldLoopOnTop) {
      const groups = getLevels(route.name).slice(1, -1);
      if (!groups.every((name) => this.#isDisplayed(this.routes.get(name), stock))) return false;
    }
    return !test.shouldLoopOnBottom || !route.children || this.#getDisplayedChildren(route, stock).length > 0;
  }
}
