/*
 * Declares the bond area: a detail tree for one convertible bond and a dashboard tree for lists
 * and rankings, joined under a single exported root. Both trees stay private to the module, so
 * other code reaches them through that root.
 */
import type { RouteConfig } from '../types';

/**
 * The path has the same three parameters as the company detail route, but here the pages do not
 * depend on the security's area or market: the only callbacks are the two constant ones for the
 * user lists.
 */
const CONVERTIBLE_BOND_DETAIL_ROUTE_CONFIG: RouteConfig = {
  name: 'detail',
  path: 'detail/:exchange/:stockCode/:tickerId',
  defaultRedirect: 'fundamental',
  search: ':fromMyFollowed&:fromScreener',
  children: [
    {
      name: 'fundamental',
      defaultRedirect: 'value',
      meta: { text: 'fundamental', hasChildMenus: true },
      children: [
        { name: 'value', meta: { text: 'value analytics', hasPcSeo: true } },
        { name: 'conversion', meta: { text: 'conversion analytics', hasPcSeo: true } },
      ],
    },
    { name: 'announcement', search: ':searchKey', meta: { text: 'announcement', hasPcSeo: true } },
    { name: 'discussions', meta: { text: 'discussions' } },
    { name: 'memo', meta: { text: 'memo' } },
    { name: 'followedUsers', meta: { text: 'followed users', type: 'followed' }, displayCallback: () => 'invisible' },
    {
      name: 'blacklistUsers',
      meta: { text: 'blacklist users', type: 'blacklist' },
      // A constant marker string rather than a boolean; being truthy, it must be compared by
      // value.
      displayCallback: () => 'invisible',
    },
  ],
};

/**
 * Market tabs are written out by hand, each group with the single tab "a" that its defaultRedirect
 * names; a further market needs another child here. The search template of announcements sits on
 * the tab, not on the group. The path of myBonds is "bonds", so its name can change without moving
 * the address.
 */
const CONVERTIBLE_BOND_DASHBOARD_ROUTE_CONFIG: RouteConfig = {
  name: 'dashboard',
  defaultRedirect: 'myBonds',
  meta: { text: 'bond' },
  children: [
    {
      name: 'myBonds',
      path: 'bonds',
      defaultRedirect: 'convertible_bond',
      meta: { text: 'my bonds' },
      children: [{ name: 'convertible_bond', meta: { text: 'convertible bond', stockType: 'convertible_bond' } }],
    },
    {
      name: 'conversionRank',
      defaultRedirect: 'a',
      meta: { text: 'conversion-rank' },
      children: [{ name: 'a', meta: { text: 'A Stock', market: 'a' } }],
    },
    {
      name: 'scatterAnalysis',
      defaultRedirect: 'a',
      meta: { text: 'scatter analysis' },
      children: [{ name: 'a', meta: { text: 'A Stock', market: 'a' } }],
    },
    {
      name: 'announcements',
      defaultRedirect: 'a',
      meta: { text: 'announcements' },
      children: [{ name: 'a', search: ':searchKey', meta: { text: 'A stock', market: 'a' } }],
    },
    { name: 'latestMemo', meta: { text: 'latest memo' } },
  ],
};

/**
 * Opens on the dashboard, which in turn redirects to myBonds and then to convertible_bond.
 * ANALYTICS_ROOT does not list this area, so whoever builds the router has to add it separately.
 */
export const BOND_ROOT: RouteConfig = {
  name: 'bond',
  defaultRedirect: 'dashboard',
  meta: { text: 'bond' },
  children: [CONVERTIBLE_BOND_DETAIL_ROUTE_CONFIG, CONVERTIBLE_BOND_DASHBOARD_ROUTE_CONFIG],
};
