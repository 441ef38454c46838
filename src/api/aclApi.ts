import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class AclApi extends ApiBase {
  getBlackLists = this.lists('acl/black-list/list', [
    'type',
    'userId',
    'ip',
    'source',
    'serverName',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  createBlackList = this.posts('acl/black-list', ['userId', 'ip', 'expireDate', 'reason', 'imageIds', 'serverName']);

  updateBlackList<T = unknown>(entryId: Id, fields: Fields<'userId' | 'ip' | 'expireDate' | 'reason' | 'imageIds'>) {
    return this.client.put<T>(
      `acl/black-list/${segment(entryId)}`,
      pick(fields, ['userId', 'ip', 'expireDate', 'reason', 'imageIds']),
    );
  }

  deleteBlackList<T = unknown>(entryId: Id) {
    return this.client.delete<T>(`acl/black-list/${segment(entryId)}`);
  }

  syncToCache<T = unknown>() {
    return this.client.post<T>('acl/black-list/sync-to-cache');
  }

  getAccessRecordList<T = unknown>(
    filter: Fields<'userId' | 'ip' | 'route' | 'serverName' | 'tableName' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.get<T>('acl/access-records/list', {
      params: {
        ...pick(filter, ['userId', 'ip', 'route', 'startDate', 'endDate', 'serverName', 'tableName']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
    });
  }

  getUserAccess = this.lists('acl/access-records/users', [
    'startDate',
    'endDate',
    'count',
    'registerIp',
    'isBlocked',
    'pageIndex',
    'pageSize',
  ]);

  deleteAccessRecords<T = unknown>(fields: Fields<'userId' | 'ip' | 'route' | 'serverName' | 'tableName'>) {
    return this.client.delete<T>('acl/access-records', {
      params: pick(fields, ['userId', 'ip', 'route', 'serverName', 'tableName']),
    });
  }

  getAccessStats<T = unknown>(filter: Record<string, unknown>, paging: Paging = {}) {
    return this.client.get<T>('acl/access-records/stats', {
      params: { ...filter, ...pick(paging, ['sortName', 'sortOrder']) },
    });
  }
}

export const aclApi = new AclApi();
