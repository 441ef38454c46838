import type { PageList } from '@/pages/pageTree';

/** The tabs of an industry; the navigation tree gives order and names. */
export const industryPages: PageList = {
  discussions: () => import('@/community/lists/UserPostDiscussionList.vue'),
};
