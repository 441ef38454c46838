/*
 * Parts of the UI kit that it doesn't document. What the app needs of them, and has no setting for, is read and changed
 * here alone: an update of the kit may rename or rework each of them.
 */

import { IonApp } from '@ionic/vue';
import { defineComponent, isVNode } from 'vue';
import type { SetupContext, VNode } from 'vue';

/** What the kit lays over a page, apart from messages. */
export interface Sheet extends HTMLElement {
  /** From the moment that it begins to open until it begins to close. */
  presented: boolean;
  dismiss: (data?: unknown, role?: string) => Promise<boolean>;
}

const SHEETS = ['Modal', 'Popover', 'Alert', 'ActionSheet', 'Loading'];
/** From the moment that it begins to open until it has closed, the kit keeps one there. */
const OPEN_SHEETS = ':is(ion-app, body) > :is(ion-modal, ion-popover, ion-alert, ion-action-sheet, ion-loading)';

/** The top one comes last. */
export const listSheets = (): Sheet[] => [...document.querySelectorAll<Sheet>(OPEN_SHEETS)];

/** Whether nothing is to be seen of it yet. */
export const isOnItsWay = ({ classList }: Sheet): boolean => classList.contains('overlay-hidden');

export const onSheetOpening = (listener: () => void): void =>
  ['ionMount', 'ionActionSheetWillPresent'].forEach((name) => document.addEventListener(name, listener));

function revealPage(): void {
  if (listSheets().some(({ presented }) => presented)) return;
  document.querySelector('ion-router-outlet')?.removeAttribute('aria-hidden');
  document.body.classList.remove('backdrop-no-scroll');
}

function keepFocusInTopSheet(event: FocusEvent): void {
  const sheets = listSheets().filter((sheet) => !isOnItsWay(sheet));
  const top = sheets.pop();
  if (!top?.shadowRoot || !sheets.includes(event.target as Sheet)) return;
  event.stopImmediatePropagation();
  const last = event.relatedTarget as HTMLElement | null;
  (last && top.contains(last) ? last : top).focus();
}

const { setup: setUpApp } = IonApp as unknown as { setup: (props: object, context: SetupContext) => () => VNode };

/**
 * The kit's frame of the app, which also draws what lies in the sheets. Each gets a key: without one, a sheet that closes
 * before the one above it would take that one's content along.
 */
export const AppFrame = defineComponent((props: object, context) => {
  const render = setUpApp(props, context);
  return () => {
    const frame = render();
    for (const content of frame.children as unknown[])
      if (isVNode(content) && content.props) content.key = content.props['key'] ??= Symbol('sheet');
    return frame;
  };
});

/** What puts a sheet back into its page when it has closed. */
interface SheetMover {
  removeViewFromDom: () => Promise<void>;
}

function allowMissingPlace({ target }: Event): void {
  const { coreDelegate: mover } = target as unknown as { coreDelegate: SheetMover };
  const { removeViewFromDom } = mover;
  mover.removeViewFromDom = async () => {
    mover.removeViewFromDom = removeViewFromDom;
    try {
      await removeViewFromDom();
    } catch {
      // The place is gone.
    }
  };
}

/** The kit is made for one sheet at a time. */
export function allowSeveralSheets(): void {
  // Of two that close at once, each leaves it to the other to give the page back to screen readers.
  for (const name of SHEETS) document.addEventListener(`ion${name}DidDismiss`, revealPage);
  // One that is taken away while it opens hides the page all the same.
  const isHidden = { attributes: true, attributeFilter: ['aria-hidden'], subtree: true };
  new MutationObserver(revealPage).observe(document.body, isHidden);
  // Two that have handles would pass the focus to each other for ever.
  window.addEventListener('focus', keepFocusInTopSheet, { capture: true });
  // One that belongs to another may close after it: there is no place then to which it could return.
  document.addEventListener('ionMount', allowMissingPlace);
}
