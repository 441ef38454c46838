import { pick } from 'es-toolkit';

import { createCancelToken } from '../ApiBase';
import type { Cancellable, Fields } from '../requestFields';
import type { Paging } from '../types';
import { CompanyDisclosureApi } from './CompanyDisclosureApi';

/** One filter for every kind of holder; a list sends what it knows of it. */
type HoldersFilter = Fields<'stockIds' | 'fundTypeFlag' | 'startDate' | 'endDate' | 'holdingsType'>;

export class CompanyShareholdersApi extends CompanyDisclosureApi {
  getCapitalStructureList<T = unknown>(
    filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'periodId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/capital-structure/list', {
      ...pick(filter, ['stockIds', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      periodId: filter.periodId,
    });
  }

  getActualController = this.posts('company/actual-controller', ['stockIds', 'startDate', 'endDate']);
  getPledgeList = this.posts('company/pledge/list', ['stockIds', 'startDate', 'endDate']);

  getPledgeDetailList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>, paging: Paging = {}) {
    return this.client.post<T>('company/pledge-detail/list', {
      stockId: filter.stockId,
      ...pick(paging, ['sortName', 'sortOrder']),
      ...pick(filter, ['startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getEquityFreezingList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>, paging: Paging = {}) {
    return this.client.post<T>('company/equity-freezing/list', {
      stockId: filter.stockId,
      ...pick(paging, ['sortName', 'sortOrder']),
      ...pick(filter, ['startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getMajorityShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/majority', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getNolimitShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/nolimit', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getFundShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>(
      'company/shareholders/fund',
      pick(filter, ['stockIds', 'fundTypeFlag', 'startDate', 'endDate', 'holdingsType']),
    );
  }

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

  getFundNolimitShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/fund-nolimit', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getInstitutionShareholdersList<T = unknown>(filter: HoldersFilter) {
    return this.client.post<T>('company/shareholders/institution', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getLatestShareholdersList<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate' | 'type'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/shareholders/latest', {
      ...pick(filter, ['stockId', 'startDate', 'endDate', 'type']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getShareholdersNumList = this.posts('company/shareholders-num/list', ['stockIds', 'startDate', 'endDate']);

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

  getShareholdersEquityChangeList<T = unknown>(
    filter: Fields<
      'groupIds' | 'market' | 'stockId' | 'startDate' | 'endDate' | 'type' | 'reasonCodes' | 'name' | 'excludeDuplicate'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/shareholders-equity-change/list', {
      ...pick(filter, ['groupIds', 'market', 'stockId', 'startDate', 'endDate', 'type', 'reasonCodes', 'name']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      excludeDuplicate: filter.excludeDuplicate,
    });
  }

  getShareholderNames = this.posts('company/shareholders-equity-change/shareholder-names', [
    'stockId',
    'shareholdersType',
    'startDate',
    'endDate',
    'reasonCodes',
  ]);

  getMajorShareholdersEquityChangeList<T = unknown>(
    filter: Fields<
      | 'stockId'
      | 'market'
      | 'startDate'
      | 'endDate'
      | 'groupIds'
      | 'shareChangeType'
      | 'shareholderName'
      | 'type'
      | 'reasonCodes'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/shareholders-equity-change/major-list', {
      ...pick(filter, ['stockId', 'market', 'startDate', 'endDate', 'groupIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['shareChangeType', 'shareholderName', 'type', 'reasonCodes']),
    });
  }

  getMajorShareholdersEquityChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('company/shareholders-equity-change/monthly-aggregation-info-list', {
      ...pick(filter, ['market', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getExecutiveSharesChangeList<T = unknown>(
    filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'shareChangeType' | 'market' | 'groupIds'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/executive-shares-change/list', {
      ...pick(filter, ['stockIds', 'startDate', 'endDate', 'shareChangeType', 'market', 'groupIds']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getExecutiveSharesChangeMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('company/executive-shares-change/monthly-aggregation-info-list', {
      ...pick(filter, ['market', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getSeniorExecutiveList<T = unknown>(filter: Fields<'stockId' | 'name' | 'inJob'>, paging: Paging = {}) {
    return this.client.post<T>('company/senior-executive/list', {
      ...pick(filter, ['stockId', 'name', 'inJob']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

  getHkSeniorExecutiveList<T = unknown>(filter: Fields<'stockId' | 'type'>, paging: Paging = {}) {
    return this.client.post<T>('company/senior-executive/h/list', {
      ...pick(filter, ['stockId', 'type']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getDirectorsList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('company/directors/list', { stockIds });
  }
}
