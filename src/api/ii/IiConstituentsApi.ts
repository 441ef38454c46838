/*
 * Adds the requests for constituents and for proposed-effect constituents to the metrics requests
 * inherited from IiMetricsApi. Some are declared as an address with a list of field names and
 * built by inherited helpers while the instance is constructed. The others are methods that
 * assemble their body and hand it to the inherited client. IiDashboardsApi extends the class in
 * turn, so one object carries the requests of the whole chain.
 */
import { pick } from 'es-toolkit';

import type { MarketType } from '@/constants';

import { segment } from '../ApiBase';
import type { Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { IiMetricsApi } from './IiMetricsApi';

export class IiConstituentsApi extends IiMetricsApi {
  /**
   * The second argument may be left out; the body then still has a limit key, with undefined as
   * its value.
   */
  getConstituentList<T = unknown>(stockId: Id, { limit }: Fields<'limit'> = {}) {
    return this.client.post<T>('ii/constituents/list', { stockId, limit });
  }

  getConstituentsDefaultMetricsList = this.lists('ii/constituents/default-metrics', [
    'fsQuarterDate',
    'stockId',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'groupIds',
    'metricsSettingsGroupId',
    'industryFilter',
    'fsMetricsDataType',
  ]);

  getConstituentsScatterMetricsList = this.posts('ii/constituents/scatter-metrics', [
    'stockId',
    'metricsIds',
    'shareholdingsDate',
  ]);

  /**
   * The flag is taken out of the filter so that it can default to true: leaving it out or passing
   * undefined asks for the top 100, while an explicit false stays false. For example, { stockId: 5
   * } becomes { stockId: 5, onlyReturnTop100Constituents: true }.
   */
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

  /**
   * The stockId belongs to the address, so it is split from the filter and never enters the body.
   * Filter and paging are picked by name and share no field, so neither spread can overwrite the
   * other.
   */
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

  getConstituentChangeHistory = this.lists('ii/constituents/consitutent-change-history', [
    'stockCollectionId',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  getStockCollectionChangeHistory = this.posts('ii/constituents/stock-collection-change-history', [
    'stockId',
    'startDate',
    'endDate',
  ]);

  /**
   * Goes out as a PUT, with the array wrapped under constituentsInfo; an empty array is sent as it
   * is.
   */
  insertConstituents<T = unknown>(constituentsInfo: object[]) {
    return this.client.put<T>('ii/constituents/insert', { constituentsInfo });
  }

  getProposedEffectConstituentsDates<T = unknown>(stockId: Id) {
    return this.client.post<T>('ii/proposed-effect-constituents/dates', { stockId });
  }

  getProposedEffectConstituents = this.lists('ii/proposed-effect-constituents', [
    'stockId',
    'date',
    'type',
    'industryFilter',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  getProposedEffectConstituentsChangeDates<T = unknown>(market: MarketType) {
    return this.client.post<T>('ii/proposed-effect-constituents/dashboard-change-dates', { market });
  }

  getProposedEffectConstituentsDashboard = this.lists('ii/proposed-effect-constituents/dashboard-list', [
    'market',
    'date',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);
}
