import type { Router } from 'vue-router';

let router: Router | undefined;

/** Links also live in small apps of their own inside articles, where no router can be injected. */
export function registerRouter(appRouter: Router): void {
  router = appRouter;
}

/** Opens an in-app address; nothing without one. */
export function openUrl(url: string | undefined): void {
  if (url) void router?.push(url);
}

/** The path on screen, for those who watch it. */
export const getCurrentPath = (): string | undefined => router?.currentRoute.value.path;
