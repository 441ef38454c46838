import { inject, nextTick, watch } from 'vue';
import type { ComponentPublicInstance, Ref } from 'vue';

/*
 * Parts of the UI kit that it doesn't document. What the app needs of them, and has no setting for, is read and changed
 * here alone: an update of the kit may rename or rework each of them.
 */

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

function revealPage(): void {
  if (listSheets().some(({ presented }) => presented)) return;
  document.querySelector('ion-router-outlet')?.removeAttribute('aria-hidden');
  document.body.classList.remove('backdrop-no-scroll');
}

/** Of two sheets that close at once, each leaves it to the other to give the page back to screen readers. */
export function revealPageAfterSheets(): void {
  for (const name of SHEETS) document.addEventListener(`ion${name}DidDismiss`, revealPage);
}

/** Follows a finger from the edge of the screen. */
interface Outlet extends HTMLElement {
  swipeHandler: { canStart: () => boolean; onStart: () => unknown };
  ani?: unknown;
}

/** A finger can't uncover a page that isn't there: it does what a tap on the back button does. */
export function useSwipeToMissingPages(outlet: Readonly<Ref<ComponentPublicInstance | null>>): void {
  const navManager = inject<{ handleNavigateBack: () => void; isPageBelowMissing: () => boolean }>('navManager');
  watch(outlet, async (shown) => {
    // The kit sets its handler in the same turn.
    await nextTick();
    const element = shown?.$el as Outlet | undefined;
    if (!element || !navManager) return;
    const { canStart, onStart } = element.swipeHandler;
    element.swipeHandler.canStart = () => canStart() || navManager.isPageBelowMissing();
    element.swipeHandler.onStart = () => {
      if (canStart()) return onStart();
      // The animation of the last finger would take this one for its own.
      element.ani = undefined;
      return navManager.handleNavigateBack();
    };
  });
}
