import { expect, it } from 'vitest';

import type { StockType } from '@/constants';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';

it.each<[StockType, string | undefined, string | undefined]>([
  ['company', '/analytics/company/detail/sh/600000/1', '/analytics/company/detail/sh/600000/1'],
  ['bond_index', '/analytics/index/bond-index/detail/sh/600000/1', '/analytics/index/bond-index/detail/sh/600000/1'],
  ['fund_manager', undefined, '/analytics/fund/fund-manager/detail/sh/600000/1'],
  ['convertible_bond', undefined, '/analytics/bond/detail/sh/600000/1'],
  ['bond', undefined, undefined],
])('the page of a %s: %s in the app, %s on the web site', (stockType, phone, web) => {
  const stock = { exchange: 'sh', stockCode: '600000', tickerId: 1, stockType } as const;
  expect(RouteUrlUtil.getStockDetailUrl(stock, { isMobile: true })).toBe(phone);
  expect(RouteUrlUtil.getStockDetailUrl(stock)).toBe(web);
});

it('links to pages with the values that their templates name', () => {
  expect(RouteUrlUtil.getUrl('profile.center.myUserGroups.management', { params: { groupId: 'g', token: 't' } })).toBe(
    '/profile/center/my-user-groups/management?group-id=g&token=t',
  );
  expect(RouteUrlUtil.getUrl('user', { isMobile: true })).toBe('/user/');
  expect(RouteUrlUtil.getRedirectUrl('https://a.example/?b')).toBe('/redirect?_=https%3A%2F%2Fa.example%2F%3Fb');
  expect(RouteUrlUtil.getRedirectUrl('https://a.example/?b', { isMobile: true })).toBeUndefined();
});
