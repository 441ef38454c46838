import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

declare global {
  interface Window {
    pageLog: string[];
    router: { push: (to: string) => Promise<unknown> };
  }
}

type ScrollingContent = HTMLElement & { getScrollElement: () => Promise<HTMLElement> };

const APP = 'tests/browser/pages/index.html#';
const DASHBOARD = 'analytics.company.dashboard';
const DETAIL = 'analytics.company.detail';

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
});
afterAll(() => phone.close());

/** What the pages have been told since the last call: waits for exactly that. */
async function expectTold(...events: string[]): Promise<void> {
  const { page } = phone;
  if (events.length) await expect.poll(() => page.evaluate(() => window.pageLog)).toEqual(events);
  else await page.waitForTimeout(500);
  expect(await page.evaluate(() => window.pageLog.splice(0))).toEqual(events);
}

async function open(address: string): Promise<void> {
  await phone.page.goto(APP + address);
  await phone.page.reload();
}

async function tap(label: string): Promise<void> {
  const isOffScreen = '.zov-swiper-slide:not(.slide-active) *';
  const tabs = phone.page.locator(`:is(.zov-nav button, ion-segment-button):not(${isOffScreen}):visible`);
  await tabs
    .filter({ hasText: new RegExp(`^\\s*${label}\\s*$`) })
    .last()
    .tap();
}

/** The kit takes no touch and no further step while one page replaces another. */
async function waitForTransition(): Promise<void> {
  await phone.page.waitForTimeout(700);
  await phone.page.waitForFunction(() => !document.querySelector('.ion-page[style*="pointer-events"]'));
}

async function push(address: string): Promise<void> {
  await phone.page.evaluate((to) => void window.router.push(to), address);
  await waitForTransition();
}

const expectAddress = (address: string) => expect.poll(() => phone.page.url().split('#')[1]).toBe(address);

const expectVisible = (text: string) =>
  expect.poll(() => phone.page.locator('p:visible').first().textContent()).toContain(text);

beforeEach(async () => {
  await phone.page.goto(APP);
  await phone.page.evaluate(() => {
    localStorage.clear();
    localStorage.setItem('lang', 'en');
  });
  await open('/analytics');
  await expectTold(`active ${DASHBOARD}.myCompanies`);
});

describe('pages at three levels', () => {
  it('are created when shown, told once, and come back at the tabs chosen last', async () => {
    const ranking = `${DASHBOARD}.rateOfReturnRank`;
    await tap('rate of return rank');
    await expectTold(`left ${DASHBOARD}.myCompanies`, `active ${ranking}.a`);
    await tap('US stock');
    await expectTold(`left ${ranking}.a`, `active ${ranking}.us`);
    await expectAddress(
      '/analytics?analytics-company-dashboard-active=rateOfReturnRank&analytics-company-dashboard-rate-of-return-rank-active=us',
    );
    await tap('my companies');
    await expectTold(`left ${ranking}.us`, `enter ${DASHBOARD}.myCompanies`);
    await tap('rate of return rank');
    await expectTold(`left ${DASHBOARD}.myCompanies`, `enter ${ranking}.us`);
    await tap('US stock');
    await expectTold(`enter ${ranking}.us`);
    await open('/analytics');
    await expectTold(`active ${ranking}.us`);
  });

  it('follow a link while they are shown', async () => {
    const ranking = `${DASHBOARD}.dividendFinancing.dividendYieldRanking`;
    const address = '/analytics?analytics-active=company&analytics-company-dashboard-active=dividendFinancing';
    const key = 'analytics-company-dashboard-dividend-financing-dividend-yield-ranking-active';
    await push(`${address}&${key}=h`);
    await expectTold(`left ${DASHBOARD}.myCompanies`, `active ${ranking}.h`);
    await push(`${address}&${key}=a`);
    await expectTold(`left ${ranking}.h`, `active ${ranking}.a`);
    await push('/analytics?analytics-active=macro');
    await expectTold('active analytics.macro.securityMarket.investor');
    await expectAddress(
      '/analytics?analytics-active=macro&analytics-macro-active=securityMarket&analytics-macro-security-market-active=investor',
    );
    await push('/analytics/company/detail/sh/600000/1');
    await open('/analytics');
    await expectTold('active analytics.macro.securityMarket.investor');
  });

  it('are removed after eight others', async () => {
    const steps = [
      ['mutual market', 'active', 'mutualMarket.ha'],
      ['southbound', 'active', 'mutualMarket.ah'],
      ['latest top 10 traded stocks', 'active', 'mutualMarket.topTen'],
      ['rate of return rank', 'active', 'rateOfReturnRank.a'],
      ['B stock', 'active', 'rateOfReturnRank.b'],
      ['H stock', 'active', 'rateOfReturnRank.h'],
      ['US stock', 'active', 'rateOfReturnRank.us'],
      ['my companies', 'enter', 'myCompanies'],
      ['dividend & financing', 'active', 'dividendFinancing.dividendYieldRanking.a'],
      ['mutual market', 'enter', 'mutualMarket.topTen'],
      ['northbound', 'active', 'mutualMarket.ha'],
    ] as const;
    let previous = 'myCompanies';
    for (const [label, event, page] of steps) {
      await tap(label);
      await expectTold(`left ${DASHBOARD}.${previous}`, `${event} ${DASHBOARD}.${page}`);
      previous = page;
    }
  });
});

