import type { PageList } from '@/pages/pageTree';
import { ofMarkets } from '@/pages/pageTree';

/** What ranks and lists industries; the navigation tree gives order and names. */
export const industryDashboardPages: PageList = {
  myIndustries: () => import('@/followed/MyIndustries'),
  value: () => import('./ValueDashboard.vue'),
  'mutualMarket.ha': () => import('./MutualMarketDashboard'),
  'mutualMarket.ah': () => import('./MutualMarketDashboard'),
  ...ofMarkets('marginTradingAndSecuritiesLending', () => import('./MarginTradingAndSecuritiesLendingDashboard'), 'a'),
};
