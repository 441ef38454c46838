import { useBackButton as onBackPress } from '@ionic/vue';
import { remove } from 'es-toolkit';
import { nextTick, shallowReactive, shallowRef } from 'vue';
import type { Component, ShallowRef } from 'vue';
import { createRouter, isNavigationFailure, NavigationFailureType } from 'vue-router';
import type { RouteParams, RouteRecordNormalized, Router, RouterOptions } from 'vue-router';

import type { Place, WayBack } from './createWayBack';
import { createWayBack } from './createWayBack';

/*
 * The UI kit's outlets show and move the pages; its tabs and back buttons lead from one to another. What they need to know
 * they ask two objects, `navManager` and `viewStacks`, whose names and fields are the kit's. Here both answer from the way
 * back: the page on screen is that of the address, and a page that no step back leads to goes.
 */

/** A page that is built. */
interface Page {
  outletId: string;
  /** Its key. */
  pathname: string;
  vueComponent: Component;
  vueComponentRef: ShallowRef;
  matchedRoute: RouteRecordNormalized;
  params: RouteParams;
  ionPageElement?: HTMLElement;
}

interface Outlet {
  /** It shows a change of this list at once. */
  pages: Page[];
  shown?: Page;
}

export interface PageRouter extends Router {
  wayBack: WayBack;
}

const FRAME_MS = 16;
/** No page takes longer to come on screen. */
const PATIENCE_MS = 1000;
const MOVING_PAGE = 'ion-router-outlet > :is(.ion-page-invisible, .ion-page[style*="pointer-events"])';

async function waitForRest(): Promise<void> {
  for (let ms = 0; ms < PATIENCE_MS && document.querySelector(MOVING_PAGE); ms += FRAME_MS)
    await new Promise((resolve) => setTimeout(resolve, FRAME_MS));
}

