import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const RANKING = 'analytics?analytics-active=company&analytics-company-dashboard-active=turnoverRate';
const REPURCHASES = 'analytics?analytics-active=company&analytics-company-dashboard-active=repurchase';
const SHAREHOLDERS = 'analytics/company/detail/sh/699001/699001?analytics-company-detail-active=shareholders';
const CONNECT =
  'analytics/company/detail/sh/699001/699001?analytics-company-detail-active=capitalFlow&analytics-company-detail-capital-flow-active=mutualMarket';
const INSIDERS =
  'analytics?analytics-active=company&analytics-company-dashboard-active=sharesIncreaseDecrease&analytics-company-dashboard-shares-increase-decrease-active=executiveShareholdingsChangeStatistics';
const FOUND_PAGE = 'equity/company/detail/sh/699001/699001/shareholders/number';

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
});
afterAll(() => phone.close());

const setFaults = (...faults: object[]) =>
  phone.context.setExtraHTTPHeaders({ 'x-sample-faults': JSON.stringify(faults) });
beforeEach(() => setFaults());

it('a ranking recovers from a failure, sorts, and shows each page from its first row', async () => {
  const { page } = phone;
  await setFaults({ path: 'company/hot-metrics', status: 500 });
  await page.goto(RANKING);
  const retry = page.getByRole('button', { name: '重试' });
  await retry.waitFor();
  await setFaults();
  await retry.tap();

  const isAscending = () =>
    page.locator('.table-container tbody td:nth-child(5)').evaluateAll((cells) => {
      const [first, last] = [cells[0], cells[cells.length - 1]].map((cell) => parseFloat(cell?.textContent ?? ''));
      return Number(first) < Number(last);
    });
  await page.locator('.table-container tbody tr').first().waitFor();
  await expect.poll(isAscending).toBe(false);
  await page.locator('th', { hasText: '过去1个交易日换手率' }).first().tap();
  await expect.poll(isAscending).toBe(true);

  await page.getByRole('button', { name: '下一页' }).tap();
  await expect.poll(() => page.locator('.zov-pagination input').getAttribute('placeholder')).toBe('2 / 3');
  const firstRow = page.locator('.table-container tbody tr').first();
  await expect.poll(async () => (await firstRow.boundingBox())?.y).toBeGreaterThan(40);

  await page.locator('.zov-pinned-head th.hot-metrics').last().tap();
  const sorted = page.locator('.table-container th.active');
  await expect.poll(() => sorted.textContent()).not.toContain('过去1个交易日');
  await page.reload();
  await expect.poll(async () => (await sorted.boundingBox())?.x).toBeLessThan(300);
});

it.each([
  [CONNECT, 'company/mutual-market', '陆股通持股'],
  [INSIDERS, 'company/executive', '本月高管净增持金额'],
])('another try brings back a chart and what is said about it: %s', async (address, path, sentence) => {
  const { page } = phone;
  await setFaults({ path, status: 500 });
  await page.goto(address);
  const chart = page.locator('.zov-chart-box').first();
  const retry = chart.getByRole('button', { name: '重试' });
  await retry.waitFor();
  await page.waitForLoadState('networkidle');
  await setFaults();
  await retry.tap();
  await chart.locator('.zov-sentence', { hasText: sentence }).waitFor();
});

it('repurchased shares say what becomes of them', async () => {
  const { page } = phone;
  await page.goto(REPURCHASES);
  const row = page.locator('.table-container tbody tr').first();
  await row.waitFor();
  expect(await row.textContent()).toMatch(/拟注销|作为库存股持有/);
});

it('the shareholder number shows a chart and more cards on the way down', async () => {
  const { page } = phone;
  await page.goto(SHAREHOLDERS);
  const cards = page.locator('.zov-info-card');
  await expect.poll(() => cards.count()).toBe(20);
  expect(await cards.nth(18).textContent()).toContain('变动比例');
  expect(await cards.nth(19).textContent()).not.toContain('变动比例');
  await cards.nth(19).scrollIntoViewIfNeeded();
  await expect.poll(() => cards.count()).toBeGreaterThan(20);
  expect(await cards.nth(19).textContent()).toContain('变动比例');
});

it.each([
  [FOUND_PAGE, '.zov-info-card'],
  ['share/app-instruction', 'ion-router-outlet > .ion-page'],
])('the server brings the data of %s', async (address, content) => {
  const { page } = phone;
  const requests: string[] = [];
  page.on('request', (request) => requests.push(new URL(request.url()).pathname));
  await page.goto(address);
  await page.locator(content).first().waitFor();
  await page.waitForLoadState('networkidle');
  expect(new URL(page.url()).pathname).toBe(`/${address}`);
  expect(requests.filter((path) => path.startsWith('/api/'))).toEqual([]);
});
