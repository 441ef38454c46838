import { deletedNotificationIds, findNotification } from '../data/notifications';
import {
  addAlert,
  deleteAlerts,
  getSettings,
  listAlerts,
  sortAlerts,
  updateAlert,
} from '../data/notification-settings';
import type { Routes } from '../http';
import { refuse } from '../http';
import { findNotificationRecord } from '../post-records';
import { forUser } from '../session';

export const notificationRoutes: Routes = {
  'GET ugd/posts/notification-example/{id}': ({ params }) =>
    findNotificationRecord(String(params['id']), undefined) ?? refuse(404, 'Notification not found.'),

  'DELETE user/subscribed-notification/{id}': forUser(({ params }, user) => {
    const id = String(params['id']);
    if (findNotification(id)?.userId !== user._id) return refuse(404, 'Notification not found.');
    deletedNotificationIds.add(id);
  }),

  'GET ugd/subscribed-notification/settings': forUser(({ query }, user) => getSettings(user, query)),
  'POST ugd/subscribed-notification/select-tick-notification-id': forUser(({ body }, user) => {
    getSettings(user, body).tickNotificationIds.unshift(body.notificationId);
  }),
  'POST ugd/subscribed-notification/unselect-tick-notification-id': forUser(({ body }, user) => {
    const settings = getSettings(user, body);
    settings.tickNotificationIds = settings.tickNotificationIds.filter((id) => id !== body.notificationId);
  }),

  'GET ugd/subscribed-notification/group-settings-list': forUser(({ query }) => listAlerts(query['groupId'])),
  'POST ugd/subscribed-notification/group-settings': forUser(({ body }) =>
    body.groupId ? { insertedId: addAlert(body)._id } : refuse(400, 'Invalid group.'),
  ),
  'PUT ugd/subscribed-notification/group-settings': forUser(({ body }) => updateAlert(body.id, body)),
  'PUT ugd/subscribed-notification/orders': forUser(({ body }) => sortAlerts(body.groupSettingsOrders)),
  'DELETE ugd/subscribed-notification/group-settings/{id}': forUser(({ params }) =>
    deleteAlerts(({ _id }) => _id === params['id']),
  ),
  'DELETE ugd/subscribed-notification/group-all-settings/{groupId}': forUser(({ params }) =>
    deleteAlerts(({ groupId }) => groupId === params['groupId']),
  ),
};
