import { afterEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';
import type { ShellSettings } from './scriptedShell';
import { installShell } from './scriptedShell';

interface ShellWindow extends Window {
  shellCalls: string[];
  shellListeners: Partial<Record<string, ((event: object) => void)[]>>;
}

let phone: Phone;

/** Its first page is the user's own. */
const ACCOUNT = { accountName: '13800000000', password: 'zoviana1' };

const COMPANY = '/analytics/company/detail/sh/699001/699001';

async function start(settings?: ShellSettings, isVisitor = false) {
  phone = await openPhone();
  if (!isVisitor) await phone.context.request.post('/api/account/sign-in/by-account', { data: ACCOUNT });
  await installShell(phone.context, settings);
  await phone.page.goto('/');
}
afterEach(() => phone.close());

const getCalls = () => phone.page.evaluate(() => (window as unknown as ShellWindow).shellCalls);
const fire = (name: string, event: object) =>
  phone.page.evaluate(
    ([key, detail]) => (window as unknown as ShellWindow).shellListeners[key]?.forEach((listener) => listener(detail)),
    [name, event] as const,
  );

const STEPS_BACK = {
  'the button of the phone': async () => {
    await fire('App.backButton', { canGoBack: true });
    await phone.page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  },
  'the browser': () => phone.page.evaluate(() => history.back()),
};

it('starts inside the shell, opens its links, and leaves at the second press of the back button', async () => {
  await start({ launchUrl: `zoviana://zov.tidegrain${COMPANY}` });
  await phone.page.locator('.zov-detail-title', { hasText: '华岭重工' }).waitFor();
  await expect.poll(getCalls).toContain('WebReadyNotifierPlugin.notifyReady');
  await expect.poll(getCalls).toContain('CapacitorUpdater.notifyAppReady');

  // A page that a container shows opens there.
  await fire('App.appUrlOpen', { url: 'zoviana://zov.tidegrain/user/my-notifications/comment-to-me' });
  await phone.page.locator('.segment-button-checked', { hasText: '评论我的' }).waitFor();

  await fire('App.appUrlOpen', { url: 'zoviana://zov.tidegrain/analytics' });
  await expect.poll(() => new URL(phone.page.url()).pathname).toBe('/analytics');

  await fire('App.backButton', { canGoBack: false });
  expect(await getCalls()).not.toContain('App.minimizeApp');
  // A press counts as the second one for a moment only.
  const pressAgain = async () => {
    await fire('App.backButton', { canGoBack: false });
    return getCalls();
  };
  await expect.poll(pressAgain).toContain('App.minimizeApp');
  expect(phone.problems).toEqual([]);
});

it('asks a visitor to sign in, but not over a page that a link opened', async () => {
  await start({ launchUrl: 'zoviana://zov.tidegrain/profile/center/post-detail/p-1?indexes-type=user_post' }, true);
  const sheet = phone.page.locator('#sign-in-and-up-modal');
  await phone.page.getByText('管理员周宁').first().waitFor();
  await phone.page.waitForTimeout(1000);
  expect(await sheet.count()).toBe(0);

  const openLink = (path: string) => fire('App.appUrlOpen', { url: `zoviana://zov.tidegrain${path}` });
  await openLink('/profile/center/my-followed');
  await sheet.waitFor();
  await STEPS_BACK['the button of the phone']();
  await sheet.waitFor({ state: 'detached' });
  await phone.page.getByText('登录后，这里会显示').waitFor();

  await phone.page.getByRole('button', { name: '登录' }).tap();
  await sheet.getByText('《服务协议》').first().tap();
  await phone.page.locator('.zov-legal').waitFor();
  await openLink('/analytics');
  await expect.poll(() => phone.page.locator('ion-modal:not(.overlay-hidden)').count()).toBe(0);
  // Readers of the screen hear of the page again.
  await phone.page.getByRole('tab', { name: '行情' }).waitFor();
});

it.each(Object.entries(STEPS_BACK))('a step back by %s closes what lies over a page first', async (_, stepBack) => {
  await start({ launchUrl: 'zoviana://zov.tidegrain/analytics' });
  const { page } = phone;
  const getPath = () => new URL(page.url()).pathname;
  const openLink = async (path: string) => {
    await fire('App.appUrlOpen', { url: `zoviana://zov.tidegrain${path}` });
    await expect.poll(getPath).toBe(path);
  };
  const sheet = page.locator('ion-modal:not(.overlay-hidden)');
  const openSearch = async () => {
    await page.locator('ion-header:visible').getByLabel('搜索').tap();
    await sheet.locator('ion-searchbar').waitFor();
  };
  await expect.poll(getCalls).toContain('WebReadyNotifierPlugin.notifyReady');
  await openLink(COMPANY);
  const getPosition = () => page.evaluate(() => (history.state as { position: number }).position);
  const position = await getPosition();
  const expectToStay = async () => {
    await expect.poll(() => sheet.count()).toBe(0);
    await expect.poll(getPosition).toBe(position);
    expect(getPath()).toBe(COMPANY);
  };

  // The page below has one, too, as long as it is being covered.
  const company = page.locator('ion-router-outlet > .ion-page', { has: page.locator('.zov-detail-title') });
  await company.locator('.zov-btn-expand-landscape:visible').first().tap();
  await sheet.locator('canvas').waitFor();
  await stepBack();
  await expectToStay();
  await openSearch();
  await stepBack();
  await stepBack();
  await expectToStay();

  await openSearch();
  await openLink('/analytics');
  await expect.poll(() => sheet.count()).toBe(0);
  await stepBack();
  await expect.poll(getPath).toBe(COMPANY);
  await stepBack();
  await expect.poll(getPath).toBe('/analytics');
  expect(phone.problems).toEqual([]);
});

it('a step back closes what lies over the first page, and the next one leaves the app', async () => {
  phone = await openPhone();
  const { page } = phone;
  await page.goto('/share/app-instruction');
  await page.goto(COMPANY);
  const search = page.locator('ion-modal ion-searchbar');
  for (let visit = 0; visit < 2; visit++) {
    await page.locator('ion-header:visible').getByLabel('搜索').tap();
    await search.waitFor();
    await STEPS_BACK['the browser']();
    await search.waitFor({ state: 'detached' });
    await page.locator('.zov-detail-title').waitFor();
  }
  await STEPS_BACK['the browser']();
  await page.waitForURL('/share/app-instruction');
});

it('nobody finds what another user left on the screen', async () => {
  phone = await openPhone({ keepsPages: true });
  const { page, context } = phone;
  const signIn = (accountName: string) =>
    context.request.post('/api/account/sign-in/by-account', { data: { ...ACCOUNT, accountName } });
  const user = page.locator('.zov-own-profile');
  await signIn(ACCOUNT.accountName);
  await page.goto('/user/');
  await user.getByText('林知远').waitFor();
  await page.goto(COMPANY);
  await context.setOffline(true);
  await STEPS_BACK['the browser']();
  await user.getByText('林知远').waitFor();
  await context.setOffline(false);
  await page.goto(COMPANY);
  await signIn('13800000003');
  await STEPS_BACK['the browser']();
  await user.getByText('许然').waitFor();

  // Whoever closes the sheet after the session has ended may be somebody else.
  await context.clearCookies();
  await page.locator('ion-item', { hasText: '我的反馈' }).tap();
  await page.locator('#sign-in-and-up-modal').waitFor();
  const restarted = page.waitForEvent('load');
  await STEPS_BACK['the browser']();
  await restarted;
});

it('leaves the page that it started on, also after another one was opened from there', async () => {
  await start();
  const { page } = phone;
  await page.goto(COMPANY);
  const showsCompany = (name: string) => page.locator('.zov-detail-title:visible', { hasText: name }).last().waitFor();
  await showsCompany('华岭重工');
  await page.locator('ion-header:visible').getByLabel('搜索').tap();
  await page.getByRole('searchbox', { name: '搜索' }).fill('青禾');
  await page.locator('.zov-search-list').getByText('青禾数据').tap();
  await showsCompany('青禾数据');

  const back = page.locator('.ion-page:visible').last().locator('ion-back-button');
  await back.tap();
  await page.locator('.zov-detail-title', { hasText: '青禾数据' }).waitFor({ state: 'detached' });
  await showsCompany('华岭重工');
  await back.tap();
  await page.locator('ion-tab-bar').waitFor();
  await page.locator('.zov-detail-title').waitFor({ state: 'detached' });
  expect(new URL(page.url()).pathname).toBe('/analytics');
});

it('a tap on the active tab leads from a page below it to the page that the app started on', async () => {
  await start();
  const { page } = phone;
  await page.goto('/user/');
  const tapTab = (name: string) => page.locator('ion-tab-button', { hasText: name }).tap();
  const title = page.locator('ion-title:visible', { hasText: '我的反馈' });
  await page.locator('ion-item', { hasText: '我的反馈' }).tap();
  await title.waitFor();
  await tapTab('行情');
  await title.waitFor({ state: 'detached' });
  await tapTab('首页');
  await title.waitFor();
  await tapTab('首页');
  await page.locator('.zov-own-profile').waitFor();
});

it('turns the screen for a chart that fills it; after a restart it stands upright, and no old link opens', async () => {
  await start({ launchUrl: `zoviana://zov.tidegrain${COMPANY}` });
  const { page } = phone;
  const expectScreen = (state: string) =>
    expect.poll(() => page.locator('html').getAttribute('data-screen')).toBe(state);
  const title = page.locator('.zov-detail-title:visible');
  await title.getByText('华岭重工').waitFor();
  await fire('App.appUrlOpen', { url: 'zoviana://zov.tidegrain/analytics/company/detail/sz/009001/9001' });
  await title.getByText('东川银行').waitFor();
  const bank = page.locator('ion-router-outlet > .ion-page', {
    has: page.locator('.zov-detail-title', { hasText: '东川银行' }),
  });
  await bank.locator('.zov-btn-expand-landscape:visible').first().tap();
  await expectScreen('landscape');

  await page.reload();
  await expectScreen('portrait');
  await expect.poll(getCalls).toContain('WebReadyNotifierPlugin.notifyReady');
  await title.getByText('东川银行').waitFor();
});

it('says how to add a picture after the camera was refused', async () => {
  await start({ launchUrl: `zoviana://zov.tidegrain${COMPANY}` });
  await phone.page.locator('.zov-detail-actions').getByRole('button', { name: '讨论' }).tap();
  await phone.page.getByRole('button', { name: '添加图片' }).tap();
  await phone.page.getByText('请允许使用相机').waitFor();
});

it('installs a newer native build, which nobody can refuse, before a visitor is asked to sign in', async () => {
  await start({ newestBuild: 21 }, true);
  const { page } = phone;
  const install = page.getByText('下载并安装');
  await install.tap();
  await expect.poll(getCalls).toContain('InstallUpdatePlugin.downloadAndInstall');
  await page.locator('#sign-in-and-up-modal').waitFor();

  // Also when the connection comes after the start.
  await page.route('**/api/**', (route) => route.abort());
  await page.reload({ waitUntil: 'networkidle' });
  await page.unroute('**/api/**');
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await install.waitFor();
});
