import { pick } from 'es-toolkit';

import type { DateFlag } from '@/constants';

import { ApiBase, createCancelToken } from '../ApiBase';
import type { Cancellable, DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';

export class IiMetricsApi extends ApiBase {
  getLatestIndexMixMetricsList<T = unknown>(
    filter: Fields<
      | 'granularity'
      | 'priceMetricsType'
      | 'hotMetricsTypes'
      | 'source'
      | 'series'
      | 'userId'
      | 'groupIds'
      | 'fsMetricsNames'
      | 'fsMetricsType'
      | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/mix-metrics/indices/latest', {
      ...pick(filter, [
        'granularity',
        'priceMetricsType',
        'hotMetricsTypes',
        'source',
        'series',
        'userId',
        'groupIds',
        'fsMetricsNames',
        'fsMetricsType',
        'priceMetricsNames',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getLatestIndustryMixMetricsList<T = unknown>(
    filter: Fields<
      | 'granularity'
      | 'priceMetricsType'
      | 'source'
      | 'level'
      | 'userId'
      | 'groupIds'
      | 'fsMetricsNames'
      | 'fsMetricsType'
      | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/mix-metrics/industries/latest', {
      ...pick(filter, [
        'granularity',
        'priceMetricsType',
        'source',
        'level',
        'userId',
        'groupIds',
        'fsMetricsNames',
        'fsMetricsType',
        'priceMetricsNames',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getAdminIndexList<T = unknown>() {
    return this.client.post<T>('ii/mix-metrics/indices/admin-index-list');
  }

  getAdminBondIndexList<T = unknown>() {
    return this.client.post<T>('ii/mix-metrics/indices/admin-bond-index-list');
  }

  getPriceMetricsList<T = unknown>(
    filter: Fields<
      'indexSource' | 'groupIds' | 'stockIds' | 'startDate' | 'endDate' | 'metricsNames' | 'metricsTypes' | 'dateFlag'
    >,
  ) {
    return this.client.post<T>(
      'ii/price-metrics',
      pick(filter, [
        'indexSource',
        'groupIds',
        'stockIds',
        'startDate',
        'endDate',
        'metricsNames',
        'metricsTypes',
        'dateFlag',
      ]),
    );
  }

  getPriceMetricsListWithDateFlag<T = unknown>(
    filter: Fields<
      'indexSource' | 'groupIds' | 'dateFlag' | 'stockIds' | 'startDate' | 'endDate' | 'metricsNames' | 'metricsTypes'
    >,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/with-date-flag',
      pick(filter, [
        'indexSource',
        'groupIds',
        'dateFlag',
        'stockIds',
        'startDate',
        'endDate',
        'metricsNames',
        'metricsTypes',
      ]),
    );
  }

  getPriceMetricsListByIntactMetricsNames<T = unknown>(
    filter: Fields<'dateFlag' | 'stockIds' | 'startDate' | 'endDate' | 'metricsNames'>,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/by-intact-metrics',
      pick(filter, ['dateFlag', 'stockIds', 'startDate', 'endDate', 'metricsNames']),
    );
  }

  loadPriceMetricsList<T = unknown>(
    fields: Fields<'stockIds' | 'dateFlag' | 'granularity' | 'metricsNames' | 'metricsTypes' | 'period'>,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/load',
      pick(fields, ['stockIds', 'dateFlag', 'granularity', 'metricsNames', 'metricsTypes', 'period']),
    );
  }

  getValuationMetricsByGranularity<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'dateFlag' | 'metricsNames' | 'period'>,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/get-valuation-metrics-by-granularity',
      pick(filter, ['stockIds', 'granularity', 'dateFlag', 'metricsNames', 'period']),
    );
  }

  getPriceMetricsChartInfo<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'metricsTypes' | 'leftMetricsNames' | 'rightMetricsNames'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/get-price-metrics-chart-info',
      pick(filter, ['stockIds', 'granularity', 'metricsTypes', 'leftMetricsNames', 'rightMetricsNames']),
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getValuationMetricsChartInfo<T = unknown>(
    filter: Fields<'stockIds' | 'granularity' | 'metricsNames'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/get-valuation-metrics-chart-info',
      pick(filter, ['stockIds', 'granularity', 'metricsNames']),
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getPriceMetricsInfluencesList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'metricsNames'>) {
    return this.client.post<T>(
      'ii/price-metrics-influences',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'metricsNames']),
    );
  }

  getIndustryPriceMetricsList<T = unknown>(
    filter: Fields<
      'startDate' | 'endDate' | 'dateFlag' | 'metricsNames' | 'source' | 'level' | 'industryCount' | 'stockIds'
    >,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/industries/list',
      pick(filter, [
        'startDate',
        'endDate',
        'dateFlag',
        'metricsNames',
        'source',
        'level',
        'industryCount',
        'stockIds',
      ]),
    );
  }

  getIndexDrawdownList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate' | 'granularity' | 'metricsName'>,
  ) {
    return this.client.post<T>(
      'ii/price-metrics/index-drawdown-list',
      pick(filter, ['stockId', 'startDate', 'endDate', 'granularity', 'metricsName']),
    );
  }

  getVolatilityList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'daysSpan'>) {
    return this.client.post<T>('ii/volatility/list', pick(filter, ['stockId', 'startDate', 'endDate', 'daysSpan']));
  }

  getIndicesCorrelationData<T = unknown>(filter: Fields<'indexIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'ii/price-metrics/get-indices-correlation-data',
      pick(filter, ['indexIds', 'startDate', 'endDate']),
    );
  }

  getMarginTradingAndSecuritiesLendingList<T = unknown>(
    stockIds: Id[],
    startDate: DateValue,
    endDate: DateValue,
    dateFlag: DateFlag,
  ) {
    return this.client.post<T>('ii/price-metrics/margin-trading-and-securities-lending', {
      stockIds,
      startDate,
      endDate,
      dateFlag,
    });
  }

  getExchangeTradedFundMarginTradingAndSecuritiesLendingList<T = unknown>(
    stockIds: Id[],
    startDate: DateValue,
    endDate: DateValue,
    dateFlag: DateFlag,
  ) {
    return this.client.post<T>('ii/price-metrics/exchange-traded-fund-margin-trading-and-securities-lending', {
      stockIds,
      startDate,
      endDate,
      dateFlag,
    });
  }

  getFsMetricsList<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'granularities'
      | 'metricsNames'
      | 'fsMetricsType'
      | 'expressionCaculateTypes'
    >,
  ) {
    return this.client.post<T>(
      'ii/fs-metrics/list',
      pick(filter, [
        'stockIds',
        'startDate',
        'endDate',
        'granularities',
        'metricsNames',
        'fsMetricsType',
        'expressionCaculateTypes',
      ]),
    );
  }

  getFsMetricsListInfo<T = unknown>(
    filter: Fields<
      | 'stockIds'
      | 'startDate'
      | 'endDate'
      | 'granularities'
      | 'metricsNames'
      | 'expressionCaculateTypes'
      | 'withLatestFs'
      | 'fsMetricsType'
    >,
  ) {
    return this.client.post<T>(
      'ii/fs-metrics/list-info',
      pick(filter, [
        'stockIds',
        'startDate',
        'endDate',
        'granularities',
        'metricsNames',
        'expressionCaculateTypes',
        'withLatestFs',
        'fsMetricsType',
      ]),
    );
  }

  getIndexFsMetricsList<T = unknown>(
    filter: Fields<
      | 'market'
      | 'source'
      | 'groupIds'
      | 'series'
      | 'startDate'
      | 'endDate'
      | 'granularities'
      | 'metricsNames'
      | 'fsMetricsType'
      | 'expressionCaculateTypes'
    >,
  ) {
    return this.client.post<T>(
      'ii/fs-metrics/indices/list',
      pick(filter, [
        'market',
        'source',
        'groupIds',
        'series',
        'startDate',
        'endDate',
        'granularities',
        'metricsNames',
        'fsMetricsType',
        'expressionCaculateTypes',
      ]),
    );
  }

  getAllIndustryFsMetricsList<T = unknown>(
    filter: Fields<
      | 'market'
      | 'source'
      | 'level'
      | 'groupIds'
      | 'startDate'
      | 'endDate'
      | 'granularities'
      | 'metricsNames'
      | 'fsMetricsType'
      | 'expressionCaculateTypes'
    >,
  ) {
    return this.client.post<T>(
      'ii/fs-metrics/industries/list',
      pick(filter, [
        'market',
        'source',
        'level',
        'groupIds',
        'startDate',
        'endDate',
        'granularities',
        'metricsNames',
        'fsMetricsType',
        'expressionCaculateTypes',
      ]),
    );
  }

  getTopCompanyFsMetricsList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate' | 'primaryPercentage' | 'secondaryPercentage'>,
    paging: Paging & Fields<'sortDate'> = {},
  ) {
    return this.client.post<T>('ii/fs-metrics/industries/companies/top', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      ...pick(paging, ['sortDate', 'sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['primaryPercentage', 'secondaryPercentage']),
    });
  }
}
