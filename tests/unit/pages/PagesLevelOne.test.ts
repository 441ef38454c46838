import { mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { expect, it, vi } from 'vitest';
import { h } from 'vue';

import PageOnTarget from '@/pages/PageOnTarget.vue';
import PagesLevelOne from '@/pages/PagesLevelOne.vue';
import { mobileRouteMap } from '@/router/mobileRouteMap';

vi.mock('@/pages/usePageAddress', () => ({
  usePageAddress: () => ({ getTab: () => undefined, hasTabsIn: () => false }),
}));

it('an area whose code can’t be had says so, and a tap there or on its name tries again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const loadSecondTime = (page: object) => vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(page);
  const loadDashboard = loadSecondTime({ default: () => h('p', 'ranking') });
  const company = {
    name: 'company',
    component: loadSecondTime({ default: PageOnTarget }),
    props: { targetComponentName: 'dashboard' },
    children: [{ name: 'dashboard', component: loadDashboard, children: [{ name: 'pledge' }] }],
  };
  mobileRouteMap.initViewRoutes([{ name: 'analytics', children: [company] }]);

  const global = { plugins: [createPinia()] };
  const page = mount(PagesLevelOne, { props: { componentName: 'analytics' }, global });
  const shows = (text: string) => vi.waitFor(() => expect(page.text()).toContain(text));
  await shows('加载失败，点击重试');
  await page.get('nav button').trigger('click');
  await vi.waitFor(() => expect(loadDashboard).toHaveBeenCalledOnce());
  await shows('加载失败，点击重试');
  await page.get('.virtual-page-wait').trigger('click');
  await shows('ranking');
});
