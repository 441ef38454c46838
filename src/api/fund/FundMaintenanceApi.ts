import { pick } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import { segment } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { FundDashboardsApi } from './FundDashboardsApi';

export class FundMaintenanceApi extends FundDashboardsApi {
  getAnnouncementListByAdmin<T = unknown>(filter: Fields<'stockIds' | 'type'>, paging: Paging = {}) {
    return this.client.post<T>('fund/announcements/admin-list', {
      ...pick(filter, ['stockIds', 'type']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateAnnouncement<T = unknown>(
    announcementId: Id,
    stockId: Id,
    fields: Fields<'newLinkText' | 'linkText' | 'types' | 'fsEndDate' | 'newTypes' | 'newFsEndDate'>,
  ) {
    return this.client.put<T>(`fund/announcements/${segment(announcementId)}`, {
      stockId,
      ...pick(fields, ['newLinkText', 'linkText', 'types', 'fsEndDate', 'newTypes', 'newFsEndDate']),
    });
  }

  runAnnouncementExtractTask<T = unknown>(stockId: Id) {
    return this.client.post<T>('fund/announcements/run-extract-task', { stockId });
  }

  runAnnouncementExtractFsTask<T = unknown>(stockId: Id, fsEndDate: DateValue) {
    return this.client.post<T>('fund/announcements/run-extract-fs-task', { stockId, fsEndDate });
  }

  runAnnouncementUpdateFsReportTask<T = unknown>(stockId: Id, fsEndDate: DateValue) {
    return this.client.post<T>('fund/announcements/run-extract-fs-report-task', { stockId, fsEndDate });
  }

  addFund<T = unknown>(indexId: Id, fundCode: string) {
    return this.client.post<T>('fund/funds', { indexId, fundCode });
  }

  updateFund<T = unknown>(fundId: Id, updateInfo: object) {
    return this.client.put<T>(`fund/funds/${segment(fundId)}`, { updateInfo });
  }

  getFsAbnormalFundList<T = unknown>({ fsDate }: Fields<'fsDate'>) {
    return this.client.post<T>('fund/funds/fs-abnormal-fund-list', { fsDate });
  }

  getSharesSources<T = unknown>() {
    return this.client.post<T>('fund/shares/sources');
  }

  getSharesActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/shares/actions/${segment(source)}`);
  }

  getSharesDateList<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/shares/date-list', pick(filter, ['fundIds', 'startDate', 'endDate']));
  }

  doSharesAction<T = unknown>(fields: Fields<'fundIds' | 'date' | 'actionName' | 'source'>) {
    return this.client.post<T>('fund/shares/do-action', pick(fields, ['fundIds', 'date', 'actionName', 'source']));
  }

  upsertSharesList<T = unknown>(sharesList: object[]) {
    return this.client.put<T>('fund/shares/upsert-list', sharesList);
  }

  getDividendListByAdmin<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>(
      'fund/dividend/list-by-admin',
      pick(filter, ['fundIds', 'startDate', 'endDate', 'source']),
    );
  }

  getDividendSources<T = unknown>() {
    return this.client.post<T>('fund/dividend/sources');
  }

  getDividendActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/dividend/actions/${segment(source)}`);
  }

  getDividendDateList<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/dividend/date-list', pick(filter, ['fundIds', 'startDate', 'endDate']));
  }

  doDividendAction<T = unknown>(fields: Fields<'fundIds' | 'date' | 'actionName' | 'source'>) {
    return this.client.post<T>('fund/dividend/do-action', pick(fields, ['fundIds', 'date', 'actionName', 'source']));
  }

  upsertDividendList<T = unknown>(dividends: object[]) {
    return this.client.post<T>('fund/dividend/upsert-dividend-list', dividends);
  }

  getSplitListByAdmin<T = unknown>(filter: Fields<'fundIds' | 'source' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/split/list-by-admin', pick(filter, ['fundIds', 'source', 'startDate', 'endDate']));
  }

  getSplitSources<T = unknown>() {
    return this.client.post<T>('fund/split/sources');
  }

  getSplitActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/split/actions/${segment(source)}`);
  }

  getSplitDateList<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/split/date-list', pick(filter, ['fundIds', 'startDate', 'endDate']));
  }

  doSplitAction<T = unknown>(fields: Fields<'fundIds' | 'date' | 'actionName' | 'source'>) {
    return this.client.post<T>('fund/split/do-action', pick(fields, ['fundIds', 'date', 'actionName', 'source']));
  }

  upsertSplitList<T = unknown>(splits: object[]) {
    return this.client.put<T>('fund/split/upsert-list', splits);
  }

  getSummaryFeesRateEditableDataSources<T = unknown>() {
    return this.client.get<T>('fund/summary-fees-rate/editable-data-sources');
  }

  getSummaryFeesRateActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/summary-fees-rate/actions/${segment(source)}`);
  }

  doSummaryFeesRateAction<T = unknown>(fields: Fields<'fundIds' | 'date' | 'actionName' | 'source'>) {
    return this.client.post<T>(
      'fund/summary-fees-rate/do-action',
      pick(fields, ['fundIds', 'date', 'actionName', 'source']),
    );
  }

  updateFundSummary<T = unknown>(fundSummaryList: object[]) {
    return this.client.post<T>('fund/summary-fees-rate/update', { fundSummaryList });
  }

  getShareholdingsSources<T = unknown>() {
    return this.client.get<T>('fund/shareholdings/sources');
  }

  getShareholdingsActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('fund/shareholdings/actions', { areaCode, source });
  }

  doShareholdingsAction<T = unknown>(fields: Fields<'actionName' | 'stockId' | 'date' | 'source'>) {
    return this.client.post<T>(
      'fund/shareholdings/do-action',
      pick(fields, ['actionName', 'stockId', 'date', 'source']),
    );
  }

  createShareholdings<T = unknown>(
    fields: Fields<'fundId' | 'stockId' | 'date' | 'source' | 'holdings' | 'marketCap' | 'netValueRatio'>,
  ) {
    return this.client.post<T>(
      'fund/shareholdings/create',
      pick(fields, ['fundId', 'stockId', 'date', 'source', 'holdings', 'marketCap', 'netValueRatio']),
    );
  }

  updateShareholdings<T = unknown>(shareholdings: object[]) {
    return this.client.put<T>('fund/shareholdings', { shareholdings });
  }

  deleteShareholdings<T = unknown>(_ids: Id[]) {
    return this.client.post<T>('fund/shareholdings/delete', { _ids });
  }

  deleteShareholdingsByDate<T = unknown>(fundId: Id, source: string, date: DateValue) {
    return this.client.post<T>('fund/shareholdings/delete-by-date', { fundId, source, date });
  }

  getBondHoldingsDataSources<T = unknown>() {
    return this.client.get<T>('fund/bond-holdings/sources');
  }

  getBondHoldingsActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('fund/bond-holdings/actions', { areaCode, source });
  }

  getBondHoldingsDateList<T = unknown>(stockId: Id) {
    return this.client.post<T>('fund/bond-holdings/date-list', { stockId });
  }

  doBondHoldingsAction<T = unknown>(fields: Fields<'actionName' | 'stockId' | 'date' | 'source'>) {
    return this.client.post<T>(
      'fund/bond-holdings/do-action',
      pick(fields, ['actionName', 'stockId', 'date', 'source']),
    );
  }

  createBondHoldings<T = unknown>(
    fields: Fields<
      'fundId' | 'stockCode' | 'stockName' | 'date' | 'source' | 'holdings' | 'marketCap' | 'netValueRatio'
    >,
  ) {
    return this.client.post<T>(
      'fund/bond-holdings/create',
      pick(fields, ['fundId', 'stockCode', 'stockName', 'date', 'source', 'holdings', 'marketCap', 'netValueRatio']),
    );
  }

  updateBondHoldings<T = unknown>(bondHoldingsList: object[]) {
    return this.client.put<T>('fund/bond-holdings', { bondHoldingsList });
  }

  deleteBondHoldings<T = unknown>(_ids: Id[]) {
    return this.client.post<T>('fund/bond-holdings/delete', { _ids });
  }

  deleteBondHoldingsByDate<T = unknown>(fundId: Id, date: DateValue, source: string) {
    return this.client.post<T>('fund/bond-holdings/delete-by-date', { fundId, date, source });
  }

  getFsContentDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('fund/fs-content/data-sources', { areaCode });
  }

  getFsContentActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('fund/fs-content/actions', { areaCode, source });
  }

  doFsContentAction<T = unknown>(fields: Fields<'actionName' | 'stockIds' | 'date' | 'type' | 'source'>) {
    return this.client.post<T>(
      'fund/fs-content/do-action',
      pick(fields, ['actionName', 'stockIds', 'date', 'type', 'source']),
    );
  }

  createFsContent<T = unknown>(content: object) {
    return this.client.post<T>('fund/fs-content/create', content);
  }

  updateFsContent<T = unknown>(docs: object[]) {
    return this.client.put<T>('fund/fs-content', { docs });
  }

  deleteFsContent<T = unknown>(ids: Id[]) {
    return this.client.post<T>('fund/fs-content/delete', { ids });
  }
}
