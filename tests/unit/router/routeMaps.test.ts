import { describe, expect, it, vi } from 'vitest';

import { buildRouteQuery } from '@/router/buildRouteQuery';
import { flattenRoutes } from '@/router/flattenRoutes';
import { MobileRouteMap } from '@/router/mobileRouteMap';
import { pcRouteMap } from '@/router/pcRouteMaps';
import type { RouteConfig } from '@/router/types';

const PAGE = {};

const TREE: RouteConfig[] = [
  {
    name: 'analytics',
    children: [
      {
        name: 'company',
        defaultRedirect: 'dashboard',
        children: [
          {
            name: 'detail',
            path: 'detail/:exchange/:stockCode/:tickerId',
            search: ':fromMyFollowed&fromScreener',
            children: [
              { name: 'capitalFlow', meta: { text: 'flow', market: 'a' }, children: [{ name: 'marginTrading' }] },
              { name: 'repurchase', displayCallback: (stock) => stock?.areaCode === 'hk' },
              { name: 'followedUsers', displayCallback: () => 'invisible' },
              { name: 'band' },
              { name: 'group', children: [{ name: 'hkOnly', displayCallback: (stock) => stock?.areaCode === 'hk' }] },
            ],
          },
        ],
      },
      { name: 'fundCollection.detail', path: 'fund-collection/detail', children: [{ name: 'pe_ttm' }] },
    ],
  },
];

const createMap = () => new MobileRouteMap({ nodes: TREE, basePath: '/' });

describe('navigation trees', () => {
  it('become one table of dotted names and full paths, node before subtree', () => {
    const routes = flattenRoutes(TREE, '/');
    const detail = 'analytics.company.detail';
    expect([...routes.keys()].slice(0, 5)).toEqual([
      'analytics',
      'analytics.company',
      detail,
      `${detail}.capitalFlow`,
      `${detail}.capitalFlow.marginTrading`,
    ]);
    expect(routes.get('analytics.company')?.defaultRedirect).toBe('analytics.company.dashboard');
    expect(routes.get(`${detail}.capitalFlow.marginTrading`)?.fullPath).toBe(
      '/analytics/company/detail/:exchange/:stockCode/:tickerId/capital-flow/margin-trading',
    );
    expect(routes.get('analytics.fundCollection.detail')?.children?.map(({ fullPath }) => fullPath)).toEqual([
      '/analytics/fund-collection/detail/pe-ttm',
    ]);
    expect(TREE[0]?.children?.[0]?.name).toBe('company');
  });

  it('name the words that find a page of the web site', () => {
    expect(pcRouteMap.getRoute('macro.moneySupply.hk')?.meta?.indexes).toEqual(['money supply', 'M1', 'M2', 'M3']);
  });
});

it.each([
  [':a&:b', { a: [1, 2], b: '' }, '?a=1%2C2'],
  [':startDate', {}, ''],
  [
    'compareStockIds&:startDate',
    { compareStockIds: 0, startDate: new Date(2025, 5, 12) },
    '?compare-stock-ids=0&start-date=2025-06-12',
  ],
  [':flag&:made', { flag: false, made: () => 0 }, '?flag=false'],
])('the query template %s carries %o as "%s"', (template, values, expected) => {
  expect(buildRouteQuery(template, values)).toBe(expected);
});

describe('the phone map', () => {
  const stock = { exchange: 'sh', stockCode: '600000', tickerId: 1 };

  it('builds addresses with the templates of all pages above, and none for what it lacks', () => {
    const map = createMap();
    const error = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    expect(map.getRouteUrl('analytics.company.detail', { ...stock, fromScreener: true })).toBe(
      '/analytics/company/detail/sh/600000/1?from-screener=true',
    );
    expect(map.getRouteUrl('analytics.company.detail', { exchange: 'sh' })).toBeUndefined();
    expect(map.getRouteUrl('analytics.bond.detail', stock)).toBeUndefined();
    expect(error).toHaveBeenCalledExactlyOnceWith('Has no matched route name analytics.bond.detail');
  });

  it('finds the page of an address', () => {
    const map = createMap();
    expect(map.getRouteInfo('/analytics')?.name).toBe('analytics');
    expect(map.getRouteInfo('/analytics/company/detail/sh/600000/1/capital-flow')).toMatchObject({
      name: 'analytics.company.detail.capitalFlow',
      params: { exchange: 'sh', stockCode: '600000', tickerId: '1' },
      market: 'a',
    });
    expect(map.getRouteInfo('/nowhere')).toBeUndefined();
  });

  it('offers the pages that exist, in the order of the navigation, under the conditions of the security', () => {
    const map = createMap();
    const views = [
      {
        name: 'analytics',
        children: [
          {
            name: 'company',
            children: [
              {
                name: 'detail',
                component: PAGE,
                meta: { isStandalone: true },
                children: [
                  { name: 'group', component: PAGE, children: [{ name: 'hkOnly', component: PAGE }] },
                  { name: 'followedUsers', component: PAGE },
                  { name: 'repurchase', component: PAGE },
                  { name: 'capitalFlow', component: PAGE, props: { stockType: 'company' }, meta: { type: 'x' } },
                ],
              },
            ],
          },
        ],
      },
    ];
    expect(map.initViewRoutes(views).map(({ name }) => name)).toContain('analytics.company.detail');
    const getTabs = (areaCode?: 'cn' | 'hk') =>
      map
        .getChildViewRoutes('analytics.company.detail', areaCode && { areaCode })
        .map(({ name }) => name.split('.').pop());
    expect(getTabs('cn')).toEqual(['capitalFlow']);
    expect(getTabs('hk')).toEqual(['capitalFlow', 'repurchase', 'group']);
    expect(getTabs()).toEqual(['capitalFlow', 'repurchase', 'group']);
    expect(map.getViewRoute('analytics.company.detail.capitalFlow')).toEqual({
      name: 'analytics.company.detail.capitalFlow',
      path: '/analytics/company/detail/:exchange/:stockCode/:tickerId/capital-flow',
      component: PAGE,
      props: { stockType: 'company', componentName: 'analytics.company.detail.capitalFlow' },
      meta: { text: 'flow', market: 'a', type: 'x' },
    });
  });

  it('refuses a page that has no place', () => {
    expect(() => createMap().initViewRoutes([{ name: 'unknown', component: PAGE }])).toThrow(/^unknown has no path/);
  });
});