/** `tabs` are the addresses of the tabs. */
export function createPageRouter({ tabs = [], ...options }: RouterOptions & { tabs?: string[] }): PageRouter {
  const router = createRouter(options);
  const wayBack = createWayBack(router, tabs);
  const outlets = new Map<string, Outlet>();
  const tabListeners: (() => void)[] = [];
  let lastStep = { routerAction: 'push', routerDirection: 'none' };
  /** Where a back button opens its default address, the page leaves as on a step back. */
  let isLeftByButton = false;

  function getOutlet(id: string): Outlet {
    const outlet = outlets.get(id) ?? { pages: shallowReactive([]) };
    outlets.set(id, outlet);
    return outlet;
  }

  /** The page of a place; without one that of the place below, as long as it isn't the page on screen. */
  function findPage({ place }: { place?: Place }, outletId: string): Page | undefined {
    const { pages, shown } = getOutlet(outletId);
    const page = pages.find(({ pathname }) => (place ?? wayBack.getTarget())?.pageKeys.includes(pathname));
    return place || page !== shown ? page : undefined;
  }

  const isOnScreen = ({ ionPageElement }: Page): boolean =>
    Boolean(ionPageElement && !ionPageElement.classList.contains('ion-page-hidden'));

  function giveUpPages(): void {
    for (const { pages } of outlets.values())
      remove(pages, (page) => !wayBack.leadsTo(page.pathname) && !isOnScreen(page));
  }

  /** After a finger's step back an outlet moves no page itself, also when a further step has led to another one. */
  async function showPages(): Promise<void> {
    await nextTick();
    await waitForRest();
    for (const { pages, shown } of outlets.values()) {
      for (const page of pages) page.ionPageElement?.classList.toggle('ion-page-hidden', page !== shown);
      shown?.ionPageElement?.classList.remove('ion-page-invisible');
      shown?.ionPageElement?.removeAttribute('aria-hidden');
    }
    giveUpPages();
  }

  // An outlet loses its place when it hears of another page while it moves one. Of several quick steps the last counts.
  router.beforeResolve((to, from) => (to.path === from.path ? undefined : waitForRest()));
  router.afterEach((to, from, failure) => {
    // A link to the page on screen ends a step that waits for rest, but the window has made it already.
    const isStepLost =
      isNavigationFailure(failure, NavigationFailureType.duplicated) && options.history.location !== to.fullPath;
    if (isStepLost) void router.replace(options.history.location);
    if (failure) return;
    const { steps, isOtherTab } = wayBack.enter(to);
    if (to.path !== from.path) {
      const isBack = steps < 0 || isLeftByButton;
      const routerDirection = isBack ? 'back' : 'forward';
      lastStep = {
        routerAction: isBack ? 'pop' : 'push',
        routerDirection: isOtherTab || (!steps && !isBack) ? 'none' : routerDirection,
      };
      void showPages();
    }
    giveUpPages();
    if (wayBack.getPlace()?.tab !== undefined) tabListeners.forEach((listener) => listener());
  });
  onBackPress(0, () => router.back());

  const getRouteInfo = () => {
    const { path, fullPath, params } = router.currentRoute.value;
    const search = fullPath.split('?')[1];
    const pushedByRoute = wayBack.getTarget()?.path;
    return { ...lastStep, place: wayBack.getPlace(), pathname: path, search, params, pushedByRoute };
  };

  const navManager = {
    getCurrentRouteInfo: getRouteInfo,
    getLeavingRouteInfo: getRouteInfo,
    canGoBack: () => true,
    navigate: ({ routerLink }: { routerLink: string }) => void router.push(routerLink),
    changeTab: (_: string, path: string) => void router.push(path),
    // A tap on the active tab is the tab bar's own matter.
    resetTab: () => undefined,
    handleSetCurrentTab: () => undefined,
    registerHistoryChangeListener: (listener: () => void) => void tabListeners.push(listener),
    handleNavigateBack(defaultPath?: string) {
      if (wayBack.getTarget()) router.back();
      else if (defaultPath) {
        isLeftByButton = true;
        void router.replace(defaultPath).finally(() => (isLeftByButton = false));
      }
    },
    /** Such as after a reload, or where an address was opened over itself. */
    isPageBelowMissing: () => Boolean(wayBack.getTarget()) && ![...outlets.keys()].some((id) => findPage({}, id)),
  };

  const viewStacks = {
    getViewStack: (outletId: string) => getOutlet(outletId).pages,
    clear: (outletId: string) => void outlets.delete(outletId),
    createViewItem(outletId: string, vueComponent: Component, matchedRoute: RouteRecordNormalized): Page {
      const { matched, params } = router.currentRoute.value;
      const pathname = wayBack.getPlace()?.pageKeys[matched.indexOf(matchedRoute)] as string;
      return { outletId, pathname, vueComponent, vueComponentRef: shallowRef(), matchedRoute, params };
    },
    add: (page: Page) => void getOutlet(page.outletId).pages.push(page),
    registerIonPage: (page: Page, element: HTMLElement) => void (page.ionPageElement = element),
    findViewItemByRouteInfo: findPage,
    /** Asked for once in each move. The outlet calls the answer gone, which the page may not be: it gets a copy. */
    findLeavingViewItemByRouteInfo(info: { place?: Place }, outletId: string) {
      const outlet = getOutlet(outletId);
      const { shown } = outlet;
      outlet.shown = findPage(info, outletId);
      return shown === outlet.shown ? shown : shown && { ...shown };
    },
    /** Asked for at the beginning and at the end of each move. */
    getChildrenToRender(outletId: string) {
      giveUpPages();
      return getOutlet(outletId).pages;
    },
    // The outlet leaves it to us which other pages go.
    size: () => 0,
  };

  const install = router.install.bind(router);
  router.install = (app) => {
    app.provide('navManager', navManager).provide('viewStacks', viewStacks);
    install(app);
  };
  return Object.assign(router, { wayBack });
}
