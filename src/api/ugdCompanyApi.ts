/*
 * Stores, lists, deletes and reorders shareholder keys under one server path. The list methods
 * wrap their array in a named property, so the body is an object rather than a bare array.
 */
import { ApiBase, segment } from './ApiBase';
import type { Id } from './requestFields';

export class UgdCompanyApi extends ApiBase {
  saveShareholderKeys<T = unknown>(keys: string[]) {
    return this.client.post<T>('ugd/company/shareholders/keys', { keys });
  }

  getShareholderKeys<T = unknown>() {
    return this.client.get<T>('ugd/company/shareholders/keys');
  }

  deleteShareholderKeys<T = unknown>(keyId: Id) {
    return this.client.delete<T>(`ugd/company/shareholders/keys/${segment(keyId)}`);
  }

  updateShareholderKeyOrders<T = unknown>(keyOrders: object[]) {
    return this.client.put<T>('ugd/company/shareholders/keys/orders', { keyOrders });
  }
}

export const ugdCompanyApi = new UgdCompanyApi();
