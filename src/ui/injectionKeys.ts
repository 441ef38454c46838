import type { ComponentPublicInstance, InjectionKey, Ref } from 'vue';

/** The element that scrolls the page. */
export const scrollParent: InjectionKey<Readonly<Ref<HTMLElement | undefined>>> = Symbol('scrollParent');

/** The page's scrolling content component; floating buttons go into its element. */
export const refPageContent: InjectionKey<Readonly<Ref<ComponentPublicInstance | null | undefined>>> =
  Symbol('refPageContent');

/** Whether the watchers of `usePausableWatchers` run below a page that can pause them. */
export const watcherActivated: InjectionKey<Readonly<Ref<boolean>>> = Symbol('watcher-activated');
