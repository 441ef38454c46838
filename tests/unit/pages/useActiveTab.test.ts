import { mount } from '@vue/test-utils';
import { beforeAll, expect, it, vi } from 'vitest';
import { nextTick, reactive } from 'vue';

import { PageStateUtil } from '@/pages/PageStateUtil';
import { useActiveTab } from '@/pages/useActiveTab';
import { usePageAddress } from '@/pages/usePageAddress';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const route = vi.hoisted(() => ({ path: '/analytics', query: {} as Record<string, string> }));
const shared = reactive(route);
vi.mock('vue-router', () => ({
  useRoute: () => shared,
  useRouter: () => ({ wayBack: { getPlace: vi.fn() }, beforeEach: vi.fn(), afterEach: vi.fn(), onError: vi.fn() }),
}));

beforeAll(() => {
  const dashboard = { name: 'dashboard', children: [{ name: 'pledge' }, { name: 'volatility' }] };
  const children = [
    { name: 'company', children: [dashboard] },
    { name: 'macro', children: [{ name: 'gdp' }] },
  ];
  mobileRouteMap.initViewRoutes([{ name: 'analytics', children }]);
});

function open(name: string) {
  const pages = mobileRouteMap.getChildViewRoutes(name);
  const page = mount({
    setup() {
      const index = useActiveTab(name, pages, usePageAddress(), (next) => (index.value = next));
      return () => pages[index.value]?.name.split('.').pop();
    },
  });
  return () => page.text();
}

it.each([
  ['analytics', {}, 'macro'],
  ['analytics', { 'analytics-company-dashboard-active': 'volatility' }, 'company'],
  ['analytics', { 'analytics-active': 'macro', 'analytics-company-dashboard-active': 'volatility' }, 'macro'],
  ['analytics.company.dashboard', { 'analytics-company-dashboard-active': 'volatility' }, 'volatility'],
  ['analytics.company.dashboard', { 'analytics-company-dashboard-active': 'gone' }, 'pledge'],
])('%s opens, with %j in the address, at %s', async (name, query, tab) => {
  PageStateUtil.storeParentPagesState('analytics.macro.gdp');
  PageStateUtil.storeParentPagesState('analytics.company.dashboard.volatility', 'analytics.company');
  shared.query = query;
  expect(open(name)()).toBe(tab);

  shared.query = {};
  const getTab = open(name);
  shared.query = query;
  await nextTick();
  expect(getTab()).toBe(tab);
});
