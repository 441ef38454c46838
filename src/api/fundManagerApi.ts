/*
 * Asks for data about fund managers, such as employments, net values, holdings and profit ratios,
 * and runs their screener. Requests with several fields are declared as instance fields by path
 * and field names; those with one field or none are written out as methods. Callers share one
 * exported instance, which keeps nothing between calls.
 */
import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class FundManagerApi extends ApiBase {
  getFollowedList = this.posts('fund-manager/followed/list', [
    'groupIds',
    'userId',
    'customStartDate',
    'customEndDate',
  ]);

  getEmploymentList = this.posts('fund-manager/employments/list', ['managerIds', 'indexIds']);

  getShareholdingsWithIndustryId = this.posts('fund-manager/shareholdings/shareholdings-with-industry-id', [
    'industryId',
    'stockId',
    'date',
    'fundSecondLevel',
  ]);

  getFundHistoryEmploymentList = this.posts('fund-manager/employments/fund-history', ['fundIds', 'indexIds']);

  getFundCurrentEmploymentList<T = unknown>({ fundIds }: Fields<'fundIds'>) {
    return this.client.post<T>('fund-manager/employments/fund-current', { fundIds });
  }

  getProfitRatioList = this.lists('fund-manager/hot-metrics/profit-ratio-list', [
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'managerType',
    'fundCompanyId',
  ]);

  getManagementExperienceDistribution<T = unknown>() {
    return this.client.get<T>('fund-manager/hot-metrics/management-experience-distribution');
  }

  getDrawdownList = this.posts('fund-manager/net-values/drawdown-list', [
    'stockIds',
    'startDate',
    'endDate',
    'granularity',
  ]);

  getNetValueList = this.posts('fund-manager/net-values/list', ['indexId', 'managerIds', 'startDate', 'endDate']);

  /**
   * Has no indexId, which getNetValueList takes, and adds dateFlag and targetDates.
   */
  getNetValueListWithDateFlag = this.posts('fund-manager/net-values/list-with-date-flag', [
    'managerIds',
    'startDate',
    'endDate',
    'dateFlag',
    'targetDates',
  ]);

  /**
   * Takes a managerIds list, while getShareholdingsList takes one managerId, so the same filter
   * object does not fit both.
   */
  getShareholdingsDates<T = unknown>({ managerIds }: Fields<'managerIds'>) {
    return this.client.post<T>('fund-manager/shareholdings/dates', { managerIds });
  }

  getShareholdingsList = this.posts('fund-manager/shareholdings/list', [
    'managerId',
    'startDate',
    'endDate',
    'aggregationType',
    'aggregationMarket',
    'holdingsType',
    'fundSecondLevel',
  ]);

  screener = this.lists('fund-manager/screener', [
    'areaCode',
    'ranges',
    'filterList',
    'customFilterList',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Takes the filter lists of screener together with stockIds and groupIds, and has no ranges,
   * sorting or paging.
   */
  screenerTest = this.posts('fund-manager/screener/test', [
    'areaCode',
    'stockIds',
    'groupIds',
    'filterList',
    'customFilterList',
  ]);
}

export const fundManagerApi = new FundManagerApi();
