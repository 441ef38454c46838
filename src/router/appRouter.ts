import type { RouteLocationRaw, Router } from 'vue-router';

let router: Router | undefined;

/** The paths that the app has shown since it started, by their places in the browser's history. */
const shownPaths: string[] = [];
const getPosition = (): number => (window.history.state as { position: number }).position;

/** Links also live in small apps of their own inside articles, where no router can be injected. */
export function registerRouter(appRouter: Router): void {
  router = appRouter;
  appRouter.afterEach(({ path }, _, failure) => {
    if (!failure) shownPaths[getPosition()] = path;
  });
}

/** Opens an in-app address; nothing without one. */
export function openUrl(url: string | undefined): void {
  if (url) void router?.push(url);
}

/** What so many steps back would open; nothing from before the app started. */
export const getPathBelow = (steps = 1): string | undefined => shownPaths[getPosition() - steps];

/** Back to a page that lies so many steps below, else it takes the place of the page on screen. */
export async function returnTo(page: RouteLocationRaw, $router: Router, steps = 1): Promise<void> {
  if (getPathBelow(steps) === $router.resolve(page).path) $router.go(-steps);
  else await $router.replace(page);
}
