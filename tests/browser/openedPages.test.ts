import { afterEach, beforeEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const FIRST = '/analytics/company/detail/sh/699001/699001?analytics-company-detail-active=fundamental';

let phone: Phone;
beforeEach(async () => (phone = await openPhone()));
afterEach(() => phone.close());

const openLink = (address: string) =>
  phone.page.evaluate((url) => {
    window.dispatchEvent(new CustomEvent('wechatLaunch', { detail: { url } }));
  }, address);

const company = (name: string) =>
  phone.page.locator('ion-router-outlet > .ion-page', {
    has: phone.page.locator('.zov-detail-title', { hasText: name }),
  });
/** No finger moves a page while another one is moving. */
async function shows(name: string): Promise<void> {
  await company(name).locator('.segment-button-checked:visible').first().waitFor();
  await phone.page.waitForFunction(() => !document.querySelector('.ion-page[style*="pointer-events"]'));
}
async function open(path: string, name: string): Promise<void> {
  await openLink(`/analytics/company/detail/${path}`);
  await shows(name);
}

it('a company with five others above it keeps no charts; a finger brings it back at its tab and place', async () => {
  const { page } = phone;
  await page.goto(FIRST);
  const first = company('华岭重工');
  const chart = first.locator('canvas').nth(3);
  const getTop = () => chart.evaluate((element) => Math.round(element.getBoundingClientRect().top));
  await chart.scrollIntoViewIfNeeded();
  const top = await getTop();

  await open('sz/009001/9001', '东川银行');
  await open('sh/699003/699003', '星野保险');
  await open('sz/009004/9004', '云杉证券');
  await open('sh/699005/699005', '江右水能');
  expect(await first.locator('canvas').count()).toBe(4);
  await open('sh/699006/699006', '南屿科技');
  await expect.poll(() => first.locator('canvas').count()).toBe(0);

  await page.goBack();
  await shows('江右水能');
  await company('江右水能').locator('ion-back-button').tap();
  await shows('云杉证券');
  for (const name of ['星野保险', '东川银行', '华岭重工']) {
    await phone.drag([5, 300], [330, 300]);
    await shows(name);
  }
  expect(await first.locator('.segment-button-checked').first().textContent()).toContain('基本面');
  await expect.poll(getTop).toBe(top);
  expect(phone.problems).toEqual([]);
});

it('a link right after two steps back from a sheet leaves no page out on the way back', async () => {
  const { page } = phone;
  await page.goto(FIRST);
  await shows('华岭重工');
  await open('sz/009001/9001', '东川银行');
  await open('sh/699003/699003', '星野保险');
  await company('星野保险').getByLabel('搜索').tap();
  const search = page.locator('ion-modal ion-searchbar');
  await search.waitFor();
  await page.evaluate(async () => {
    const getPosition = () => (history.state as { position: number }).position;
    const position = getPosition();
    history.back();
    history.back();
    while (getPosition() !== position - 2) await new Promise((resolve) => setTimeout(resolve));
    // What a page asks for while the browser is still on its way, the browser may drop.
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
  });
  await open('sz/009004/9004', '云杉证券');
  await search.waitFor({ state: 'detached' });
  // For half a second, by the phone's own clock, the app takes a further step for one of those two.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 500)));
  for (const name of ['星野保险', '东川银行', '华岭重工']) {
    await page.goBack();
    await shows(name);
  }
});

it('a finger that gives up a step back leaves the page at its tab', async () => {
  const { page } = phone;
  await page.goto('/analytics/company/detail/sz/009001/9001');
  await shows('东川银行');
  await open('sh/699003/699003?analytics-company-detail-active=employee', '星野保险');
  const getTab = () => company('星野保险').locator('.segment-button-checked').first().textContent();
  expect(await getTab()).toContain('员工');
  const beforeEnd = async () => {
    for (const x of [280, 250, 220])
      await phone.cdp.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: 400 }] });
  };
  await phone.drag([5, 400], [300, 400], { beforeEnd });
  await shows('星野保险');
  expect(await getTab()).toContain('员工');
  expect(page.url()).toContain('699003?analytics-company-detail-active=employee');
});

it('a finger also leads back to a page that was opened twice', async () => {
  const { page } = phone;
  const industry = (code: string) => `/analytics/industry/detail/sw_2021/${code}/${code}`;
  const shows = async (name: string) => {
    await page.waitForFunction(
      () => !document.querySelector('.ion-page-invisible, .ion-page[style*="pointer-events"]'),
    );
    await page
      .locator('ion-router-outlet > .ion-page:not(.ion-page-hidden) .zov-detail-title', { hasText: name })
      .waitFor();
  };
  await page.goto(industry('640000'));
  await shows('机械设备');
  await openLink(industry('640200'));
  await shows('工程机械');
  await openLink(industry('640000'));
  await shows('机械设备');
  // From the page itself.
  await openLink(`${industry('640000')}?again`);
  for (const name of ['机械设备', '工程机械', '机械设备']) {
    await phone.drag([5, 300], [330, 300]);
    await shows(name);
  }
  expect(phone.problems).toEqual([]);
});

