import type { PageList } from '@/pages/pageTree';

/** The tabs of a bond index; the navigation tree gives order and names. */
export const bondIndexPages: PageList = {
  valuationAnalysis: () => import('./bondIndex/ValuationAnalysis.vue'),
  pointAnalysis: () => import('./bondIndex/PointAnalysis.vue'),
  fundList: () => import('./funds/FundList.vue'),
  'constituents.constituentList': () => import('./bondIndex/ConstituentList.vue'),
  'constituents.changeHistory': () => import('./constituents/ChangeHistory.vue'),
  conversionAnalysis: () => import('./bondIndex/ConversionAnalysis.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
};
