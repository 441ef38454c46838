/*
 * Sends the requests that maintain fund data: editing announcements, starting extraction tasks,
 * and creating, changing or deleting records. Several kinds of data follow one pattern: ask for
 * the sources, ask for the actions of a source, then run one by its actionName, while upserts and
 * deletes send records or ids directly. No state is shared and no order is enforced, so the caller
 * carries the source from one step to the next. Verb, path and body shape differ between the kinds
 * of data, so a method can't be copied from one kind to another without adjusting them.
 */
import { pick } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import { segment } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import { FundDashboardsApi } from './FundDashboardsApi';

export class FundMaintenanceApi extends FundDashboardsApi {
  getAnnouncementListByAdmin = this.lists('fund/announcements/admin-list', [
    'stockIds',
    'type',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * The announcement id is in the path and stockId is in the body beside the edited fields. Some
   * fields come in pairs, such as linkText with newLinkText; a member the caller omits is not
   * sent, and nothing here demands the full pair.
   */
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

  /**
   * Sends the same body as runAnnouncementExtractFsTask; only the path differs, with
   * run-extract-fs-report-task in place of run-extract-fs-task.
   */
  runAnnouncementUpdateFsReportTask<T = unknown>(stockId: Id, fsEndDate: DateValue) {
    return this.client.post<T>('fund/announcements/run-extract-fs-report-task', { stockId, fsEndDate });
  }

  addFund<T = unknown>(indexId: Id, fundCode: string) {
    return this.client.post<T>('fund/funds', { indexId, fundCode });
  }

  /**
   * Nests the changes under one key, so an updateInfo of { a: 1 } is sent as { updateInfo: { a: 1
   * } }.
   */
  updateFund<T = unknown>(fundId: Id, updateInfo: object) {
    return this.client.put<T>(`fund/funds/${segment(fundId)}`, { updateInfo });
  }

  getFsAbnormalFundList<T = unknown>({ fsDate }: Fields<'fsDate'>) {
    return this.client.post<T>('fund/funds/fs-abnormal-fund-list', { fsDate });
  }

  getSharesSources<T = unknown>() {
    return this.client.post<T>('fund/shares/sources');
  }

  /**
   * The source is part of the path here, whereas the actions for shareholdings, bond holdings and
   * fs-content post it in the body together with an areaCode.
   */
  getSharesActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/shares/actions/${segment(source)}`);
  }

  getSharesDateList = this.posts('fund/shares/date-list', ['fundIds', 'startDate', 'endDate']);
  /**
   * One date and one source apply to the entire fundIds list of a call.
   */
  doSharesAction = this.posts('fund/shares/do-action', ['fundIds', 'date', 'actionName', 'source']);

  /**
   * The array is itself the body, with no key around it; updateShareholdings, by contrast, sends {
   * shareholdings: [...] }.
   */
  upsertSharesList<T = unknown>(sharesList: object[]) {
    return this.client.put<T>('fund/shares/upsert-list', sharesList);
  }

  getDividendListByAdmin = this.posts('fund/dividend/list-by-admin', ['fundIds', 'startDate', 'endDate', 'source']);

  getDividendSources<T = unknown>() {
    return this.client.post<T>('fund/dividend/sources');
  }

  getDividendActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/dividend/actions/${segment(source)}`);
  }

  getDividendDateList = this.posts('fund/dividend/date-list', ['fundIds', 'startDate', 'endDate']);
  doDividendAction = this.posts('fund/dividend/do-action', ['fundIds', 'date', 'actionName', 'source']);

  /**
   * Sends a bare array like upsertSharesList and upsertSplitList, but with post where those two
   * use put.
   */
  upsertDividendList<T = unknown>(dividends: object[]) {
    return this.client.post<T>('fund/dividend/upsert-dividend-list', dividends);
  }

  getSplitListByAdmin = this.posts('fund/split/list-by-admin', ['fundIds', 'source', 'startDate', 'endDate']);

