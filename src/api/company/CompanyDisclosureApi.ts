import { pick } from 'es-toolkit';

import { segment } from '../ApiBase';
import type { Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { CompanyMetricsApi } from './CompanyMetricsApi';

export class CompanyDisclosureApi extends CompanyMetricsApi {
  getAnnouncementList = this.lists('company/announcements/list', [
    'pageIndex',
    'pageSize',
    'type',
    'stockIds',
    'market',
    'groupIds',
    'selectedIndustryIds',
    'searchKey',
    'industryFilter',
  ]);

  getSupervisionMeasuresList = this.lists('company/supervision-measures/list', [
    'pageIndex',
    'pageSize',
    'stockId',
    'types',
    'market',
    'groupIds',
  ]);

  getSupervisionInquiryList = this.lists('company/supervision-inquiry/list', [
    'pageIndex',
    'pageSize',
    'stockId',
    'types',
    'market',
    'groupIds',
  ]);

  getStockShareholdersInteractionList = this.lists('company/shareholders-interaction', [
    'groupIds',
    'market',
    'stockIds',
    'searchKey',
    'pageSize',
    'pageIndex',
  ]);

  getStockShareholdersInteraction<T = unknown>(id: Id) {
    return this.client.get<T>(`company/shareholders-interaction/${segment(id)}`);
  }

  getInteractionUid = this.posts('company/shareholders-interaction/uid', ['name', 'exchange']);

  getStockProfile<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/profile', { stockId });
  }

  getStockRepurchaseList = this.posts('company/repurchase/list', ['stockIds', 'startDate', 'endDate', 'areaCode']);

  getRepurchasetMonthlyAggregationInfoList<T = unknown>(
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    { accumulatedByYear }: Fields<'accumulatedByYear'> = {},
  ) {
    return this.client.post<T>('company/repurchase/monthly-aggregation-info-list', {
      ...pick(filter, ['market', 'startDate', 'endDate']),
      accumulatedByYear,
    });
  }

  getRestrictedSharesLiftedList<T = unknown>({ stockId, ...filter }: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/restricted-shares-lifted', {
      stockIds: [stockId],
      ...pick(filter, ['startDate', 'endDate']),
    });
  }

  getRestrictedSharesLiftedStatisticsList = this.posts('company/restricted-shares-lifted-statistics', [
    'market',
    'startDate',
    'endDate',
  ]);

  getAggregatedShortSellingList = this.posts('company/short-selling/aggregated-list', [
    'stockIds',
    'startDate',
    'endDate',
  ]);

  getTradingShortSellingList = this.posts('company/short-selling/trading-list', ['stockIds', 'startDate', 'endDate']);

  getShortSellingAggregationInfoList = this.posts('company/short-selling/aggregated-info-list', [
    'market',
    'startDate',
    'endDate',
  ]);

  getEmployeeList = this.posts('company/employee/list', ['stockId', 'startDate', 'endDate', 'source']);
  getEmployeePdfList = this.posts('company/employee/pdf-list', ['stockId', 'startDate', 'endDate']);
  getEmployeeDataColumnsData = this.posts('company/employee/columns-data', ['stockId', 'startDate', 'endDate']);
  getEmployeeTitleList = this.posts('company/employee/title-list', ['stockId', 'startDate', 'endDate']);

  getOperatingDataColumnsData = this.posts('company/operating-data/columns-data', [
    'stockId',
    'startDate',
    'endDate',
    'granularity',
  ]);

  getOperatingDataTitleList = this.posts('company/operating-data/title-list', ['stockId', 'startDate', 'endDate']);

  getOperationRevenueConstitutionList = this.posts('company/operation-revenue-constitution/list', [
    'stockId',
    'startDate',
    'endDate',
    'periodId',
  ]);

  getAllOperationRevenueConstitutionList<T = unknown>({ stockId }: Fields<'stockId'>) {
    return this.client.post<T>('company/operation-revenue-constitution/all-list', { stockId });
  }

  getOperaionRevenueConstitutionTitleList = this.posts('company/operation-revenue-constitution/title-list', [
    'stockId',
    'startDate',
    'endDate',
  ]);

  getOperaionRevenueConstitutionColumnsData = this.posts('company/operation-revenue-constitution/columns-data', [
    'stockId',
    'startDate',
    'endDate',
    'granularity',
    'periodId',
  ]);

  getMajorCustomersAndSuppliersList = this.posts('company/major-customers-and-suppliers/list', [
    'stockIds',
    'type',
    'startDate',
    'endDate',
    'granularity',
    'source',
    'isAdmin',
  ]);

  getInvestmentProjectPlanList<T = unknown>({ stockId }: Fields<'stockId'>, paging: Paging = {}) {
    return this.client.post<T>('company/investment-project-plan/list', {
      stockId,
      ...pick(paging, ['sortName', 'sortOrder']),
    });
  }

  getMajorIssuesList<T = unknown>(
    { type, ...filter }: Fields<'type' | 'stockId' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>(`company/major-issues/${segment(type)}/list`, {
      ...pick(filter, ['stockId', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }
}
