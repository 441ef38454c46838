import type { PageList } from '@/pages/pageTree';

/** The tabs of a fund; the navigation tree gives order and names. */
export const fundPages: PageList = {
  'valuation.fitting': () => import('./valuation/Fitting.vue'),
  'valuation.discount': () => import('./valuation/Discount.vue'),
  netValues: () => import('./NetValues.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  shares: () => import('./shares/Shares.vue'),
  shareholdersStructure: () => import('./reports/ShareholdersStructure.vue'),
  fees: () => import('./reports/Fees.vue'),
  shareholdingsTurnoverRate: () => import('./reports/ShareholdingsTurnoverRate.vue'),
  dividendSplit: () => import('./dividends/DividendSplit.vue'),
  marginTradingAndSecuritiesLending: () => import('./MarginTradingAndSecuritiesLending'),
  profile: () => import('./profile/Profile.vue'),
  announcement: () => import('./Announcements'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
  memo: () => import('@/analytics/shared/MemoList.vue'),
};
