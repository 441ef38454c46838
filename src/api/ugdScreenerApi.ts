/*
 * Handles screeners and the custom metrics that go with them, both under the same root path.
 * Single items are addressed by an id in the path, while batch and order requests carry their
 * lists in the body. Some methods are fields made by inherited builders from a path and field
 * names, so they exist on each instance and not on the prototype.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UgdScreenerApi extends ApiBase {
  /**
   * Spreading a falsy userId adds nothing, so an absent or empty one leaves the parameter out
   * altogether and the request carries only type.
   */
  getScreenerList<T = unknown>({ type, userId }: Fields<'userId' | 'type'>) {
    return this.client.get<T>('ugd/screener/list', { params: { type, ...(userId && { userId }) } });
  }

  getFollowedScreenerList<T = unknown>({ type }: Fields<'type'>, paging: Paging = {}) {
    return this.client.get<T>('ugd/screener/followed', {
      params: { type, ...pick(paging, ['pageIndex', 'pageSize']) },
    });
  }

  getHotAndLatestScreenerList = this.gets('ugd/screener/hot-latest', ['limit', 'type', 'areaCode']);

  getScreener<T = unknown>(screenerId: Id) {
    return this.client.get<T>(`ugd/screener/${segment(screenerId)}`);
  }

  addScreener<T = unknown>(screener: object) {
    return this.client.post<T>('ugd/screener', screener);
  }

  /**
   * The object supplies its own address: _id goes into the path, and the whole object, _id
   * included, is the body. It therefore needs its _id before this call.
   */
  updateScreener<T = unknown>(screener: { _id: Id }) {
    return this.client.put<T>(`ugd/screener/${segment(screener._id)}`, screener);
  }

  /**
   * Narrower than updateScreener: whatever else fields holds at run time is left behind, and a
   * missing name or description is not sent.
   */
  updateScreenerBaseInfo<T = unknown>(screenerId: Id, fields: Fields<'name' | 'description'>) {
    return this.client.put<T>(`ugd/screener/${segment(screenerId)}/base-info`, pick(fields, ['name', 'description']));
  }

  renameScreener<T = unknown>(screenerId: Id, name: string) {
    return this.client.put<T>(`ugd/screener/${segment(screenerId)}/rename`, { name });
  }

  changeShareType<T = unknown>(screenerId: Id, shareType: string) {
    return this.client.put<T>(`ugd/screener/${segment(screenerId)}/share-type`, { shareType });
  }

  deleteScreener<T = unknown>(screenerId: Id) {
    return this.client.delete<T>(`ugd/screener/${segment(screenerId)}`);
  }

  /**
   * Paging is the entire body here, so leaving it out posts an empty object.
   */
  getScreenerFollowedUserList<T = unknown>(screenerId: Id, paging: Paging = {}) {
    return this.client.post<T>(
      `ugd/screener/${segment(screenerId)}/followed/users`,
      pick(paging, ['pageIndex', 'pageSize']),
    );
  }

  followScreener<T = unknown>(screenerId: Id) {
    return this.client.post<T>(`ugd/screener/${segment(screenerId)}/follow`);
  }

  unfollowScreener<T = unknown>(screenerId: Id) {
    return this.client.post<T>(`ugd/screener/${segment(screenerId)}/unfollow`);
  }

  updateScreenerOrders<T = unknown>(screenerOrders: object[]) {
    return this.client.post<T>('ugd/screener/screener-orders', { screenerOrders });
  }

  createCustomMetrics = this.posts('ugd/screener/create-custom-metrics', [
    'areaCode',
    'groupId',
    'type',
    'name',
    'formula',
    'unitValue',
  ]);

  getCustomMetricsList = this.posts('ugd/screener/get-create-custom-metrics-list', ['areaCode', 'type', 'groupId']);

  saveCustomMetricsList<T = unknown>(groupId: Id, customMetricsList: object[]) {
    return this.client.post<T>('ugd/screener/save-custom-metrics-list', { groupId, customMetricsList });
  }

  /**
   * The id in the path belongs to a metric, although other methods put a screener's id in that
   * place; the ending custom-metrics tells the two apart. The formula given to createCustomMetrics
   * is not among the fields sent here.
   */
  updateCustomMetrics<T = unknown>(metricId: Id, fields: Fields<'name' | 'groupId'>) {
    return this.client.put<T>(`ugd/screener/${segment(metricId)}/custom-metrics`, pick(fields, ['name', 'groupId']));
  }

  deleteCustomMetrics<T = unknown>(metricId: Id) {
    return this.client.delete<T>(`ugd/screener/${segment(metricId)}/custom-metrics`);
  }

  /**
   * The ids are renamed to customMetricsIds in the body.
   */
  batchDeleteCustomMetrics<T = unknown>(metricIds: Id[]) {
    return this.client.post<T>('ugd/screener/batch-delete-custom-metrics', { customMetricsIds: metricIds });
  }

  updateCustomMetricsOrders<T = unknown>(customMetricsOrders: object[]) {
    return this.client.post<T>('ugd/screener/custom-metrics-orders', { customMetricsOrders });
  }
}

export const ugdScreenerApi = new UgdScreenerApi();
