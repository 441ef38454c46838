/*
 * Mounts PageOutlet with a real router and walks through a fixed series of routes, checking after
 * each which pages are still built and which one is visible. The tabs are mocked, and each page is
 * a plain component that shows its own name.
 */
import { IonPage } from '@ionic/vue';
import { mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';
import { createWebHistory } from 'vue-router';

import Layout from '@/app/Layout.vue';
import { PageOutlet } from '@/app/PageOutlet';
import { createPageRouter } from '@/router/createPageRouter';

/**
 * Calls to vi.mock are lifted above ordinary constants, so what the factory uses must be hoisted
 * too.
 */
const names = vi.hoisted(() => ['my-followed', 'my-user-groups', 'analytics', 'user']);
const tabs = vi.hoisted(() => names.map((name) => ({ name, href: `/${name}`, label: 'home', icon: {} })));
vi.mock('@/app/tabs', () => ({ getTabs: () => tabs }));
// This promise never settles, so code that waits for the user does not go on.
vi.mock('@/user/currentUser', () => ({ untilUserIsKnown: () => new Promise(() => undefined) }));

it('the pages of the user’s own tab and of a social one stay for one another, also when a company lies between', async () => {
  const page = (name: string) => ({
    path: `/${name}`,
    component: defineComponent(() => () => h(IonPage, () => h('p', name))),
  });
  const router = createPageRouter({
    tabs,
    history: createWebHistory('/'),
    routes: [{ path: '/', component: Layout, children: names.map(page) }, page('analytics/company')],
  });
  await router.push('/analytics');
  const wrapper = mount(PageOutlet, { global: { plugins: [router, createPinia()] }, attachTo: document.body });
  // Each step names a route and the pages then built, in document order. Moving from analytics to
  // user drops analytics, while my-followed joins user and both outlast the company page.
  const steps = [
    ['analytics', ['analytics']],
    ['user', ['user']],
    ['my-followed', ['user', 'my-followed']],
    ['analytics/company', ['user', 'my-followed', 'analytics/company']],
    ['user', ['user', 'my-followed', 'analytics/company']],
    ['my-user-groups', ['user', 'my-followed', 'my-user-groups', 'analytics/company']],
    ['my-followed', ['my-followed', 'analytics/company']],
  ] as const;
  for (const [name, built] of steps) {
    await router.push(`/${name}`);
    // Pages may be removed after the navigation has ended, so the check is repeated until it
    // holds.
    await vi.waitFor(() => {
      expect(wrapper.findAll('p').map((text) => text.text())).toEqual(built);
      expect(wrapper.findAll('.ion-page:not(.ion-page-hidden, .ion-page-hidden *) > p').map((p) => p.text())).toEqual([
        name,
      ]);
    });
  }
  wrapper.unmount();
});
