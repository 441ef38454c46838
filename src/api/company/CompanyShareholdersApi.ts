/*
 * Covers requests about who holds a company's shares and how those holdings change, on top of what
 * CompanyDisclosureApi provides. Plain requests are fields made by the inherited posts or lists
 * from a path and field names. The others are methods that shape the body themselves, mostly with
 * pick, and send it through the inherited client. Callers name the response type through T, which
 * is a compile-time claim: no code here checks the data against it.
 */
import { pick } from 'es-toolkit';

import { createCancelToken } from '../ApiBase';
import type { Cancellable, Fields } from '../requestFields';
import type { Paging } from '../types';
import { CompanyDisclosureApi } from './CompanyDisclosureApi';

/** One filter for every kind of holder; a list sends what it knows of it. */
type HoldersFilter = Fields<'stockIds' | 'fundTypeFlag' | 'startDate' | 'endDate' | 'holdingsType'>;

/**
 * CompanyFinancingApi extends this class, so a member renamed or removed here disappears there
 * too. Fields such as getPledgeList are created anew for each instance, while methods such as
 * getDirectorsList sit on the prototype.
 */
export class CompanyShareholdersApi extends CompanyDisclosureApi {
  getCapitalStructureList = this.lists('company/capital-structure/list', [
    'stockIds',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
    'periodId',
  ]);

  getActualController = this.posts('company/actual-controller', ['stockIds', 'startDate', 'endDate']);
  getPledgeList = this.posts('company/pledge/list', ['stockIds', 'startDate', 'endDate']);

  /**
   * The pledge and freezing detail lists take one stockId with sorting and paging, whereas
   * getPledgeList takes several stockIds and neither of those.
   */
  getPledgeDetailList = this.lists('company/pledge-detail/list', [
    'stockId',
    'sortName',
    'sortOrder',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  getEquityFreezingList = this.lists('company/equity-freezing/list', [
    'stockId',
    'sortName',
    'sortOrder',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * The shared filter type also admits fundTypeFlag and holdingsType, so pick has to drop them: a
   * filter with stockIds, startDate and fundTypeFlag goes out as stockIds and startDate.
   */
  getMajorityShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/majority', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getNolimitShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/nolimit', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  /**
   * Of the holder requests that share HoldersFilter, this one alone forwards holdingsType.
   */
  getFundShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>(
      'company/shareholders/fund',
      pick(filter, ['stockIds', 'fundTypeFlag', 'startDate', 'endDate', 'holdingsType']),
    );
  }

  /**
   * Forwards fundTypeFlag but drops holdingsType, so setting the latter has no effect on this
   * request.
   */
  getFundCollectionShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>(
      'company/shareholders/fund-collection',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'fundTypeFlag']),
    );
  }

  getFundManagerShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>(
      'company/shareholders/fund-manager',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'fundTypeFlag']),
    );
  }

  /**
   * Although it concerns funds, this request forwards neither fundTypeFlag nor holdingsType.
   */
  getFundNolimitShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/fund-nolimit', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getInstitutionShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/institution', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getLatestShareholdersList = this.lists('company/shareholders/latest', [
    'stockId',
    'startDate',
    'endDate',
    'type',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getShareholdersNumList = this.posts('company/shareholders-num/list', ['stockIds', 'startDate', 'endDate']);

  /**
   * The options object is required, since its cancelTokenInvoker is destructured without a
   * default. The token made from it travels in the request options and not in the body.
   */
  searchShareholders<T = unknown>(
    filter: Fields<'keys' | 'startDate' | 'endDate' | 'stockBourseType' | 'selectedStockIds' | 'aggregationType'>,
    { cancelTokenInvoker }: Cancellable,
  ) {
    return this.client.post<T>(
      'company/shareholders-search/search',
      pick(filter, ['keys', 'startDate', 'endDate', 'stockBourseType', 'selectedStockIds', 'aggregationType']),
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * With paging left out, pick returns an empty object and the body holds stockIds alone. The
   * picked names do not include stockIds, so paging can never overwrite it.
   */
  getIntermediaryLastestShareholdingList<T = unknown>({ stockIds }: Fields<'stockIds'>, paging: Paging = {}) {
    return this.client.post<T>('company/intermediary/shareholdings/latest', {
      stockIds,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getIntermediaryHistoryShareholdingList = this.posts('company/intermediary/shareholdings/history', [
    'stockIds',
    'intermediaryId',
    'startDate',
    'endDate',
  ]);

  getShareholdersEquityChangeList = this.lists('company/shareholders-equity-change/list', [
    'groupIds',
    'market',
    'stockId',
    'startDate',
    'endDate',
    'type',
    'reasonCodes',
    'name',
    'pageIndex',
    'pageSize',
    'excludeDuplicate',
  ]);

  /**
   * The holder kind is called shareholdersType in this request but type in the two lists around
   * it.
   */
  getShareholderNames = this.posts('company/shareholders-equity-change/shareholder-names', [
    'stockId',
    'shareholdersType',
    'startDate',
    'endDate',
    'reasonCodes',
  ]);

  /**
   * The holder is filtered by shareholderName here, while getShareholdersEquityChangeList calls
   * that field name.
   */
  getMajorShareholdersEquityChangeList = this.lists('company/shareholders-equity-change/major-list', [
    'stockId',
    'market',
    'startDate',
    'endDate',
    'groupIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'shareChangeType',
    'shareholderName',
    'type',
    'reasonCodes',
  ]);

  /**
   * The second argument may be omitted: its default is an empty object, so accumulatedByYear
   * becomes undefined.
   */
  getMajorShareholdersEquityChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    // accumulatedByYear is set from its own argument; one placed in the filter by mistake is
    // dropped by pick.
    return this.client.post<T>('company/shareholders-equity-change/monthly-aggregation-info-list', {
      ...pick(filter, ['market', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getExecutiveSharesChangeList = this.lists('company/executive-shares-change/list', [
    'stockIds',
    'startDate',
    'endDate',
    'shareChangeType',
    'market',
    'groupIds',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Has the same arguments and body as the equity change aggregation above and differs in its
   * path, so a change to one usually concerns both.
   */
  getExecutiveSharesChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('company/executive-shares-change/monthly-aggregation-info-list', {
      ...pick(filter, ['market', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getSeniorExecutiveList = this.lists('company/senior-executive/list', [
    'stockId',
    'name',
    'inJob',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  /**
   * Accepts type but no name, inJob or sort fields, so filters for getSeniorExecutiveList do not
   * carry over.
   */
  getHkSeniorExecutiveList = this.lists('company/senior-executive/h/list', [
    'stockId',
    'type',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Takes an object for the sake of a common call style, yet reads stockIds alone and sends
   * nothing else from it.
   */
  getDirectorsList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('company/directors/list', { stockIds });
  }
}
