/*
 * Groups the route trees of the separate pages into areas and hangs those areas under one
 * analytics root. Four areas come from a shared helper that sends them to their dashboard, while
 * macro is written out because it opens on another page. The trees are built once, when the module
 * loads, and hold references to the imported configs rather than copies.
 */
import type { RouteConfig } from '../types';

import { COMPANY_DASHBOARD_ROUTE_CONFIG } from './companyDashboard';
import { COMPANY_DETAIL_ROUTE_CONFIG, INTERMEDIARY_DETAIL_ROUTE_CONFIG } from './companyDetail';
import {
  FUND_COLLECTION_DETAIL_ROUTE_CONFIG,
  FUND_DASHBOARD_ROUTE_CONFIG,
  FUND_DETAIL_ROUTE_CONFIG,
  FUND_MANAGER_DETAIL_ROUTE_CONFIG,
} from './fund';
import { BOND_INDEX_DETAIL_ROUTE_CONFIG, INDEX_DASHBOARD_ROUTE_CONFIG, INDEX_DETAIL_ROUTE_CONFIG } from './indices';
import { INDUSTRY_DASHBOARD_ROUTE_CONFIG, INDUSTRY_DETAIL_ROUTE_CONFIG } from './industry';
import { MACRO_ROUTE_CONFIG } from './macro';

/**
 * The name also serves as the label text. The redirect is fixed, so the children passed in need
 * one named "dashboard", as COMPANY_DASHBOARD_ROUTE_CONFIG is.
 */
const createArea = (name: string, children: RouteConfig[]): RouteConfig => ({
  name,
  defaultRedirect: 'dashboard',
  meta: { text: name },
  children,
});

/**
 * Sibling names must stay distinct: here they are "detail", "dashboard" and "intermediary.detail".
 */
export const COMPANY_ROOT = createArea('company', [
  COMPANY_DETAIL_ROUTE_CONFIG,
  COMPANY_DASHBOARD_ROUTE_CONFIG,
  INTERMEDIARY_DETAIL_ROUTE_CONFIG,
]);

export const INDUSTRY_ROOT = createArea('industry', [INDUSTRY_DETAIL_ROUTE_CONFIG, INDUSTRY_DASHBOARD_ROUTE_CONFIG]);

export const INDEX_ROOT = createArea('index', [
  INDEX_DETAIL_ROUTE_CONFIG,
  INDEX_DASHBOARD_ROUTE_CONFIG,
  BOND_INDEX_DETAIL_ROUTE_CONFIG,
]);

export const FUND_ROOT = createArea('fund', [
  FUND_DETAIL_ROUTE_CONFIG,
  FUND_DASHBOARD_ROUTE_CONFIG,
  FUND_MANAGER_DETAIL_ROUTE_CONFIG,
  FUND_COLLECTION_DETAIL_ROUTE_CONFIG,
]);

/**
 * MACRO_ROUTE_CONFIG is itself the list of children, so it is not wrapped in an array as in the
 * other areas.
 */
export const MACRO_ROOT: RouteConfig = {
  name: 'macro',
  defaultRedirect: 'securityMarket',
  meta: { text: 'macro' },
  children: MACRO_ROUTE_CONFIG,
};

/** The analytics tab of the phone app: its areas in the order of their tabs. */
export const ANALYTICS_ROOT: RouteConfig = {
  name: 'analytics',
  children: [COMPANY_ROOT, INDUSTRY_ROOT, INDEX_ROOT, FUND_ROOT, MACRO_ROOT],
};
