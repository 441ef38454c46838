import type { PageList } from '@/pages/pageTree';

/** What ranks and lists industries; the navigation tree gives order and names. */
export const industryDashboardPages: PageList = {};
