/*
 * Defines the settings and notification pages of the current user, from basic data and account
 * binding to privacy. Most of it is fixed text, but the notification pages also take their lists
 * of types from NOTIFICATION_CATEGORY_TYPES. Those lookups run once, while this module loads, so
 * the constants must be ready before it; an import cycle between the two could break that order.
 */
import { NOTIFICATION_CATEGORY_TYPES } from '@/constants';

import type { RouteConfig } from '../types';

/**
 * On the notification pages that set notificationTypes, meta.type repeats the key used for the
 * lookup, while the name may differ: thumbUpToMe uses postThumbUp for both. Change type and key
 * together. The subscribed page has no such list and sets hasPc to false, and myNotifications
 * redirects to thumbUpToMe although subscribed comes first, so the order of children does not
 * decide the default.
 */
export const USER_ROUTE_CONFIG: RouteConfig = {
  name: 'user',
  path: '/',
  defaultRedirect: 'basics',
  meta: { text: 'mine' },
  children: [
    {
      name: 'basics',
      defaultRedirect: 'info',
      meta: { text: 'user settings' },
      children: [
        { name: 'info', meta: { text: 'user info' } },
        { name: 'avatar', meta: { text: 'avatar settings' } },
        { name: 'fontSetting', meta: { text: 'font size settings' } },
      ],
    },
    {
      name: 'account',
      defaultRedirect: 'phoneBind',
      meta: { text: 'account settings' },
      children: [
        { name: 'phoneBind', meta: { text: 'bind mobile phone' } },
        { name: 'uniqueNameBind', meta: { text: 'unique name settings' } },
        { name: 'thirdPartyBind', meta: { text: 'bind third-party account' } },
        { name: 'modifyPassword', meta: { text: 'modify password' } },
        { name: 'unlock', meta: { text: 'unlock account' } },
        { name: 'delete', meta: { text: 'delete account' } },
      ],
    },
    {
      name: 'myNotifications',
      defaultRedirect: 'thumbUpToMe',
      meta: { text: 'my notifications' },
      children: [
        {
          name: 'subscribed',
          meta: { text: 'subscribed notification', isNotification: true, type: 'subscribed', hasPc: false },
        },
        {
          name: 'thumbUpToMe',
          meta: {
            text: 'thumb up to me',
            isNotification: true,
            type: 'postThumbUp',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.postThumbUp,
          },
        },
        {
          name: 'commentToMe',
          meta: {
            text: 'comment to me',
            isNotification: true,
            type: 'postComment',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.postComment,
          },
        },
        {
          name: 'referencedMe',
          meta: {
            text: 'referenced me',
            isNotification: true,
            type: 'postReference',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.postReference,
          },
        },
        {
          name: 'group',
          meta: {
            text: 'group notifications',
            isNotification: true,
            type: 'group',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.group,
          },
        },
        {
          name: 'feedback',
          meta: {
            text: 'feedback notifications',
            isNotification: true,
            type: 'feedback',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.feedback,
          },
        },
        {
          name: 'system',
          meta: {
            text: 'system notifications',
            isNotification: true,
            type: 'system',
            notificationTypes: NOTIFICATION_CATEGORY_TYPES.system,
          },
        },
      ],
    },
    { name: 'brokerageAccounts', meta: { text: 'brokerage accounts', isNew: true } },
    { name: 'trainingActivities', meta: { text: 'training activities' } },
    { name: 'myFeedbacks', meta: { text: 'my feedbacks' }, displayCallback: () => 'invisible' },
    {
      name: 'mySubscribedNotificationSettings',
      meta: { text: 'my subscribed notification settings' },
      // Constant like the callbacks on myFeedbacks and myDraftArticles, so none of the three
      // depends on user or state. Unlike the hidden pages in PROFILE_CENTER_ROUTE_CONFIG, these do
      // not set disableNavSessionStorage, so hiding an entry and that flag are independent
      // choices.
      displayCallback: () => 'invisible',
    },
    { name: 'myDraftArticles', meta: { text: 'my draft articles' }, displayCallback: () => 'invisible' },
    {
      name: 'permissionAndPrivacy',
      meta: { text: 'permission and privacy', hasPc: false },
      children: [{ name: 'permission', meta: { text: 'permission' } }],
    },
  ],
};
