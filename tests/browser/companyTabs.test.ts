import { afterEach, beforeEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const ON_SCREEN = ':visible:not(.zov-swiper-slide:not(.slide-active) *)';

let phone: Phone;
beforeEach(async () => (phone = await openPhone()));
afterEach(() => phone.close());

/** Notes the bodies of the requests to a path. */
async function watchRequests(path: string): Promise<string[]> {
  const bodies: string[] = [];
  await phone.page.route(`**/api/${path}`, (route) => {
    bodies.push(route.request().postData() ?? '');
    return route.continue();
  });
  return bodies;
}

it('a new period loads all statement charts at once and stays in place, another kind of value asks for nothing', async () => {
  const asked = await watchRequests('company/fs-metrics/list-info');
  const { page } = phone;
  await page.goto(
    '/analytics/company/detail/sh/699001/699001?analytics-company-detail-active=fundamental&analytics-company-detail-fundamental-active=profit',
    { waitUntil: 'networkidle' },
  );
  const chart = page.locator(`.zov-chart-box${ON_SCREEN}`).nth(3);
  const getTop = () => chart.evaluate((element) => Math.round(element.getBoundingClientRect().top));
  const countChosen = (name: string) =>
    page.locator(`.zov-chart-box${ON_SCREEN} [role="radio"][aria-checked="true"]`).getByText(name).count();

  await chart.scrollIntoViewIfNeeded();
  const top = await getTop();
  await chart.getByText('季度').tap();
  await expect.poll(() => countChosen('季度')).toBeGreaterThan(5);
  await expect.poll(getTop).toBe(top);
  const getGranularities = () => asked.map((body) => (JSON.parse(body) as { granularities: string[] }).granularities);
  await expect.poll(getGranularities).toEqual([['y'], ['q']]);

  await chart.getByText('TTM').tap();
  await expect.poll(() => countChosen('TTM')).toBeGreaterThan(3);
  expect(asked).toHaveLength(2);

  // On a slow line the user changes his mind.
  await page.route('**/api/company/fs-metrics/list-info', () => new Promise(() => undefined), { times: 1 });
  await chart.getByText('半年').tap();
  await expect.poll(() => countChosen('半年')).toBeGreaterThan(5);
  await chart.getByText('季度').tap();
  await expect.poll(getGranularities).toEqual([['y'], ['q'], ['q']]);
  await expect.poll(() => page.locator(`.zov-status.is-loading${ON_SCREEN}`).count()).toBe(0);
  expect(await countChosen('季度')).toBeGreaterThan(5);
  expect(phone.problems).toEqual([]);
});

it('shows the buy-backs of the newest range, whichever answer comes last', async () => {
  const { page } = phone;
  await page.goto('/analytics/company/detail/hk/09901/9901?analytics-company-detail-active=repurchase');
  const sentence = page.locator(`.zov-sentence${ON_SCREEN}`);
  const getAmount = async () => (await sentence.first().textContent()) ?? '';
  await sentence.first().waitFor();
  const choose = (name: string) => page.locator(`[role="radio"]${ON_SCREEN}`).getByText(name, { exact: true }).tap();

  const ofHalfAYear = await getAmount();
  await choose('1年');
  await expect.poll(getAmount).not.toBe(ofHalfAYear);
  const ofOneYear = await getAmount();
  await choose('3年');
  await expect.poll(getAmount).not.toBe(ofOneYear);

  let answerLate = () => {};
  const held = new Promise<void>((resolve) => (answerLate = resolve));
  await page.route('**/api/company/repurchase/list', (route) => held.then(() => route.continue()), { times: 1 });
  await choose('10年');
  await choose('1年');
  await expect.poll(getAmount).toBe(ofOneYear);
  const late = page.waitForResponse('**/api/company/repurchase/list');
  answerLate();
  await (await late).finished();
  await page.waitForTimeout(300);
  expect(await getAmount()).toBe(ofOneYear);
});

it('the tabs appear together with the header, which would push them away from the finger', async () => {
  const { page } = phone;
  let sendHeader = () => {};
  const held = new Promise<void>((resolve) => (sendHeader = resolve));
  await page.route('**/InfoCompany-*.js', (route) => held.then(() => route.continue()));
  const record = page.waitForResponse('**/api/stock/stocks/company/**');
  await page.goto('/analytics/company/detail/sh/699001/699001');
  await (await record).finished();
  await page.waitForTimeout(300);
  expect(await page.locator('.pages-segment').count()).toBe(0);
  sendHeader();
  await page.locator('.info-company + .pages-swiper .pages-segment').first().waitFor();
});

it('a valuation in the sheet of a company tells what it means', async () => {
  const { page } = phone;
  await page.goto('/analytics/company/detail/sh/699001/699001');
  await page.locator('.info-figures').tap();
  await page.locator('.info-grid').getByRole('button', { name: 'PB', exact: true }).tap();
  await page.locator('.dialog-body', { hasText: '市值 / (' }).waitFor();
});

it('large texts of a small phone leave every figure of the head whole', async () => {
  const { page } = phone;
  await page.setViewportSize({ width: 320, height: 640 });
  await page.goto('/analytics/company/detail/sh/699001/699001');
  const figures = page.locator('.info-figures .zov-d');
  await figures.first().waitFor();
  await page.evaluate(() => (document.documentElement.style.fontSize = '21px'));
  const getCut = () =>
    figures.evaluateAll((elements) =>
      elements
        .filter((element) => element.getClientRects().length > 1 || element.getBoundingClientRect().right > 320)
        .map(({ textContent }) => textContent),
    );
  expect(await figures.count()).toBe(8);
  expect(await getCut()).toEqual([]);
});
