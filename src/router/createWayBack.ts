import type { RouteLocation, Router } from 'vue-router';

/** An entry of the browser's history. */
export interface Place {
  path: string;
  /** The key of its page; for a page of the tabs that of their layout comes first. */
  pageKeys: string[];
  /** The address of its tab; none for a page that stands alone. */
  tab?: string;
}

export type WayBack = ReturnType<typeof createWayBack>;

const trimPath = (path: string): string => path.replace(/\/$/, '');

const isOtherTab = (place?: Place, other?: Place): boolean =>
  place?.tab !== undefined && other?.tab !== undefined && place.tab !== other.tab;

/** Where the user has been: it follows the browser's history up to the page on screen and forgets what lay above. */
export function createWayBack(router: Router, tabs: string[]) {
  const tabPaths = tabs.map(trimPath);
  /** By their positions in the browser's history. */
  const places: (Place | undefined)[] = [];
  let keyCount = 0;

  const createKey = (): string => String(++keyCount);
  /** Each entry has a page of its own, but the tabs have one for each address. */
  function createPlace({ path, matched: [layout, page] }: RouteLocation): Place {
    if (!layout || !page) return { path, pageKeys: [createKey()] };
    const key = trimPath(path);
    return { path, pageKeys: [layout.path, key], tab: tabPaths.find((tab) => `${key}/`.startsWith(`${tab}/`)) ?? '' };
  }

  /** That of the page on screen, or the one so many steps below. */
  const getPlace = (steps = 0): Place | undefined => places[places.length - 1 - steps];

  return {
    getPlace,
    /** Where a back button and a finger lead: never to another tab. */
    getTarget: () => (isOtherTab(getPlace(1), getPlace()) ? undefined : getPlace(1)),
    /** Whether a step back leads to a page, or it is a tab's own: those stay for a change of tab. */
    leadsTo: (pageKey: string) =>
      tabPaths.includes(pageKey) || places.some((place) => place?.pageKeys.includes(pageKey)),

    /** Follows the router to another entry. */
    enter(to: RouteLocation): { steps: number; isOtherTab: boolean } {
      const { position, back } = router.options.history.state as { position: number; back: string | null };
      const steps = position + 1 - places.length;
      const last = getPlace();
      // An address that opens over itself only changes the page on screen.
      const place = [last, places[position]].find((known) => known?.path === to.path) ?? createPlace(to);
      places.length = position;
      places.push(place);
      // After a reload the browser alone knows what lies below.
      if (back !== null) places[position - 1] ??= createPlace(router.resolve(back));
      return { steps, isOtherTab: isOtherTab(last, place) };
    },

    /** A page below is built anew if a step back ever leads there. */
    forget(path: string): void {
      for (const place of places) if (place?.path === path) place.pageKeys = [createKey()];
    },
  };
}
