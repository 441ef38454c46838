import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';
import type { Paging } from './types';

export class FundManagerApi extends ApiBase {
  getFollowedList<T = unknown>(filter: Fields<'groupIds' | 'userId' | 'customStartDate' | 'customEndDate'>) {
    return this.client.post<T>(
      'fund-manager/followed/list',
      pick(filter, ['groupIds', 'userId', 'customStartDate', 'customEndDate']),
    );
  }

  getEmploymentList<T = unknown>(filter: Fields<'managerIds' | 'indexIds'>) {
    return this.client.post<T>('fund-manager/employments/list', pick(filter, ['managerIds', 'indexIds']));
  }

  getShareholdingsWithIndustryId<T = unknown>(filter: Fields<'industryId' | 'stockId' | 'date' | 'fundSecondLevel'>) {
    return this.client.post<T>(
      'fund-manager/shareholdings/shareholdings-with-industry-id',
      pick(filter, ['industryId', 'stockId', 'date', 'fundSecondLevel']),
    );
  }

  getFundHistoryEmploymentList<T = unknown>(filter: Fields<'fundIds' | 'indexIds'>) {
    return this.client.post<T>('fund-manager/employments/fund-history', pick(filter, ['fundIds', 'indexIds']));
  }

  getFundCurrentEmploymentList<T = unknown>({ fundIds }: Fields<'fundIds'>) {
    return this.client.post<T>('fund-manager/employments/fund-current', { fundIds });
  }

  getProfitRatioList<T = unknown>(filter: Fields<'managerType' | 'fundCompanyId'>, paging: Paging = {}) {
    return this.client.post<T>('fund-manager/hot-metrics/profit-ratio-list', {
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      ...pick(filter, ['managerType', 'fundCompanyId']),
    });
  }

  getManagementExperienceDistribution<T = unknown>() {
    return this.client.get<T>('fund-manager/hot-metrics/management-experience-distribution');
  }

  getDrawdownList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'granularity'>) {
    return this.client.post<T>(
      'fund-manager/net-values/drawdown-list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'granularity']),
    );
  }

  getNetValueList<T = unknown>(filter: Fields<'indexId' | 'managerIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'fund-manager/net-values/list',
      pick(filter, ['indexId', 'managerIds', 'startDate', 'endDate']),
    );
  }

  getNetValueListWithDateFlag<T = unknown>(
    filter: Fields<'managerIds' | 'startDate' | 'endDate' | 'dateFlag' | 'targetDates'>,
  ) {
    return this.client.post<T>(
      'fund-manager/net-values/list-with-date-flag',
      pick(filter, ['managerIds', 'startDate', 'endDate', 'dateFlag', 'targetDates']),
    );
  }

  getShareholdingsDates<T = unknown>({ managerIds }: Fields<'managerIds'>) {
    return this.client.post<T>('fund-manager/shareholdings/dates', { managerIds });
  }

  getShareholdingsList<T = unknown>(
    filter: Fields<
      | 'managerId'
      | 'startDate'
      | 'endDate'
      | 'aggregationType'
      | 'aggregationMarket'
      | 'holdingsType'
      | 'fundSecondLevel'
    >,
  ) {
    return this.client.post<T>(
      'fund-manager/shareholdings/list',
      pick(filter, [
        'managerId',
        'startDate',
        'endDate',
        'aggregationType',
        'aggregationMarket',
        'holdingsType',
        'fundSecondLevel',
      ]),
    );
  }

  screener<T = unknown>(
    filter: Fields<'areaCode' | 'ranges' | 'filterList' | 'customFilterList'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('fund-manager/screener', {
      ...pick(filter, ['areaCode', 'ranges', 'filterList', 'customFilterList']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  screenerTest<T = unknown>(filter: Fields<'areaCode' | 'stockIds' | 'groupIds' | 'filterList' | 'customFilterList'>) {
    return this.client.post<T>(
      'fund-manager/screener/test',
      pick(filter, ['areaCode', 'stockIds', 'groupIds', 'filterList', 'customFilterList']),
    );
  }
}

export const fundManagerApi = new FundManagerApi();
