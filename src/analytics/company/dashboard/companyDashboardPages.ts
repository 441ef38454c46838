import type { PageList } from '@/pages/pageTree';
import { ofMarkets } from '@/pages/pageTree';

/** What ranks and lists the companies of whole markets; the navigation tree gives order and names. */
export const companyDashboardPages: PageList = {
  myCompanies: () => import('@/followed/MyCompanies.vue'),
  'mutualMarket.ha': () => import('./MutualMarketDashboard.vue'),
  'mutualMarket.ah': () => import('./MutualMarketDashboard.vue'),
  'mutualMarket.topTen': () => import('./MutualMarketTopTenTradedStocksDashboard.vue'),
  ...ofMarkets('marginTradingAndSecuritiesLending.balanceTrend', () => import('./BalanceTrendDashboard.vue'), 'a'),
  ...ofMarkets(
    'marginTradingAndSecuritiesLending.securitiesCompaniesConductBusiness',
    () => import('./SecuritiesCompaniesConductBusinessDashboard'),
    'a',
  ),
  ...ofMarkets('marginTradingAndSecuritiesLending.collateral', () => import('./CollateralDashboard'), 'a'),
  ...ofMarkets('dividendFinancing.dividend', () => import('./DividendDashboard.vue'), 'a'),
  ...ofMarkets('dividendFinancing.financing', () => import('./FinancingDashboard.vue'), 'a'),
  ...ofMarkets('dividendFinancing.dividendFinancingRatioRank', () => import('./DividendFinancingRatioDashboard'), 'a'),
  ...ofMarkets('dividendFinancing.dividendYieldRanking', () => import('./DividendYieldRankingDashboard'), 'a', 'h'),
  ...ofMarkets('repurchase', () => import('./RepurchaseDashboard.vue'), 'h'),
  ...ofMarkets('shortSelling', () => import('./ShortSellingDashboard.vue'), 'h'),
  ...ofMarkets(
    'sharesIncreaseDecrease.executiveShareholdingsChangeStatistics',
    () => import('./ExecutiveSharesChangeStatisticsDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.latestExecutiveShareholdingsChange',
    () => import('./LatestExecutiveSharesChangeDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.majorShareholdersEquityChangeStatistics',
    () => import('./MajorShareholdersEquityChangeStatisticsDashboard'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.latestMajorShareholdersEquityChange',
    () => import('./LatestMajorShareholdersEquityChange'),
    'a',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.directorEquityChangeStatistics',
    () => import('./DirectorEquityChangeStatisticsDashboard'),
    'h',
  ),
  ...ofMarkets(
    'sharesIncreaseDecrease.hkLatestShareholdersEquityChange',
    () => import('./LatestDirectorEquityChangeDashboard.vue'),
    'h',
  ),
  ...ofMarkets('tradingAbnormal.accumulatedTradingAbnormal', () => import('./TradingAbnormalStatistics'), 'a'),
  ...ofMarkets('tradingAbnormal.latestTradingAbnormal', () => import('./LatestTradingAbnormal.vue'), 'a'),
  ...ofMarkets('blockDeal', () => import('./LatestBlockDeal'), 'a'),
  ...ofMarkets('restrictedSharesLifted', () => import('./RestrictedSharesLiftedDashboard.vue'), 'a'),
  ...ofMarkets('pledge', () => import('./PledgeDashboard'), 'a'),
  ...ofMarkets('shareholdersNumChangeRank.recently', () => import('./ShareholdersNumChangeRecentlyDashboard'), 'a'),
  ...ofMarkets('shareholdersNumChangeRank.quarterly', () => import('./ShareholdersNumChangeQuarterlyDashboard'), 'a'),
  ...ofMarkets('rateOfReturnRank', () => import('./RateOfReturnRankDashboard'), 'a', 'b', 'h', 'us'),
  ...ofMarkets('turnoverRate', () => import('./TurnoverRateDashboard'), 'a', 'h'),
  ...ofMarkets('volatility', () => import('./VolatilityDashboard'), 'a', 'b', 'h', 'us'),
  ...ofMarkets('announcements', () => import('../feeds/Announcements'), 'a', 'b', 'h'),
  ...ofMarkets('shareholdersInteractions', () => import('../feeds/ShareholdersInteractions'), 'a'),
  ...ofMarkets('supervision.measures', () => import('../feeds/Supervision'), 'a'),
  ...ofMarkets('supervision.inquiry', () => import('../feeds/Supervision'), 'a'),
  ...ofMarkets('memo', () => import('@/analytics/shared/MemoList.vue'), 'all', 'a', 'h', 'us'),
};
