/*
 * Manages a user's own financial metrics: listing, creating, changing, ordering and deleting them.
 * Ids travel in the body, even for a single metric, so no path here is built from one.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class UgdUserCustomFsMetricsApi extends ApiBase {
  getList = this.posts('ugd/custom-fs-metrics/list', ['_ids', 'userId', 'areaCode', 'type', 'fsTableType']);

  create = this.posts('ugd/custom-fs-metrics', [
    'areaCode',
    'type',
    'fsTableType',
    'name',
    'formula',
    'displayType',
    'rowType',
    'memo',
    'hasCurrency',
    'dividedByQuarter',
  ]);

  /**
   * Sends fewer fields than create: areaCode, type, fsTableType and rowType are not picked, so
   * they cannot be changed through this call.
   */
  update<T = unknown>(
    metricId: Id,
    fields: Fields<'name' | 'formula' | 'displayType' | 'memo' | 'hasCurrency' | 'dividedByQuarter'>,
  ) {
    return this.client.put<T>('ugd/custom-fs-metrics/', {
      _id: metricId,
      ...pick(fields, ['name', 'formula', 'displayType', 'memo', 'hasCurrency', 'dividedByQuarter']),
    });
  }

  /**
   * Posts a list of ids, so removing one metric takes a list with one element.
   */
  delete<T = unknown>(metricIds: Id[]) {
    return this.client.post<T>('ugd/custom-fs-metrics/delete', { _ids: metricIds });
  }

  updateOrders<T = unknown>(orders: object[]) {
    return this.client.put<T>('ugd/custom-fs-metrics/orders', { orders });
  }

  saveMetricsList<T = unknown>(metricsList: object[]) {
    return this.client.post<T>('ugd/custom-fs-metrics/save-metrics-list', { metricsList });
  }
}

export const ugdUserCustomFsMetricsApi = new UgdUserCustomFsMetricsApi();
