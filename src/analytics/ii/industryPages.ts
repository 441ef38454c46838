import type { PageList } from '@/pages/pageTree';

/** The tabs of an industry; the navigation tree gives order and names. */
export const industryPages: PageList = {
  'fundamental.valuation.primary': () => import('./fundamental/Primary.vue'),
  'fundamental.profit': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.operationCapability': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.costs': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.safety': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.perCapita': () => import('./fundamental/FsMetrics.vue'),
  'fundamental.bankMetrics': () => import('./fundamental/FsMetrics.vue'),
  shareholdersNum: () => import('./ShareholdersNum.vue'),
  'capitalFlow.mutualMarket': () => import('./capitalFlow/MutualMarket.vue'),
  'capitalFlow.marginTradingAndSecuritiesLending': () => import('./capitalFlow/MarginTradingAndSecuritiesLending.vue'),
  'dividendFinancing.dividend': () => import('./fundamental/IiDividend.vue'),
  'dividendFinancing.financing': () => import('./fundamental/IiFinancing.vue'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
};
