import { COMPANY_ROOT, FUND_ROOT, INDEX_ROOT, INDUSTRY_ROOT } from './config/analytics';
import { BOND_ROOT } from './config/convertibleBond';
import { RouteMap } from './RouteMap';

/** The pages that search engines find. */
export const mobileSeoRouteMap = new RouteMap({
  nodes: [COMPANY_ROOT, INDEX_ROOT, INDUSTRY_ROOT, FUND_ROOT, BOND_ROOT],
  basePath: '/equity',
});
