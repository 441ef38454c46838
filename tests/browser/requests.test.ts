import { afterAll, beforeAll, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

declare global {
  interface Window {
    requestUser: () => Promise<string[]>;
  }
}

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
  await phone.page.goto('tests/browser/pages/requests.html');
  await phone.page.waitForFunction(() => 'requestUser' in window);
});
afterAll(() => phone.close());

async function requestUser(fault: object): Promise<string[]> {
  const faults = JSON.stringify([{ path: 'user/users/current', ...fault }]);
  await phone.context.setExtraHTTPHeaders({ 'x-sample-faults': faults });
  return phone.page.evaluate(() => window.requestUser());
}

it.each([
  [{ status: 401 }, ['sign-out', 'sign-in', 'handled']],
  [{ status: 423 }, ['phone binding', 'handled']],
  [
    { status: 429, headers: { 'x-acl-expire': 'manual|2026-01-02 03:04:05' } },
    [expect.stringContaining('2026-01-02 03:04:05') as string, 'handled'],
  ],
  [{}, []],
])('a refusal %j has its effects once', async (fault, effects) => {
  expect(await requestUser(fault)).toEqual(effects);
  expect(await phone.page.locator('ion-toast').count()).toBe(0);
});

it("the server's message appears once, as text in the user's language", async () => {
  expect(await requestUser({ status: 500, message: 'Group not found.' })).toEqual(['handled']);
  const toast = phone.page.locator('ion-toast');
  await toast.waitFor();
  expect(await toast.count()).toBe(1);
  expect(await toast.locator('.toast-message').textContent()).toBe('未找到该分组');
});
