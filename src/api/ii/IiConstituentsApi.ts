import { pick } from 'es-toolkit';

import type { MarketType } from '@/constants';

import { segment } from '../ApiBase';
import type { Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { IiMetricsApi } from './IiMetricsApi';

export class IiConstituentsApi extends IiMetricsApi {
  getConstituentList<T = unknown>(stockId: Id, { limit }: Fields<'limit'> = {}) {
    return this.client.post<T>('ii/constituents/list', { stockId, limit });
  }

  getConstituentsDefaultMetricsList<T = unknown>(
    filter: Fields<
      'fsQuarterDate' | 'stockId' | 'groupIds' | 'metricsSettingsGroupId' | 'industryFilter' | 'fsMetricsDataType'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/constituents/default-metrics', {
      ...pick(filter, ['fsQuarterDate', 'stockId']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      ...pick(filter, ['groupIds', 'metricsSettingsGroupId', 'industryFilter', 'fsMetricsDataType']),
    });
  }

  getConstituentsScatterMetricsList = this.posts('ii/constituents/scatter-metrics', [
    'stockId',
    'metricsIds',
    'shareholdingsDate',
  ]);

  getConstituentsWeighting<T = unknown>({
    onlyReturnTop100Constituents = true,
    ...filter
  }: Fields<'stockId' | 'source' | 'granularity' | 'onlyReturnTop100Constituents'>) {
    return this.client.post<T>('ii/constituents/weightings', {
      ...pick(filter, ['stockId', 'source', 'granularity']),
      onlyReturnTop100Constituents,
    });
  }

  getConstituentsWeightingDateRange = this.posts('ii/constituents/constituents-Weighting-date-range', [
    'stockId',
    'areaCode',
    'startDate',
    'endDate',
  ]);

  getConstituentsIndustryList = this.posts('ii/constituents/industry-list', [
    'stockId',
    'areaCode',
    'industryLevel',
    'metricsType',
    'date',
    'displayNumber',
    'industrySource',
  ]);

  getConstituentsPriceMetricsListByDate<T = unknown>(
    { stockId, ...filter }: Fields<'stockId' | 'date' | 'metricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`ii/constituents/${segment(stockId)}/constituents-price-metrics-list-by-date`, {
      ...pick(filter, ['date', 'metricsNames']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getConstituentsDiffInfo = this.posts('ii/constituents/compare-info', ['targetId', 'compareId']);
  getConstituentChangeDates = this.gets('ii/constituents/change-dates', ['startDate', 'endDate']);

  getConstituentChangeInfoList<T = unknown>({ stockCollectionId }: Fields<'stockCollectionId'>) {
    return this.client.post<T>('ii/constituents/constituent-change-info-list', { stockCollectionId });
  }

  getConstituentChangeHistory<T = unknown>(
    filter: Fields<'stockCollectionId' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/constituents/consitutent-change-history', {
      ...pick(filter, ['stockCollectionId', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getStockCollectionChangeHistory = this.posts('ii/constituents/stock-collection-change-history', [
    'stockId',
    'startDate',
    'endDate',
  ]);

  insertConstituents<T = unknown>(constituentsInfo: object[]) {
    return this.client.put<T>('ii/constituents/insert', { constituentsInfo });
  }

  getProposedEffectConstituentsDates<T = unknown>(stockId: Id) {
    return this.client.post<T>('ii/proposed-effect-constituents/dates', { stockId });
  }

  getProposedEffectConstituents<T = unknown>(
    filter: Fields<'stockId' | 'date' | 'type' | 'industryFilter'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ii/proposed-effect-constituents', {
      ...pick(filter, ['stockId', 'date', 'type', 'industryFilter']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getProposedEffectConstituentsChangeDates<T = unknown>(market: MarketType) {
    return this.client.post<T>('ii/proposed-effect-constituents/dashboard-change-dates', { market });
  }

  getProposedEffectConstituentsDashboard<T = unknown>(filter: Fields<'market' | 'date'>, paging: Paging = {}) {
    return this.client.post<T>('ii/proposed-effect-constituents/dashboard-list', {
      ...pick(filter, ['market', 'date']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }
}
