import type { PageList } from '@/pages/pageTree';
import { ofMarkets } from '@/pages/pageTree';

/** What ranks and lists the companies of whole markets; the navigation tree gives order and names. */
export const companyDashboardPages: PageList = {
  myCompanies: () => import('@/followed/MyCompanies.vue'),
  'mutualMarket.ha': () => import('./mutualMarket/MutualMarketDashboard.vue'),
  'mutualMarket.ah': () => import('./mutualMarket/MutualMarketDashboard.vue'),
  'mutualMarket.topTen': () => import('./mutualMarket/MutualMarketTopTenTradedStocksDashboard.vue'),
  ...ofMarkets(
    'marginTradingAndSecuritiesLending.balanceTrend',
    () => import('./marginTradingAndSecuritiesLending/BalanceTrendDashboard.vue'),
    'a',
  ),
  ...ofMarkets(
    'marginTradingAndSecuritiesLending.securitiesCompaniesConductBusiness',
    () => import('./marginTradingAndSecuritiesLending/SecuritiesCompaniesConductBusinessDashboard'),
    'a',
  ),
  ...ofMarkets(
    'marginTradingAndSecuritiesLending.collateral',
    () => import('./marginTradingAndSecuritiesLending/CollateralDashboard'),
    'a',
  ),
  ...ofMarkets('dividendFinancing.dividend', () => import('./dividendFinancing/DividendDashboard.vue'), 'a'),
  ...ofMarkets('dividendFinancing.financing', () => import('./dividendFinancing/FinancingDashboard.vue'), 'a'),
  ...ofMarkets(
    'dividendFinancing.dividendFinancingRatioRank',
    () => import('./dividendFinancing/DividendFinancingRatioDashboard'),
    'a',
  ),
  ...ofMarkets(
    'dividendFinancing.dividendYieldRanking',
    () => import('./dividendFinancing/DividendYieldRankingDashboard'),
    'a',
    'h',
  ),
  ...ofMarkets('repurchase', () => import('./RepurchaseDashboard.vue'), 'h'),
  ...ofMarkets('shortSelling', () => import('./ShortSellingDashboard.vue'), 'h'),
  ...ofMarkets(
    'sharesIncreaseDecrease.executiveShareholdingsChangeStatistics',
    () => import('./sharesIncreaseDecrease/ExecutiveSharesChangeStatisticsDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.latestExecutiveShareholdingsChange',
    () => import('./sharesIncreaseDecrease/LatestExecutiveSharesChangeDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.majorShareholdersEquityChangeStatistics',
    () => import('./sharesIncreaseDecrease/MajorShareholdersEquityChangeStatisticsDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.latestMajorShareholdersEquityChange',
    () => import('./sharesIncreaseDecrease/LatestMajorShareholdersEquityChange'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.directorEquityChangeStatistics',
    () => import('./sharesIncreaseDecrease/DirectorEquityChangeStatisticsDashboard'),
    'h',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.hkLatestShareholdersEquityChange',
    () => import('./sharesIncreaseDecrease/LatestDirectorEquityChangeDashboard.vue'),
    'h',
  ),
  ...ofMarkets(
    'tradingAbnormal.accumulatedTradingAbnormal',
    () => import('./tradingAbnormal/TradingAbnormalStatistics'),
    'a',
  ),
  ...ofMarkets(
    'tradingAbnormal.latestTradingAbnormal',
    () => import('./tradingAbnormal/LatestTradingAbnormal.vue'),
    'a',
  ),
  ...ofMarkets('blockDeal', () => import('./LatestBlockDeal'), 'a'),
  ...ofMarkets('restrictedSharesLifted', () => import('./RestrictedSharesLiftedDashboard.vue'), 'a'),
  ...ofMarkets('pledge', () => import('./PledgeDashboard'), 'a'),
  ...ofMarkets(
    'shareholdersNumChangeRank.recently',
    () => import('./shareholdersNumChangeRank/ShareholdersNumChangeRecentlyDashboard'),
    'a',
  ),
  ...ofMarkets(
    'shareholdersNumChangeRank.quarterly',
    () => import('./shareholdersNumChangeRank/ShareholdersNumChangeQuarterlyDashboard'),
    'a',
  ),
  ...ofMarkets('rateOfReturnRank', () => import('./RateOfReturnRankDashboard'), 'a', 'b', 'h', 'us'),
  ...ofMarkets('turnoverRate', () => import('./CompanyTurnoverRateDashboard'), 'a', 'h'),
  ...ofMarkets('volatility', () => import('./VolatilityDashboard'), 'a', 'b', 'h', 'us'),
  ...ofMarkets('announcements', () => import('../feeds/Announcements'), 'a', 'b', 'h'),
  ...ofMarkets('shareholdersInteractions', () => import('../feeds/ShareholdersInteractions'), 'a'),
  ...ofMarkets('supervision.measures', () => import('../feeds/Supervision'), 'a'),
  ...ofMarkets('supervision.inquiry', () => import('../feeds/Supervision'), 'a'),
  ...ofMarkets('memo', () => import('@/analytics/shared/MemoList.vue'), 'all', 'a', 'h', 'us'),
};
