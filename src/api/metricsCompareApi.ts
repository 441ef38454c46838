import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class MetricsCompareApi extends ApiBase {
  getCompareInfo<T = unknown>(
    filter: Fields<
      'startDate' | 'endDate' | 'stockCompareList' | 'fundCompareList' | 'macroCompareList' | 'fundManagerCompareList'
    >,
  ) {
    return this.client.post<T>(
      'metrics-compare/compare-info',
      pick(filter, [
        'startDate',
        'endDate',
        'stockCompareList',
        'fundCompareList',
        'macroCompareList',
        'fundManagerCompareList',
      ]),
    );
  }
}

export const metricsCompareApi = new MetricsCompareApi();
