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

  getConstituentsScatterMetricsList<T = unknown>(filter: Fields<'stockId' | 'metricsIds' | 'shareholdingsDate'>) {
    return this.client.post<T>(
      'ii/constituents/scatter-metrics',
      pick(filter, ['stockId', 'metricsIds', 'shareholdingsDate']),
    );
  }

  getConstituentsWeighting<T = unknown>({
    onlyReturnTop100Constituents = true,
    ...filter
  }: Fields<'stockId' | 'source' | 'granularity' | 'onlyReturnTop100Constituents'>) {
    return this.client.post<T>('ii/constituents/weightings', {
      ...pick(filter, ['stockId', 'source', 'granularity']),
      onlyReturnTop100Constituents,
    });
  }

  getConstituentsWeightingDateRange<T = unknown>(filter: Fields<'stockId' | 'areaCode' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'ii/constituents/constituents-Weighting-date-range',
      pick(filter, ['stockId', 'areaCode', 'startDate', 'endDate']),
    );
  }

  getConstituentsIndustryList<T = unknown>(
    filter: Fields<
      'stockId' | 'areaCode' | 'industryLevel' | 'metricsType' | 'date' | 'displayNumber' | 'industrySource'
    >,
  ) {
    return this.client.post<T>(
      'ii/constituents/industry-list',
      pick(filter, ['stockId', 'areaCode', 'industryLevel', 'metricsType', 'date', 'displayNumber', 'industrySource']),
    );
  }

  getConstituentsPriceMetricsListByDate<T = unknown>(
    { stockId, ...filter }: Fields<'stockId' | 'date' | 'metricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`ii/constituents/${segment(stockId)}/constituents-price-metrics-list-by-date`, {
      ...pick(filter, ['date', 'metricsNames']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getConstituentsDiffInfo<T = unknown>(filter: Fields<'targetId' | 'compareId'>) {
    return this.client.post<T>('ii/constituents/compare-info', pick(filter, ['targetId', 'compareId']));
  }

  getConstituentChangeDates<T = unknown>(filter: Fields<'startDate' | 'endDate'>) {
    return this.client.get<T>('ii/constituents/change-dates', { params: pick(filter, ['startDate', 'endDate']) });
  }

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

  getStockCollectionChangeHistory<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'ii/constituents/stock-collection-change-history',
      pick(filter, ['stockId', 'startDate', 'endDate']),
    );
  }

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
