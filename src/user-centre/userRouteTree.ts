import type { PageComponent, ViewRouteConfig } from '@/router/types';

const page = (name: string, component: PageComponent, rest: Partial<ViewRouteConfig> = {}): ViewRouteConfig => ({
  name,
  component,
  ...rest,
  meta: { underRouterControl: true, ...rest.meta },
});

const notifications = () => import('./notifications/UserNotification.vue');

const NOTIFICATION_TABS = ['subscribed', 'thumbUpToMe', 'commentToMe', 'referencedMe', 'group', 'feedback', 'system'];

/** The user's own area. */
export const userRouteTree: ViewRouteConfig = page('user', () => import('./UserCenterIndex.vue'), {
  children: [
    page('myNotifications', () => import('./notifications/MyNotificationsIndex.vue'), {
      meta: { isStandalone: true },
      children: NOTIFICATION_TABS.map((name) => ({ name, component: notifications })),
    }),
    page('myDraftArticles', () => import('./ArticleDraft.vue')),
    { name: 'account', children: [page('modifyPassword', () => import('./account/ModifyPassword.vue'))] },
    page('mySubscribedNotificationSettings', () => import('@/notifications/settings/SnSettings.vue')),
    page('myFeedbacks', () => import('./feedback/FeedbackList.vue')),
    page('permissionAndPrivacy', () => import('./account/PermissionAndPrivacy.vue'), {
      children: [page('permission', () => import('./account/Permission.vue'))],
    }),
  ],
});
