import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { createMemoryHistory } from 'vue-router';

import { LayoutTabBar } from '@/app/LayoutTabBar';
import { createPageRouter } from '@/router/createPageRouter';

const emitRefresh = vi.hoisted(() => vi.fn());
const tabs = vi.hoisted(() => ['user', 'news'].map((name) => ({ name, href: `/${name}/`, label: 'home', icon: {} })));
vi.mock('@/app/tabs', () => ({ getTabs: () => tabs }));
vi.mock('@/pages/useTabRefresh', () => ({ useTabRefresh: () => ({ emitRefresh }) }));

it('a touch on the active tab opens its page from one below it, and refreshes it there; another opens as it was', async () => {
  const history = createMemoryHistory();
  let position = 0;
  vi.spyOn(history, 'state', 'get').mockImplementation(() => ({ position: position++, back: null }));
  const component = { template: '' };
  const children = [{ path: '/:tab/:page?', component }];
  const router = createPageRouter({ tabs, history, routes: [{ path: '/', component, children }] });
  await router.push('/user/permission');
  const wrapper = mount(LayoutTabBar, { props: { activeTab: 'user' }, global: { plugins: [router] } });
  const isAt = (path: string) => vi.waitFor(() => expect(router.currentRoute.value.fullPath).toBe(path));
  const [user, news] = wrapper.findAll('ion-tab-button');
  await user?.trigger('pointerdown');
  await isAt('/user/');
  expect(emitRefresh).not.toHaveBeenCalled();
  await user?.trigger('pointerdown');
  expect(emitRefresh).toHaveBeenCalledExactlyOnceWith('user');

  await router.push('/user/permission?tab=photos');
  await news?.trigger('ionTabButtonClick');
  await isAt('/news/');
  await wrapper.setProps({ activeTab: 'news' });
  await user?.trigger('ionTabButtonClick');
  await isAt('/user/permission?tab=photos');
});

it('a touch on the active tab keeps its page when another one is still on its way', async () => {
  const history = createMemoryHistory();
  vi.spyOn(history, 'state', 'get').mockReturnValue({ position: 0, back: null });
  const component = { template: '' };
  let arrive!: (page: object) => void;
  const loading = new Promise<object>((resolve) => (arrive = resolve));
  const routes = [
    { path: '/user/', component },
    { path: '/news/', component: () => loading },
  ];
  const router = createPageRouter({ tabs, history, routes });
  await router.push('/user/');
  const wrapper = mount(LayoutTabBar, { props: { activeTab: 'user' }, global: { plugins: [router] } });
  const [user] = wrapper.findAll('ion-tab-button');
  const opening = router.push('/news/');
  await user?.trigger('pointerdown');
  arrive(component);
  await opening;
  expect(router.currentRoute.value.fullPath).toBe('/user/');
});