it('details open above one another and go back and forward', async () => {
  await push('/analytics/company/detail/sh/600000/1?analytics-company-detail-active=content');
  await expectTold(`active ${DETAIL}.content.discussions`);
  await push('/analytics/company/detail/sh/600001/2');
  await expectTold(`active ${DETAIL}.content.discussions`);
  await tap('employee');
  await expectTold(`left ${DETAIL}.content.discussions`, `active ${DETAIL}.employee`);
  await expectAddress('/analytics/company/detail/sh/600001/2?analytics-company-detail-active=employee');

  await phone.page.goBack();
  await waitForTransition();
  await expectVisible('discussions');
  await expectTold();
  await phone.page.goForward();
  await expectTold(`active ${DETAIL}.employee`);
  await phone.page.goBack();
  await waitForTransition();
  await phone.page.goBack();
  await waitForTransition();
  await expectVisible('myCompanies');
  await expectTold();
  await tap('mutual market');
  await expectTold(`left ${DASHBOARD}.myCompanies`, `active ${DASHBOARD}.mutualMarket.ha`);
});

it('the finger changes tabs sideways and loads anew by pulling down', async () => {
  await push('/analytics/company/detail/sh/600000/1?analytics-company-detail-active=employee');
  await expectTold(`active ${DETAIL}.employee`);
  await phone.drag([330, 400], [60, 410]);
  await expectTold(`left ${DETAIL}.employee`, `active ${DETAIL}.content.discussions`);
  await phone.drag([60, 400], [90, 390], { steps: 30 });
  await expectTold();
  await phone.drag([200, 300], [210, 500]);
  await expectTold(`refresh ${DETAIL}.content.discussions`);
  await phone.drag([200, 600], [210, 200]);
  await phone.page.waitForTimeout(500);
  await phone.drag([200, 300], [210, 400]);
  await expectTold();
});

it('a new tab below a header that is scrolled away begins at its tab bar', async () => {
  await push('/analytics/company/detail/sh/600000/1?analytics-company-detail-active=content');
  const scroll = (top?: number) =>
    phone.page.evaluate(async (value) => {
      const content = [...document.querySelectorAll<ScrollingContent>('ion-content')].pop();
      const element = await (content as ScrollingContent).getScrollElement();
      if (value !== undefined) element.scrollTop = value;
      return element.scrollTop;
    }, top);
  await scroll(400);
  await tap('employee');
  await expect.poll(() => scroll()).toBe(150);
  await scroll(80);
  await tap('fundamental');
  await phone.page.waitForTimeout(600);
  expect(await scroll()).toBe(80);
});
