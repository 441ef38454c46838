import type { Locator, Request } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const ACCOUNT = { name: '13800000000', password: 'zoviana1' };
const VALUATION_REQUEST = '/get-price-metrics-chart-info';
const HEAVY = '/analytics/company/detail/sh/699001/699001';

type Statistics = Record<'cv' | 'cvpos' | 'q8v' | 'q5v' | 'q2v' | 'maxv' | 'avgv' | 'minv', number>;

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
});
afterAll(() => phone.close());

/** The app covers itself while it asks who is signed in: taps count once it is quiet. */
const open = (address: string) => phone.page.goto(address, { waitUntil: 'networkidle' });

/** Pages below the shown one stay in the document. */
const getShown = (selector: string): Locator => phone.page.locator(`${selector}:visible`);

const getCharts = () => getShown('.zov-price-metrics');
const getChart = (title: string) => getCharts().filter({ has: phone.page.getByRole('heading', { name: title }) });
const choose = (chart: Locator, text: string) => chart.getByRole('radio', { name: text, exact: true }).tap();
const getChosen = (chart: Locator) => chart.getByRole('radio', { checked: true }).allTextContents();

const expectTexts = (texts: Locator, expected: string[]) =>
  expect.poll(async () => (await texts.allTextContents()).map((text) => text.trim())).toEqual(expected);

async function search(keyword: string): Promise<Locator> {
  const { page } = phone;
  await page.getByRole('button', { name: '搜索', exact: true }).tap();
  await getShown('ion-searchbar input').fill(keyword);
  return page.locator('.zov-search-list button');
}

async function openFound(keyword: string, code: string): Promise<void> {
  const results = await search(keyword);
  // Until the answer is there, the list shows what was opened last.
  await results.filter({ hasText: code }).tap();
  // A step back during its closing would count for the sheet.
  await results.first().waitFor({ state: 'detached' });
}

/** What the valuation requests of an action ask for. */
async function recordRequests(run: () => Promise<unknown>): Promise<object[]> {
  const bodies: object[] = [];
  const record = (request: Request) =>
    void (request.url().endsWith(VALUATION_REQUEST) && bodies.push(request.postDataJSON() as object));
  phone.page.on('request', record);
  const answered = phone.page.waitForResponse((response) => response.url().endsWith(VALUATION_REQUEST));
  await run();
  await answered;
  await expect.poll(() => getShown('.zov-status.is-loading').count()).toBe(0);
  phone.page.off('request', record);
  return bodies;
}

/** A shown figure is the value, rounded to the digits that it shows. */
function expectFigure(text: string, value: number): void {
  const digits = (text.replace('%', '').split('.')[1] ?? '').length;
  const shown = Number.parseFloat(text) / (text.endsWith('%') ? 100 : 1);
  const unit = 10 ** -(digits + (text.endsWith('%') ? 2 : 0));
  expect(Math.abs(shown - value), `${text} for ${value}`).toBeLessThanOrEqual(unit * 0.501);
}

it('a visitor who follows a company signs in first and then finds his groups', async () => {
  const { page } = phone;
  await open(HEAVY);
  const follow = getShown('.zov-follow');
  const refused = page.waitForResponse((response) => response.url().includes('/in-groups'));
  await follow.tap();
  expect((await refused).status()).toBe(401);

  const sheet = page.locator('ion-modal.sign-in-up-modal-body');
  const submit = sheet.getByRole('button', { name: '登录', exact: true }).and(page.locator('[type=submit]')).first();
  await sheet.locator('input').first().fill(ACCOUNT.name);
  await sheet.locator('input[type=password]').first().fill('zoviana2');
  await sheet.locator('ion-checkbox').first().tap();
  await submit.tap();
  await expectTexts(page.locator('ion-toast .toast-message'), ['账号或密码错误']);
  expect(await sheet.isVisible()).toBe(true);

  await sheet.locator('input[type=password]').first().fill(ACCOUNT.password);
  await Promise.all([page.waitForEvent('load'), submit.tap()]);
  await page.waitForLoadState('networkidle');
  await follow.tap();
  await expectTexts(getShown('.stock-follow-groups ion-item ion-label'), ['尚未加入任何分组', '自选', '高股息']);
});

it('companies are found by code, name and pinyin, and open with their header and tabs', async () => {
  await open('/');
  for (const keyword of ['699001', '华岭重', 'hlzg']) {
    const results = await search(keyword);
    await expectTexts(results, ['华岭重工699001.sh']);
    await phone.page.getByText('关闭').tap();
    await results.waitFor({ state: 'detached' });
  }
  await openFound('hlzg', '699001');
  await expectTexts(getShown('.zov-detail-title strong'), ['华岭重工']);
  await expectTexts(getShown('.zov-detail-title .badge'), ['通', '融']);
  await expectTexts(getShown('.info-valuation small'), ['PE-TTM', 'PB', '股息率', '市值']);
  await expect
    .poll(() => getShown('.pages-segment ion-segment-button').first().textContent())
    .toMatch(/^\s*基本面\s*$/);
  await expect.poll(() => getCharts().count()).toBe(4);
});

