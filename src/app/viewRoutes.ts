import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import { macroRouteTree } from '@/analytics/macro/macroRouteTree';
import type { ViewRouteConfig } from '@/router/types';

/** The pages that this build holds; each feature states its own. */
const analyticsRouteTree: ViewRouteConfig = {
  name: 'analytics',
  meta: { underRouterControl: true },
  component: () => import('./AnalyticsIndex.vue'),
  children: [companyRouteTree, macroRouteTree],
};

export const viewRouteTrees: ViewRouteConfig[] = [analyticsRouteTree];