  getSplitSources<T = unknown>() {
    return this.client.post<T>('fund/split/sources');
  }

  getSplitActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/split/actions/${segment(source)}`);
  }

  getSplitDateList = this.posts('fund/split/date-list', ['fundIds', 'startDate', 'endDate']);
  doSplitAction = this.posts('fund/split/do-action', ['fundIds', 'date', 'actionName', 'source']);

  upsertSplitList<T = unknown>(splits: object[]) {
    return this.client.put<T>('fund/split/upsert-list', splits);
  }

  /**
   * Read with get, while the sources of shares, dividends and splits are read with post.
   */
  getSummaryFeesRateEditableDataSources<T = unknown>() {
    return this.client.get<T>('fund/summary-fees-rate/editable-data-sources');
  }

  getSummaryFeesRateActions<T = unknown>(source: string) {
    return this.client.post<T>(`fund/summary-fees-rate/actions/${segment(source)}`);
  }

  doSummaryFeesRateAction = this.posts('fund/summary-fees-rate/do-action', ['fundIds', 'date', 'actionName', 'source']);

  /**
   * The list is wrapped under fundSummaryList, and an update goes out as a post here.
   */
  updateFundSummary<T = unknown>(fundSummaryList: object[]) {
    return this.client.post<T>('fund/summary-fees-rate/update', { fundSummaryList });
  }

  getShareholdingsSources<T = unknown>() {
    return this.client.get<T>('fund/shareholdings/sources');
  }

  getShareholdingsActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('fund/shareholdings/actions', { areaCode, source });
  }

  /**
   * Acts on a single stockId, where the actions for shares, dividends, splits and summary fees
   * take a fundIds list.
   */
  doShareholdingsAction = this.posts('fund/shareholdings/do-action', ['actionName', 'stockId', 'date', 'source']);

  /**
   * Identifies the holding by stockId; createBondHoldings names stockCode and stockName in its
   * place.
   */
  createShareholdings = this.posts('fund/shareholdings/create', [
    'fundId',
    'stockId',
    'date',
    'source',
    'holdings',
    'marketCap',
    'netValueRatio',
  ]);

  updateShareholdings<T = unknown>(shareholdings: object[]) {
    return this.client.put<T>('fund/shareholdings', { shareholdings });
  }

  /**
   * The ids travel in a post body, so one request covers the full list. The parameter name is also
   * the body key, which means that renaming _ids would change what is sent. An empty list is sent
   * as it is.
   */
  deleteShareholdings<T = unknown>(_ids: Id[]) {
    return this.client.post<T>('fund/shareholdings/delete', { _ids });
  }

  /**
   * Here source comes before date, while deleteBondHoldingsByDate takes date before source; mind
   * the order when turning one call into the other.
   */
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

  doBondHoldingsAction = this.posts('fund/bond-holdings/do-action', ['actionName', 'stockId', 'date', 'source']);

  createBondHoldings = this.posts('fund/bond-holdings/create', [
    'fundId',
    'stockCode',
    'stockName',
    'date',
    'source',
    'holdings',
    'marketCap',
    'netValueRatio',
  ]);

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

  /**
   * Takes a stockIds list and a type, unlike doShareholdingsAction and doBondHoldingsAction with
   * their single stockId.
   */
  doFsContentAction = this.posts('fund/fs-content/do-action', ['actionName', 'stockIds', 'date', 'type', 'source']);

  /**
   * The content object is used as the body without picking, so whatever keys it has are passed on.
   * updateFsContent instead wraps a list under docs.
   */
  createFsContent<T = unknown>(content: object) {
    return this.client.post<T>('fund/fs-content/create', content);
  }

  updateFsContent<T = unknown>(docs: object[]) {
    return this.client.put<T>('fund/fs-content', { docs });
  }

  /**
   * The body key is ids here, not _ids as in the deletes for shareholdings and bond holdings.
   */
  deleteFsContent<T = unknown>(ids: Id[]) {
    return this.client.post<T>('fund/fs-content/delete', { ids });
  }
}
