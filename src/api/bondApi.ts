import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { DateValue, Fields, Id } from './requestFields';
import type { Paging } from './types';

export class BondApi extends ApiBase {
  getAnnouncementList<T = unknown>(
    filter: Fields<'stockIds' | 'market' | 'groupIds' | 'searchKey'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('bond/announcements/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['stockIds', 'market', 'groupIds', 'searchKey']),
    });
  }

  getFollowedList<T = unknown>(filter: Fields<'userId' | 'groupId' | 'stockType'>, paging: Paging = {}) {
    return this.client.post<T>('bond/bonds/followed-list', {
      ...pick(filter, ['userId', 'groupId', 'stockType']),
      ...pick(paging, ['sortName', 'sortOrder']),
    });
  }

  getScatterMetricsList<T = unknown>(metricsIds: Id[], { market }: Fields<'market'>) {
    return this.client.post<T>('bond/bonds/scatter-metrics', { market, metricsIds });
  }

  getConvertYearlyList<T = unknown>(targetConvertIds: Id[], startDate: DateValue, endDate: DateValue, periodId?: Id) {
    return this.client.post<T>('bond/convert-info/yearly-list', { targetConvertIds, startDate, endDate, periodId });
  }

  getConvertMonthlyAggregationInfoList = this.posts('bond/convert-info/monthly-aggregation-info-list', [
    'market',
    'startDate',
    'endDate',
  ]);

  getConvertRawList<T = unknown>(filter: Fields<'market' | 'groupIds' | 'startDate' | 'endDate'>, paging: Paging = {}) {
    return this.client.post<T>('bond/convert-info/raw-list', {
      ...pick(filter, ['market', 'groupIds']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate']),
    });
  }

  getConversionRankDashboard<T = unknown>(filter: Fields<'market' | 'groupIds'>, paging: Paging = {}) {
    return this.client.post<T>('bond/hot-metrics/conversion-rank-dashboard', {
      market: filter.market,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      groupIds: filter.groupIds,
    });
  }

  getPriceMetricsList = this.posts('bond/price-metrics', [
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);
}

export const bondApi = new BondApi();
