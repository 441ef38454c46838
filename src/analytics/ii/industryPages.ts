import type { PageList } from '@/pages/pageTree';

const statements = () => import('./fundamental/FsMetrics.vue');

/** The tabs of an industry; the navigation tree gives order and names. */
export const industryPages: PageList = {
  'fundamental.valuation.primary': () => import('./fundamental/Primary.vue'),
  'fundamental.profit': statements,
  'fundamental.operationCapability': statements,
  'fundamental.costs': statements,
  'fundamental.safety': statements,
  'fundamental.perCapita': statements,
  'fundamental.bankMetrics': statements,
  'constituents.changeHistory': () => import('./constituents/ChangeHistory.vue'),
  shareholdersNum: () => import('./ShareholdersNum.vue'),
  'capitalFlow.mutualMarket': () => import('./capitalFlow/MutualMarket.vue'),
  'capitalFlow.marginTradingAndSecuritiesLending': () => import('./capitalFlow/MarginTradingAndSecuritiesLending'),
  'dividendFinancing.dividend': () => import('./fundamental/IiDividend'),
  'dividendFinancing.financing': () => import('./fundamental/IiFinancing'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
};
