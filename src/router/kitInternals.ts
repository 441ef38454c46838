import type { AnimationBuilder } from '@ionic/vue';
import { inject, nextTick, watch } from 'vue';
import type { ComponentPublicInstance, Ref } from 'vue';
import { useRoute, useRouter } from 'vue-router';
import type { Router } from 'vue-router';

/*
 * Parts of the UI kit that it doesn't document. What the app needs of them, and has no setting for, is read and changed
 * here alone: an update of the kit may rename or rework each of them.
 */

interface NavManager {
  getLeavingRouteInfo: () => { pushedByRoute?: string } | undefined;
  handleNavigate: (path: string, action: 'replace', direction: 'back', animation?: AnimationBuilder) => void;
  handleNavigateBack: (defaultHref?: string, animation?: AnimationBuilder) => void;
  handleSetCurrentTab: (tab: string) => void;
  registerHistoryChangeListener: (listener: () => void) => void;
  resetTab: (tab: string, originalHref?: string) => void;
}

/** How the kit keeps a page that lies below another one. */
interface KeptPage {
  mount: boolean;
  ionRoute: boolean;
  ionPageElement?: HTMLElement;
}

interface KeptPages {
  findLeavingViewItemByRouteInfo: (route: object, outletId: string) => KeptPage | undefined;
  findViewItemByPathname: (path: string) => KeptPage | undefined;
  findViewItemByRouteInfo: (route: object, outletId: string) => KeptPage | undefined;
  getViewStack: (outletId: string) => KeptPage[] | undefined;
}

/** Follows a finger from the edge of the screen. */
interface Outlet extends HTMLElement {
  swipeHandler: { onStart: () => unknown };
  ani?: unknown;
}

/** What the kit lays over a page, apart from messages. */
export interface Sheet extends HTMLElement {
  /** From the moment that it begins to open until it begins to close. */
  presented: boolean;
  dismiss: (data?: unknown, role?: string) => Promise<boolean>;
}

const SHEETS = ['Modal', 'Popover', 'Alert', 'ActionSheet', 'Loading'];
const SHEET_TAGS = 'ion-modal, ion-popover, ion-alert, ion-action-sheet, ion-loading';

/** The first one tells that the content of a modal or popover is there, the other that the kit calls it presented. */
export const SHEET_EVENTS = { MOUNT: 'ionMount', PRESENT: 'willPresent' };

/** The top one comes last. */
export const listSheets = (): Sheet[] => [...document.querySelectorAll<Sheet>(SHEET_TAGS)];

/** Of two sheets that close at once, each leaves it to the other to give the page back to screen readers. */
function revealPage(): void {
  if (listSheets().some(({ presented }) => presented)) return;
  document.querySelector('ion-router-outlet')?.removeAttribute('aria-hidden');
  document.body.classList.remove('backdrop-no-scroll');
}

/**
 * A back button on the app's first page opens its default address. The kit then takes the page that was opened last for
 * the leaving one, and the first page would stay on top: replace it instead.
 */
function replaceFirstPage(navManager: NavManager): void {
  const { getLeavingRouteInfo, handleNavigate, handleNavigateBack } = navManager;
  navManager.handleNavigateBack = (defaultHref, animation) => {
    if (defaultHref && !getLeavingRouteInfo()?.pushedByRoute) handleNavigate(defaultHref, 'replace', 'back', animation);
    else handleNavigateBack(defaultHref, animation);
  };
}

/** After a reload, such as that of a sign-in, the browser alone knows the pages that lay below. */
function leadBackAfterReload(navManager: NavManager, router: Router): void {
  const { history } = router.options;
  if (!history.state['back']) return;
  const { handleNavigateBack } = navManager;
  navManager.handleNavigateBack = (defaultHref, animation) => {
    if (history.state['back']) router.back();
    else handleNavigateBack(defaultHref, animation);
  };
}

/**
 * A detail page's address begins with a tab's address, but it is no page of that tab: entered in the tab's history, or
 * kept as the tab's own address, it would come up again later.
 */
