import { createAreaRouteTree, createDetailRouteTree } from '@/analytics/detail/securityRouteTrees';
import { STOCK_TYPE } from '@/constants';

import { fundDashboardPages } from './dashboard/fundDashboardPages';
import { fundPages } from './fundPages';

export const fundRouteTree = createAreaRouteTree(
  'fund',
  fundDashboardPages,
  createDetailRouteTree(STOCK_TYPE.FUND, fundPages),
);
