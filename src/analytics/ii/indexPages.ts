import type { PageList } from '@/pages/pageTree';

/** The tabs of an index; the navigation tree gives order and names. */
export const indexPages: PageList = {
  'fundamental.valuation.primary': () => import('./fundamental/Primary.vue'),
  'fundamental.safety': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.profit': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.operationCapability': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.costs': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.perCapita': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.bankMetrics': () => import('./fundamental/FsMetrics.vue'),
  'capitalFlow.mutualMarket': () => import('./capitalFlow/MutualMarket.vue'),
  'capitalFlow.marginTradingAndSecuritiesLending': () => import('./capitalFlow/MarginTradingAndSecuritiesLending.vue'),
  'dividendFinancing.dividend': () => import('./fundamental/IiDividend.vue'),
  'dividendFinancing.financing': () => import('./fundamental/IiFinancing.vue'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  memo: () => import('@/analytics/shared/MemoList.vue'),
};
