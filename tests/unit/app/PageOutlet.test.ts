import { IonBackButton, IonPage } from '@ionic/vue';
import { mount } from '@vue/test-utils';
import { afterEach, expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';
import { createWebHistory } from 'vue-router';

import { PageOutlet } from '@/app/PageOutlet';
import type { PageRouter } from '@/router/createPageRouter';
import { createPageRouter } from '@/router/createPageRouter';

const Page = defineComponent({
  props: { name: { type: String, required: true } },
  setup: ({ name }) => {
    return () => h(IonPage, () => [h('p', name), h(IonBackButton, { defaultHref: '/a' })]);
  },
});

const Tabs = defineComponent(() => () => h(IonPage, () => h(PageOutlet)));
const TAB_PAGES = ['a', 'a/below', 'b'].map((name) => ({ path: `/${name}`, component: Page, props: { name } }));

let loadLatePage = (): void => undefined;
const latePage = new Promise<typeof Page>((resolve) => (loadLatePage = () => resolve(Page)));
const loadLostPage = vi.fn(() => Promise.resolve(Page));

let stop = (): void => undefined;
afterEach(() => stop());

/** Two tabs, and detail pages that lie outside them although their address begins with a tab's. */
async function start(path: string) {
  const router = createPageRouter({
    tabs: ['a', 'b'].map((name) => ({ name, href: `/${name}` })),
    history: createWebHistory('/'),
    routes: [
      { path: '/', component: Tabs, children: TAB_PAGES },
      { path: '/a/detail/:name', component: Page, props: true },
      { path: '/late', component: () => latePage, props: { name: 'late' } },
      { path: '/lost', component: loadLostPage, props: { name: 'lost' } },
    ],
  });
  await router.push(path);
  const wrapper = mount(PageOutlet, { global: { plugins: [router] }, attachTo: document.body });
  stop = () => {
    wrapper.unmount();
    router.options.history.destroy();
  };
  const listPages = (selector: string) => wrapper.findAll(selector).map((page) => page.text());
  return {
    router,
    /** The page on screen, and all that are built. */
    shows: (path: string, ...names: string[]) =>
      vi.waitFor(() => {
        expect(listPages('.ion-page-invisible, [style*="pointer-events"]')).toEqual([]);
        expect(location.pathname).toBe(path);
        expect(listPages('p')).toEqual(names);
        const name = path.split('/').slice(path.includes('detail') ? 3 : 1);
        expect(listPages('.ion-page:not(.ion-page-hidden, .ion-page-hidden *) > p')).toEqual([name.join('/')]);
      }),
    async open(...addresses: string[]) {
      for (const address of addresses) {
        await router.push(address);
        // As containers do.
        await router.replace({ query: { tab: 'first' } });
      }
    },
    goBack: () => wrapper.findAll('.ion-page:not(.ion-page-hidden) > ion-back-button').pop()?.trigger('click'),
  };
}

it('pages stay while a step back leads to them, those of tabs also when the user goes to another tab', async () => {
  const { router, shows, open, goBack } = await start('/a/detail/1');
  await shows('/a/detail/1', '1');
  await open('/a/detail/2');
  await shows('/a/detail/2', '1', '2');
  await goBack();
  await shows('/a/detail/1', '1');
  // Nothing lies below: the default address takes the place of the page.
  await goBack();
  await shows('/a', 'a');

  await open('/b');
  await shows('/b', 'a', 'b');
  await open('/a/detail/3');
  await shows('/a/detail/3', 'a', 'b', '3');
  await goBack();
  await shows('/b', 'a', 'b');
  // A back button never leads to another tab.
  await goBack();
  await shows('/a', 'a', 'b');
  await open('/a/below');
  await shows('/a/below', 'a', 'b', 'a/below');

  await open('/a/detail/4', '/a/detail/5', '/a/detail/4', '/a');
  await shows('/a', 'a', 'b', 'a/below', '4');
  router.wayBack.forget('/a/detail/4');
  router.go(-2);
  await shows('/a/detail/5', 'a', 'b', 'a/below', '5');
  await open('/b');
  await shows('/b', 'a', 'b', 'a/below', '5');
  router.wayBack.forget();
  await open('/a');
  await shows('/a', 'a', 'b', 'a/below');
});

it('after a reload steps back lead through the pages that lay below, and quick ones count together', async () => {
  const { open } = await start('/a');
  await open('/a/below', '/a/detail/6', '/a/detail/7', '/a/detail/8', '/a/detail/9');
  stop();
  const { shows, goBack } = await start('/a/detail/9?tab=first');
  await shows('/a/detail/9', '9');
  await goBack();
  await shows('/a/detail/8', '8');
  for (const path of ['/a/detail/7', '/a/detail/6', '/a/below']) {
    history.back();
    await vi.waitFor(() => expect(location.pathname).toBe(path), { interval: 1 });
  }
  await shows('/a/below', 'a/below');
});

const lay = (position: number, path: string, back: string | null) =>
  history.pushState({ position, back, current: path }, '', path);

it('while a page below is still loading, no second tap on the back button and no link to the page on screen counts', async () => {
  lay(0, '/a/detail/0', null);
  lay(1, '/late', '/a/detail/0');
  lay(2, '/a/detail/1', '/late');
  const { router, shows, goBack } = await start('/a/detail/1');
  await shows('/a/detail/1', '1');
  const go = vi.spyOn(history, 'go');
  await goBack();
  await vi.waitFor(() => expect(location.pathname).toBe('/late'));
  await goBack();
  expect(go).toHaveBeenCalledOnce();
  await router.push('/a/detail/1');
  loadLatePage();
  await shows('/late', 'late');
});

it('a page below that couldn’t be had opens later, also from the one that was opened instead', async () => {
  lay(0, '/lost', null);
  lay(1, '/a/detail/1', '/lost');
  let lose = (): void => undefined;
  loadLostPage.mockReturnValueOnce(new Promise((_, reject) => (lose = () => reject(new Error('offline')))));
  const { router, shows, open, goBack } = await start('/a/detail/1');
  const hasFailed = new Promise((resolve) => router.onError(resolve));
  await shows('/a/detail/1', '1');
  await goBack();
  await vi.waitFor(() => expect(location.pathname).toBe('/lost'));
  await open('/a/detail/2');
  lose();
  await hasFailed;
  await goBack();
  await shows('/lost', 'lost');
});

it.each([
  ['a link', (router: PageRouter) => router.push('/lost?linked')],
  ['a second step', () => history.back()],
])('the way back leads on after a slow step met %s whose page couldn’t be had', async (_, ask) => {
  lay(0, '/lost?first', null);
  lay(1, '/lost', '/lost?first');
  lay(2, '/a/detail/1', '/lost');
  let loadSlowPage = (): void => undefined;
  loadLostPage.mockReturnValueOnce(new Promise((resolve) => (loadSlowPage = () => resolve(Page))));
  loadLostPage.mockRejectedValueOnce(new Error('offline'));
  const { router, shows, goBack } = await start('/a/detail/1');
  await shows('/a/detail/1', '1');
  await goBack();
  await vi.waitFor(() => expect(location.pathname).toBe('/lost'));
  const hasFailed = new Promise((resolve) => router.onError(resolve));
  Promise.resolve(ask(router)).catch(() => undefined);
  await hasFailed;
  loadSlowPage();
  await shows('/a/detail/1', '1');
  await goBack();
  await shows('/lost', 'lost');
});
