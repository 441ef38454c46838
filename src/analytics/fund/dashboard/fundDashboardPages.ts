import type { PageList } from '@/pages/pageTree';

/** What ranks and lists funds; the navigation tree gives order and names. */
export const fundDashboardPages: PageList = {
  myFunds: () => import('@/followed/MyFunds.vue'),
  fundList: () => import('./FundList.vue'),
  activeFundRankings: () => import('./ActiveFundRankings.vue'),
  exchangeTradedFundDiscount: () => import('./ExchangeTradedFundDiscount.vue'),
  exchangeTradedFundSharesList: () => import('./ExchangeTradedFundSharesDashboard.vue'),
  fundSetUpStatistics: () => import('./FundSetUpStatistics.vue'),
  strategyAndOperation: () => import('./StrategyAndOperation.vue'),
  'fundAggregation.stockAndHybrid': () => import('./FundAggregation.vue'),
  'fundAggregation.stock.all': () => import('./FundAggregation.vue'),
  'fundAggregation.stock.index': () => import('./FundAggregation.vue'),
  'fundAggregation.stock.active': () => import('./FundAggregation.vue'),
  'fundAggregation.hybrid': () => import('./FundAggregation.vue'),
  marginTradingAndSecuritiesLending: () => import('./MarginTradingAndSecuritiesLendingDashboard'),
  volatility: () => import('./VolatilityDashboard.vue'),

  latestAnnouncements: () => import('../Announcements'),
  latestMemo: () => import('./LatestMemo.vue'),
};
