/*
 * Sends the requests that read and change data-check settings, listed by table name, and those
 * that page through abnormal records and set their status.
 */
import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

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

  getAbnormalList = this.lists('data-check/abnormal/list', [
    'tableName',
    'status',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Takes only status out of the fields, so anything else the caller has in that object stays out
   * of the body.
   */
  updateAbnormal<T = unknown>(recordId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`data-check/abnormal/${segment(recordId)}`, { status });
  }
}

export const dataCheckApi = new DataCheckApi();
