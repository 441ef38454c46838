import type { PageList } from '@/pages/pageTree';

/** The tabs of a bond index; the navigation tree gives order and names. */
export const bondIndexPages: PageList = {
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
};
