import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields } from './requestFields';
import type { Paging } from './types';

export class BondIndexApi extends ApiBase {
  getInfoDashBoard<T = unknown>(paging: Paging & Fields<'groupIds'> = {}) {
    return this.client.post<T>(
      'bond-index/hot-metrics/info-dashboard',
      pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize', 'groupIds']),
    );
  }

  getConstituentList = this.lists('bond-index/constituents/list', [
    'stockId',
    'groupIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getConstituentsPriceMetricsListByDate<T = unknown>(
    { stockId, ...filter }: Fields<'stockId' | 'date' | 'metricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`bond-index/constituents/${segment(stockId)}/constituents-price-metrics-list-by-date`, {
      ...pick(filter, ['date', 'metricsNames']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getConstituentChangeHistory = this.lists('bond-index/constituents/consitutent-change-history', [
    'stockCollectionId',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  getPriceMetricsList = this.posts('bond-index/price-metrics/list', ['stockIds', 'startDate', 'endDate', 'dateFlag']);

  getClosePointVolatilityList = this.posts('bond-index/price-metrics/volatility-list', [
    'stockId',
    'startDate',
    'endDate',
    'daysSpan',
  ]);

  getClosePointDrawDownList = this.posts('bond-index/price-metrics/drawdown-list', [
    'stockId',
    'startDate',
    'endDate',
    'granularity',
  ]);

  getFollowedList<T = unknown>({ groupId }: Fields<'groupId'>) {
    return this.client.post<T>('bond-index/bond-index/my-followed', { groupId });
  }
}

export const bondIndexApi = new BondIndexApi();
