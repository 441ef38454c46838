import type { PageList } from '@/pages/pageTree';

/** What ranks and lists funds; the navigation tree gives order and names. */
export const fundDashboardPages: PageList = {
  fundList: () => import('./FundList.vue'),
  activeFundRankings: () => import('./ActiveFundRankings.vue'),
  exchangeTradedFundDiscount: () => import('./ExchangeTradedFundDiscount.vue'),
  marginTradingAndSecuritiesLending: () => import('./MarginTradingAndSecuritiesLendingDashboard'),
  volatility: () => import('./VolatilityDashboard.vue'),

  latestAnnouncements: () => import('../Announcements'),
};
