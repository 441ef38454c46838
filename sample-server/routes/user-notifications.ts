import { sumBy } from 'es-toolkit';

import { NOTIFICATION_CATEGORY, NOTIFICATION_CATEGORY_TYPES } from '@/constants';

import { getUserNotifications, isMarked, isNew, noteOpening } from '../data/user-notifications';
import { findUser } from '../data/users';
import { getReceived } from '../feed';
import type { Routes } from '../http';
import { refuse, Reply } from '../http';
import { getPage } from '../paging';
import { toPostRecord } from '../post-records';
import { prepareMarkets } from '../prepared-markets';
import { forUser, getSignInHeaders } from '../session';

const { SUBSCRIBED } = NOTIFICATION_CATEGORY;

export const userNotificationRoutes: Routes = {
  'GET user/notifications/unread/count': forUser(async (_, user) => {
    // Every page asks for it at once, and nobody else should wait for it.
    await prepareMarkets();
    const added = getUserNotifications(user).filter((notification) => isNew(user, notification));
    const subscribed = getReceived(user).filter(({ mergedDate: date }) => isNew(user, { type: SUBSCRIBED, date }));
    const counts: Record<string, number> = { [SUBSCRIBED]: subscribed.length };
    for (const [category, types] of Object.entries(NOTIFICATION_CATEGORY_TYPES)) {
      counts[category] = added.filter(({ type }) => (types as readonly string[]).includes(type)).length;
    }
    return { ...counts, all: sumBy(Object.values(counts), (count) => count) };
  }),

  'PUT user/notifications/unread': forUser(({ body }, user) => noteOpening(user, body.types ?? [])),

  'PUT user/subscribed-notification/unread': forUser((_, user) => noteOpening(user, [SUBSCRIBED])),

  'POST user/notifications': forUser(({ body }, user) => {
    const { types = [], ...paging } = body;
    const found = getUserNotifications(user).filter(({ type }) => types.includes(type));
    const { list, total } = getPage(found, { pageSize: 50, ...paging });
    const notifications = list.map((notification) => ({
      ...notification,
      status: isMarked(user, notification) ? 'unread' : 'read',
      fromPost: notification.fromPost && toPostRecord(notification.fromPost, user),
      toPost: notification.toPost && toPostRecord(notification.toPost, user),
    }));
    return { total, notifications };
  }),

  'POST user/users/{id}/su': forUser(({ params }, user) => {
    if (user.role !== 'boss') return refuse(403, 'Permission denied.');
    const target = findUser(({ _id }) => _id === params['id']);
    return target ? new Reply(200, {}, getSignInHeaders(target)) : refuse(404, 'User not found.');
  }),
};
