/*
 * Manages metric comparison templates: their defaults, storage, order and followers, plus
 * searchable lists. A template's id travels in the path for reading, updating and deleting, but in
 * the body for following. The searchable lists use POST, so their search key and paging are body
 * fields rather than query parameters.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UgdMetricsCompareApi extends ApiBase {
  getDefaultTemplate<T = unknown>() {
    return this.client.get<T>('ugd/metrics-compare/default-template');
  }

  /**
   * The id is only returned to the caller. Nothing here keeps it, and saveMetricsCompare lists no
   * field for it.
   */
  generateObjectId<T = unknown>() {
    return this.client.get<T>('ugd/metrics-compare/generate-id');
  }

  saveMetricsCompare = this.posts('ugd/metrics-compare', [
    'stockCompareList',
    'macroCompareList',
    'customCompareList',
    'name',
    'remark',
    'groupId',
    'shareType',
    'granularity',
    'fsReportTypeFilter',
    'stackType',
  ]);

  getMetricsCompareTemplates<T = unknown>(groupId: Id) {
    return this.client.post<T>('ugd/metrics-compare/list', { groupId });
  }

  /**
   * Without paging the body holds searchKey alone, since picking from the empty default adds no
   * keys. The hot and followed lists build theirs the same way.
   */
  getLatestList<T = unknown>({ searchKey }: Fields<'searchKey'>, paging: Paging = {}) {
    return this.client.post<T>('ugd/metrics-compare/latest-list', {
      searchKey,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getHotList<T = unknown>({ searchKey }: Fields<'searchKey'>, paging: Paging = {}) {
    return this.client.post<T>('ugd/metrics-compare/hot-list', {
      searchKey,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getFollowedList<T = unknown>({ searchKey }: Fields<'searchKey'>, paging: Paging = {}) {
    return this.client.post<T>('ugd/metrics-compare/followed-list', {
      searchKey,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getMetricsCompareTemplate<T = unknown>(templateId: Id) {
    return this.client.get<T>(`ugd/metrics-compare/${segment(templateId)}`);
  }

  /**
   * Only properties present in fields are copied, so passing just a name sends just the name. The
   * names stand both in the type and in the picked list and must be kept in step: one added to the
   * type alone would compile but be dropped from the request.
   */
  updateMetricsCompareTemplate<T = unknown>(
    templateId: Id,
    fields: Fields<
      | 'stockCompareList'
      | 'macroCompareList'
      | 'customCompareList'
      | 'name'
      | 'remark'
      | 'groupId'
      | 'shareType'
      | 'granularity'
      | 'fsReportTypeFilter'
      | 'stackType'
    >,
  ) {
    return this.client.put<T>(
      `ugd/metrics-compare/${segment(templateId)}`,
      pick(fields, [
        'name',
        'remark',
        'groupId',
        'shareType',
        'granularity',
        'stackType',
        'fsReportTypeFilter',
        'stockCompareList',
        'macroCompareList',
        'customCompareList',
      ]),
    );
  }

  deleteMetricsCompareTemplate<T = unknown>(templateId: Id) {
    return this.client.delete<T>(`ugd/metrics-compare/${segment(templateId)}`);
  }

  updateTemplateOrders<T = unknown>(templateOrders: object[]) {
    return this.client.put<T>('ugd/metrics-compare/all/orders', { templateOrders });
  }

  /**
   * The template's id is sent as metricsCompareId, a name that unfollow uses too.
   */
  follow<T = unknown>(templateId: Id) {
    return this.client.post<T>('ugd/metrics-compare/follow', { metricsCompareId: templateId });
  }

  unfollow<T = unknown>(templateId: Id) {
    return this.client.post<T>('ugd/metrics-compare/unfollow', { metricsCompareId: templateId });
  }
}

export const ugdMetricsCompareApi = new UgdMetricsCompareApi();
