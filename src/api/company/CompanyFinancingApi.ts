/*
 * Ties a set of 'company/' request paths to callable members, on top of those inherited from
 * CompanyShareholdersApi. Most members are fields filled while an instance is constructed: each
 * hands a path and its request field names to the inherited posts or lists. The margin trading
 * member is a method that builds its own body and posts it through the inherited client. No state
 * is kept here, and no response is inspected.
 */
import type { DateFlag } from '@/constants';

import type { DateValue, Id } from '../requestFields';
import { CompanyShareholdersApi } from './CompanyShareholdersApi';

/**
 * The members built by posts and lists are instance fields, so a subclass method of the same name
 * would be hidden by the field, and super cannot reach them. Their initializers can use this.posts
 * and this.lists because the base constructor has finished by then.
 */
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
    // An omitted dateFlag is still a key here with the value undefined, which JSON serialization
    // leaves out.
    return this.client.post<T>('company/margin-trading-and-securities-lending/list', {
      stockIds,
      startDate,
      endDate,
      dateFlag,
    });
  }

  /**
   * Each range is two separate names, a min and a max, and nothing here checks that the min is the
   * smaller.
   */
  getTradingAbnormalList = this.lists('company/trading-abnormal/list', [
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
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getBlockDealList = this.lists('company/block-deal/list', [
    'stockId',
    'startDate',
    'endDate',
    'market',
    'groupIds',
    'minDiscountRate',
    'maxDiscountRate',
    'minTradingAmount',
    'maxTradingAmount',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * This request names no periodId, unlike the dividend and split requests below.
   */
  getIndicesInOutInfo = this.posts('company/index/in-out', ['stockIds', 'startDate', 'endDate']);
  getDividendList = this.posts('company/dividends/list', ['stockIds', 'startDate', 'endDate', 'periodId']);
  getSplitList = this.posts('company/splits/list', ['stockIds', 'startDate', 'endDate', 'periodId']);

  /**
   * The stock filter is the plural stockIds here but the singular stockId in the two lists above,
   * so a filter object cannot be shared between them unchanged.
   */
  getIpoList = this.lists('company/ipos/list', [
    'market',
    'groupIds',
    'stockIds',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
    'periodId',
  ]);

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

  getSpoRawList = this.lists('company/spos/raw-list', [
    'market',
    'groupIds',
    'stockIds',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'startDate',
    'endDate',
  ]);

  getSpoPreliminaryList = this.lists('company/spo-preliminary/list', [
    'market',
    'groupIds',
    'stockIds',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'startDate',
    'endDate',
  ]);

  /**
   * Names neither stockIds nor the sort fields, unlike getSpoRawList.
   */
  getAllotmentRawList = this.lists('company/allotments/raw-list', [
    'market',
    'groupIds',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
  ]);

  getAllotmentPreliminaryList = this.lists('company/allotment-preliminary/list', [
    'market',
    'groupIds',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
  ]);
}
