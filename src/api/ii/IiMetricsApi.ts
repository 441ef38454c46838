/*
 * Forms the base of the ii requests: mixed, price, valuation and financial metrics, each under its
 * own address. Most requests are fields built by the inherited posts and lists helpers from an
 * address and the names of the fields they take. Methods are used where a request needs positional
 * arguments, a cancellation handle or a body put together from two arguments; they call the
 * inherited client directly. IiConstituentsApi and IiDashboardsApi extend the class, so a name
 * added here is also taken there.
 */
import { pick } from 'es-toolkit';

import type { DateFlag } from '@/constants';

import { ApiBase, createCancelToken } from '../ApiBase';
import type { Cancellable, DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';

export class IiMetricsApi extends ApiBase {
  /**
   * This is an instance field, not a prototype method: its initialiser runs during construction,
   * after the ApiBase constructor, so lists must be usable by then. A subclass can replace such a
   * field but can't reach it through super.
   */
  getLatestIndexMixMetricsList = this.lists('ii/mix-metrics/indices/latest', [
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
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Differs from the index list in its fields: level is added, while hotMetricsTypes and series
   * are missing.
   */
  getLatestIndustryMixMetricsList = this.lists('ii/mix-metrics/industries/latest', [
    'granularity',
    'priceMetricsType',
    'source',
    'level',
    'userId',
    'groupIds',
    'fsMetricsNames',
    'fsMetricsType',
    'priceMetricsNames',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Passes no body at all, so the client receives undefined and not an empty object.
   */
  getAdminIndexList<T = unknown>() {
    return this.client.post<T>('ii/mix-metrics/indices/admin-index-list');
  }

  getAdminBondIndexList<T = unknown>() {
    return this.client.post<T>('ii/mix-metrics/indices/admin-bond-index-list');
  }

  getPriceMetricsList = this.posts('ii/price-metrics', [
    'indexSource',
    'groupIds',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
    'metricsTypes',
    'dateFlag',
  ]);

  /**
   * Accepts the same eight fields as getPriceMetricsList, listed in another order; what sets the
   * two apart is the address.
   */
  getPriceMetricsListWithDateFlag = this.posts('ii/price-metrics/with-date-flag', [
    'indexSource',
    'groupIds',
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
    'metricsTypes',
  ]);

  getPriceMetricsListByIntactMetricsNames = this.posts('ii/price-metrics/by-intact-metrics', [
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);

  /**
   * Asks by granularity and period, where the price metrics requests above take a start and an end
   * date.
   */
  loadPriceMetricsList = this.posts('ii/price-metrics/load', [
    'stockIds',
    'dateFlag',
    'granularity',
    'metricsNames',
    'metricsTypes',
    'period',
  ]);

  getValuationMetricsByGranularity = this.posts('ii/price-metrics/get-valuation-metrics-by-granularity', [
    'stockIds',
    'granularity',
    'dateFlag',
    'metricsNames',
    'period',
  ]);

  /**
   * The second argument is required because it is destructured without a default. The token made
   * from cancelTokenInvoker goes into the request options, beside the body and not in it, and pick
   * keeps any other member of the filter out of the body.
   */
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

  /**
   * Cancelled in the same way as the price chart request, but takes a single metricsNames in place
   * of the left and right names.
   */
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

  getPriceMetricsInfluencesList = this.posts('ii/price-metrics-influences', [
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);

  getIndustryPriceMetricsList = this.posts('ii/price-metrics/industries/list', [
    'startDate',
    'endDate',
    'dateFlag',
    'metricsNames',
    'source',
    'level',
    'industryCount',
    'stockIds',
  ]);

  getIndexDrawdownList = this.posts('ii/price-metrics/index-drawdown-list', [
    'stockId',
    'startDate',
    'endDate',
    'granularity',
    'metricsName',
  ]);

  getVolatilityList = this.posts('ii/volatility/list', ['stockId', 'startDate', 'endDate', 'daysSpan']);

  getIndicesCorrelationData = this.posts('ii/price-metrics/get-indices-correlation-data', [
    'indexIds',
    'startDate',
    'endDate',
  ]);

  /**
   * The arguments are positional and both dates have the same type, so the compiler won't notice
   * when a caller swaps them.
   */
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

  /**
   * Keep the argument order equal to that of the method above: the two differ only in their
   * address.
   */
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

  getFsMetricsList = this.posts('ii/fs-metrics/list', [
    'stockIds',
    'startDate',
    'endDate',
    'granularities',
    'metricsNames',
    'fsMetricsType',
    'expressionCaculateTypes',
  ]);

  getFsMetricsListInfo = this.posts('ii/fs-metrics/list-info', [
    'stockIds',
    'startDate',
    'endDate',
    'granularities',
    'metricsNames',
    'expressionCaculateTypes',
    'withLatestFs',
    'fsMetricsType',
  ]);

  getIndexFsMetricsList = this.posts('ii/fs-metrics/indices/list', [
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
  ]);

  /**
   * Has the fields of the index request, except that level stands in place of series.
   */
  getAllIndustryFsMetricsList = this.posts('ii/fs-metrics/industries/list', [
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
  ]);

  /**
   * The body is merged from two arguments whose picked names don't overlap, so the order of the
   * spreads affects only the order of the keys. Paging is widened by sortDate here; when it is
   * left out, the second pick adds nothing and only filter fields remain.
   */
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
