import type { PageList } from '@/pages/pageTree';

/** The tabs of a fund; the navigation tree gives order and names. */
export const fundPages: PageList = {
  announcement: () => import('./Announcements'),
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
  drawdown: () => import('@/analytics/shared/Drawdown.vue'),
  volatility: () => import('@/analytics/shared/Volatility.vue'),
  memo: () => import('@/analytics/shared/MemoList.vue'),
};
