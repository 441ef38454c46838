import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class DataCheckApi extends ApiBase {
  getSettingsList<T = unknown>(tableName: string) {
    return this.client.post<T>('data-check/settings/list', { tableName });
  }

  upsertSettings<T = unknown>(tableName: string, fieldInfos: object[]) {
    return this.client.post<T>('data-check/settings', { tableName, fieldInfos });
  }

  deleteSettings<T = unknown>(settingsId: Id) {
    return this.client.delete<T>(`data-check/settings/${segment(settingsId)}`);
  }

  getAbnormalList<T = unknown>(filter: Fields<'tableName' | 'status' | 'startDate' | 'endDate'>, paging: Paging = {}) {
    return this.client.post<T>('data-check/abnormal/list', {
      ...pick(filter, ['tableName', 'status', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateAbnormal<T = unknown>(recordId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`data-check/abnormal/${segment(recordId)}`, { status });
  }
}

export const dataCheckApi = new DataCheckApi();
