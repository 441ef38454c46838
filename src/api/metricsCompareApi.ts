/*
 * Declares one request that compares stocks, funds, macro data and fund managers over a period.
 */
import { ApiBase } from './ApiBase';

export class MetricsCompareApi extends ApiBase {
  getCompareInfo = this.posts('metrics-compare/compare-info', [
    'startDate',
    'endDate',
    'stockCompareList',
    'fundCompareList',
    'macroCompareList',
    'fundManagerCompareList',
  ]);
}

export const metricsCompareApi = new MetricsCompareApi();
