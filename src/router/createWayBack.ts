import { shallowRef } from 'vue';
import type { RouteLocation, Router } from 'vue-router';

export interface Tab {
  name: string;
  href: string;
}

/** An entry of the browser's history. */
export interface Place {
  position: number;
  route: RouteLocation;
  /** The key of its page; for a page of the tabs that of their layout comes first. */
  pageKeys: string[];
  /** None for a page that stands alone. */
  tab?: string;
}

export type WayBack = ReturnType<typeof createWayBack>;

export const trimPath = (path: string): string => path.replace(/\/$/, '');

export const isOtherTab = (place?: Place, other?: Place): boolean =>
  place?.tab !== undefined && other?.tab !== undefined && place.tab !== other.tab;

/** Where the user has been: it follows the browser's history up to the page on screen and forgets what lay above. */
export function createWayBack(router: Router, tabs: readonly Tab[], isNavigating: () => boolean) {
  /** By their positions in the browser's history. */
  const places: (Place | undefined)[] = [];
  const current = shallowRef<Place>();
  let keyCount = 0;

  const createKey = (): string => String(++keyCount);

  /** Each entry has a page of its own, but the tabs have one for each address. */
  function createPlace(position: number, route: RouteLocation): Place {
    const [layout, page] = route.matched;
    if (!layout || !page) return { position, route, pageKeys: [createKey()] };
    const key = trimPath(route.path);
    const tab = tabs.find(({ href }) => `${key}/`.startsWith(`${trimPath(href)}/`));
    return { position, route, pageKeys: [layout.path, key], tab: tab?.name ?? '' };
  }

  /** That of the page on screen, or the one so many steps below. */
  const getPlace = (steps = 0): Place | undefined => places[places.length - 1 - steps];

  return {
    current,
    getPlace,
    /** Where a back button and a finger lead: never to another tab. */
    getTarget: () => (isOtherTab(getPlace(1), getPlace()) ? undefined : getPlace(1)),
    /** None while an earlier step waits for its page to load: whoever is impatient would go too far. */
    stepBack(): void {
      const isOnPage = router.options.history.state['position'] === getPlace()?.position;
      if (isOnPage || !isNavigating()) router.back();
    },
    /** Where a tab was left. */
    getAddress: ({ name, href }: Tab): string =>
      [...places].reverse().find((place) => place?.tab === name)?.route.fullPath ?? href,
    /** Whether a step back leads to a page, or it is a tab's own: those stay for a change of tab. */
    leadsTo: (pageKey: string) =>
      tabs.some(({ href }) => trimPath(href) === pageKey) || places.some((place) => place?.pageKeys.includes(pageKey)),

    /** Follows the router to another entry. */
    enter(route: RouteLocation): void {
      const { position, back } = router.options.history.state as { position: number; back: string | null };
      const last = getPlace();
      // An address that opens over itself only changes the page on screen.
      const known = [places[position], last && { ...last, position }].find((entry) => entry?.route.path === route.path);
      const place = known ?? createPlace(position, route);
      place.route = route;
      places.length = position;
      places.push(place);
      // After a reload the browser alone knows what lies below.
      if (back !== null) places[position - 1] ??= createPlace(position - 1, router.resolve(back));
      current.value = place;
    },

    /** The pages below that stand alone, or those of one address, are built anew if a step back ever leads there. */
    forget(path?: string): void {
      for (const place of places.slice(0, -1)) {
        if (place && place.tab === undefined && (!path || path === place.route.path)) place.pageKeys = [createKey()];
      }
    },
  };
}
