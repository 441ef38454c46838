import type { PageList } from '@/pages/pageTree';

/** The tabs of an index; the navigation tree gives order and names. */
export const indexPages: PageList = {
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  memo: () => import('@/analytics/shared/MemoList.vue'),
};
