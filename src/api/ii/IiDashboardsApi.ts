/*
 * Puts the history, mutual market, hot metrics, aggregation and screener requests on top of the
 * constituent and metrics requests. The dashboards are declared as an address with the field names
 * they take, and much the same names recur with small differences that matter when one is copied.
 * Requests with an optional switch or a single field are methods that build their body themselves.
 * IiApi extends this class, which makes it the last link that adds requests.
 */
import { pick } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Fields } from '../requestFields';
import { IiConstituentsApi } from './IiConstituentsApi';

export class IiDashboardsApi extends IiConstituentsApi {
  getIndexYearlyHistoryChangeList = this.lists('ii/history-change/indices/year', [
    'type',
    'source',
    'groupIds',
    'startYear',
    'endYear',
    'customStartDate',
    'customEndDate',
    'dataShowOption',
    'pageSize',
    'pageIndex',
    'sortOrder',
    'sortName',
  ]);

  /**
   * Only stockIds is taken from the argument, which can't be left out: destructuring undefined
   * would throw before anything is sent.
   */
  getIndexLastHistoryChangeList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('ii/history-change/indices/last', { stockIds });
  }

  getIndexMonthlyHistoryChangeList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('ii/history-change/indices/month', { stockIds });
  }

  getMutualMarketInfo = this.posts('ii/mutual-market', ['mutualMarketType', 'stockIds']);

  getMutualMarketList = this.posts('ii/mutual-market/list', [
    'mutualMarketType',
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getMutualMarketInfluenceList = this.posts('ii/mutual-market/influence-list', [
    'mutualMarketType',
    'stockIds',
    'startDate',
    'endDate',
  ]);

  /**
   * Can be called without an argument, in which case date is undefined in the body.
   */
  getMutualMarketDashboardLatestTopTenTradedStocks<T = unknown>({ date }: Fields<'date'> = {}) {
    return this.client.post<T>('ii/mutual-market/latest-top-ten', { date });
  }

  /**
   * Takes mutualMarketType where the other hot-metrics dashboards take market.
   */
  getMutualMarketDashboard = this.lists('ii/hot-metrics/mutual-market-dashboard', [
    'stockType',
    'mutualMarketType',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'source',
    'level',
    'priceMetricsNames',
  ]);

  getMarginTradingAndSecuritiesLendingDashboard = this.lists(
    'ii/hot-metrics/margin-trading-and-securities-lending-dashboard',
    [
      'stockType',
      'market',
      'sortName',
      'sortOrder',
      'pageIndex',
      'pageSize',
      'groupIds',
      'source',
      'level',
      'priceMetricsNames',
    ],
  );

  getVolatilityDashboard = this.lists('ii/hot-metrics/volatility-dashboard', [
    'stockType',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'source',
    'level',
    'priceMetricsNames',
  ]);

  /**
   * Has no level field, unlike the volatility and margin trading dashboards.
   */
  getFundsSubscriptionNetInflowDashboard = this.lists('ii/hot-metrics/funds-subscription-net-inflow-dashboard', [
    'stockType',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'source',
    'priceMetricsNames',
  ]);

  /**
   * Takes no level either, but is the one dashboard here with stockHotMetricsType.
   */
  getYieldDashboard = this.lists('ii/hot-metrics/yield-dashboard', [
    'stockType',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'source',
    'priceMetricsNames',
    'stockHotMetricsType',
  ]);

  getTurnoverRateDashboard = this.lists('ii/hot-metrics/turnover-rate-dashboard', [
    'stockType',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'source',
    'priceMetricsNames',
  ]);

  /**
   * The switch comes as an argument of its own but ends up flat beside the period: { stockId: 7,
   * startDate, endDate } and { accumulatedByYear: true } give one body of four fields. Without the
   * second argument accumulatedByYear is undefined.
   */
  getRepurchasetMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/repurchase/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  /**
   * Takes the same two arguments and builds the same body as the repurchase request; only the
   * address differs.
   */
  getExecutiveSharesChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/executive-shares-change/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  /**
   * The third request of this shape, so a change to the common fields has to be made in all three
   * methods.
   */
  getMajorShareholdersEquityChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/shareholders/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  screener = this.lists('ii/screener', [
    'areaCode',
    'ranges',
    'stockType',
    'filterList',
    'customFilterList',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Shares the areaCode, stockType and both filter lists with screener, but takes stockIds,
   * groupIds and selectedIndustryIds in place of ranges, and neither sorting nor paging.
   */
  screenerTest = this.posts('ii/screener/test', [
    'areaCode',
    'stockType',
    'stockIds',
    'groupIds',
    'selectedIndustryIds',
    'filterList',
    'customFilterList',
  ]);

  getDatesForScreener<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('ii/screener/dates', { areaCode });
  }
}
