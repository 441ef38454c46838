import { notifications, toNotificationPost } from '../data/notifications';
import type { Routes } from '../http';
import { refuse } from '../http';

export const notificationRoutes: Routes = {
  'GET ugd/posts/notification-example/{id}': ({ params }) => {
    const found = notifications.find(({ _id }) => _id === params['id']);
    return found ? toNotificationPost(found) : refuse(404, 'Notification not found.');
  },
};
