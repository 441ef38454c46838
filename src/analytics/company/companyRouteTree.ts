import { createAreaRouteTree, createDetailRouteTree } from '@/analytics/detail/securityRouteTrees';
import { STOCK_TYPE } from '@/constants';

import { companyPages } from './companyPages';
import { companyDashboardPages } from './dashboard/companyDashboardPages';

export const companyRouteTree = createAreaRouteTree(
  'company',
  companyDashboardPages,
  createDetailRouteTree(STOCK_TYPE.COMPANY, companyPages),
);
