import type { PageList } from '@/pages/pageTree';
import { ofMarkets } from '@/pages/pageTree';

/** What ranks and lists indices and bond indices; the navigation tree gives order and names. */
export const indexDashboardPages: PageList = {
  myIndices: () => import('@/followed/MyIndices'),
  value: () => import('./ValueDashboard.vue'),
  hotEtfPremiumRateList: () => import('./HotEtfPremiumRateList'),
  fundsSubscriptionNetInflow: () => import('./FundsSubscriptionNetInflowDashboard'),
  yieldRanking: () => import('./YieldRanking.vue'),
  'mutualMarket.ha': () => import('./MutualMarketDashboard'),
  'mutualMarket.ah': () => import('./MutualMarketDashboard'),
  ...ofMarkets('marginTradingAndSecuritiesLending', () => import('./MarginTradingAndSecuritiesLendingDashboard'), 'a'),
  turnoverRate: () => import('./IndexTurnoverRateDashboard'),
  ...ofMarkets('volatility', () => import('./Volatility'), 'a', 'h', 'us'),
  myBondIndices: () => import('@/followed/MyBondIndices.vue'),
  bondIndex: () => import('./BondIndex'),
};
