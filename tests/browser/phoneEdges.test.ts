import type { Locator } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

/** The clock above and the home bar below, and the notch beside a phone that lies on its side. */
const INSETS = { top: 47, bottom: 34, left: 44, right: 44 };

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
  await phone.cdp.send('Emulation.setSafeAreaInsetsOverride', { insets: INSETS });
});
afterAll(() => phone.close());

const getBox = async (element: Locator) => {
  const { x, y, width, height } = (await element.boundingBox()) ?? { x: NaN, y: NaN, width: NaN, height: NaN };
  return { top: Math.round(y), left: Math.round(x), right: Math.round(x + width), bottom: Math.round(y + height) };
};

it('titles, tabs and the head of a table keep clear of the clock, also after a landscape view', async () => {
  const { page } = phone;
  await page.goto('/analytics?analytics-company-dashboard-active=turnoverRate');
  const row = page.locator('.zov-table-metrics tbody tr').nth(8);
  await row.waitFor();
  expect((await getBox(page.locator('.zov-nav.level-one'))).top).toBeGreaterThanOrEqual(INSETS.top);

  const tabs = page.locator('.pages-segment:visible').first();
  const head = page.locator('.zov-pinned-head:visible').first();
  const scrollTo = (top: number) =>
    page
      .locator('ion-content .inner-scroll')
      .first()
      .evaluate((element, scrollTop) => Object.assign(element, { scrollTop }), top);
  const expectHeadBelowTabs = async () => {
    // The first rows alone leave no room to scroll.
    const getPlaces = async () => {
      await scrollTo(900);
      const { top, bottom } = await getBox(tabs);
      return { top, distanceOfHead: (await getBox(head)).top - bottom };
    };
    await expect.poll(getPlaces).toEqual({ top: INSETS.top, distanceOfHead: 0 });
  };
  await expectHeadBelowTabs();

  await scrollTo(0);
  await page.locator('.zov-btn-expand-landscape:visible').tap();
  const expanded = page.locator('ion-modal.zov-landscape');
  const table = expanded.locator('.zov-table-pinned');
  await table.waitFor();
  const right = (page.viewportSize()?.width ?? 0) - INSETS.right;
  await expect.poll(() => getBox(table)).toMatchObject({ left: INSETS.left, right });
  await expanded.locator('ion-button').tap();
  await expanded.locator('.zov-table-pinned').waitFor({ state: 'detached' });
  await expectHeadBelowTabs();
});

it('the page of the user begins below the clock', async () => {
  await phone.page.goto('/user/');
  const profile = phone.page.locator('.zov-own-profile');
  await profile.waitFor();
  expect((await getBox(profile)).top).toBeGreaterThanOrEqual(INSETS.top);
});
