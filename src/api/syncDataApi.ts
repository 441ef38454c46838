/*
 * Requests the syncing of stock data, whole tables and AI files, and reads the lists to choose
 * from. The two table syncs share a long time limit, passed with each request.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

/**
 * 600,000 ms are ten minutes; a sync would otherwise be held to the client's own limit.
 */
const SYNC_TIME_LIMIT_MS = 600_000;

export class SyncDataApi extends ApiBase {
  getStockTables = this.posts('sync-data/get-stock-tables', ['areaCode', 'stockType']);

  getTables<T = unknown>() {
    return this.client.get<T>('sync-data/tables');
  }

  syncStockData<T = unknown>(
    fields: Fields<'stockId' | 'stockType' | 'tableName' | 'dateRangeRequired' | 'startDate' | 'endDate'>,
  ) {
    return this.client.post<T>(
      'sync-data/stock',
      pick(fields, ['stockId', 'stockType', 'tableName', 'dateRangeRequired', 'startDate', 'endDate']),
      { timeout: SYNC_TIME_LIMIT_MS },
    );
  }

  /**
   * The table name is an argument of its own, and pick takes only the date fields, so nothing in
   * fields can replace it.
   */
  syncTableData<T = unknown>(tableName: string, fields: Fields<'dateRangeRequired' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'sync-data/table',
      { tableName, ...pick(fields, ['dateRangeRequired', 'startDate', 'endDate']) },
      { timeout: SYNC_TIME_LIMIT_MS },
    );
  }

  getStockAiFsFile = this.posts('sync-data/stock-ai-fs-file/list', ['stockId', 'isRandom', 'fsEndDate']);

  /**
   * Passes no timeout option, unlike the two syncs above.
   */
  syncStockAiFsFile<T = unknown>(localFolderPath: string, dataList: object[]) {
    return this.client.post<T>('sync-data/stock-ai-fs-file/sync', { localFolderPath, dataList });
  }
}

export const syncDataApi = new SyncDataApi();
