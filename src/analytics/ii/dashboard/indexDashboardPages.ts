import type { PageList } from '@/pages/pageTree';

/** What ranks and lists indices and bond indices; the navigation tree gives order and names. */
export const indexDashboardPages: PageList = {};
