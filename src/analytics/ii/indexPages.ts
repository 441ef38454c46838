import type { PageList } from '@/pages/pageTree';

const statements = () => import('./fundamental/FsMetrics.vue');

/** The tabs of an index; the navigation tree gives order and names. */
export const indexPages: PageList = {
  'fundamental.valuation.primary': () => import('./fundamental/Primary.vue'),
  'fundamental.safety': statements,
  'fundamental.profit': statements,
  'fundamental.operationCapability': statements,
  'fundamental.costs': statements,
  'fundamental.perCapita': statements,
  'fundamental.bankMetrics': statements,
  fundList: () => import('./funds/FundList.vue'),
  exchangeTradedFundSharesList: () => import('./funds/ExchangeTradedFundSharesList.vue'),
  'constituents.changeHistory': () => import('./constituents/ChangeHistory.vue'),
  'constituents.weightings': () => import('./constituents/Weightings.vue'),
  'capitalFlow.mutualMarket': () => import('./capitalFlow/MutualMarket.vue'),
  'capitalFlow.marginTradingAndSecuritiesLending': () => import('./capitalFlow/MarginTradingAndSecuritiesLending'),
  'dividendFinancing.dividend': () => import('./fundamental/IiDividend'),
  'dividendFinancing.financing': () => import('./fundamental/IiFinancing'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  memo: () => import('@/analytics/shared/MemoList.vue'),
};
