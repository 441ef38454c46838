import { pick } from 'es-toolkit';

import type { DateFlag } from '@/constants';

import type { DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';
import { CompanyShareholdersApi } from './CompanyShareholdersApi';

export class CompanyFinancingApi extends CompanyShareholdersApi {
  getMutualMarketInfo<T = unknown>(filter: Fields<'mutualMarketType' | 'stockIds'>) {
    return this.client.post<T>('company/mutual-market', pick(filter, ['mutualMarketType', 'stockIds']));
  }

  getMutualMarketList<T = unknown>(
    filter: Fields<'mutualMarketType' | 'stockIds' | 'startDate' | 'endDate' | 'dateFlag'>,
  ) {
    return this.client.post<T>(
      'company/mutual-market/list',
      pick(filter, ['mutualMarketType', 'stockIds', 'startDate', 'endDate', 'dateFlag']),
    );
  }

  getMutualMarketInfluenceList<T = unknown>(filter: Fields<'mutualMarketType' | 'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/mutual-market/influence-list',
      pick(filter, ['mutualMarketType', 'stockIds', 'startDate', 'endDate']),
    );
  }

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

  getIndicesInOutInfo<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('company/index/in-out', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getDividendList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'periodId'>) {
    return this.client.post<T>(
      'company/dividends/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'periodId']),
    );
  }

  getSplitList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'periodId'>) {
    return this.client.post<T>('company/splits/list', pick(filter, ['stockIds', 'startDate', 'endDate', 'periodId']));
  }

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

  getSpoList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'periodId'>) {
    return this.client.post<T>('company/spos/list', pick(filter, ['stockIds', 'startDate', 'endDate', 'periodId']));
  }

  getAllotmentList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'periodId'>) {
    return this.client.post<T>(
      'company/allotments/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'periodId']),
    );
  }

  getIpoMonthlyAggregationInfoList<T = unknown>(filter: Fields<'market' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/ipos/monthly-aggregation-info-list',
      pick(filter, ['market', 'startDate', 'endDate']),
    );
  }

  getSpoMonthlyAggregationInfoList<T = unknown>(filter: Fields<'market' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/spos/monthly-aggregation-info-list',
      pick(filter, ['market', 'startDate', 'endDate']),
    );
  }

  getAllotmentMonthlyAggregationInfoList<T = unknown>(filter: Fields<'market' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'company/allotments/monthly-aggregation-info-list',
      pick(filter, ['market', 'startDate', 'endDate']),
    );
  }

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
