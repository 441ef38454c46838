/*
 * Lists, creates, changes and deletes key and values entries that belong to a stock. Entries are
 * created under a stock id but changed and deleted by their own id.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class StockKeyValuesConfigApi extends ApiBase {
  getList = this.posts('stock/key-values-config/list', ['stockId', 'type']);

  create<T = unknown>(stockId: Id, key: string, values: unknown[], type: string) {
    return this.client.post<T>('stock/key-values-config', { stockId, key, values, type });
  }

  /**
   * Only key and values can change here; a stockId or type in the object is dropped by pick.
   */
  updateById<T = unknown>(entryId: Id, fields: Fields<'key' | 'values'>) {
    return this.client.put<T>(`stock/key-values-config/${segment(entryId)}`, pick(fields, ['key', 'values']));
  }

  deleteById<T = unknown>(entryId: Id) {
    return this.client.delete<T>(`stock/key-values-config/${segment(entryId)}`);
  }
}

export const stockKeyValuesConfigApi = new StockKeyValuesConfigApi();
