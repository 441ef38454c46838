/*
 * Asks the link builders for the address of a security's page or a user's page and takes the
 * result apart at the question mark. The path names the security and the query picks the tabs
 * below it. The shared route map has to be filled first, which happens once while the module
 * loads.
 */
import { describe, expect, it } from 'vitest';

import type { StockSummary } from '@/api/types';
import { viewRouteTrees } from '@/app/viewRoutes';
import { getRouterLinkTarget } from '@/components/routerLinkTargets';
import { getStockRouterLinkTarget } from '@/components/stockRouterLinkTarget';
import type { StockType } from '@/constants';
import { mobileRouteMap } from '@/router/mobileRouteMap';

mobileRouteMap.initViewRoutes(viewRouteTrees);

const createStock = (stockType: StockType): StockSummary => ({
  _id: 1,
  stockType,
  exchange: 'sh',
  stockCode: '600519',
  tickerId: 600519,
  name: 'A',
});

describe('links to securities', () => {
  it('open a page below the security through one chosen tab for each level', () => {
    const target = getStockRouterLinkTarget(createStock('company'), 'company.detail.shareholders.number');
    const [path, query] = target?.split('?') ?? [];
    expect(path).toContain('600519');
    // Only the values and their order are compared, outer tab first, so the names of the query
    // parameters may change freely.
    expect([...new URLSearchParams(query).values()]).toEqual(['shareholders', 'number']);
  });

  it('continue an address that has a query', () => {
    const params = { fromMyFollowed: true };
    const target = getStockRouterLinkTarget(createStock('company'), 'company.detail.repurchase', params);
    // Two parts mean exactly one question mark: the tab and the extra parameter share a single
    // query.
    expect(target?.split('?')).toHaveLength(2);
  });

  it('stop at the nearest page that the phone has', () => {
    const target = getStockRouterLinkTarget(createStock('company'), 'company.detail.shareholders.cnFundManager');
    // The last level of the name is dropped and its parent tab is still opened.
    expect([...new URLSearchParams(target?.split('?')[1]).values()]).toEqual(['shareholders']);
    expect(getRouterLinkTarget('profile.user', { userId: 'u' })).toBeUndefined();
  });

  it.each(['convertible_bond', 'fund_manager', 'fund_collection', 'intermediary'] as const)(
    'open nothing for a %s, which has no page on the phone',
    (stockType) => expect(getStockRouterLinkTarget(createStock(stockType), 'x.detail.y')).toBeUndefined(),
  );
});
