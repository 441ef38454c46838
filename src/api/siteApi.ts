/*
 * Sends the requests about notifications, messages, app versions and CDN files, all under the site
 * path. Each method turns its arguments into a path and a body and returns the client's promise,
 * so failures reach the caller through that promise. Ids placed in a path go through segment
 * first. The methods keep nothing between calls and need no order among themselves.
 */
import { pick } from 'es-toolkit';

import type { AreaCode, StockType } from '@/constants';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class SiteApi extends ApiBase {
  /**
   * The base class builds this method from a path and the names of the request fields; a new field
   * has to be added to the list of names. The names here are app_id and platform, whereas
   * updateVersion uses appId.
   */
  getLatestNativeVersion = this.posts('site/app/native-latest', ['app_id', 'platform']);
  getLatestWebVersion = this.posts('site/app/latest', ['app_id', 'platform']);

  /**
   * Takes a filter object but forwards only its types. The object itself is required, since
   * destructuring undefined throws before a request is made.
   */
  getOwnNotifications<T = unknown>({ types }: Fields<'types'>) {
    return this.client.post<T>('site/notifications/own-list', { types });
  }

  getNotificationList<T = unknown>({ types }: Fields<'types'>) {
    return this.client.post<T>('site/notifications/list', { types });
  }

  createNotification<T = unknown>(notification: object) {
    return this.client.post<T>('site/notifications', notification);
  }

  /**
   * The _id serves twice: it selects the path, and it stays in the body because the notification
   * is sent whole.
   */
  updateNotification<T = unknown>(notification: { _id: Id }) {
    return this.client.put<T>(`site/notifications/${segment(notification._id)}`, notification);
  }

  deleteNotification<T = unknown>(id: Id) {
    return this.client.delete<T>(`site/notifications/${segment(id)}`);
  }

  getMessageList<T = unknown>() {
    return this.client.get<T>('site/messages');
  }

  createMessage<T = unknown>(message: object) {
    return this.client.post<T>('site/messages', message);
  }

  updateMessage<T = unknown>(message: { _id: Id }) {
    return this.client.put<T>(`site/messages/${segment(message._id)}`, message);
  }

  deleteMessage<T = unknown>(id: Id) {
    return this.client.delete<T>(`site/messages/${segment(id)}`);
  }

  createSysSubscribedNotification<T = unknown>(notification: object) {
    return this.client.post<T>('site/sys-subscribed-notification', notification);
  }

  getSysSubscribedNotification<T = unknown>({ modelIds }: Fields<'modelIds'>) {
    return this.client.post<T>('site/sys-subscribed-notification/list', { modelIds });
  }

  /**
   * Starts a task by a PUT whose body names the stock type, the area and the data category. The
   * next method sends the same three fields to a different task, so only the path tells them
   * apart.
   */
  runGenerateCenterNotificationTask<T = unknown>(
    stockType: StockType,
    areaCode: AreaCode,
    subscribedNotificationDataCategoryType: string,
  ) {
    return this.client.put<T>('site/subscribed-notification/run-generate-center-notification-task', {
      stockType,
      areaCode,
      subscribedNotificationDataCategoryType,
    });
  }

  runGenerateNotificationToUserBucketTask<T = unknown>(
    stockType: StockType,
    areaCode: AreaCode,
    subscribedNotificationDataCategoryType: string,
  ) {
    return this.client.put<T>('site/subscribed-notification/run-generate-notification-to-user-bucket-task', {
      stockType,
      areaCode,
      subscribedNotificationDataCategoryType,
    });
  }

  runSyncCenterNotificationToUserBucketTask<T = unknown>(taskName: string) {
    return this.client.put<T>('site/subscribed-notification/run-sync-center-notification-to-user-bucket-task', {
      taskName,
    });
  }

  updateTestNotification<T = unknown>(notifications: object[]) {
    return this.client.put<T>('site/subscribed-notification/update-test-notification', { notifications });
  }

  /**
   * Paged like the other methods made by lists, with pageIndex and pageSize named among the
   * fields.
   */
  getAppVersionList = this.lists('site/app/list', ['packageType', 'platform', 'status', 'pageIndex', 'pageSize']);

  createVersion<T = unknown>(version: object) {
    return this.client.post<T>('site/app/version', version);
  }

  /**
   * The id goes only into the path. A caller may pass a whole version record as fields, because
   * pick drops what isn't listed: from { _id: 7, status: 'x' } only status is sent. A field left
   * out is absent from the body, while a null is kept. A new field must be added both to the type
   * and to the list of names.
   */
  updateVersion<T = unknown>(
    id: Id,
    fields: Fields<
      | 'size'
      | 'appId'
      | 'platform'
      | 'packageType'
      | 'status'
      | 'versionName'
      | 'versionCode'
      | 'versionBuild'
      | 'downloadUrl'
      | 'publishAt'
      | 'forceRestart'
    >,
  ) {
    return this.client.put<T>(
      `site/app/${segment(id)}`,
      pick(fields, [
        'appId',
        'size',
        'platform',
        'packageType',
        'status',
        'versionName',
        'versionCode',
        'versionBuild',
        'downloadUrl',
        'publishAt',
        'forceRestart',
      ]),
    );
  }

  /**
   * Uses the same path as updateVersion, so the two differ only in the HTTP method.
   */
  deleteVersoin<T = unknown>(id: Id) {
    return this.client.delete<T>(`site/app/${segment(id)}`);
  }

  getClientFiles<T = unknown>(isPre = false) {
    return this.client.post<T>('site/cdn/client-files', { isPre });
  }

  /**
   * Called without an argument, it still sends a request, with an empty list of urls.
   */
  cdnPush<T = unknown>(urls: string[] = []) {
    return this.client.post<T>('site/cdn/push', { urls });
  }

  cdnRefresh<T = unknown>() {
    return this.client.post<T>('site/cdn/refresh');
  }
}

export const siteApi = new SiteApi();
