import { afterEach, beforeEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

let phone: Phone;

beforeEach(async () => {
  phone = await openPhone();
  const account = { accountName: '13800000000', password: 'zoviana1' };
  await phone.context.request.post('/api/account/sign-in/by-account', { data: account });
  await phone.page.goto('/profile/center/my-user-groups');
});
afterEach(() => phone.close());

it('a circle lives from its creation to its end on a slow server, whatever is tapped twice', async () => {
  const { page } = phone;
  const circle = page.getByText('慢慢来', { exact: true });
  await page.getByText('价值投资研习社').waitFor();
  await phone.context.setExtraHTTPHeaders({
    'x-sample-faults': JSON.stringify([{ path: 'user-group', delay: 700 }]),
  });

  await page.getByText('创建圈子').tap();
  await page.getByPlaceholder('请输入圈子名称').fill('慢慢来');
  const create = page.locator('.ok-btn');
  await create.tap();
  await create.tap({ force: true, timeout: 1000 }).catch(() => undefined);
  await circle.waitFor();
  expect(await circle.count()).toBe(1);

  await circle.tap();
  await page.locator('.zov-group-title', { hasText: '慢慢来' }).waitFor();
  await page.locator('ion-header', { hasText: '慢慢来' }).getByLabel('发布').tap();
  await page.locator('ion-modal .ProseMirror').fill('欢迎大家。');
  await page.locator('ion-modal').getByText('发布', { exact: true }).tap();
  await page.locator('.post-item', { hasText: '欢迎大家。' }).waitFor();

  await page.getByLabel('圈子信息').locator('visible=true').tap();
  await page.getByText('圈子管理').tap();
  await page.getByText('解散圈子').tap();
  await page.locator('.ok-btn').tap();
  await page.getByText('圈子已解散').waitFor();
  await page.getByText('价值投资研习社').locator('visible=true').waitFor();
  await expect.poll(() => circle.locator('visible=true').count()).toBe(0);
  // Its pages have been left, not covered.
  await expect.poll(() => page.locator('.zov-group-title, .zov-group-detail').count()).toBe(0);
  expect(phone.problems).toEqual([]);
});
