import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
});
afterAll(() => phone.close());

const getBox = async (selector: string) => {
  const box = await phone.page.locator(selector).first().boundingBox();
  if (!box) throw new Error(`${selector} is not on screen`);
  return { x: Math.round(box.x), y: Math.round(box.y) };
};

const SOURCE = '.table-container';

/** A tap on a page that still glides only stops it. */
async function waitForRest(): Promise<void> {
  let last = NaN;
  await expect
    .poll(
      async () => {
        const { y } = await getBox(`${SOURCE} thead th`);
        const isAtRest = y === last;
        last = y;
        return isAtRest;
      },
      { interval: 200 },
    )
    .toBe(true);
}

const HEAD = '.zov-pinned-head th';

describe('a table with a pinned head and pinned securities', () => {
  beforeEach(async () => {
    await phone.page.goto('/dev/gallery/TableHotMetrics');
    await phone.page.locator(`${SOURCE} tbody tr`).nth(199).waitFor({ state: 'attached' });
    await phone.page.waitForTimeout(300);
  });

  it('keeps both in view while it scrolls, and the columns under their headers', async () => {
    const head = await getBox(HEAD);
    await phone.drag([300, 550], [300, 200]);
    await phone.drag([330, 400], [130, 400]);
    await expect.poll(() => getBox(`${SOURCE} thead th`).then(({ y }) => y)).toBeLessThan(head.y - 200);
    await expect.poll(() => phone.page.locator(SOURCE).evaluate((table) => table.scrollLeft)).toBeGreaterThan(100);
    expect(await getBox(HEAD)).toEqual(head);
    expect((await getBox(`${SOURCE} tbody td`)).x).toBe(0);
    const column = ':nth-child(6)';
    const getDistance = async () => (await getBox(HEAD + column)).x - (await getBox(`${SOURCE} tbody td${column}`)).x;
    await expect.poll(getDistance).toBe(0);
  });

  it('sorts by a tap on the pinned head', async () => {
    await phone.drag([300, 550], [300, 200]);
    await waitForRest();
    const cells = phone.page.locator(`${SOURCE} tbody td:nth-child(5)`);
    await phone.page.locator(`${HEAD}:nth-child(5)`).tap();
    await expect.poll(() => phone.page.locator(`${HEAD}.active.desc`).count()).toBe(1);
    const isDescending = async () => {
      const values = (await cells.allTextContents()).map((text) => Number.parseFloat(text));
      return values.every((value, index) => !index || value <= (values[index - 1] ?? NaN));
    };
    await expect.poll(isDescending).toBe(true);
  });

  it('marks a tapped row, but neither after scrolling nor by a tap on a pinned cell, which opens the security', async () => {
    const marked = phone.page.locator('tr.highlight');
    await phone.drag([300, 550], [300, 400]);
    await waitForRest();
    expect(await marked.count()).toBe(0);
    for (const count of [1, 0]) {
      await phone.page.touchscreen.tap(300, 400);
      await expect.poll(() => marked.count()).toBe(count);
    }
    await phone.page.locator(`${SOURCE} tbody tr:nth-child(8) td:first-child a`).first().tap();
    await expect.poll(() => phone.page.url()).toContain('/analytics/company');
    expect(await marked.count()).toBe(0);
  });

  it('moves to the whole screen and back to its place', async () => {
    const getPlace = () => phone.page.locator('.zov-table-pinned').evaluate((table) => !table.closest('ion-modal'));
    await phone.page.locator('.zov-btn-expand-landscape').tap();
    await expect.poll(getPlace).toBe(false);
    await phone.page.locator('ion-modal.zov-landscape ion-button').tap();
    await expect.poll(getPlace).toBe(true);
    await expect.poll(() => phone.page.locator(`${SOURCE} tbody tr`).count()).toBe(200);
  });
});

it('every page of the gallery is shown without a complaint', async () => {
  const { page, problems } = phone;
  await page.goto('/dev/gallery');
  const items = page.locator('ion-content ion-item');
  await items.first().waitFor();
  const names = await items.allTextContents();
  expect(names.length).toBeGreaterThan(10);
  problems.length = 0;
  for (const name of names) {
    await page.goto(`/dev/gallery/${name}`, { waitUntil: 'networkidle' });
    await phone.shot(`gallery-${name}`);
  }
  expect(problems).toEqual([]);
}, 180_000);

/** Another one than in the other tests: what he changes stays until the server stops. */
describe('a user', () => {
  beforeAll(async () => {
    const data = { accountName: '13800000002', password: 'zoviana1' };
    const answer = await phone.context.request.post('/api/account/sign-in/by-account', { data });
    expect(answer.ok()).toBe(true);
    await phone.page.goto('/dev/gallery/Account', { waitUntil: 'networkidle' });
  });

  it('follows a security in a group of his', async () => {
    const { page } = phone;
    const follow = page.locator('.zov-follow');
    const count = Number(await follow.textContent());
    await follow.tap();
    await page.getByRole('button', { name: '自选' }).last().tap();
    await page.locator('.stock-follow-groups').getByRole('button', { name: '确认' }).tap();
    await expect.poll(async () => Number(await follow.textContent())).toBe(count + 1);
    await expect.poll(() => follow.getAttribute('aria-pressed')).toBe('true');
  });

  it('writes a memo, whose markup stays text', async () => {
    const { page } = phone;
    await page.getByRole('button', { name: '备注' }).tap();
    await page.locator('ion-textarea textarea').fill('<b>现金流</b>稳定');
    await page.locator('ion-modal.show-modal').getByRole('button', { name: '确认' }).tap();
    const memo = page.locator('.zov-memo p').first();
    await expect.poll(async () => (await memo.textContent())?.includes('<b>现金流</b>稳定')).toBe(true);
  });
});
