import { pick } from 'es-toolkit';

import type { AreaCode, MarketType } from '@/constants';

import { segment } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import { CompanyDashboardsApi } from './CompanyDashboardsApi';

export class CompanyDisclosureMaintenanceApi extends CompanyDashboardsApi {
  getAnnouncementListByAdmin = this.lists('company/announcements/admin-list', [
    'stockIds',
    'type',
    'pageIndex',
    'pageSize',
  ]);

  updateAnnouncement<T = unknown>(
    announcementId: Id,
    stockId: Id,
    fields: Fields<'newLinkText' | 'linkText' | 'types' | 'fsEndDate' | 'newTypes' | 'newFsEndDate'>,
  ) {
    return this.client.put<T>(`company/announcements/${segment(announcementId)}`, {
      stockId,
      ...pick(fields, ['newLinkText', 'linkText', 'types', 'fsEndDate', 'newTypes', 'newFsEndDate']),
    });
  }

  runAnnouncementExtractTask<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/announcements/run-extract-task', { stockId });
  }

  runAnnouncementExtractFsTask<T = unknown>(stockId: Id, fsEndDate: DateValue) {
    return this.client.post<T>('company/announcements/run-extract-fs-task', { stockId, fsEndDate });
  }

  runAnnouncementUpdateFundFsReportTask<T = unknown>(stockId: Id, fsEndDate: DateValue) {
    return this.client.post<T>('company/announcements/run-extract-fund-fs-report-task', { stockId, fsEndDate });
  }

  getFsDataSourceList<T = unknown>(areaCode: AreaCode, dbName: string) {
    return this.client.get<T>('company/fs/data-sources', { params: { areaCode, dbName } });
  }

  getFsList = this.posts('company/fs/list', [
    'dbName',
    'source',
    'stockId',
    'startDate',
    'endDate',
    'fsTableName',
    'ownerType',
    'dataType',
  ]);

  getFsCalculateList = this.posts('company/fs/calculate-list', ['stockIds', 'startDate', 'endDate']);

  updateFs<T = unknown>(dbName: string, fsList: object[]) {
    return this.client.post<T>('company/fs/update', { dbName, fsList });
  }

  doFsAction<T = unknown>(
    dbName: string,
    actionName: string,
    fsTableName: string,
    fields: Fields<'_id' | 'stockId' | 'date' | 'ownerType' | 'dataType' | 'source' | 'reportDate'>,
  ) {
    return this.client.post<T>('company/fs/do-action', {
      dbName,
      ...pick(fields, ['_id', 'stockId', 'date', 'ownerType', 'dataType', 'source', 'reportDate']),
      fsTableName,
      actionName,
    });
  }

  syncFsFromAToH<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/fs/sync-from-a-to-h', { stockId });
  }

  copyFsFromAToH<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/fs/copy-from-a-to-h', { stockId });
  }

  updateFsMetrics<T = unknown>(areaCode: AreaCode, stockCode: string, startDate: DateValue, endDate: DateValue) {
    return this.client.post<T>('company/fs-metrics/update', { areaCode, stockCode, startDate, endDate });
  }

  createPeriod = this.posts('company/period/create', [
    'date',
    'stockId',
    'endType',
    'beforeName',
    'afterName',
    'beforeHkexNewsStockId',
    'afterHkexNewsStockId',
    'content',
  ]);

  updatePeriod<T = unknown>(
    _id: Id,
    fields: Fields<
      | 'date'
      | 'market'
      | 'endType'
      | 'content'
      | 'beforeName'
      | 'afterName'
      | 'beforeHkexNewsStockId'
      | 'afterHkexNewsStockId'
    >,
  ) {
    return this.client.put<T>('company/period', {
      _id,
      ...pick(fields, [
        'date',
        'endType',
        'beforeName',
        'afterName',
        'beforeHkexNewsStockId',
        'afterHkexNewsStockId',
        'content',
        'market',
      ]),
    });
  }

  deletePeriod<T = unknown>(areaCode: AreaCode, _id: Id) {
    return this.client.delete<T>('company/period', { data: { _id, areaCode } });
  }

  getProfileSources<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/profile/sources', { areaCode });
  }

  getRawStockProfileById<T = unknown>(stockId: Id, { source }: Fields<'source'>) {
    return this.client.get<T>(`company/profile/raw/${segment(stockId)}`, { params: { source } });
  }

  updateStockProfile<T = unknown>(stockId: Id, profile: object) {
    return this.client.put<T>(`company/profile/${segment(stockId)}`, { profile });
  }

  getSpoDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/spos/data-sources', { areaCode });
  }

  getSpoListWithDataSource = this.posts('company/spos/data-source/list', ['source', 'stockId', 'startDate', 'endDate']);

  updateSpo<T = unknown>(spoList: object[]) {
    return this.client.post<T>('company/spos/update', { spoList });
  }

  doSpoAction<T = unknown>(stockId: Id, date: DateValue, actionName: string, source: string) {
    return this.client.post<T>('company/spos/do-action', { stockId, date, actionName, source });
  }

  createSpoDataTask<T = unknown>(spoId: Id, areaCode: AreaCode) {
    return this.client.post<T>('company/spos/data-task/create', { spoId, areaCode });
  }

  getEmployeeDataSourceConfig<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/employee/data-source-config', { areaCode });
  }

  getEmployeeDateInfoList = this.posts('company/employee/date-info-list', ['stockId', 'startDate', 'endDate']);
  getEmployee = this.posts('company/employee/data-info', ['stockId', 'date', 'declarationDate', 'source']);
  getEmployeeListByAdmin = this.posts('company/employee/list-by-admin', ['stockId', 'startDate', 'endDate', 'source']);

  doEmployeeAction = this.posts('company/employee/do-action', [
    'stockId',
    'date',
    'declarationDate',
    'actionName',
    'source',
  ]);

  updateEmployeeList<T = unknown>(employees: object) {
    return this.client.post<T>('company/employee/update-list', employees);
  }

  getOperatingDataSources<T = unknown>(market: MarketType) {
    return this.client.post<T>('company/operating-data/sources', { market });
  }

  getOperatingDataActions<T = unknown>(market: MarketType, source: string) {
    return this.client.post<T>('company/operating-data/actions', { source, market });
  }

  getOperatingDataDateInfoList<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/operating-data/date-info-list', { stockId });
  }

  getOperatingDataInfo<T = unknown>(stockId: Id, date: DateValue, declarationDate: DateValue, source: string) {
    return this.client.post<T>('company/operating-data/data-info', { stockId, date, declarationDate, source });
  }

  doOperatingDataAction = this.posts('company/operating-data/do-action', [
    'actionName',
    'stockId',
    'date',
    'declarationDate',
    'source',
  ]);

  updateOperatingData<T = unknown>(
    fields: Fields<'_id' | 'market'>,
    options: Fields<'startDate' | 'date' | 'dataList'>,
  ) {
    return this.client.put<T>('company/operating-data', {
      ...pick(fields, ['_id', 'market']),
      ...pick(options, ['startDate', 'date', 'dataList']),
    });
  }

  deleteOperatingData<T = unknown>(fields: Fields<'_id' | 'market'>) {
    return this.client.delete<T>('company/operating-data', { data: pick(fields, ['_id', 'market']) });
  }

  getOperationRevenueConstitutionDataSourceConfig<T = unknown>(market: MarketType) {
    return this.client.post<T>('company/operation-revenue-constitution/data-source-config', { market });
  }

  getOperationRevenueConstitutionDateInfoList<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/operation-revenue-constitution/date-info-list', { stockId });
  }

  getOperationRevenueConstitution = this.posts('company/operation-revenue-constitution/data', [
    'stockId',
    'date',
    'declarationDate',
    'source',
  ]);

  doOperationRevenueConstitutionAction<T = unknown>(
    stockId: Id,
    date: DateValue,
    declarationDate: DateValue,
    actionName: string,
    source: string,
  ) {
    return this.client.post<T>('company/operation-revenue-constitution/do-action', {
      stockId,
      date,
      declarationDate,
      actionName,
      source,
    });
  }

  updateOperationRevenueConstituition<T = unknown>(
    fields: Fields<'_id' | 'market'>,
    options: Fields<'valueType' | 'currency' | 'dataList'>,
  ) {
    return this.client.put<T>('company/operation-revenue-constitution', {
      ...pick(fields, ['_id', 'market']),
      ...pick(options, ['valueType', 'currency', 'dataList']),
    });
  }

  deleteOperationRevenueConstituition<T = unknown>(_id: Id, market: MarketType) {
    return this.client.delete<T>('company/operation-revenue-constitution', { data: { _id, market } });
  }

  getMajorCustomerSupplierActions<T = unknown>(scope: string) {
    return this.client.post<T>(`company/major-customers-and-suppliers/actions/${segment(scope)}`);
  }

  getMajorCustomerSupplierDateList<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/major-customers-and-suppliers/date-list', { stockId });
  }

  getMajorCustomersAndSuppliersData<T = unknown>(
    stockId: Id,
    date: DateValue,
    declarationDate: DateValue,
    source: string,
  ) {
    return this.client.post<T>('company/major-customers-and-suppliers/get', { stockId, date, declarationDate, source });
  }

  doMajorCustomerSupplierAction = this.posts('company/major-customers-and-suppliers/do-action', [
    'actionName',
    'stockId',
    'date',
    'declarationDate',
    'source',
  ]);

  updateMajorCustomerSupplierData = this.puts('company/major-customers-and-suppliers', ['_id', 'market', 'dataList']);

  deleteMajorCustomerSupplierData<T = unknown>(fields: Fields<'_id' | 'market'>) {
    return this.client.delete<T>('company/major-customers-and-suppliers', { data: pick(fields, ['_id', 'market']) });
  }
}
