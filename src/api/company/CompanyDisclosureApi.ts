import { pick } from 'es-toolkit';

import { segment } from '../ApiBase';
import type { Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { CompanyMetricsApi } from './CompanyMetricsApi';

export class CompanyDisclosureApi extends CompanyMetricsApi {
  getAnnouncementList<T = unknown>(
    filter: Fields<
      'type' | 'stockIds' | 'market' | 'groupIds' | 'selectedIndustryIds' | 'searchKey' | 'industryFilter'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/announcements/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['type', 'stockIds', 'market', 'groupIds', 'selectedIndustryIds', 'searchKey', 'industryFilter']),
    });
  }

  getSupervisionMeasuresList<T = unknown>(
    filter: Fields<'stockId' | 'types' | 'market' | 'groupIds'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/supervision-measures/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['stockId', 'types', 'market', 'groupIds']),
    });
  }

  getSupervisionInquiryList<T = unknown>(
    filter: Fields<'stockId' | 'types' | 'market' | 'groupIds'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/supervision-inquiry/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['stockId', 'types', 'market', 'groupIds']),
    });
  }

  getStockShareholdersInteractionList<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'stockIds' | 'searchKey'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/shareholders-interaction', {
      ...pick(filter, ['groupIds', 'market', 'stockIds', 'searchKey']),
      ...pick(paging, ['pageSize', 'pageIndex']),
    });
  }

  getStockShareholdersInteraction<T = unknown>(id: Id) {
    return this.client.get<T>(`company/shareholders-interaction/${segment(id)}`);
  }

  getInteractionUid<T = unknown>(filter: Fields<'name' | 'exchange'>) {
    return this.client.post<T>('company/shareholders-interaction/uid', pick(filter, ['name', 'exchange']));
  }

  getStockProfile<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/profile', { stockId });
  }

  getStockRepurchaseList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'areaCode'>) {
    return this.client.post<T>(
      'company/repurchase/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'areaCode']),
    );
  }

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

  getRestrictedSharesLiftedStatisticsList<T = unknown>(filter: Fields<'market' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/restricted-shares-lifted-statistics',
      pick(filter, ['market', 'startDate', 'endDate']),
    );
  }

  getAggregatedShortSellingList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/short-selling/aggregated-list',
      pick(filter, ['stockIds', 'startDate', 'endDate']),
    );
  }

  getTradingShortSellingList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/short-selling/trading-list',
      pick(filter, ['stockIds', 'startDate', 'endDate']),
    );
  }

  getShortSellingAggregationInfoList<T = unknown>(filter: Fields<'market' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/short-selling/aggregated-info-list',
      pick(filter, ['market', 'startDate', 'endDate']),
    );
  }

  getEmployeeList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>('company/employee/list', pick(filter, ['stockId', 'startDate', 'endDate', 'source']));
  }

  getEmployeePdfList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/employee/pdf-list', pick(filter, ['stockId', 'startDate', 'endDate']));
  }

  getEmployeeDataColumnsData<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/employee/columns-data', pick(filter, ['stockId', 'startDate', 'endDate']));
  }

  getEmployeeTitleList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/employee/title-list', pick(filter, ['stockId', 'startDate', 'endDate']));
  }

  getOperatingDataColumnsData<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'granularity'>) {
    return this.client.post<T>(
      'company/operating-data/columns-data',
      pick(filter, ['stockId', 'startDate', 'endDate', 'granularity']),
    );
  }

  getOperatingDataTitleList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/operating-data/title-list', pick(filter, ['stockId', 'startDate', 'endDate']));
  }

  getOperationRevenueConstitutionList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'periodId'>) {
    return this.client.post<T>(
      'company/operation-revenue-constitution/list',
      pick(filter, ['stockId', 'startDate', 'endDate', 'periodId']),
    );
  }

  getAllOperationRevenueConstitutionList<T = unknown>({ stockId }: Fields<'stockId'>) {
    return this.client.post<T>('company/operation-revenue-constitution/all-list', { stockId });
  }

  getOperaionRevenueConstitutionTitleList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/operation-revenue-constitution/title-list',
      pick(filter, ['stockId', 'startDate', 'endDate']),
    );
  }

  getOperaionRevenueConstitutionColumnsData<T = unknown>(
    filter: Fields<'stockId' | 'startDate' | 'endDate' | 'granularity' | 'periodId'>,
  ) {
    return this.client.post<T>(
      'company/operation-revenue-constitution/columns-data',
      pick(filter, ['stockId', 'startDate', 'endDate', 'granularity', 'periodId']),
    );
  }

  getMajorCustomersAndSuppliersList<T = unknown>(
    filter: Fields<'stockIds' | 'type' | 'startDate' | 'endDate' | 'granularity' | 'source' | 'isAdmin'>,
  ) {
    return this.client.post<T>(
      'company/major-customers-and-suppliers/list',
      pick(filter, ['stockIds', 'type', 'startDate', 'endDate', 'granularity', 'source', 'isAdmin']),
    );
  }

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
