import type { ComponentPublicInstance, InjectionKey, Ref } from 'vue';

/** The element that scrolls the page. */
export const scrollParent: InjectionKey<Readonly<Ref<HTMLElement | undefined>>> = Symbol('scrollParent');

/** The page's scrolling content component; floating buttons go into its element. */
export const refPageContent: InjectionKey<Readonly<Ref<ComponentPublicInstance | null | undefined>>> =
  Symbol('refPageContent');

/** Whether the watchers of `usePausableWatchers` run below a page that can pause them. */
export const watcherActivated: InjectionKey<Readonly<Ref<boolean>>> = Symbol('watcher-activated');

/** The page's header; that of the social tabs knows the height that stays covered. */
export interface PageHeader {
  getHeight?: () => number;
  $el?: unknown;
}
export const refHeader: InjectionKey<Readonly<Ref<PageHeader | null | undefined>>> = Symbol('refHeader');

/** Whether the posts below belong to a circle's own list, where its creator pins them. */
export const showPinTop: InjectionKey<boolean> = Symbol('show-pin-top');

/** Whether posts name the circle they live in. */
export const showUserGroupIcon: InjectionKey<boolean> = Symbol('show-user-group-icon');

/** Whether the editor was opened from the list of drafts, which it then doesn't offer again. */
export const fromDraftBox: InjectionKey<boolean> = Symbol('from-draft-box');

/** Opens a page outside the app under a title. */
export const openPost: InjectionKey<(url: string | undefined, title: string) => void> = Symbol('open-post');

/** Whether the followed feed stands in the list of notifications, which has choices of its own. */
export const notificationList: InjectionKey<boolean> = Symbol('notification-list');
