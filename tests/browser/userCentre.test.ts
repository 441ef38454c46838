import { afterEach, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const SETTINGS = '/user/my-subscribed-notification-settings';
/** Four times as high as wide. */
const PICTURE = {
  name: 'chart.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAAECAAAAABqswrmAAAADElEQVR42mNoYABDAAgIAgGP0M7PAAAAAElFTkSuQmCC',
    'base64',
  ),
};

let phone: Phone;
afterEach(() => phone.close());

const setFaults = (...faults: object[]) =>
  phone.context.setExtraHTTPHeaders({ 'x-sample-faults': JSON.stringify(faults) });

const signIn = (accountName: string, password = 'zoviana1') =>
  phone.context.request.post('/api/account/sign-in/by-account', { data: { accountName, password } });

async function openAs(accountName: string, address: string) {
  phone = await openPhone();
  await signIn(accountName);
  await phone.page.goto(address, { waitUntil: 'networkidle' });
  return phone.page;
}

it('what was opened is no longer counted, and the rest has pages', async () => {
  const page = await openAs('13800000000', '/user');
  const getCount = async () =>
    Number(await page.locator('ion-item', { hasText: '通知' }).locator('.badge').textContent());
  const before = await getCount();
  await page.locator('ion-item', { hasText: /^\s*通知/ }).tap();
  const tab = page.locator('ion-segment-button', { hasText: '评论我的' });
  const added = Number(await tab.locator('.badge').textContent());
  await tab.tap();
  await page.locator('.slide-active .zov-notification').first().waitFor();
  await expect.poll(() => tab.locator('.badge').count()).toBe(0);
  await expect.poll(() => page.locator('.slide-active .zov-notification').count()).toBe(50);
  expect(await page.locator('.slide-active .zov-notification.unread').count()).toBe(added);
  await page.locator('.slide-active').getByRole('button', { name: '下一页' }).tap();
  await expect.poll(() => page.locator('.slide-active .zov-notification').count()).toBeLessThan(50);
  await page.goto('/user', { waitUntil: 'networkidle' });
  await expect.poll(getCount).toBeLessThanOrEqual(before - added);
});

it('a new user subscribes to events and sets his first alert, which are there after a reload', async () => {
  const page = await openAs('13800000003', SETTINGS);
  const choose = (text: string) => page.locator('.zov-sn-tree button', { hasText: text }).first().tap();
  await choose('事件');
  await choose('陆股通');
  await page.locator('.zov-sn-tree nav .active .badge').waitFor();
  await choose('基本指标');
  await choose('PE-TTM统计值');
  await page.locator('ion-modal ion-input input').fill('估值');
  await page.getByRole('button', { name: '新建', exact: true }).tap();

  const dialog = page.locator('ion-modal', { hasText: '连续天数' });
  await dialog.locator('input[type=number]').first().fill('5');
  await dialog.locator('ion-select').nth(1).tap();
  await page.locator('ion-action-sheet button', { hasText: '20%分位点值' }).tap();
  // Percent have become a plain number: what was typed before counts no more.
  await expect.poll(() => dialog.locator('input[type=number]').first().inputValue()).toBe('');
  await dialog.locator('input[type=number]').nth(1).fill('12');
  const save = page.getByRole('button', { name: '保存' });
  await setFaults({ path: 'ugd/subscribed-notification/group-settings', status: 500 });
  await save.tap();
  await page.getByText('服务器内部错误').waitFor();
  expect(await dialog.locator('input[type=number]').nth(1).inputValue()).toBe('12');
  await setFaults();
  await save.tap();
  await page.locator('.zov-alerts .zov-row').waitFor();

  await page.goto(SETTINGS, { waitUntil: 'networkidle' });
  await expect.poll(() => page.locator('.zov-sn-tree nav .badge').allTextContents()).toEqual(['1', '1']);
  await choose('基本指标');
  const alert = await page.locator('.zov-alerts .zov-row').textContent();
  expect(alert).toContain('PE-TTM统计值(1年)·20%分位点值');
  expect(alert).toContain('最大值: 12.00');
});

it('feedback that the server refuses keeps its text and its picture, and goes out once', async () => {
  const page = await openAs('13800000002', '/user');
  await page.getByText('提交反馈').tap();
  const title = page.locator('.zov-feedback-form ion-input input');
  await title.fill('<b>图表</b>太小');
  await page.locator('.zov-feedback-form input[type=file]').setInputFiles(PICTURE);
  await page.locator('.zov-attached-images img').waitFor();
  /** The dialog grows with its picture, and moves between two looks at it. */
  const isPictureAboveNext = async () => {
    const picture = await page.locator('.zov-attached-images img').boundingBox();
    const next = await page.getByRole('button', { name: '上传图片' }).boundingBox();
    return (picture?.y ?? 0) + (picture?.height ?? 0) <= (next?.y ?? 0);
  };
  await expect.poll(isPictureAboveNext).toBe(true);
  const submit = page.locator('.modal-footer').getByRole('button', { name: '提交' });
  await setFaults({ path: 'ugd/feedback/posts', status: 500 });
  await submit.tap();
  await page.getByText('反馈提交失败').waitFor();
  expect(await page.locator('.zov-attached-images img').count()).toBe(1);
  await setFaults();
  await page.getByText('反馈提交失败').waitFor({ state: 'hidden' });
  await title.press('Enter');
  await title.press('Enter');
  await page.getByText('反馈已提交').waitFor();
  await page.locator('.zov-feedback-form').waitFor({ state: 'hidden' });
  expect(await page.getByText('反馈提交失败').count()).toBe(0);
  await page.goto('/user/my-feedbacks', { waitUntil: 'networkidle' });
  expect(await page.locator('.zov-feedback-title', { hasText: '太小' }).count()).toBe(1);
  expect(await page.locator('.zov-feedback-title').first().textContent()).toBe('<b>图表</b>太小');
});

