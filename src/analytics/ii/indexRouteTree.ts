import { createAreaRouteTree, createDetailRouteTree } from '@/analytics/detail/securityRouteTrees';
import { STOCK_TYPE } from '@/constants';

import { bondIndexPages } from './bondIndexPages';
import { indexDashboardPages } from './dashboard/indexDashboardPages';
import { indexPages } from './indexPages';

export const indexRouteTree = createAreaRouteTree(
  'index',
  indexDashboardPages,
  createDetailRouteTree(STOCK_TYPE.INDEX, indexPages),
  createDetailRouteTree(STOCK_TYPE.BOND_INDEX, bondIndexPages, 'bondIndex.detail'),
);
