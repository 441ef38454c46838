import type { AreaCode } from '@/constants';

import { CompanyFinancingApi } from './CompanyFinancingApi';

export class CompanyDashboardsApi extends CompanyFinancingApi {
  getMutualMarketDashboard = this.lists('company/hot-metrics/mutual-market-dashboard', [
    'mutualMarketType',
    'priceMetricsNames',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'selectedIndexId',
    'selectedIndustryId',
    'groupIds',
  ]);

  getReitsDashboard = this.lists('company/hot-metrics/reits-dashboard', [
    'market',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getSameSharesDashboard = this.lists('company/hot-metrics/same-shares-dashboard', [
    'sameSharesType',
    'groupIds',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'selectedIndustryId',
  ]);

  getAggregatedShortSellingDashboard = this.lists('company/hot-metrics/short-selling-dashboard', [
    'groupIds',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getMarginTradingAndSecuritiesLendingDashboard = this.lists(
    'company/hot-metrics/margin-trading-and-securities-lending-dashboard',
    [
      'groupIds',
      'market',
      'sortName',
      'sortOrder',
      'pageIndex',
      'pageSize',
      'selectedIndexId',
      'selectedIndustryId',
      'priceMetricsNames',
    ],
  );

  getExecutiveSharesChangeDashboard = this.lists('company/hot-metrics/executive-shares-change-dashboard', [
    'groupIds',
    'market',
    'selectedIndexId',
    'selectedIndustryId',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
    'priceMetricsNames',
  ]);

  getDirectorEquityChangeDashboard = this.lists('company/hot-metrics/director-equity-change-dashboard', [
    'groupIds',
    'market',
    'selectedIndexId',
    'selectedIndustryId',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
    'priceMetricsNames',
  ]);

  getMajorShareholdersEquityChangeDashboard = this.lists('company/hot-metrics/shareholders-shares-change-dashboard', [
    'groupIds',
    'market',
    'selectedIndexId',
    'selectedIndustryId',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
    'priceMetricsNames',
  ]);

  getShareholdersNumRecentlyChangeDashboard = this.lists(
    'company/hot-metrics/shareholders-num-recently-change-dashboard',
    [
      'groupIds',
      'market',
      'priceMetricsNames',
      'sortName',
      'sortOrder',
      'pageIndex',
      'pageSize',
      'industryFilter',
      'startDate',
      'endDate',
      'maxShareholdersNum',
      'minShareholdersNum',
      'stockBourseType',
    ],
  );

  getShareholdersNumQuarterlyChangeDashboard = this.lists(
    'company/hot-metrics/shareholders-num-quarterly-change-dashboard',
    [
      'groupIds',
      'market',
      'priceMetricsNames',
      'sortName',
      'sortOrder',
      'pageIndex',
      'pageSize',
      'industryFilter',
      'stockBourseType',
      'minShareholdersNum',
      'maxShareholdersNum',
    ],
  );

  getPledgeDashboard = this.lists('company/hot-metrics/pledge-dashboard', [
    'groupIds',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getTurnoverRateDashboard = this.lists('company/hot-metrics/turnover-rate-dashboard', [
    'groupIds',
    'market',
    'priceMetricsNames',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getVolatilityDashboard = this.lists('company/hot-metrics/volatility-dashboard', [
    'groupIds',
    'market',
    'priceMetricsNames',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  getTradingAbnormalDashboard = this.lists('company/hot-metrics/trading-abnormal-dashboard', [
    'groupIds',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'startDate',
    'endDate',
    'priceMetricsNames',
  ]);

  getRateOfReturnRankDashboard = this.lists('company/hot-metrics/rate-of-return-rank-dashboard', [
    'groupIds',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'industryFilter',
    'priceMetricsNames',
    'customStartDate',
    'customEndDate',
  ]);

  getDividendFinancingDashboard = this.lists('company/hot-metrics/dividend-financing-dashboard', [
    'groupIds',
    'market',
    'selectedIndustryIds',
    'minDividend',
    'maxDividend',
    'minFinancing',
    'maxFinancing',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getNetProfitDividendDashboard = this.lists('company/hot-metrics/net-profit-dividend-dashboard', [
    'groupIds',
    'market',
    'selectedIndustryIds',
    'minDividend',
    'maxDividend',
    'minNetProfit',
    'maxNetProfit',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getRepurchaseDashboard = this.lists('company/hot-metrics/repurchase-dashboard', [
    'groupIds',
    'market',
    'selectedIndexId',
    'startDate',
    'endDate',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getCapitaDashboard = this.lists('company/hot-metrics/capita-dashboard', [
    'market',
    'selectedIndustryIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'industryFilter',
    'priceMetricsNames',
  ]);

  getRestrictedSharesLiftedDashboard = this.lists('company/hot-metrics/restricted-shares-lifted-dashboard', [
    'groupIds',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getConversionDashboard = this.lists('company/hot-metrics/conversion-dashboard', [
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
  ]);

  getDividendDashboard = this.lists('company/mixed-metrics/dividend-dashboard', [
    'market',
    'groupIds',
    'metricsIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'industryFilter',
    'fsEndDate',
  ]);

  getFsUpdateDashboard = this.lists('company/mixed-metrics/fs-update-dashboard', [
    'market',
    'sortName',
    'fsEndDate',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'metricsSettingsGroupId',
    'selectedIndustryIds',
    'selectedIndexIds',
    'industryFilter',
    'fsMetricsDataType',
  ]);

  getSpecialTreatmentDashboard = this.lists('company/mixed-metrics/st-dashboard', [
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'metricsSettingsGroupId',
    'fsQuarterDate',
    'industryFilter',
  ]);

  getBseSelectionDashboard = this.lists('company/mixed-metrics/bse-selection-dashboard', [
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'metricsSettingsGroupId',
    'fsQuarterDate',
    'industryFilter',
  ]);

  getRankStockList = this.lists('company/rank', [
    'market',
    'groupIds',
    'sortName',
    'sortOrder',
    'metricsIds',
    'pageIndex',
    'pageSize',
  ]);

  getMagicFormulaRankList = this.lists('company/rank/magic-formula', [
    'market',
    'priceMetricsNames',
    'selectedIndustryIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'date',
    'minMarketCap',
    'maxMarketCap',
    'minEarningsYieldValue',
    'maxEarningsYieldValue',
    'minRocValue',
    'maxRocValue',
    'groupIds',
    'selectedIndexIds',
  ]);

  getFollowedDashboard = this.lists('company/price-metrics/followed-dashboard', [
    'market',
    'groupIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'priceMetricsNames',
  ]);

  getShareholderStatisticsDashboard = this.lists('company/shareholders-statistics/dashboard', [
    'fsEndDate',
    'market',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
    'groupIds',
    'industryFilter',
    'minTopTenHoldingFundsNumber',
    'maxTopTenHoldingFundsNumber',
    'minTopTenHoldingFundsChangeNumber',
    'maxTopTenHoldingFundsChangeNumber',
    'priceMetricsNames',
  ]);

  getPrebookCountsInfoListByDates = this.posts('company/fs-prebook/counts-info-list', ['dates', 'market']);

  getPrebookList = this.lists('company/fs-prebook/list', [
    'date',
    'startDate',
    'endDate',
    'fsEndDate',
    'market',
    'reportType',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
    'groupIds',
    'selectedIndustryIds',
    'selectedIndexIds',
  ]);

  getPerformanceForecastList = this.lists('company/performance-forecast/list', [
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
    'pageSize',
    'pageIndex',
    'sortName',
    'sortOrder',
    'industryFilter',
  ]);

  getPerformanceBulletinList = this.lists('company/performance-bulletin/list', [
    'market',
    'date',
    'priceMetricsNames',
    'startDeclarationDate',
    'endDeclarationDate',
    'groupIds',
    'selectedIndustryIds',
    'selectedIndexIds',
    'pageSize',
    'pageIndex',
    'sortName',
    'sortOrder',
    'industryFilter',
  ]);

  screener = this.lists('company/screener', [
    'areaCode',
    'ranges',
    'filterList',
    'customFilterList',
    'industrySource',
    'industryLevel',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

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