it('the valuation charts show the statistics of the server; a change loads its chart alone and stays', async () => {
  const { page } = phone;
  const answer = page.waitForResponse((response) => response.url().endsWith(VALUATION_REQUEST));
  await open(HEAVY);
  const { allStatisticsData } = (await (await answer).json()) as { allStatisticsData: Record<string, Statistics> };
  await expectTexts(getCharts().getByRole('heading'), ['PE-TTM(扣非)', 'PB(不含商誉)', 'PS-TTM', '股息率']);
  for (const [index, code] of ['d_pe_ttm', 'pb_wo_gw', 'ps_ttm', 'dyr'].entries()) {
    const { cv, cvpos, q8v, q5v, q2v, maxv, avgv, minv } = allStatisticsData[code] as Statistics;
    const shown = getCharts().nth(index).locator('dd:has(*)');
    await expect.poll(() => shown.count()).toBe(8);
    const figures = await shown.allTextContents();
    [cv, cvpos, q8v, q5v, q2v, maxv, avgv, minv].forEach((value, place) => expectFigure(figures[place] ?? '', value));
  }

  const pe = getChart('PE-TTM(扣非)');
  await pe.locator('canvas').tap();
  await expectTexts(pe.locator('.tl-body li').filter({ hasText: /^(PE|\d0%|佐维安)/ }), [
    expect.stringMatching(/^PE-TTM\(扣非\): [\d.]+$/) as string,
    ...['80%', '50%', '20%'].map((line) => expect.stringMatching(`^${line}: [\\d.]+$`) as string),
    expect.stringMatching(/^佐维安前复权股价: [\d.]+$/) as string,
  ]);

  const common = { stockIds: [699001], rightMetricsNames: ['zov_fc_rights'] };
  expect(await recordRequests(() => choose(pe, '3年'))).toEqual([
    { ...common, granularity: 'y3', leftMetricsNames: ['d_pe_ttm'] },
  ]);
  expect(await recordRequests(() => choose(getChart('PB(不含商誉)'), '含商誉'))).toEqual([
    { ...common, granularity: 'y10', leftMetricsNames: ['pb'] },
  ]);
  expect(await recordRequests(() => choose(getChart('PS-TTM'), '市值'))).toEqual([
    { ...common, granularity: 'y10', leftMetricsNames: ['ps_ttm'], rightMetricsNames: ['mc'] },
  ]);
  const zoviana = '佐维安前复权股价';
  expect(await Promise.all((await getCharts().all()).map(getChosen))).toEqual([
    ['扣非', '3年', zoviana],
    ['含商誉', '10年', zoviana],
    ['10年', '市值'],
    ['10年', zoviana],
  ]);

  expect(await recordRequests(() => page.reload())).toEqual([
    {
      stockIds: [699001],
      granularity: 'y3',
      leftMetricsNames: ['d_pe_ttm', 'pb', 'ps_ttm', 'dyr'],
      rightMetricsNames: ['mc'],
    },
  ]);
  expect(await getChosen(getCharts().nth(1))).toEqual(['含商誉', '3年', '市值']);
});

it.each([
  ['sz/009007/9007', ['PE-TTM(扣非)', 'PB', 'PS-TTM'], ''],
  ['sh/699011/699011', [], '暂无数据'],
])('%s has a chart for each metric with values', async (path, titles, remark) => {
  await recordRequests(() => open(`/analytics/company/detail/${path}`));
  await expectTexts(getCharts().getByRole('heading'), titles);
  await expectTexts(getShown('.zov-empty'), remark ? [remark] : []);
});

it('a company opened from another one shows its own data, and so does the first one again', async () => {
  const { page } = phone;
  const titles = getShown('.zov-detail-title strong');
  const readFirstFigure = async () => (await getCharts().first().locator('dd').first().textContent()) ?? '';
  await recordRequests(() => open(HEAVY));
  const figure = await readFirstFigure();

  const [request] = await recordRequests(() => openFound('009001', '009001'));
  expect(request).toMatchObject({ stockIds: [9001] });
  await expectTexts(titles, ['东川银行']);
  await expect.poll(readFirstFigure).not.toBe(figure);

  await page.goBack();
  await expectTexts(titles, ['华岭重工']);
  await expect.poll(readFirstFigure).toBe(figure);
  expect(page.url()).toContain(HEAVY);
});

it('nothing went wrong on the way', () => {
  const expected = /status of 40[01]/;
  expect(phone.problems.filter((problem) => !expected.test(problem))).toEqual([]);
});
