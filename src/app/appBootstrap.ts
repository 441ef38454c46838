import { IonicVue } from '@ionic/vue';
import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn.js';
import 'dayjs/locale/zh-hk.js';
import { createPinia } from 'pinia';
import { createApp } from 'vue';

import { PhoneBindingModalService } from '@/account/PhoneBindingModalService';
import { SignInAndUpModalService } from '@/account/SignInAndUpModalService';
import { registerErrorPolicyHandlers } from '@/api/errorPolicy';
import { reportFailure } from '@/api/reportFailure';
import { setupHttpClient } from '@/api/setupHttpClient';
import { loadToasts } from '@/api/toasts';
import { registerChartTheme } from '@/charts/core/chartTheme';
import { LANG_KEY, LOCALE } from '@/constants';
import { $t } from '@/i18n/translate';
import { readCookie, setCookie } from '@/platform/cookies';
import { isSeoPage, isSharePage } from '@/platform/hostPage';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { langSetting } from '@/platform/langSetting';
import { notifyBundleStarted } from '@/platform/liveUpdate';
import { registerRouter } from '@/router/appRouter';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import { nameModals } from '@/ui/nameModals';
import { passOnTouches } from '@/ui/passOnTouches';
import { registerAccountSheets } from '@/user/accountSheets';
import { useUserStore } from '@/user/useUserStore';

import App from './App.vue';
import { createAppRouter } from './createAppRouter';
import { followConnection } from './followConnection';
import { followUser } from './followUser';
import { endSession, reloadOnReturn } from './forgetLastUser';
import { preloadFirstPages } from './preloadFirstPages';
import { reloadOnRelease } from './reloadOnRelease';
import { viewRouteTrees } from './viewRoutes';
import { wipeStorageOnce } from './wipeStorageOnce';

const DATE_LOCALES: Partial<Record<string, string>> = {
  [LOCALE.CMN_HANS_CN]: 'zh-cn',
  [LOCALE.CMN_HANT_HK]: 'zh-hk',
};

function registerHandlers(): void {
  registerChartTheme(() => useUserStore().themeName);
  const openSignIn = () => SignInAndUpModalService.show();
  const openPhoneBinding = () => PhoneBindingModalService.show();
  registerAccountSheets({ openSignIn, openPhoneBinding });
  registerErrorPolicyHandlers({
    signOut: endSession,
    openSignIn,
    openPhoneBinding,
    async showNotice({ title, message }) {
      const { showAlert } = await import('@/ui/dialogs');
      await showAlert({ title: $t(title), message, messageUseHtml: true, backdropDismiss: false });
    },
  });
}

/** Starts the app once the page has loaded. */
export async function appBootstrap(): Promise<void> {
  globalThis.structuredClone ??= (value) => JSON.parse(JSON.stringify(value));
  const locale = langSetting.get();
  // A phone's requests bring the language themselves.
  if (isNativePlatform()) void notifyBundleStarted();
  else void setCookie(location.origin, LANG_KEY, locale);
  const dateLocale = DATE_LOCALES[locale];
  if (dateLocale) dayjs.locale(dateLocale);
  setupHttpClient();
  nameModals();

  // Pages that the server renders for visitors without a session need no user.
  const isForVisitors = isSharePage() || (isSeoPage() && readCookie('jwt') === undefined);
  const views = mobileRouteMap.initViewRoutes(viewRouteTrees);
  if (!isForVisitors) {
    wipeStorageOnce();
    preloadFirstPages();
  }
  const router = createAppRouter(views);
  console.info({ routes: router.options.routes, views, standalone: views.filter(({ meta }) => meta.isStandalone) });
  const app = createApp(App).use(createPinia()).use(IonicVue, { mode: 'ios' }).use(router);
  registerRouter(router);
  router.onError(reportFailure);
  reloadOnRelease();
  reloadOnReturn();
  registerHandlers();
  document.addEventListener('contextmenu', (event) => event.preventDefault());
  passOnTouches();

  followConnection();
  // Whoever reads these pages is nobody to them.
  if (isForVisitors) useUserStore().isKnown = true;
  app.mount('#app');
  if (isForVisitors) return;
  await followUser(router.isReady());
  loadToasts().catch(() => undefined);
}
