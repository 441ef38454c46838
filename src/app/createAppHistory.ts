import { createWebHistory } from '@ionic/vue-router';
import type { RouterHistory } from 'vue-router';

import { closeTopSheet, getTopSheet } from './sheets';

const RETURN_MS = 500;

const getPosition = (state: unknown): number => Number((state as { position?: number } | null)?.position);

/**
 * The browser's history, in which a step back closes the top sheet and leaves the page below it.
 * The router never hears of such a step: refusing two fast ones, it would lose its place.
 */
export function createAppHistory(): RouterHistory {
  // A window calls its listeners in their order, so this one has to come before the router's.
  window.addEventListener('popstate', onStep);
  const history = createWebHistory('/');
  const { go } = history;
  /** Where a step of the app's own leads, such as one after a question: it passes. */
  let ownTarget: number | undefined;
  let returning: ReturnType<typeof setTimeout> | undefined;

  /** Further steps may have been under way, so it looks again. */
  function returnToPage(): void {
    clearTimeout(returning);
    const steps = getPosition(history.state) - getPosition(window.history.state);
    returning = steps ? setTimeout(returnToPage, RETURN_MS) : undefined;
    if (steps) window.history.go(steps);
  }

  function onStep(event: PopStateEvent): void {
    const position = getPosition(event.state);
    const steps = position - getPosition(history.state);
    if (returning) {
      event.stopImmediatePropagation();
      if (!steps) returnToPage();
    } else if (steps < 0 && position !== ownTarget && getTopSheet()) {
      event.stopImmediatePropagation();
      closeTopSheet();
      returnToPage();
    }
    ownTarget = undefined;
  }

  history.go = (steps, triggerListeners) => {
    ownTarget = getPosition(history.state) + steps;
    go(steps, triggerListeners);
  };
  return history;
}
