import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class UserShareApi extends ApiBase {
  createShare<T = unknown>(fields: Fields<'shareTo' | 'docId' | 'type'> = {}) {
    return this.client.post<T>('user/share/create', pick(fields, ['shareTo', 'docId', 'type']));
  }
}

export const userShareApi = new UserShareApi();
