import { pick } from 'es-toolkit';

import { ApiBase, createCancelToken } from '../ApiBase';
import type { Cancellable, Fields, Id } from '../requestFields';

export class CompanyMetricsApi extends ApiBase {
  getPriceMetricsList<T = unknown>(
    filter: Fields<'dateFlag' | 'stockIds' | 'startDate' | 'endDate' | 'metricsNames' | 'periodId'>,
  ) {
    return this.client.post<T>(
      'company/price-metrics',
      pick(filter, ['dateFlag', 'stockIds', 'startDate', 'endDate', 'metricsNames', 'periodId']),
    );
  }

  loadPriceMetricsList<T = unknown>(
    fields: Fields<'stockIds' | 'dateFlag' | 'granularity' | 'metricsNames' | 'period'>,
  ) {
    return this.client.post<T>(
      'company/price-metrics/load',
      pick(fields, ['stockIds', 'dateFlag', 'granularity', 'metricsNames', 'period']),
    );
  }

  getValuationMetricsByGranularity<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'dateFlag' | 'metricsNames' | 'period'>,
  ) {
    return this.client.post<T>(
      'company/price-metrics/get-valuation-metrics-by-granularity',
      pick(filter, ['stockIds', 'granularity', 'dateFlag', 'metricsNames', 'period']),
    );
  }

  getPriceMetricsChartInfo<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'leftMetricsNames' | 'rightMetricsNames'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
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

  getPriceMetricsInfluencesList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'metricsNames'>) {
    return this.client.post<T>(
      'company/price-metrics-influences',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'metricsNames']),
    );
  }

  getHotMetricsList<T = unknown>(stockIds: Id[], hotMetricsTypes: string[]) {
    return this.client.post<T>('company/hot-metrics/list', { stockIds, hotMetricsTypes });
  }

  getVolatilityList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'daysSpan'>) {
    return this.client.post<T>(
      'company/volatility/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'daysSpan']),
    );
  }

  getFsMetricsList<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'periodId'
      | 'ownerTypes'
      | 'granularities'
      | 'metricsNames'
      | 'expressionCaculateTypes'
    >,
  ) {
    return this.client.post<T>(
      'company/fs-metrics/list',
      pick(filter, [
        'stockIds',
        'startDate',
        'endDate',
        'periodId',
        'ownerTypes',
        'granularities',
        'metricsNames',
        'expressionCaculateTypes',
      ]),
    );
  }

  getFsMetricsListInfo<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'periodId'
      | 'ownerTypes'
      | 'granularities'
      | 'metricsNames'
      | 'expressionCaculateTypes'
      | 'fsReportTypeFilter'
      | 'customFsMetricsIds'
      | 'withLatestFs'
    >,
  ) {
    return this.client.post<T>(
      'company/fs-metrics/list-info',
      pick(filter, [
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
      ]),
    );
  }

  getFsMetricsPercentageListInfo<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'ownerTypes'
      | 'periodId'
      | 'granularities'
      | 'tableName'
      | 'expressionCaculateTypes'
      | 'fsReportTypeFilter'
      | 'withLatestFs'
    >,
  ) {
    return this.client.post<T>(
      'company/fs-metrics/percentage-list',
      pick(filter, [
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
      ]),
    );
  }

  getFsMetricsListDateRange<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'ownerTypes'>) {
    return this.client.post<T>(
      'company/fs-metrics/list/date-range',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'ownerTypes']),
    );
  }

  getPeriodList<T = unknown>({
    needLocalize = true,
    ...filter
  }: Fields<'stockIds' | 'startDate' | 'endDate' | 'needLocalize'>) {
    return this.client.post<T>('company/period/list', {
      ...pick(filter, ['stockIds', 'startDate', 'endDate']),
      needLocalize,
    });
  }
}
