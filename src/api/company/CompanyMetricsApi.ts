/*
 * Offers the metrics requests of a company, built straight on ApiBase. Simple requests are fields
 * made by the inherited posts from a path and a list of names. The two chart requests are methods
 * because they also pass a cancel token, and getPeriodList is one because it fills in a default.
 */
import { pick } from 'es-toolkit';

import { ApiBase, createCancelToken } from '../ApiBase';
import type { Cancellable, Fields, Id } from '../requestFields';

export class CompanyMetricsApi extends ApiBase {
  getPriceMetricsList = this.posts('company/price-metrics', [
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
    'periodId',
  ]);

  /**
   * The time span is given by period and granularity here, where getPriceMetricsList takes
   * startDate, endDate and periodId.
   */
  loadPriceMetricsList = this.posts('company/price-metrics/load', [
    'stockIds',
    'dateFlag',
    'granularity',
    'metricsNames',
    'period',
  ]);

  getValuationMetricsByGranularity = this.posts('company/price-metrics/get-valuation-metrics-by-granularity', [
    'stockIds',
    'granularity',
    'dateFlag',
    'metricsNames',
    'period',
  ]);

  /**
   * The second argument has no default and is destructured at once, so leaving it out throws a
   * TypeError before anything is sent.
   */
  getPriceMetricsChartInfo<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'leftMetricsNames' | 'rightMetricsNames'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
    // pick copies just the named keys, so extra properties on the filter stay out of the body. The
    // cancel token belongs to the request options, hence the separate third argument.
    return this.client.post<T>(
      'company/price-metrics/get-price-metrics-chart-info',
      pick(filter, ['stockIds', 'granularity', 'leftMetricsNames', 'rightMetricsNames']),
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getValuationMetricsChartInfo<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'metricsNames'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
    return this.client.post<T>(
      'company/price-metrics/get-valuation-metrics-chart-info',
      pick(filter, ['stockIds', 'granularity', 'metricsNames']),
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getPriceMetricsInfluencesList = this.posts('company/price-metrics-influences', [
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);

  getHotMetricsList<T = unknown>(stockIds: Id[], hotMetricsTypes: string[]) {
    return this.client.post<T>('company/hot-metrics/list', { stockIds, hotMetricsTypes });
  }

  getVolatilityList = this.posts('company/volatility/list', ['stockIds', 'startDate', 'endDate', 'daysSpan']);

  getFsMetricsList = this.posts('company/fs-metrics/list', [
    'stockIds',
    'startDate',
    'endDate',
    'periodId',
    'ownerTypes',
    'granularities',
    'metricsNames',
    'expressionCaculateTypes',
  ]);

  /**
   * Takes the eight names of getFsMetricsList and adds the last three.
   */
  getFsMetricsListInfo = this.posts('company/fs-metrics/list-info', [
    'stockIds',
    'startDate',
    'endDate',
    'periodId',
    'ownerTypes',
    'granularities',
    'metricsNames',
    'expressionCaculateTypes',
    'fsReportTypeFilter',
    'customFsMetricsIds',
    'withLatestFs',
  ]);

  /**
   * Compared with getFsMetricsListInfo, tableName stands in for metricsNames and
   * customFsMetricsIds is absent.
   */
  getFsMetricsPercentageListInfo = this.posts('company/fs-metrics/percentage-list', [
    'stockIds',
    'startDate',
    'endDate',
    'ownerTypes',
    'periodId',
    'granularities',
    'tableName',
    'expressionCaculateTypes',
    'fsReportTypeFilter',
    'withLatestFs',
  ]);

  getFsMetricsListDateRange = this.posts('company/fs-metrics/list/date-range', [
    'stockIds',
    'startDate',
    'endDate',
    'ownerTypes',
  ]);

  /**
   * The default applies to a missing or undefined needLocalize alone; an explicit false is sent as
   * false.
   */
  getPeriodList<T = unknown>({
    needLocalize = true,
    ...filter
  }: Fields<'stockIds' | 'startDate' | 'endDate' | 'needLocalize'>) {
    // Destructuring has taken needLocalize out of the filter, so it must be added back beside the
    // picked keys.
    return this.client.post<T>('company/period/list', {
      ...pick(filter, ['stockIds', 'startDate', 'endDate']),
      needLocalize,
    });
  }
}
