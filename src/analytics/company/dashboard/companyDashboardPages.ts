import type { PageList } from '@/pages/pageTree';
import { ofMarkets } from '@/pages/pageTree';

/** What ranks and lists the companies of whole markets; the navigation tree gives order and names. */
export const companyDashboardPages: PageList = {
  ...ofMarkets('dividendFinancing.dividendFinancingRatioRank', () => import('./DividendFinancingRatioDashboard'), 'a'),
  ...ofMarkets('dividendFinancing.dividendYieldRanking', () => import('./DividendYieldRankingDashboard'), 'a', 'h'),
  ...ofMarkets('tradingAbnormal.accumulatedTradingAbnormal', () => import('./TradingAbnormalStatistics'), 'a'),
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