it('a sheet that opens for the next feedback stays when the last one has arrived', async () => {
  const page = await openAs('13800000002', '/user');
  const open = () => page.getByRole('main').getByText('提交反馈').tap();
  const title = page.locator('.zov-feedback-form:not([inert]) ion-input input');
  await open();
  await title.fill('第一条');
  await setFaults({ path: 'ugd/feedback/posts', delay: 1500 });
  await page.locator('.modal-footer').getByRole('button', { name: '提交' }).tap();
  await page.goBack();
  await title.waitFor({ state: 'detached' });
  await open();
  await page.getByText('反馈已提交').waitFor();
  await page.getByText('反馈已提交').waitFor({ state: 'hidden' });
  expect(await title.inputValue()).toBe('');
});

it('feedback waits for its picture, and what is written meanwhile is there after a reload', async () => {
  const page = await openAs('13800000002', '/user');
  const open = () => page.getByRole('main').getByText('提交反馈').tap();
  const title = page.locator('.zov-feedback-form:not([inert]) ion-input input');
  const picture = page.locator('.zov-attached-images img');
  let sendOn = () => {};
  const held = new Promise<void>((resolve) => (sendOn = resolve));
  await page.route('**/upload/qiniu', (route) => held.then(() => route.continue()), { times: 1 });
  await open();
  await title.fill('第一条');
  await page.locator('.zov-feedback-form input[type=file]').setInputFiles(PICTURE);
  await title.press('Enter');
  await page.goBack();
  await title.waitFor({ state: 'detached' });
  await open();
  await title.fill('第二条');
  sendOn();
  await picture.waitFor();
  await page.reload({ waitUntil: 'networkidle' });
  await open();
  await expect.poll(() => title.inputValue()).toBe('第二条');
  await picture.waitFor();
});

it('a double tap on the way out asks once, and the question stays', async () => {
  const page = await openAs('13800000002', '/user');
  const row = page.locator('ion-item', { hasText: '退出登录' });
  await row.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  const question = page.locator('ion-modal', { hasText: '确定要退出登录吗？' });
  /** The time on the machine's clock that the finger came down counts, however busy the machine is. */
  const tap = async (timestamp: number) => {
    const touchPoints = [{ x: x + 9, y: y + 9 }];
    await phone.cdp.send('Input.dispatchTouchEvent', { type: 'touchStart', timestamp, touchPoints });
    await phone.cdp.send('Input.dispatchTouchEvent', { type: 'touchEnd', timestamp, touchPoints: [] });
  };
  const start = (performance.timeOrigin + performance.now()) / 1000;
  await tap(start);
  await question.waitFor();
  await tap(start + 0.2);
  await question.getByRole('button', { name: '取消' }).tap();
  await question.waitFor({ state: 'detached' });
});

it('a new password counts from the next sign-in on', async () => {
  phone = await openPhone();
  const phoneNumber = '13900000009';
  const data = { name: '改密码的人', phoneNumber, password: 'zoviana1', verificationCode: '1234' };
  await phone.context.request.post('/api/account/sign-up', { data });
  await signIn(phoneNumber);
  const { page } = phone;
  await page.goto('/user/account/modify-password', { waitUntil: 'networkidle' });
  const password = page.locator('input[type=password]');
  expect(await password.isDisabled()).toBe(true);
  await page.locator('.zov-code-field input').fill('1234');
  await password.fill('zoviana2');
  await page.getByRole('button', { name: '提交', exact: true }).tap();
  await expect.poll(async () => (await signIn(phoneNumber, 'zoviana2')).ok()).toBe(true);
});

it('started without a connection, the app shows its user what is his once there is one', async () => {
  phone = await openPhone();
  const { page } = phone;
  await signIn('13800000000');
  for (const [address, selector, text] of [
    ['/user', '.zov-own-profile', '林知远'],
    ['/profile/center/my-followed', '.post-item', ''],
    ['/profile/center/my-user-groups', '.zov-row', '价值投资研习社'],
    ['/analytics?analytics-company-dashboard-active=myCompanies', 'tbody tr', '华岭药业'],
    ['/analytics/company/detail/sz/008001/8001', '.zov-follow[aria-pressed=true]', ''],
  ] as const) {
    await page.route('**/api/**', (route) => route.abort());
    await page.goto(address, { waitUntil: 'networkidle' });
    const own = page.locator(selector, { hasText: text }).first();
    expect([await own.count(), await page.getByText('登录').count()]).toEqual([0, 0]);
    await page.unroute('**/api/**');
    await page.evaluate(() => window.dispatchEvent(new Event('online')));
    await own.waitFor();
  }
});
