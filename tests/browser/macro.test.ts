import type { Route } from 'playwright-core';
import { afterEach, beforeEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const ON_SCREEN = ':visible:not(.zov-swiper-slide:not(.slide-active) *)';

let phone: Phone;
/** The series asked for since the last look. */
let asked: string[][];
/** What the next requests get in place of the sample data. */
let answers: ((route: Route) => Promise<void>)[];

beforeEach(async () => {
  [asked, answers] = [[], []];
  phone = await openPhone();
  await phone.page.route('**/api/macro', async (route) => {
    asked.push((route.request().postDataJSON() as { metricsNames: string[] }).metricsNames);
    await (answers.shift()?.(route) ?? route.continue());
  });
  await phone.page.goto('/analytics');
});
afterEach(() => phone.close());

const tapTab = (label: string) =>
  phone.page.locator(`:is(.zov-nav button, ion-segment-button)${ON_SCREEN}`).filter({ hasText: label }).last().tap();
const tapChoice = (label: string) =>
  phone.page.locator(`[role="radio"]${ON_SCREEN}`).getByText(label, { exact: true }).first().tap();

async function expectAsked(...metricsNames: string[]): Promise<void> {
  await expect.poll(() => asked).toEqual([metricsNames]);
  asked = [];
}
const expectSummary = (text: string) =>
  expect.poll(() => phone.page.locator(`.zov-chart-info${ON_SCREEN}`).first().textContent()).toContain(text);

/** Opens a page past the first one, which is drawn before its neighbours can be tapped. */
async function openMacro(label: string): Promise<void> {
  await tapTab('宏观');
  await expectSummary('投资者为');
  asked = [];
  await tapTab(label);
}

it('draws a price page, and shares its period with the pages that allow it', async () => {
  await openMacro('价格指数');
  await expectAsked('m.cpi', 'm.ccpi', 'y.hci');
  await expectSummary('核心居民消费价格指数');

  await tapTab('美国');
  await expectAsked('m.cpiaucsl');
  await tapChoice('季度');
  await expectAsked('q.cpiaucsl');
  await tapTab('中国');
  await expectSummary('核心居民消费价格指数');
  expect(asked).toEqual([]);

  await tapChoice('年');
  await expectAsked('y.cpi', 'y.ccpi', 'y.hci');
  await tapTab('美国');
  await expectAsked('y.cpiaucsl');
});

it('shows the answer to the newest choice, and loads again after a failure', async () => {
  const answer = (cpi: number) => (route: Route) =>
    route.fulfill({ json: [{ date: '2026-01-31T00:00:00+08:00', type: 'pi', m: { cpi: { t: cpi } } }] });
  answers = [(route) => route.fulfill({ status: 500 }), answer(0.01)];
  await openMacro('价格指数');
  await phone.page.locator(`button${ON_SCREEN}`).getByText('重试', { exact: true }).first().tap();
  await expectSummary('为1%');

  let answerLate = () => {};
  const held = new Promise<void>((resolve) => (answerLate = resolve));
  answers = [(route) => held.then(() => answer(0.02)(route)), answer(0.03)];
  await tapChoice('20年');
  await tapChoice('3年');
  await expectSummary('为3%');
  const late = phone.page.waitForResponse('**/api/macro');
  answerLate();
  await (await late).finished();
  await phone.page.waitForTimeout(300);
  await expectSummary('为3%');
});

it('shows an index beside the money supply, and asks for nothing when a choice only changes the drawing', async () => {
  const indices: unknown[] = [];
  phone.page.on('request', (request) => {
    if (request.url().endsWith('/api/ii/price-metrics')) indices.push(request.postDataJSON());
  });
  await openMacro('货币供应');
  await expectAsked('m.m0', 'm.m1', 'm.m2');
  await expectSummary('M2为');
  expect(indices.at(-1)).toMatchObject({ stockIds: [1000000000300], metricsNames: ['cp'] });
  indices.length = 0;

  await tapChoice('M1');
  await expectSummary('M1为');
  await tapChoice('增长率');
  await expectSummary('M1增长率为');
  expect([asked, indices]).toEqual([[], []]);

  // Without an index the page goes on with its own series.
  await phone.page.locator(`.zov-indices-button${ON_SCREEN}`).tap();
  await phone.page.getByText('清空', { exact: true }).last().tap();
  await phone.page.getByText('确定', { exact: true }).last().tap();
  await tapChoice('3年');
  await expectAsked('m.m0', 'm.m1', 'm.m2');
  expect(indices).toEqual([]);
});
