import type { PageList } from '@/pages/pageTree';

/** The tabs of a bond index; the navigation tree gives order and names. */
export const bondIndexPages: PageList = {
  volatility: () => import('@/analytics/shared/Volatility.vue'),
};
