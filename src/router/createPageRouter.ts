import { useBackButton as onBackPress } from '@ionic/vue';
import { createRouter, isNavigationFailure, NavigationFailureType, useRouter } from 'vue-router';
import type { RouteLocationNormalized, Router, RouterOptions } from 'vue-router';

import type { Tab, WayBack } from './createWayBack';
import { createWayBack } from './createWayBack';

export interface PageRouter extends Router {
  wayBack: WayBack;
  /** Whether a page is on its way. */
  isNavigating: () => boolean;
}

export const useWayBack = (): WayBack => (useRouter() as PageRouter).wayBack;

/** A router that knows the way back. The links and back buttons of the UI kit lead through it. */
export function createPageRouter({ tabs = [], ...options }: RouterOptions & { tabs?: readonly Tab[] }): PageRouter {
  const { history } = options;
  const { go } = history;
  /** Of several steps, or a step and a link, the last one counts. */
  let awaited: RouteLocationNormalized | undefined;
  const isNavigating = (): boolean => awaited !== undefined;
  const router = createRouter(options);
  const wayBack = createWayBack(router, tabs, isNavigating);

  // The router would take back each failed step by itself, whatever has been asked for since.
  history.go = (steps, triggersListeners = true) => {
    if (triggersListeners) go(steps);
  };
  function end(to: RouteLocationNormalized, isMissed: boolean): void {
    if (to !== awaited) return;
    awaited = undefined;
    // The window makes a step before its page is there.
    const steps = Number(wayBack.getPlace()?.position) - Number(history.state['position']);
    if (isMissed && steps) go(steps);
  }
  router.beforeEach((to) => void (awaited = to));
  router.onError((_, to) => end(to, true));
  router.afterEach((to, _, failure) => {
    end(to, isNavigationFailure(failure, NavigationFailureType.aborted));
    if (!failure) wayBack.enter(to);
    // A link to the page on screen ends a step back whose page is still loading, but the window has made it already.
    else if (isNavigationFailure(failure, NavigationFailureType.duplicated) && history.location !== to.fullPath)
      void router.replace(history.location);
  });
  onBackPress(0, wayBack.stepBack);

  /** The name and the fields are the kit's. */
  const navManager = {
    navigate: ({ routerLink }: { routerLink: string }) => void router.push(routerLink),
    handleNavigateBack(defaultPath?: string) {
      if (wayBack.getTarget()) wayBack.stepBack();
      else if (defaultPath) void router.replace(defaultPath);
    },
  };
  const install = router.install.bind(router);
  router.install = (app) => {
    app.provide('navManager', navManager);
    install(app);
  };
  return Object.assign(router, { wayBack, isNavigating });
}