it('a company below itself stays at its tab: two that follow one address would never end', async () => {
  const { page } = phone;
  await page.goto(FIRST);
  await shows('华岭重工');
  await open('sz/009001/9001', '东川银行');
  await openLink(FIRST);
  const getPage = (state: string) => page.locator(`ion-router-outlet > .ion-page${state}`, { hasText: '华岭重工' });
  const upper = getPage(':not(.ion-page-hidden)');
  await upper.locator('canvas').first().waitFor();
  await upper.locator('ion-segment-button', { hasText: '股东' }).first().tap();
  await page.waitForURL(/detail-active=shareholders/);
  await page.waitForTimeout(500);
  const getTab = () => getPage('.ion-page-hidden').locator('.segment-button-checked').first().textContent();
  expect(await getTab()).toContain('基本面');
});

it('after a sign-in the way back leads through the pages below; a step right after a finger’s counts, too', async () => {
  const { page } = phone;
  const tabs = page.locator('ion-router-outlet > .ion-page:not(.ion-page-hidden) > ion-tabs');
  await page.goto('/analytics');
  await tabs.waitFor();
  await open('sz/009001/9001', '东川银行');
  await open('sh/699003/699003', '星野保险');
  // The browser would lose what it keeps with an entry that changes while it loads the page anew.
  await page.waitForURL(/699003\?.*-active=/);
  await page.reload();
  await shows('星野保险');
  await open('sz/009004/9004', '云杉证券');
  await company('云杉证券').locator('ion-back-button').tap();
  await shows('星野保险');
  await company('星野保险').locator('ion-back-button').tap();
  await shows('东川银行');
  await page.goBack();
  await tabs.waitFor();

  await open('sz/009001/9001', '东川银行');
  await open('sh/699003/699003', '星野保险');
  await phone.drag([5, 300], [330, 300]);
  await page.goBack();
  await tabs.waitFor();
  await expect.poll(() => page.locator('.zov-detail-title').count()).toBe(0);
});

it('steps back lead to the first page, also past the fifty that the browser remembers', async () => {
  const { page } = phone;
  const getAddress = () => page.evaluate(() => location.pathname + location.search);
  await page.goto('/share/app-instruction', { waitUntil: 'networkidle' });
  const addresses = Array.from({ length: 55 }, (_, index) => `/share/app-instruction?page=${index}`);
  for (const address of addresses) {
    await openLink(address);
    await expect.poll(getAddress, { interval: 5 }).toBe(address);
  }
  for (const address of ['/share/app-instruction', ...addresses.slice(0, -1)].reverse()) {
    await page.evaluate(() => history.back());
    await expect.poll(getAddress, { interval: 5 }).toBe(address);
  }
});

it('without a connection the other tabs open all the same; a page that can’t be had opens later', async () => {
  const { page, context } = phone;
  await page.clock.install();
  await page.goto('/user/', { waitUntil: 'networkidle' });
  const [tabScript] = await Promise.all([page.waitForRequest(/AnalyticsIndex/), page.clock.fastForward(10_000)]);
  await page.evaluate(`import('${tabScript.url()}').then(() => undefined)`);
  // A phone on a dead line still says that it is online.
  await context.route('**/*', (route) => route.abort());
  await page.getByRole('tab', { name: '行情' }).tap();
  await page.locator('.zov-nav.level-one').getByText('宏观').waitFor();
  await page.getByRole('tab', { name: '首页' }).tap();

  const openPermissions = () => page.locator('ion-item', { hasText: '权限与隐私' }).tap();
  await Promise.all([page.waitForEvent('pageerror'), openPermissions()]);
  await context.unroute('**/*');
  await openPermissions();
  await page.locator('ion-title:visible', { hasText: '权限与隐私' }).waitFor();
});

it('after a link whose page can’t be had, a tab names itself in the address again', async () => {
  const { page } = phone;
  await page.goto(FIRST);
  const tab = page.locator('ion-segment-button', { hasText: '员工' });
  await tab.waitFor();
  await page.route(/GroupDetail/, (route) => route.abort());
  await Promise.all([page.waitForEvent('pageerror'), openLink('/profile/center/group-detail/public-u-1')]);
  await tab.tap();
  await page.waitForURL(/detail-active=employee/);
});

