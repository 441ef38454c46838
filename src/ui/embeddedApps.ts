import type { App, Component } from 'vue';
import { createApp } from 'vue';

import { globalEvents } from './GlobalEvents';

const READY_DELAY = 250;

const apps = new Map<Element, App>();

/**
 * A small app of its own for content that stands in markup. It is mounted into an element of that markup, and ends with
 * `releaseEmbeddedApps` before the markup goes.
 */
export function createEmbeddedApp(
  component: Component,
  props: Record<string, unknown>,
  setUp?: (app: App) => void,
): App {
  const app = createApp(component, props);
  // A failure inside doesn't reach the page around it.
  app.config.errorHandler = (error) => console.error(error);
  const { mount } = app;
  app.mount = (container: Element, ...options) => {
    apps.set(container, app);
    app.onUnmount(() => apps.delete(container));
    return mount(container, ...options);
  };
  setUp?.(app);
  return app;
}

/** Ends the embedded apps below an element whose content is about to go. */
export function releaseEmbeddedApps(root: Element): void {
  for (const [container, app] of apps) if (root.contains(container)) app.unmount();
}

/** Tells an editor that waits for an embedded view that it has loaded and had time to take its height. */
export function announceEmbed(event: 'metrics-compare-ready' | 'user-data-ready'): void {
  setTimeout(() => {
    if (globalEvents.eventListeners.has(event)) void globalEvents.emits(event);
  }, READY_DELAY);
}
