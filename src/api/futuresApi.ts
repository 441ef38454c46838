import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class FuturesApi extends ApiBase {
  getList<T = unknown>(filter: Fields<'exchange' | 'stockIds'>) {
    return this.client.post<T>('futures/list', pick(filter, ['exchange', 'stockIds']));
  }

  getCandlestickList<T = unknown>(filter: Fields<'startDate' | 'endDate' | 'stockIds' | 'dateFlag'>) {
    return this.client.post<T>(
      'futures/candlestick/list',
      pick(filter, ['startDate', 'endDate', 'stockIds', 'dateFlag']),
    );
  }
}

export const futuresApi = new FuturesApi();
