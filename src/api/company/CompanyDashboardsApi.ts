import { pick } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Fields } from '../requestFields';
import type { Paging } from '../types';
import { CompanyFinancingApi } from './CompanyFinancingApi';

export class CompanyDashboardsApi extends CompanyFinancingApi {
  getMutualMarketDashboard<T = unknown>(
    filter: Fields<'mutualMarketType' | 'priceMetricsNames' | 'selectedIndexId' | 'selectedIndustryId' | 'groupIds'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/mutual-market-dashboard', {
      ...pick(filter, ['mutualMarketType', 'priceMetricsNames']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['selectedIndexId', 'selectedIndustryId', 'groupIds']),
    });
  }

  getReitsDashboard<T = unknown>(filter: Fields<'market' | 'priceMetricsNames'>, paging: Paging) {
    return this.client.post<T>('company/hot-metrics/reits-dashboard', {
      market: filter.market,
      ...pick(paging, ['pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getSameSharesDashboard<T = unknown>(
    filter: Fields<'sameSharesType' | 'groupIds' | 'selectedIndustryId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/same-shares-dashboard', {
      ...pick(filter, ['sameSharesType', 'groupIds']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      selectedIndustryId: filter.selectedIndustryId,
    });
  }

  getAggregatedShortSellingDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/short-selling-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getMarginTradingAndSecuritiesLendingDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'selectedIndexId' | 'selectedIndustryId' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/margin-trading-and-securities-lending-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['selectedIndexId', 'selectedIndustryId', 'priceMetricsNames']),
    });
  }

  getExecutiveSharesChangeDashboard<T = unknown>(
    filter: Fields<
      'groupIds' | 'market' | 'selectedIndexId' | 'selectedIndustryId' | 'startDate' | 'endDate' | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/executive-shares-change-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'selectedIndexId', 'selectedIndustryId']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate', 'priceMetricsNames']),
    });
  }

  getDirectorEquityChangeDashboard<T = unknown>(
    filter: Fields<
      'groupIds' | 'market' | 'selectedIndexId' | 'selectedIndustryId' | 'startDate' | 'endDate' | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/director-equity-change-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'selectedIndexId', 'selectedIndustryId']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate', 'priceMetricsNames']),
    });
  }

  getMajorShareholdersEquityChangeDashboard<T = unknown>(
    filter: Fields<
      'groupIds' | 'market' | 'selectedIndexId' | 'selectedIndustryId' | 'startDate' | 'endDate' | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/shareholders-shares-change-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'selectedIndexId', 'selectedIndustryId']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate', 'priceMetricsNames']),
    });
  }

  getShareholdersNumRecentlyChangeDashboard<T = unknown>(
    filter: Fields<
      | 'groupIds'
      | 'market'
      | 'priceMetricsNames'
      | 'industryFilter'
      | 'startDate'
      | 'endDate'
      | 'maxShareholdersNum'
      | 'minShareholdersNum'
      | 'stockBourseType'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/shareholders-num-recently-change-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'priceMetricsNames']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, [
        'industryFilter',
        'startDate',
        'endDate',
        'maxShareholdersNum',
        'minShareholdersNum',
        'stockBourseType',
      ]),
    });
  }

  getShareholdersNumQuarterlyChangeDashboard<T = unknown>(
    filter: Fields<
      | 'groupIds'
      | 'market'
      | 'priceMetricsNames'
      | 'industryFilter'
      | 'stockBourseType'
      | 'minShareholdersNum'
      | 'maxShareholdersNum'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/shareholders-num-quarterly-change-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'priceMetricsNames']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['industryFilter', 'stockBourseType', 'minShareholdersNum', 'maxShareholdersNum']),
    });
  }

  getPledgeDashboard<T = unknown>(filter: Fields<'groupIds' | 'market' | 'priceMetricsNames'>, paging: Paging = {}) {
    return this.client.post<T>('company/hot-metrics/pledge-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getTurnoverRateDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/turnover-rate-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'priceMetricsNames']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getVolatilityDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/volatility-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'priceMetricsNames']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getTradingAbnormalDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'startDate' | 'endDate' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/trading-abnormal-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['startDate', 'endDate', 'priceMetricsNames']),
    });
  }

  getRateOfReturnRankDashboard<T = unknown>(
    filter: Fields<
      'groupIds' | 'market' | 'industryFilter' | 'priceMetricsNames' | 'customStartDate' | 'customEndDate'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/rate-of-return-rank-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['industryFilter', 'priceMetricsNames', 'customStartDate', 'customEndDate']),
    });
  }

  getDividendFinancingDashboard<T = unknown>(
    filter: Fields<
      | 'groupIds'
      | 'market'
      | 'selectedIndustryIds'
      | 'minDividend'
      | 'maxDividend'
      | 'minFinancing'
      | 'maxFinancing'
      | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/dividend-financing-dashboard', {
      ...pick(filter, [
        'groupIds',
        'market',
        'selectedIndustryIds',
        'minDividend',
        'maxDividend',
        'minFinancing',
        'maxFinancing',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getNetProfitDividendDashboard<T = unknown>(
    filter: Fields<
      | 'groupIds'
      | 'market'
      | 'selectedIndustryIds'
      | 'minDividend'
      | 'maxDividend'
      | 'minNetProfit'
      | 'maxNetProfit'
      | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/net-profit-dividend-dashboard', {
      ...pick(filter, [
        'groupIds',
        'market',
        'selectedIndustryIds',
        'minDividend',
        'maxDividend',
        'minNetProfit',
        'maxNetProfit',
      ]),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getRepurchaseDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'selectedIndexId' | 'startDate' | 'endDate' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/repurchase-dashboard', {
      ...pick(filter, ['groupIds', 'market', 'selectedIndexId', 'startDate', 'endDate']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getCapitaDashboard<T = unknown>(
    filter: Fields<'market' | 'selectedIndustryIds' | 'groupIds' | 'industryFilter' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/capita-dashboard', {
      ...pick(filter, ['market', 'selectedIndustryIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'industryFilter', 'priceMetricsNames']),
    });
  }

  getRestrictedSharesLiftedDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'market' | 'priceMetricsNames'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/hot-metrics/restricted-shares-lifted-dashboard', {
      ...pick(filter, ['groupIds', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getConversionDashboard<T = unknown>(filter: Fields<'market' | 'groupIds'>, paging: Paging = {}) {
    return this.client.post<T>('company/hot-metrics/conversion-dashboard', {
      market: filter.market,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      groupIds: filter.groupIds,
    });
  }

  getDividendDashboard<T = unknown>(
    filter: Fields<'market' | 'groupIds' | 'metricsIds' | 'industryFilter' | 'fsEndDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/mixed-metrics/dividend-dashboard', {
      ...pick(filter, ['market', 'groupIds', 'metricsIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['industryFilter', 'fsEndDate']),
    });
  }

  getFsUpdateDashboard<T = unknown>(
    filter: Fields<
      | 'market'
      | 'fsEndDate'
      | 'groupIds'
      | 'metricsSettingsGroupId'
      | 'selectedIndustryIds'
      | 'selectedIndexIds'
      | 'industryFilter'
      | 'fsMetricsDataType'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/mixed-metrics/fs-update-dashboard', {
      market: filter.market,
      sortName: paging.sortName,
      fsEndDate: filter.fsEndDate,
      ...pick(paging, ['sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, [
        'groupIds',
        'metricsSettingsGroupId',
        'selectedIndustryIds',
        'selectedIndexIds',
        'industryFilter',
        'fsMetricsDataType',
      ]),
    });
  }

  getSpecialTreatmentDashboard<T = unknown>(
    filter: Fields<'market' | 'metricsSettingsGroupId' | 'fsQuarterDate' | 'industryFilter'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/mixed-metrics/st-dashboard', {
      market: filter.market,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['metricsSettingsGroupId', 'fsQuarterDate', 'industryFilter']),
    });
  }

  getBseSelectionDashboard<T = unknown>(
    filter: Fields<'market' | 'metricsSettingsGroupId' | 'fsQuarterDate' | 'industryFilter'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/mixed-metrics/bse-selection-dashboard', {
      market: filter.market,
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['metricsSettingsGroupId', 'fsQuarterDate', 'industryFilter']),
    });
  }

  getRankStockList<T = unknown>(filter: Fields<'market' | 'groupIds' | 'metricsIds'>, paging: Paging = {}) {
    return this.client.post<T>('company/rank', {
      ...pick(filter, ['market', 'groupIds']),
      ...pick(paging, ['sortName', 'sortOrder']),
      metricsIds: filter.metricsIds,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  getMagicFormulaRankList<T = unknown>(
    filter: Fields<
      | 'market'
      | 'priceMetricsNames'
      | 'selectedIndustryIds'
      | 'date'
      | 'minMarketCap'
      | 'maxMarketCap'
      | 'minEarningsYieldValue'
      | 'maxEarningsYieldValue'
      | 'minRocValue'
      | 'maxRocValue'
      | 'groupIds'
      | 'selectedIndexIds'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/rank/magic-formula', {
      ...pick(filter, ['market', 'priceMetricsNames', 'selectedIndustryIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, [
        'date',
        'minMarketCap',
        'maxMarketCap',
        'minEarningsYieldValue',
        'maxEarningsYieldValue',
        'minRocValue',
        'maxRocValue',
        'groupIds',
        'selectedIndexIds',
      ]),
    });
  }

  getFollowedDashboard<T = unknown>(filter: Fields<'market' | 'groupIds' | 'priceMetricsNames'>, paging: Paging = {}) {
    return this.client.post<T>('company/price-metrics/followed-dashboard', {
      ...pick(filter, ['market', 'groupIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      priceMetricsNames: filter.priceMetricsNames,
    });
  }

  getShareholderStatisticsDashboard<T = unknown>(
    filter: Fields<
      | 'fsEndDate'
      | 'market'
      | 'groupIds'
      | 'industryFilter'
      | 'minTopTenHoldingFundsNumber'
      | 'maxTopTenHoldingFundsNumber'
      | 'minTopTenHoldingFundsChangeNumber'
      | 'maxTopTenHoldingFundsChangeNumber'
      | 'priceMetricsNames'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/shareholders-statistics/dashboard', {
      ...pick(filter, ['fsEndDate', 'market']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, [
        'groupIds',
        'industryFilter',
        'minTopTenHoldingFundsNumber',
        'maxTopTenHoldingFundsNumber',
        'minTopTenHoldingFundsChangeNumber',
        'maxTopTenHoldingFundsChangeNumber',
        'priceMetricsNames',
      ]),
    });
  }

  getPrebookCountsInfoListByDates = this.posts('company/fs-prebook/counts-info-list', ['dates', 'market']);

  getPrebookList<T = unknown>(
    filter: Fields<
      | 'date'
      | 'startDate'
      | 'endDate'
      | 'fsEndDate'
      | 'market'
      | 'reportType'
      | 'groupIds'
      | 'selectedIndustryIds'
      | 'selectedIndexIds'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/fs-prebook/list', {
      ...pick(filter, ['date', 'startDate', 'endDate', 'fsEndDate', 'market', 'reportType']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      ...pick(filter, ['groupIds', 'selectedIndustryIds', 'selectedIndexIds']),
    });
  }

  getPerformanceForecastList<T = unknown>(
    filter: Fields<
      | 'market'
      | 'priceMetricsNames'
      | 'minProfitLowerBound'
      | 'maxProfitUpperBound'
      | 'minGrowthRate'
      | 'maxGrowthRate'
      | 'minMarketCap'
      | 'maxMarketCap'
      | 'date'
      | 'startDeclarationDate'
      | 'endDeclarationDate'
      | 'groupIds'
      | 'selectedIndustryIds'
      | 'selectedIndexIds'
      | 'industryFilter'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/performance-forecast/list', {
      ...pick(filter, [
        'market',
        'priceMetricsNames',
        'minProfitLowerBound',
        'maxProfitUpperBound',
        'minGrowthRate',
        'maxGrowthRate',
        'minMarketCap',
        'maxMarketCap',
        'date',
        'startDeclarationDate',
        'endDeclarationDate',
        'groupIds',
        'selectedIndustryIds',
        'selectedIndexIds',
      ]),
      ...pick(paging, ['pageSize', 'pageIndex', 'sortName', 'sortOrder']),
      industryFilter: filter.industryFilter,
    });
  }

  getPerformanceBulletinList<T = unknown>(
    filter: Fields<
      | 'market'
      | 'date'
      | 'priceMetricsNames'
      | 'startDeclarationDate'
      | 'endDeclarationDate'
      | 'groupIds'
      | 'selectedIndustryIds'
      | 'selectedIndexIds'
      | 'industryFilter'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/performance-bulletin/list', {
      ...pick(filter, [
        'market',
        'date',
        'priceMetricsNames',
        'startDeclarationDate',
        'endDeclarationDate',
        'groupIds',
        'selectedIndustryIds',
        'selectedIndexIds',
      ]),
      ...pick(paging, ['pageSize', 'pageIndex', 'sortName', 'sortOrder']),
      industryFilter: filter.industryFilter,
    });
  }

  screener<T = unknown>(
    filter: Fields<'areaCode' | 'ranges' | 'filterList' | 'customFilterList' | 'industrySource' | 'industryLevel'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('company/screener', {
      ...pick(filter, ['areaCode', 'ranges', 'filterList', 'customFilterList', 'industrySource', 'industryLevel']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  getDatesForScreener<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/screener/dates', { areaCode });
  }

  screenerTest = this.posts('company/screener/test', [
    'areaCode',
    'stockIds',
    'groupIds',
    'selectedIndustryIds',
    'filterList',
    'customFilterList',
  ]);
}
