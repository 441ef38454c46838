import { pick } from 'es-toolkit';

import type { DateFlag } from '@/constants';

import type { DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { CompanyShareholdersApi } from './CompanyShareholdersApi';

export class CompanyFinancingApi extends CompanyShareholdersApi {
  getMutualMarketInfo = this.posts('company/mutual-market', ['mutualMarketType', 'stockIds']);

  getMutualMarketList = this.posts('company/mutual-market/list', [
    'mutualMarketType',
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getMutualMarketInfluenceList = this.posts('company/mutual-market/influence-list', [
    'mutualMarketType',
    'stockIds',
    'startDate',
    'endDate',
  ]);

  getMarginTradingAndSecuritiesLendingList<T = unknown>(
    stockIds: Id[],
    startDate: DateValue,
    endDate: DateValue,
    dateFlag?: DateFlag,
  ) {
    return this.client.post<T>('company/margin-trading-and-securities-lending/list', {
      stockIds,
      startDate,
      endDate,
      dateFlag,
    });
  }

  getTradingAbnormalList<T = unknown>(
    filter: Fields<
      | 'stockId'
      | 'startDate'
      | 'endDate'
      | 'market'
      | 'groupIds'
      | 'minInstitutionBuyCount'
      | 'maxInstitutionBuyCount'
      | 'minInstitutionSellCount'
      | 'maxInstitutionSellCount'
      | 'minTotalNetPurchaseAmount'
      | 'maxTotalNetPurchaseAmount'
      | 'minInstitutionNetPurchaseAmount'
      | 'maxInstitutionNetPurchaseAmount'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/trading-abnormal/list', {
      ...pick(filter, [
        'stockId',
        'startDate',
        'endDate',
        'market',
        'groupIds',
        'minInstitutionBuyCount',
        'maxInstitutionBuyCount',
        'minInstitutionSellCount',
        'maxInstitutionSellCount',
        'minTotalNetPurchaseAmount',
        'maxTotalNetPurchaseAmount',
        'minInstitutionNetPurchaseAmount',
        'maxInstitutionNetPurchaseAmount',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getBlockDealList<T = unknown>(
    filter: Fields<
      | 'stockId'
      | 'startDate'
      | 'endDate'
      | 'market'
      | 'groupIds'
      | 'minDiscountRate'
      | 'maxDiscountRate'
      | 'minTradingAmount'
      | 'maxTradingAmount'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/block-deal/list', {
      ...pick(filter, [
        'stockId',
        'startDate',
        'endDate',
        'market',
        'groupIds',
        'minDiscountRate',
        'maxDiscountRate',
        'minTradingAmount',
        'maxTradingAmount',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getIndicesInOutInfo = this.posts('company/index/in-out', ['stockIds', 'startDate', 'endDate']);
  getDividendList = this.posts('company/dividends/list', ['stockIds', 'startDate', 'endDate', 'periodId']);
  getSplitList = this.posts('company/splits/list', ['stockIds', 'startDate', 'endDate', 'periodId']);

  getIpoList<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'stockIds' | 'startDate' | 'endDate' | 'periodId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/ipos/list', {
      ...pick(filter, ['market', 'groupIds', 'stockIds']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate', 'periodId']),
    });
  }

  getSpoList = this.posts('company/spos/list', ['stockIds', 'startDate', 'endDate', 'periodId']);
  getAllotmentList = this.posts('company/allotments/list', ['stockIds', 'startDate', 'endDate', 'periodId']);

  getIpoMonthlyAggregationInfoList = this.posts('company/ipos/monthly-aggregation-info-list', [
    'market',
    'startDate',
    'endDate',
  ]);

  getSpoMonthlyAggregationInfoList = this.posts('company/spos/monthly-aggregation-info-list', [
    'market',
    'startDate',
    'endDate',
  ]);

  getAllotmentMonthlyAggregationInfoList = this.posts('company/allotments/monthly-aggregation-info-list', [
    'market',
    'startDate',
    'endDate',
  ]);

  getSpoRawList<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'stockIds' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/spos/raw-list', {
      ...pick(filter, ['market', 'groupIds', 'stockIds']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      ...pick(filter, ['startDate', 'endDate']),
    });
  }

  getSpoPreliminaryList<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'stockIds' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/spo-preliminary/list', {
      ...pick(filter, ['market', 'groupIds', 'stockIds']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      ...pick(filter, ['startDate', 'endDate']),
    });
  }

  getAllotmentRawList<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/allotments/raw-list', {
      ...pick(filter, ['market', 'groupIds']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate']),
    });
  }

  getAllotmentPreliminaryList<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/allotment-preliminary/list', {
      ...pick(filter, ['market', 'groupIds']),
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate']),
    });
  }
}
