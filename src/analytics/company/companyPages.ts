import type { PageList } from '@/pages/pageTree';

const valuation = () => import('./fundamental/Primary.vue');
const statements = () => import('./fundamental/FsMetrics.vue');
const holders = () => import('./shareholders/CnHistoryShareholders.vue');

/** The tabs of a company; the navigation tree gives order, names and conditions. */
export const companyPages: PageList = {
  'fundamental.valuation.primary': valuation,
  'fundamental.valuation.other': valuation,
  'fundamental.safety': statements,
  'fundamental.profit': statements,
  'fundamental.growth': statements,
  'fundamental.cashflow': statements,
  'fundamental.operationCapability': statements,
  'fundamental.costs': statements,
  'fundamental.perCapita': statements,
  'fundamental.bankMetrics': statements,
  'fundamental.securityMetrics': statements,
  'fundamental.insuranceMetrics': statements,
  'capitalStructure.changesInEquity': () => import('./capital/ChangesInEquity.vue'),
  'capitalStructure.restrictedSharesLifted': () => import('./capital/RestrictedSharesLifted.vue'),
  'shareholders.number': () => import('./shareholders/ShareholdersNumber.vue'),
  'supervision.measures': () => import('./feeds/Supervision'),
  'supervision.inquiry': () => import('./feeds/Supervision'),
  announcement: () => import('./feeds/Announcements'),
  shareholdersInteractions: () => import('./feeds/ShareholdersInteractions'),
  'shareholders.majority': holders,
  'shareholders.nolimit': holders,
  'shareholders.fund': holders,
  'shareholders.fundCollection': holders,
  'shareholders.institution': holders,
  'shareholders.hkLatestShareholders': () => import('./shareholders/HkLatestShareholders.vue'),
  'shareholders.cnMarjorShareholdersChange': () => import('./shareholders/CnMajorShareholdersEquityChange.vue'),
  'shareholders.hkShareholdersEquityChange': () => import('./shareholders/HkShareholdersEquityChange.vue'),
  'shareholders.pledge': () => import('./shareholders/CnPledge.vue'),
  'capitalFlow.mutualMarket': () => import('./capitalFlow/MutualMarket.vue'),
  'capitalFlow.marginTradingAndSecuritiesLending': () => import('./capitalFlow/MarginTradingAndSecuritiesLending.vue'),
  'capitalFlow.tradingAbnormal': () => import('./capitalFlow/TradingAbnormal.vue'),
  'capitalFlow.blockDeal': () => import('./capitalFlow/BlockDeal.vue'),
  'capitalFlow.indicesInOut': () => import('./capitalFlow/IndicesInOut.vue'),
  'seniorExecutive.resume': () => import('./seniorExecutive/SeniorExecutiveResume.vue'),
  'seniorExecutive.sharesChange': () => import('./seniorExecutive/ExecutiveSharesChange.vue'),
  'seniorExecutive.directors': () => import('./seniorExecutive/Directors.vue'),
  'content.discussions': () => import('@/community/lists/UserPostDiscussionList.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  'content.memo': () => import('@/analytics/shared/MemoList.vue'),
};
