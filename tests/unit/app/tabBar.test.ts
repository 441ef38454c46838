import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { createMemoryHistory, createRouter } from 'vue-router';

import { LayoutTabBar } from '@/app/LayoutTabBar';

const emitRefresh = vi.hoisted(() => vi.fn());
vi.mock('@/app/tabs', () => ({ getTabs: () => [{ name: 'user', href: '/user/', label: 'home', icon: {} }] }));
vi.mock('@/pages/useTabRefresh', () => ({ useTabRefresh: () => ({ emitRefresh }) }));

it('a touch on the active tab refreshes its page, and opens it where the app began below it', async () => {
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [{ path: '/user/:page?', component: { template: '' } }],
  });
  await router.push('/user/permission');
  const pages = new Set<string>();
  const wrapper = mount(LayoutTabBar, {
    global: {
      plugins: [router],
      provide: { viewStacks: { findViewItemByPathname: (path: string) => pages.has(path) } },
      stubs: {
        IonTabBar: { template: '<nav><slot /></nav>' },
        IonTabButton: { template: '<button><slot /></button>' },
      },
    },
  });
  await wrapper.get('button').trigger('pointerdown');
  await vi.waitFor(() => expect(router.currentRoute.value.path).toBe('/user/'));
  expect(emitRefresh).not.toHaveBeenCalled();

  pages.add('/user/');
  await wrapper.get('button').trigger('pointerdown');
  expect(emitRefresh).toHaveBeenCalledWith('user');
});
