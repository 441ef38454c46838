import { pick } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Fields } from '../requestFields';
import type { Paging } from '../types';
import { IiConstituentsApi } from './IiConstituentsApi';

export class IiDashboardsApi extends IiConstituentsApi {
  getIndexYearlyHistoryChangeList<T = unknown>(
    filter: Fields<
      'type' | 'source' | 'groupIds' | 'startYear' | 'endYear' | 'customStartDate' | 'customEndDate' | 'dataShowOption'
    >,
    paging: Paging,
  ) {
    return this.client.post<T>('ii/history-change/indices/year', {
      ...pick(filter, [
        'type',
        'source',
        'groupIds',
        'startYear',
        'endYear',
        'customStartDate',
        'customEndDate',
        'dataShowOption',
      ]),
      ...pick(paging, ['pageSize', 'pageIndex', 'sortOrder', 'sortName']),
    });
  }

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

  getMutualMarketDashboardLatestTopTenTradedStocks<T = unknown>({ date }: Fields<'date'> = {}) {
    return this.client.post<T>('ii/mutual-market/latest-top-ten', { date });
  }

  getMutualMarketDashboard<T = unknown>(
    filter: Fields<'stockType' | 'mutualMarketType' | 'groupIds' | 'source' | 'level' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/mutual-market-dashboard', {
      ...pick(filter, ['stockType', 'mutualMarketType']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'level', 'priceMetricsNames']),
    });
  }

  getMarginTradingAndSecuritiesLendingDashboard<T = unknown>(
    filter: Fields<'stockType' | 'market' | 'groupIds' | 'source' | 'level' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/margin-trading-and-securities-lending-dashboard', {
      ...pick(filter, ['stockType', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'level', 'priceMetricsNames']),
    });
  }

  getVolatilityDashboard<T = unknown>(
    filter: Fields<'stockType' | 'market' | 'groupIds' | 'source' | 'level' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/volatility-dashboard', {
      ...pick(filter, ['stockType', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'level', 'priceMetricsNames']),
    });
  }

  getFundsSubscriptionNetInflowDashboard<T = unknown>(
    filter: Fields<'stockType' | 'market' | 'groupIds' | 'source' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/funds-subscription-net-inflow-dashboard', {
      ...pick(filter, ['stockType', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'priceMetricsNames']),
    });
  }

  getYieldDashboard<T = unknown>(
    filter: Fields<'stockType' | 'market' | 'groupIds' | 'source' | 'priceMetricsNames' | 'stockHotMetricsType'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/yield-dashboard', {
      ...pick(filter, ['stockType', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'priceMetricsNames', 'stockHotMetricsType']),
    });
  }

  getTurnoverRateDashboard<T = unknown>(
    filter: Fields<'stockType' | 'market' | 'groupIds' | 'source' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/hot-metrics/turnover-rate-dashboard', {
      ...pick(filter, ['stockType', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'source', 'priceMetricsNames']),
    });
  }

  getRepurchasetMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/repurchase/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getExecutiveSharesChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/executive-shares-change/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getMajorShareholdersEquityChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('ii/shareholders/monthly-aggregation-info-list', {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  screener<T = unknown>(
    filter: Fields<'areaCode' | 'ranges' | 'stockType' | 'filterList' | 'customFilterList'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/screener', {
      ...pick(filter, ['areaCode', 'ranges', 'stockType', 'filterList', 'customFilterList']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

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