function keepOthersOutOfTabs(navManager: NavManager, isInTab: () => boolean): void {
  const { handleSetCurrentTab, registerHistoryChangeListener } = navManager;
  navManager.handleSetCurrentTab = (tab) => {
    if (isInTab()) handleSetCurrentTab(tab);
  };
  navManager.registerHistoryChangeListener = (listener) =>
    registerHistoryChangeListener(() => {
      if (isInTab()) listener();
    });
}

const INVISIBLE = 'ion-page-invisible';

/** Whether one page is replacing another: until then the kit lets nobody tap on them. */
export const isChangingPage = (): boolean => Boolean(document.querySelector('.ion-page[style*="pointer-events"]'));

const isShown = (page: KeptPage | undefined): boolean =>
  Boolean(page?.ionPageElement && !page.ionPageElement.matches(`.ion-page-hidden, .${INVISIBLE}`));

/**
 * The kit takes the page of the last address for the leaving one. After two pages above the tabs, or two fast steps,
 * another one is on screen, which would stay there. So would a page that is left before it has appeared.
 */
function letShownPageLeave(keptPages: KeptPages): void {
  const { findLeavingViewItemByRouteInfo, findViewItemByRouteInfo, getViewStack } = keptPages;
  keptPages.findLeavingViewItemByRouteInfo = (route, outletId) => {
    const entering = findViewItemByRouteInfo(route, outletId);
    const page = findLeavingViewItemByRouteInfo(route, outletId);
    if (isShown(entering)) page?.ionPageElement?.classList.remove(INVISIBLE);
    if (isShown(page)) return page;
    const others = getViewStack(outletId)?.filter((other) => other !== entering && isShown(other));
    return others?.pop() ?? page;
  };
}

/** Called once, by the root component. */
export function useKitInternals(): void {
  for (const name of SHEETS) document.addEventListener(`ion${name}DidDismiss`, revealPage);
  const route = useRoute();
  const navManager = inject<NavManager>('navManager');
  const keptPages = inject<KeptPages>('viewStacks');
  if (!navManager || !keptPages) return;
  letShownPageLeave(keptPages);
  replaceFirstPage(navManager);
  leadBackAfterReload(navManager, useRouter());
  keepOthersOutOfTabs(navManager, () => route.matched[0]?.path === '/');
  // A tap on the active tab refreshes the page; it must not reset the tab's stack.
  navManager.resetTab = () => undefined;
}

/**
 * Of a page that was opened twice the kit keeps one element, which goes with the first step back or is the one on
 * screen. A finger that leads back to it has nothing to uncover then: it does what a tap on the back button does.
 */
export function useSwipeToLostPages(outlet: Readonly<Ref<ComponentPublicInstance | null>>): void {
  const navManager = inject<NavManager>('navManager');
  const keptPages = inject<KeptPages>('viewStacks');
  watch(outlet, async (shown) => {
    // The kit sets its handler in the same turn.
    await nextTick();
    const element = shown?.$el as Outlet | undefined;
    if (!element || !navManager) return;
    const { swipeHandler } = element;
    const { onStart } = swipeHandler;
    swipeHandler.onStart = () => {
      const path = navManager.getLeavingRouteInfo()?.pushedByRoute;
      const page = path && keptPages?.findViewItemByPathname(path)?.ionPageElement;
      if (!path || (page && path !== location.pathname)) return onStart();
      // The animation of the last finger would take this one for its own.
      element.ani = undefined;
      return navManager.handleNavigateBack();
    };
  });
}

/** Forgets pages that lie below the one on screen: they are built anew if they ever open again. */
export function useForgetPage(): (path: string) => void {
  const keptPages = inject<KeptPages | undefined>('viewStacks', undefined);
  return (path) => {
    const page = keptPages?.findViewItemByPathname(path);
    if (page) Object.assign(page, { mount: false, ionRoute: false, ionPageElement: undefined });
  };
}
