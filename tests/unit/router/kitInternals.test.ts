import { IonBackButton, IonPage, IonRouterOutlet, IonTabBar, IonTabButton, IonTabs, modalController } from '@ionic/vue';
import { createRouter, createWebHistory } from '@ionic/vue-router';
import { mount } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';

import { listSheets, useForgetPage, useKitInternals } from '@/router/kitInternals';

const Page = defineComponent({
  props: { name: { type: String, required: true } },
  setup: ({ name }) => {
    return () => h(IonPage, () => [h('p', name), h(IonBackButton, { defaultHref: '/a' })]);
  },
});

const Tabs = defineComponent(() => {
  const buttons = () => ['a', 'b'].map((tab) => h(IonTabButton, { key: tab, tab, href: `/${tab}` }, () => tab));
  return () => h(IonPage, () => h(IonTabs, () => [h(IonRouterOutlet), h(IonTabBar, { slot: 'bottom' }, buttons)]));
});

const TAB_PAGES = ['a', 'a/below', 'b'].map((name) => ({ path: `/${name}`, component: Page, props: { name } }));

/** Two tabs of the real kit, and detail pages that lie outside them although their address begins with a tab's. */
async function start(path: string) {
  const router = createRouter({
    history: createWebHistory('/'),
    routes: [
      { path: '/', component: Tabs, children: TAB_PAGES },
      { path: '/a/detail/:name', component: Page, props: true },
    ],
  });
  await router.push(path);
  let forgetPage: ReturnType<typeof useForgetPage> = () => undefined;
  const Root = {
    setup() {
      useKitInternals();
      forgetPage = useForgetPage();
      return () => h(IonRouterOutlet);
    },
  };
  const wrapper = mount(Root, { global: { plugins: [router] }, attachTo: document.body });
  const getTopPages = () => wrapper.findAll('.ion-page:not(.ion-page-hidden) > p').map((page) => page.text());
  const showsPages = (...names: string[]) =>
    vi.waitFor(() => {
      expect(wrapper.findAll('p').map((page) => page.text())).toEqual(names);
      // The transition has ended.
      expect(wrapper.findAll('.ion-page-invisible, [style*="pointer-events"]')).toEqual([]);
    });
  const openPage = async (address: string) => {
    await router.push(address);
    // As containers do.
    await router.replace({ query: { tab: 'first' } });
  };
  const tapTab = (tab: string) => wrapper.get(`#tab-button-${tab}`).trigger('click');
  const goBack = () => wrapper.findAll('ion-back-button').pop()?.trigger('click');
  const stop = () => {
    wrapper.unmount();
    router.options.history.destroy();
  };
  return {
    wrapper,
    router,
    forgetPage: (address: string) => forgetPage(address),
    getTopPages,
    showsPages,
    openPage,
    tapTab,
    goBack,
    stop,
  };
}

it('the kit still lets the app change how pages are left and kept', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { router, forgetPage, showsPages, openPage, tapTab, goBack } = await start('/a/detail/1');
  const isAt = (path: string) => vi.waitFor(() => expect(router.currentRoute.value.path).toBe(path));
  await showsPages('1');

  // The page that the app started on is left for good, also after another one was opened from there.
  await openPage('/a/detail/2');
  await showsPages('1', '2');
  await goBack();
  await showsPages('1');
  await goBack();
  await showsPages('a');

  // Back from a detail page leads to the tab that it was opened from.
  await tapTab('b');
  await showsPages('a', 'b');
  await openPage('/a/detail/3');
  await showsPages('a', 'b', '3');
  await goBack();
  await showsPages('a', 'b');
  await isAt('/b');

  // A tap on the active tab is the app's own matter.
  await tapTab('a');
  await isAt('/a');
  await openPage('/a/below');
  await showsPages('a', 'b', 'a/below');
  const go = vi.spyOn(router, 'go');
  await tapTab('a');
  expect(go).not.toHaveBeenCalled();

  // A page below the one on screen can be forgotten.
  await openPage('/a/detail/4');
  await openPage('/a/detail/5');
  await showsPages('a', 'b', 'a/below', '4', '5');
  forgetPage('/a/detail/4');
  router.go(-2);
  await showsPages('a', 'b', 'a/below');

  // Two sheets that close at once give the page back to screen readers.
  const sheets = await Promise.all([1, 2].map(() => modalController.create({ component: 'p' })));
  const getOpenSheets = () => listSheets().filter(({ presented }) => presented);
  for (const sheet of sheets) await sheet.present();
  expect(getOpenSheets()).toEqual(sheets);
  await Promise.all(sheets.map((sheet) => sheet.dismiss()));
  expect(getOpenSheets()).toEqual([]);
  expect(document.querySelector('ion-router-outlet[aria-hidden]')).toBeNull();
});

it('after a reload back buttons lead through the pages that lay below', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { openPage, stop } = await start('/a/detail/6');
  await openPage('/a/detail/7');
  await openPage('/a/detail/8');
  stop();
  const { getTopPages, showsPages, goBack } = await start('/a/detail/8?tab=first');
  await showsPages('8');
  for (const name of ['7', '6']) {
    await goBack();
    await vi.waitFor(() => expect(getTopPages()).toEqual([name]));
  }
});

it('a page of the tabs that is opened from the second one above them takes the place of the one below', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { getTopPages, showsPages, openPage } = await start('/a');
  await openPage('/a/below');
  await openPage('/a/detail/9');
  await openPage('/a/detail/10');
  await showsPages('a', 'a/below', '9', '10');
  await openPage('/a');
  await vi.waitFor(() => expect(getTopPages()).toEqual(['a']), { timeout: 4000 });
});
