import { beforeEach, describe, expect, it } from 'vitest';

import { PcRouteMap } from '@/router/PcRouteMap';
import type { RouteConfig } from '@/router/types';

const TREE: RouteConfig[] = [
  {
    name: 'company',
    defaultRedirect: 'detail',
    children: [
      {
        name: 'detail',
        path: 'detail/:exchange/:stockCode',
        defaultRedirect: 'fundamental',
        children: [
          {
            name: 'fundamental',
            meta: { text: 'fundamental' },
            defaultRedirect: 'valuation',
            children: [
              { name: 'valuation', meta: { text: 'valuation' } },
              { name: 'growth', meta: { text: 'growth' } },
              { name: 'chartsOfPhone', meta: { hasPc: false } },
            ],
          },
          {
            name: 'repurchase',
            displayCallback: (stock) => stock?.areaCode === 'hk',
            defaultRedirect: 'list',
            children: [{ name: 'list' }],
          },
          { name: 'phoneOnly', defaultRedirect: 'list', children: [{ name: 'list', meta: { hasPc: false } }] },
          { name: 'followedUsers', displayCallback: () => 'invisible' },
        ],
      },
    ],
  },
];

const createMap = () => new PcRouteMap(({ meta }) => meta?.hasPc !== false, { nodes: TREE, basePath: '/analytics' });

beforeEach(() => localStorage.clear());

describe('navigation of the web layout', () => {
  it.each([
    ['a group opens its default child', 'company', 'cn', 'company.detail.fundamental.valuation'],
    ['a page hidden for the security gives way to the first level', 'company.detail.repurchase.list', 'cn', undefined],
    ['the same page opens where it is shown', 'company.detail.repurchase', 'hk', 'company.detail.repurchase.list'],
    ['a group without a page of this site opens its neighbour', 'company.detail.phoneOnly', 'cn', undefined],
  ])('%s', (_, name, areaCode, opened = 'company.detail.fundamental.valuation') => {
    expect(createMap().getFinalRedirectRouteName(name, { areaCode: areaCode as 'cn' })).toBe(opened);
  });

  it('opens groups at the child chosen last, also after a restart, until that child is gone', () => {
    createMap().storeRouteState('company.detail.fundamental.growth');
    expect(createMap().getFinalRedirectRouteName('company.detail')).toBe('company.detail.fundamental.growth');

    localStorage.setItem('global.route.state', JSON.stringify([['company.detail.fundamental', 'removed']]));
    expect(createMap().getFinalRedirectRouteName('company.detail')).toBe('company.detail.fundamental.valuation');
  });

  it('lists the pages of each level that have something to show', () => {
    const levels = createMap().getDisplayRoutesList('company.detail.fundamental.valuation', { areaCode: 'cn' });
    expect(levels.map((routes) => routes.map(({ name }) => name.split('.').pop()))).toEqual([
      ['fundamental'],
      ['valuation', 'growth'],
    ]);
  });

  it('names a page after the groups above it and takes the parameters of its path from a record', () => {
    const map = createMap();
    expect(map.getRoutePathTexts('company.detail.fundamental.growth')).toEqual(['growth', 'fundamental']);
    expect(map.getRouteParams('company.detail', { exchange: 'sh', stockCode: '1', name: 'x' })).toEqual({
      exchange: 'sh',
      stockCode: '1',
    });
    expect(map.getRouteParams('company.detail')).toEqual({});
  });
});
