import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class UgdStoredParamApi extends ApiBase {
  getParam<T = unknown>(filter: Fields<'stockId' | 'type'>) {
    return this.client.get<T>('ugd/param', { params: pick(filter, ['stockId', 'type']) });
  }

  saveParam<T = unknown>(fields: Fields<'stockId' | 'type' | 'params'>) {
    return this.client.put<T>('ugd/param', pick(fields, ['stockId', 'type', 'params']));
  }
}

export const ugdStoredParamApi = new UgdStoredParamApi();
