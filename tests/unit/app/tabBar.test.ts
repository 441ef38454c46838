import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { createMemoryHistory, createRouter } from 'vue-router';

import { LayoutTabBar } from '@/app/LayoutTabBar';

const emitRefresh = vi.hoisted(() => vi.fn());
vi.mock('@/app/tabs', () => ({ getTabs: () => [{ name: 'user', href: '/user/', label: 'home', icon: {} }] }));
vi.mock('@/pages/useTabRefresh', () => ({ useTabRefresh: () => ({ emitRefresh }) }));

it('a touch on the active tab opens its page from one below it, and refreshes it there', async () => {
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [{ path: '/user/:page?', component: { template: '' } }],
  });
  await router.push('/user/permission');
  const wrapper = mount(LayoutTabBar, {
    global: {
      plugins: [router],
      stubs: {
        IonTabBar: { template: '<nav><slot /></nav>' },
        IonTabButton: { template: '<button><slot /></button>' },
      },
    },
  });
  await wrapper.get('button').trigger('pointerdown');
  await vi.waitFor(() => expect(router.currentRoute.value.path).toBe('/user/'));
  expect(emitRefresh).not.toHaveBeenCalled();

  await wrapper.get('button').trigger('pointerdown');
  expect(emitRefresh).toHaveBeenCalledWith('user');
});
