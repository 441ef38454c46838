import type { RouteConfig } from './types';

const ANALYTICS_ROUTE_CONFIG: RouteConfig = {
  name: 'analytics',
  children: [
    { name: 'company', meta: { text: 'company' }, defaultRedirect: 'dashboard', children: [] },
    { name: 'industry', meta: { text: 'industry' }, defaultRedirect: 'dashboard', children: [] },
    { name: 'index', meta: { text: 'index' }, defaultRedirect: 'dashboard', children: [] },
    { name: 'fund', meta: { text: 'fund' }, defaultRedirect: 'dashboard', children: [] },
    { name: 'macro', meta: { text: 'macro' }, defaultRedirect: 'securityMarket', children: [] },
  ],
};

export const mobileRoots = [{ nodes: [ANALYTICS_ROUTE_CONFIG], basePath: '/' }];
