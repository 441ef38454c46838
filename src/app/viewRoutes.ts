import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import type { ViewRouteConfig } from '@/router/types';

/** The pages that this build holds; each feature states its own. */
export const analyticsRouteTree: ViewRouteConfig = {
  name: 'analytics',
  meta: { underRouterControl: true },
  component: () => import('./AnalyticsIndex.vue'),
  children: [companyRouteTree],
};

export const viewRouteTrees: ViewRouteConfig[] = [analyticsRouteTree];
