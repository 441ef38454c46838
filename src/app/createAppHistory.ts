import { createWebHistory } from 'vue-router';
import type { RouterHistory } from 'vue-router';

import { isNativePlatform } from '@/platform/isNativePlatform';
import { onSheetOpening } from '@/router/kitInternals';

import { closeTopSheet, hasSheet } from './sheets';

const RETURN_MS = 500;

/** What the browser keeps with an entry of its history. */
interface EntryState {
  position: number;
  current: string;
  /** The address below; nothing where the app was entered. */
  back: string | null;
  /** Whether the entry only takes the step back from a sheet over the first page; nothing before a sheet opened there. */
  isDoorstep?: boolean;
}

const getEntry = (): EntryState => window.history.state as EntryState;
const getPosition = (state: unknown): number => Number((state as Partial<EntryState> | null)?.position);

/** In a browser a step back from the page that the app was entered on leaves the app, also from a sheet over it. */
function layDoorstep(): void {
  const entry = getEntry();
  if (entry.back !== null || entry.isDoorstep === false) return;
  window.history.replaceState({ ...entry, position: entry.position - 1, isDoorstep: true }, '');
  window.history.pushState({ ...entry, isDoorstep: false }, '');
}

/**
 * The browser's history, in which a step back closes the top sheet and leaves the page below it.
 * The router never hears of such a step: refusing two fast ones, it would lose its place.
 */
export function createAppHistory(): RouterHistory {
  // A window calls its listeners in their order, so this one has to come before the router's.
  window.addEventListener('popstate', onStep);
  const history = createWebHistory('/');
  const { go, push, replace } = history;
  /** The entries that the app has laid since it started, by their positions, up to the browser's last one. */
  const entries: EntryState[] = [];
  const noteEntry = (): void => void (entries[getPosition(history.state)] = getEntry());
  /** Where a step of the app's own leads, such as one after a question: it passes. */
  let ownTarget: number | undefined;
  let returning: ReturnType<typeof setTimeout> | undefined;

  /** Further steps may have been under way, so it looks again. What no step has reached, the browser has lost. */
  function returnToPage(lastPosition?: number): void {
    clearTimeout(returning);
    const position = getPosition(window.history.state);
    if (position === lastPosition) layEntryOfPage();
    const steps = getPosition(history.state) - getPosition(window.history.state);
    returning = steps ? setTimeout(returnToPage, RETURN_MS, position) : undefined;
    if (steps) window.history.go(steps);
  }

  /** A link may be tapped, or a page name its tab, before the window is at its page again: they would write elsewhere. */
  function layEntryOfPage(): void {
    for (let position = getPosition(window.history.state) + 1; position <= getPosition(history.state); position++) {
      const entry = entries[position];
      if (entry) window.history.pushState(entry, '', entry.current);
    }
  }

  /** The browser may have nothing below the app: its page stays then, and has its own entry again. */
  function leaveApp(): void {
    window.history.replaceState({ ...history.state, isDoorstep: undefined }, '');
    window.history.back();
  }

  /**
   * Of a long history a browser forgets the oldest entries. Before a step back would find none, the entry below is laid
   * again; the way forward is given up for it.
   */
  function restoreEntryBelow(): void {
    const entry = getEntry();
    const below = entries[entry.position - 1];
    if (!below || entry.position > entries.length - window.history.length) return;
    window.history.replaceState(below, '', below.current);
    window.history.pushState(entry, '', entry.current);
    entries.length = entry.position + 1;
  }

  function onStep(event: PopStateEvent): void {
    const position = getPosition(event.state);
    const steps = position - getPosition(history.state);
    if (returning) {
      event.stopImmediatePropagation();
      if (!steps) returnToPage();
    } else if (steps < 0 && position !== ownTarget && hasSheet()) {
      event.stopImmediatePropagation();
      closeTopSheet();
      returnToPage();
    } else if ((event.state as EntryState | null)?.isDoorstep) {
      event.stopImmediatePropagation();
      leaveApp();
    } else restoreEntryBelow();
    ownTarget = undefined;
  }

  // A question that a step back brings up may open before the window is at its page again.
  const onOpening = () => {
    if (returning) return;
    layDoorstep();
    noteEntry();
  };
  if (!isNativePlatform()) onSheetOpening(onOpening);
  history.push = (to, data) => {
    layEntryOfPage();
    push(to, data);
    entries.length = getPosition(history.state);
    noteEntry();
  };
  history.replace = (to, data) => {
    layEntryOfPage();
    replace(to, data);
    noteEntry();
  };
  history.go = (steps, triggerListeners) => {
    ownTarget = getPosition(history.state) + steps;
    go(steps, triggerListeners);
  };
  return history;
}