it('tabs that load while another page is on screen name themselves in the address of their own', async () => {
  const { page } = phone;
  await page.goto('/analytics?analytics-active=macro');
  const area = page.locator('.zov-nav.level-one').getByText('公司');
  await area.waitFor();
  const sendTabs = new Promise<() => Promise<void>>((resolve) => {
    void page.route(/PageOnTarget/, (route) => resolve(() => route.continue()));
  });
  await area.tap();
  const send = await sendTabs;
  await open('sz/009001/9001?analytics-company-detail-active=employee', '东川银行');
  await send();
  const tab = page.locator('ion-tabs ion-segment-button', { hasText: '互联互通' });
  await tab.waitFor({ state: 'attached' });
  await page.goBack();
  await page.waitForURL(/analytics-active=company/);
  await tab.tap();
  await page.waitForURL(/dashboard-active=mutualMarket/);
});

it('a tab’s own page is there after steps back from it and to it', async () => {
  const { page } = phone;
  await page.goto('/user/');
  const ownPage = page.locator('ion-item', { hasText: '权限与隐私' });
  const below = page.locator('ion-title:visible', { hasText: '权限与隐私' });
  await ownPage.tap();
  await below.waitFor();
  await page.getByRole('tab', { name: '首页' }).tap();
  await below.waitFor({ state: 'hidden' });
  for (const shown of [below, ownPage]) {
    await page.goBack();
    await shown.waitFor();
    await page.waitForFunction(() => !document.querySelector('.ion-page[style*="pointer-events"]'));
  }
});

it('what a dead line keeps from the screen appears by itself once the line is back', async () => {
  const { page, context } = phone;
  // The browser notices nothing of it.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto(FIRST);
  const failure = page.locator('.zov-status.is-fail:visible, button.virtual-page-wait:visible').first();
  await failure.waitFor();
  await page.unroute('**/api/**');
  const employees = page.locator('ion-segment-button', { hasText: '员工' });
  await employees.waitFor();

  await context.setOffline(true);
  await employees.tap();
  await failure.waitFor();
  await context.setOffline(false);
  await page.getByText('人均营业总收入').first().waitFor();
});

it('says that it loads until its first page is there, and offers that again when it couldn’t be had', async () => {
  const { page } = phone;
  const wait = page.locator('.start-wait');
  const retry = page.getByText('加载失败，点击重试');
  /** Keeps back what is asked for until the returned function is called. */
  const hold = async (files: RegExp) => {
    const held: (() => Promise<void>)[] = [];
    await page.route(files, (route) => void held.push(() => route.fallback()));
    return async () => {
      await page.unroute(files);
      await Promise.all(held.map((letGo) => letGo()));
    };
  };

  await page.route(/\/UserCenterIndex/, (route) => route.abort());
  const sendApp = await hold(/\/assets\//);
  await page.goto('/user/', { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
  await wait.getByText('加载中').waitFor();
  await sendApp();
  await retry.waitFor();
  expect(await wait.isVisible()).toBe(false);

  await page.unroute(/\/UserCenterIndex/);
  const sendPage = await hold(/\/UserCenterIndex/);
  await retry.tap();
  await wait.getByText('加载中').waitFor();
  expect(await retry.count()).toBe(0);
  await sendPage();
  await page.getByText('权限与隐私').waitFor();
  expect(await wait.isVisible()).toBe(false);
});

it.each([/\/assets\//, /\.css$/])('starts by itself when the line kept back %s at first', async (files) => {
  const { page } = phone;
  await page.clock.install();
  await page.route(files, (route) => route.abort());
  await page.goto('/user/');
  await page.unroute(files);
  await page.clock.fastForward(20_000);
  await page.locator('.start-wait').waitFor({ state: 'hidden' });
  await page.getByText('权限与隐私').waitFor();
});

it('a page that is left before it has appeared doesn’t come up over the one below', async () => {
  const { page } = phone;
  await page.goto('/user/', { waitUntil: 'networkidle' });
  const opened = page.locator('.ion-page:not(.ion-page-hidden) ion-title', { hasText: '权限与隐私' });
  const hasGone = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector('.ion-page-invisible ion-title')) return;
          observer.disconnect();
          history.back();
          resolve();
        });
        observer.observe(document.body, { subtree: true, childList: true, attributes: true });
      }),
  );
  await page.getByText('权限与隐私').tap();
  await hasGone;
  await expect.poll(() => opened.count()).toBe(0);
  expect(await page.evaluate(() => location.pathname)).toBe('/user/');
});
