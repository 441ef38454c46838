import { ApiBase } from './ApiBase';
import type { DateValue, Fields, Id } from './requestFields';

export class BondApi extends ApiBase {
  getAnnouncementList = this.lists('bond/announcements/list', [
    'pageIndex',
    'pageSize',
    'stockIds',
    'market',
    'groupIds',
    'searchKey',
  ]);

  getFollowedList = this.lists('bond/bonds/followed-list', ['userId', 'groupId', 'stockType', 'sortName', 'sortOrder']);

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

  getConvertRawList = this.lists('bond/convert-info/raw-list', [
    'market',
    'groupIds',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
  ]);

  getConversionRankDashboard = this.lists('bond/hot-metrics/conversion-rank-dashboard', [
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
  ]);

  getPriceMetricsList = this.posts('bond/price-metrics', [
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);
}

export const bondApi = new BondApi();
