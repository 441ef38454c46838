import { sumBy } from 'es-toolkit';

import { NOTIFICATION_CATEGORY_TYPES } from '@/constants';

import { getUserNotifications } from '../data/user-notifications';
import { findUser } from '../data/users';
import type { Routes } from '../http';
import { refuse, Reply } from '../http';
import { toPostRecord } from '../post-records';
import { forUser, getSignInHeaders } from '../session';

const NEW_SUBSCRIBED = 2;
const subscribedCounts = new Map<string, number>();

export const userNotificationRoutes: Routes = {
  'GET user/notifications/unread/count': forUser((_, user) => {
    const added = getUserNotifications(user).filter(({ isNew }) => isNew);
    const counts: Record<string, number> = {
      subscribed: subscribedCounts.get(user._id) ?? (user.hasFollowed ? NEW_SUBSCRIBED : 0),
    };
    for (const [category, types] of Object.entries(NOTIFICATION_CATEGORY_TYPES)) {
      counts[category] = added.filter(({ type }) => (types as readonly string[]).includes(type)).length;
    }
    return { ...counts, all: sumBy(Object.values(counts), (count) => count) };
  }),

  'PUT user/notifications/unread': forUser(({ body }, user) => {
    for (const notification of getUserNotifications(user)) {
      if (body.types?.includes(notification.type)) notification.isNew = false;
    }
    return {};
  }),

  'PUT user/subscribed-notification/unread': forUser((_, user) => {
    subscribedCounts.set(user._id, 0);
    return {};
  }),

  'POST user/notifications': forUser(({ body }, user) => {
    const { types = [], pageIndex = 0, pageSize = 50 } = body;
    const found = getUserNotifications(user)
      .filter(({ type }) => types.includes(type))
      .sort((a, b) => b.date.localeCompare(a.date));
    const page = found.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize).map((notification) => ({
      ...notification,
      fromPost: notification.fromPost && toPostRecord(notification.fromPost, user),
      toPost: notification.toPost && toPostRecord(notification.toPost, user),
    }));
    for (const notification of found) {
      if (page.some(({ _id }) => _id === notification._id)) notification.status = 'read';
    }
    return { total: found.length, notifications: page };
  }),

  'POST user/users/{id}/su': forUser(({ params }, user) => {
    if (user.role !== 'boss') return refuse(403, 'Permission denied.');
    const target = findUser(({ _id }) => _id === params['id']);
    return target ? new Reply(200, {}, getSignInHeaders(target)) : refuse(404, 'User not found.');
  }),
};
