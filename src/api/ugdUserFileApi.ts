/*
 * Works with two kinds of records: file nodes under one path and their data under a nested one,
 * each with its own ids. Node changes pass the caller's object on whole, while data changes are
 * limited to named fields. The two data lists support paging, sorting and cancelling.
 */
import { pick } from 'es-toolkit';

import { ApiBase, createCancelToken, segment } from './ApiBase';
import type { Cancellable, Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UgdUserFileApi extends ApiBase {
  createFile<T = unknown>(node: object) {
    return this.client.post<T>('ugd/file', node);
  }

  /**
   * Forwards fields unfiltered, unlike updateData, so the caller decides exactly what the body
   * contains.
   */
  updateFile<T = unknown>(fileId: Id, fields: object) {
    return this.client.put<T>(`ugd/file/${segment(fileId)}`, fields);
  }

  getFileById<T = unknown>(fileId: Id) {
    return this.client.get<T>(`ugd/file/${segment(fileId)}`);
  }

  updateFileOrders<T = unknown>(orders: object[]) {
    return this.client.post<T>('ugd/file/orders', { orders });
  }

  getFileList = this.posts('ugd/file/list', ['type', 'visibility', 'resourceType']);

  deleteFile<T = unknown>(fileId: Id) {
    return this.client.delete<T>(`ugd/file/${segment(fileId)}`);
  }

  getDataById<T = unknown>(dataId: Id) {
    return this.client.get<T>(`ugd/file/data/${segment(dataId)}`);
  }

  createData = this.posts('ugd/file/data', [
    'resourceType',
    'title',
    'description',
    'datas',
    'visibility',
    'associatedStockIds',
    'parentFolderId',
    'canDownload',
    'sysUploadId',
    'fileSize',
  ]);

  /**
   * The resourceType that createData accepts is missing from these fields, so it is not sent with
   * an update. Absent properties are skipped, which lets a caller send only a new title.
   */
  updateData<T = unknown>(
    dataId: Id,
    fields: Fields<
      | 'parentFolderId'
      | 'title'
      | 'description'
      | 'visibility'
      | 'associatedStockIds'
      | 'datas'
      | 'canDownload'
      | 'sysUploadId'
      | 'fileSize'
    >,
  ) {
    return this.client.put<T>(
      `ugd/file/data/${segment(dataId)}`,
      pick(fields, [
        'parentFolderId',
        'title',
        'description',
        'visibility',
        'datas',
        'associatedStockIds',
        'canDownload',
        'sysUploadId',
        'fileSize',
      ]),
    );
  }

  /**
   * The rest pattern separates the invoker from the paging values: the function goes into the
   * request settings, and the body gets only page and sort keys. Both may be left out, in which
   * case no cancel token is made.
   */
  getDataList<T = unknown>(
    filter: Fields<'targetUserId' | 'dataOwnerType' | 'visibility' | 'groupIds' | 'stockIds'>,
    { cancelTokenInvoker, ...paging }: Paging & Partial<Cancellable> = {},
  ) {
    return this.client.post<T>(
      'ugd/file/data/list',
      {
        ...pick(filter, ['targetUserId', 'dataOwnerType', 'visibility', 'groupIds', 'stockIds']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
      { cancelToken: cancelTokenInvoker && createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * Writes stockIds and resourceType as explicit properties, so both keys exist in the body object
   * even when undefined, unlike the picked ones in getDataList.
   */
  getAllData<T = unknown>(
    filter: Fields<'stockIds' | 'resourceType'>,
    { cancelTokenInvoker, ...paging }: Paging & Partial<Cancellable> = {},
  ) {
    return this.client.post<T>(
      'ugd/file/data/all',
      {
        stockIds: filter.stockIds,
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
        resourceType: filter.resourceType,
      },
      { cancelToken: cancelTokenInvoker && createCancelToken(cancelTokenInvoker) },
    );
  }
}

export const ugdUserFileApi = new UgdUserFileApi();
