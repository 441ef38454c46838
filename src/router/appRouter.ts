import type { RouteLocationRaw, Router } from 'vue-router';

import type { PageRouter } from './createPageRouter';

let router: PageRouter | undefined;

/** Links also live in small apps of their own inside articles, where no router can be injected. */
export const registerRouter = (appRouter: PageRouter): void => void (router = appRouter);

/** Opens an in-app address; nothing without one. */
export function openUrl(url: string | undefined): void {
  if (url) void router?.push(url);
}

/** What so many steps back would open; nothing from before the app was entered. */
export const getPathBelow = (steps = 1): string | undefined => router?.wayBack.getPlace(steps)?.route.path;

/** The pages below the one on screen, or those of one address, are built anew if they ever open again. */
export const forgetPages = (path?: string): void => router?.wayBack.forget(path);

/** Back to a page that lies so many steps below, else it takes the place of the page on screen. */
export async function returnTo(page: RouteLocationRaw, $router: Router, steps = 1): Promise<void> {
  if (getPathBelow(steps) === $router.resolve(page).path) $router.go(-steps);
  else await $router.replace(page);
}
