import { createAreaRouteTree, createDetailRouteTree } from '@/analytics/detail/securityRouteTrees';
import { STOCK_TYPE } from '@/constants';

import { industryDashboardPages } from './dashboard/industryDashboardPages';
import { industryPages } from './industryPages';

export const industryRouteTree = createAreaRouteTree(
  'industry',
  industryDashboardPages,
  createDetailRouteTree(STOCK_TYPE.INDUSTRY, industryPages),
);
