import type { PageList } from '@/pages/pageTree';

/** What ranks and lists funds; the navigation tree gives order and names. */
export const fundDashboardPages: PageList = {
  latestAnnouncements: () => import('../Announcements'),
};
