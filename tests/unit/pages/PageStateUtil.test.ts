import { beforeAll, expect, it } from 'vitest';

import { PageStateUtil } from '@/pages/PageStateUtil';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const getFinalName = () => PageStateUtil.getFinalRedirectRouteName('/analytics');

beforeAll(() => {
  mobileRouteMap.initViewRoutes([
    {
      name: 'analytics',
      children: [
        {
          name: 'company',
          children: [{ name: 'dashboard', children: [{ name: 'myCompanies' }, { name: 'memo' }] }, { name: 'detail' }],
        },
        { name: 'macro', children: [{ name: 'moneySupply' }] },
      ],
    },
  ]);
});

it('finds the page on screen by the tabs chosen last', () => {
  expect(getFinalName()).toBe('analytics');
  PageStateUtil.storeParentPagesState('analytics.macro.moneySupply');
  expect(getFinalName()).toBe('analytics.macro.moneySupply');
  PageStateUtil.storeParentPagesState('analytics.company.dashboard.memo');
  PageStateUtil.storeParentPagesState('analytics.company.detail.capitalFlow');
  expect(getFinalName()).toBe('analytics.company.dashboard.memo');
  PageStateUtil.storeParentPagesState('analytics.company.dashboard.gone');
  expect(getFinalName()).toBe('analytics.company.dashboard');
  expect(localStorage.getItem('ps.analytics-company-dashboard-active')).toBe('"gone"');
});
