import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import { fundRouteTree } from '@/analytics/fund/fundRouteTree';
import { indexRouteTree } from '@/analytics/ii/indexRouteTree';
import { industryRouteTree } from '@/analytics/ii/industryRouteTree';
import { macroRouteTree } from '@/analytics/macro/macroRouteTree';
import { profileRouteTree } from '@/community/profileRouteTree';
import type { ViewRouteConfig } from '@/router/types';
import { userRouteTree } from '@/user-centre/userRouteTree';

/** The pages that this build holds; each feature states its own. */
const analyticsRouteTree: ViewRouteConfig = {
  name: 'analytics',
  meta: { underRouterControl: true },
  component: () => import('./AnalyticsIndex.vue'),
  children: [companyRouteTree, industryRouteTree, indexRouteTree, fundRouteTree, macroRouteTree],
};

export const viewRouteTrees: ViewRouteConfig[] = [analyticsRouteTree, profileRouteTree, userRouteTree];
