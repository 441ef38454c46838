/*
 * Requests market price metrics by type and exports a ready instance.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class ModelApi extends ApiBase {
  getListByType<T = unknown>(
    type: string,
    filter: Fields<'market' | 'startDate' | 'endDate' | 'dateFlag' | 'metricsNames'> = {},
  ) {
    // Market is written out and so is a key even when undefined; pick skips absent fields.
    return this.client.post<T>('model/market-price-metrics', {
      market: filter.market,
      type,
      ...pick(filter, ['startDate', 'endDate', 'dateFlag', 'metricsNames']),
    });
  }
}

export const modelApi = new ModelApi();
