import { registerMessages } from '@/i18n/catalogue';
import siteNavigation from '@/i18n/messages/zh/late/site-navigation';

import { COMPANY_ROOT, FUND_ROOT, INDEX_ROOT, INDUSTRY_ROOT, MACRO_ROOT } from './config/analytics';
import { BOND_ROOT } from './config/convertibleBond';
import { PROFILE_ROUTE_CONFIG } from './config/profile';
import { SHAREHOLDERS_ROUTE_CONFIG } from './config/shareholders';
import { USER_ROUTE_CONFIG } from './config/user';
import {
  ADMIN_ROUTE_CONFIG,
  CHART_MAKER_ROUTE_CONFIG,
  FEEDBACK_ROUTE_CONFIG,
  MODEL_ROUTE_CONFIG,
  OPEN_API_ROUTE_CONFIG,
  SCREENER_ROUTE_CONFIG,
} from './config/webSite';
import { PcRouteMap } from './PcRouteMap';

registerMessages(siteNavigation);

/** The web site, for links that leave the app. */
export const pcRouteMap = new PcRouteMap(
  ({ meta }) => meta?.hasPc !== false,
  {
    nodes: [COMPANY_ROOT, INDEX_ROOT, INDUSTRY_ROOT, FUND_ROOT, BOND_ROOT, MACRO_ROOT],
    basePath: '/analytics',
  },
  { nodes: [SCREENER_ROUTE_CONFIG], basePath: '/analytics/screener' },
  { nodes: [SHAREHOLDERS_ROUTE_CONFIG], basePath: '/analytics/shareholders' },
  { nodes: [CHART_MAKER_ROUTE_CONFIG], basePath: '/analytics/chart-maker' },
  { nodes: [MODEL_ROUTE_CONFIG], basePath: '/analytics/model' },
  { nodes: [PROFILE_ROUTE_CONFIG], basePath: '/profile' },
  { nodes: [USER_ROUTE_CONFIG], basePath: '/user' },
  { nodes: [OPEN_API_ROUTE_CONFIG], basePath: '/open/api' },
  { nodes: [FEEDBACK_ROUTE_CONFIG], basePath: '/feedback' },
  { nodes: [ADMIN_ROUTE_CONFIG], basePath: '/admin' },
);

/** The pages of the web site that search engines find. */
export const pcSeoRouteMap = new PcRouteMap(({ children, meta }) => Boolean(children || meta?.hasPcSeo), {
  nodes: [COMPANY_ROOT, INDEX_ROOT, INDUSTRY_ROOT, FUND_ROOT, BOND_ROOT, MACRO_ROOT],
  basePath: '/equity',
});
