import type { Locator } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

const DETAIL = '/analytics/company/detail/sh/699001/699001';
const DISCUSSIONS = `${DETAIL}?analytics-company-detail-active=content`;
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==',
  'base64',
);

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
  await phone.page.goto('/analytics');
  const account = { accountName: '13800000000', password: 'zoviana1' };
  await phone.context.request.post('/api/account/sign-in/by-account', { data: account });
});
afterAll(() => phone.close());

const getPost = (text: string): Locator => phone.page.locator('.post-item', { hasText: text }).first();

it('a state with a security, a member and a picture stands on top of the discussions once it is out', async () => {
  const { page } = phone;
  await page.goto(DISCUSSIONS, { waitUntil: 'networkidle' });
  await page.locator('.zov-detail-actions').getByRole('button', { name: '讨论' }).tap();
  const editor = page.getByRole('textbox', { name: '分享点什么吧~' });
  await expect.poll(() => editor.textContent()).toContain('华岭重工');
  await editor.press('End');
  await page.keyboard.type('毛利率回升 ');

  await page.getByRole('button', { name: '提及用户' }).tap();
  await page.locator('ion-modal .zov-row').first().tap();
  const chooser = page.waitForEvent('filechooser');
  await expect.poll(() => editor.locator('.zov-user-reference').count()).toBe(1);
  await page.getByRole('button', { name: '添加图片' }).tap();
  await (await chooser).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: PICTURE });
  await page.getByText('图片上传成功').waitFor();
  await page.keyboard.type('图在上面');
  await page.getByRole('button', { name: '发布', exact: true }).tap();

  const first = page.locator('.post-item').first();
  await expect.poll(() => first.textContent()).toMatch(/华岭重工.*毛利率回升.*@.*图在上面/s);
  await first.locator('img[image-id]').tap();
  await page.getByRole('button', { name: '点击放大' }).waitFor();
  await page.locator('ion-modal').getByRole('button', { name: '关闭' }).tap();
  expect(phone.problems).toEqual([]);
});

it('a comment and a forward that arrive after their sheets were closed stand below their post', async () => {
  const { page } = phone;
  await getPost('图在上面').locator('.zov-post-name').tap();
  await page.locator('.zov-post-footer').waitFor();

  /** Lets the server have the text only once its sheet is gone. */
  async function sendLate(text: string, button: string): Promise<void> {
    let sendOn = () => {};
    const held = new Promise<void>((resolve) => (sendOn = resolve));
    await page.route('**/posts/create', (route) => held.then(() => route.continue()), { times: 1 });
    const editor = page.locator('ion-modal .ProseMirror[role]').last();
    await editor.fill(text);
    const isOnItsWay = page.waitForRequest('**/posts/create');
    await page.locator('ion-modal').getByRole('button', { name: button, exact: true }).last().tap();
    await isOnItsWay;
    await page.goBack();
    await expect.poll(() => editor.count()).toBe(0);
    sendOn();
    await expect.poll(() => page.locator('.zov-thread .post-item', { hasText: text }).count()).toBe(1);
  }

  await page.getByRole('button', { name: '发表评论…' }).tap();
  await sendLate('晚到的评论', '发布');
  await page.locator('.zov-post-actions.is-large').getByRole('button', { name: /^转发/ }).tap();
  await page.locator('ion-modal .zov-row', { hasText: '私密圈子' }).tap();
  await sendLate('晚到的转发', '发送');
  await page.goBack();
  await expect.poll(() => page.locator('ion-modal .zov-row').count()).toBe(0);
  await page.goBack();
  await page.locator('.zov-detail-title').waitFor();
});

it('a long post that is folded again begins just below the tabs', async () => {
  const { page } = phone;
  await page.goto(DISCUSSIONS, { waitUntil: 'networkidle' });
  const post = page.locator('.post-item', { hasText: '先说结论' }).last();
  await post.getByRole('button', { name: '展开' }).tap();
  await post.getByRole('button', { name: '收起' }).tap();
  const tabs = page.locator('#detailStock + .pages-swiper > .pages-segment');
  const getBox = async (locator: Locator) => (await locator.boundingBox()) ?? { y: NaN, height: NaN };
  const getGap = async () => {
    const { y, height } = await getBox(tabs);
    return Math.abs((await getBox(post)).y - y - height);
  };
  await expect.poll(getGap).toBeLessThan(1);
  expect((await getBox(tabs)).y).toBeLessThan(100);
});

it('the next page of comments is read from its start', async () => {
  const { page } = phone;
  await page.goto('/profile/center/post-detail/p-1?indexes-type=user_post');
  await page.locator('.zov-thread').getByRole('button', { name: '下一页' }).first().tap();
  await page.locator('.zov-thread').getByPlaceholder('2 / 2').waitFor();
  const getTop = (selector: string) =>
    page
      .locator(selector)
      .first()
      .evaluate((e) => e.getBoundingClientRect().top);
  expect(await getTop('.zov-thread')).toBeLessThan(await getTop('.zov-post-footer'));
  expect(await getTop('article')).toBeLessThan(0);
  await page.goto(DISCUSSIONS, { waitUntil: 'networkidle' });
});

it('a sheet that is closed over a picture on its way waits for it, or goes without it', async () => {
  const { page } = phone;
  const comment = page.getByRole('button', { name: '发表评论…' });
  const editor = page.locator('ion-modal .ProseMirror[role]');
  const question = page.getByText('图片还在上传');

  /** Leaves before the picture is stored. Answers how to let it through. */
  async function leaveEarly(leave = (): Promise<unknown> => page.goBack()): Promise<() => void> {
    let sendOn = () => {};
    const held = new Promise<void>((resolve) => (sendOn = resolve));
    await page.route('**/upload/qiniu', (route) => held.then(() => route.continue()), { times: 1 });
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      page.getByRole('button', { name: '添加图片' }).tap(),
    ]);
    const isOnItsWay = page.waitForRequest('**/upload/qiniu');
    await chooser.setFiles({ name: 'a.png', mimeType: 'image/png', buffer: PICTURE });
    await isOnItsWay;
    await leave();
    await question.waitFor();
    return sendOn;
  }

  await getPost('图在上面').locator('.zov-post-name').tap();
  await comment.tap();
  await editor.fill('没有图');
  await leaveEarly();
  await page.getByRole('button', { name: '继续编辑' }).tap();
  await question.waitFor({ state: 'hidden' });
  await page.goBack();
  await page.getByRole('button', { name: '离开' }).tap();
  await expect.poll(() => editor.count()).toBe(0);

  await comment.tap();
  await expect.poll(() => editor.textContent()).toBe('没有图');
  expect(await editor.locator('img').count()).toBe(0);
  expect(await page.getByRole('button', { name: '发布', exact: true }).isEnabled()).toBe(true);
  const sendOn = await leaveEarly();
  sendOn();
  await expect.poll(() => editor.count()).toBe(0);
  await comment.tap();
  await expect.poll(() => editor.locator('img[image-id]').count()).toBe(1);
  await page.goBack();
  await expect.poll(() => editor.count()).toBe(0);

  await page.locator('.zov-post-actions.is-large').getByRole('button', { name: /^转发/ }).tap();
  await page.locator('ion-modal .zov-row', { hasText: '私密圈子' }).tap();
  await editor.fill('转发的话');
  await leaveEarly(() => page.getByRole('button', { name: '取消', exact: true }).tap());
  await page.getByRole('button', { name: '继续编辑' }).tap();
  await question.waitFor({ state: 'hidden' });
  expect(await editor.textContent()).toBe('转发的话');
  await page.goto(DISCUSSIONS, { waitUntil: 'networkidle' });
});

it('an article goes out as it was when its author tapped the button', async () => {
  const { page } = phone;
  const draft = {
    type: 'article',
    status: 'draft',
    title: '长文',
    content: '<p>写完了</p>',
    userGroupId: 'public-u-1',
  };
  await phone.context.request.post('/api/user-post/posts/create', { data: draft });
  await page.goto('/user/my-draft-articles');
  await page.locator('.zov-row', { hasText: '长文' }).getByRole('button', { name: '编辑' }).tap();
  const editor = page.locator('ion-modal .ProseMirror[role]');
  await editor.press('End');
  let sendOn = () => {};
  const held = new Promise<void>((resolve) => (sendOn = resolve));
  await page.route('**/posts/update/*', (route) => held.then(() => route.continue()));
  const updates: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && updates.push(request.postData() ?? ''));
  await page.getByRole('button', { name: '发布', exact: true }).tap();
  await expect.poll(() => updates.length).toBe(1);
  await page.keyboard.type('还想加一句');
  sendOn();
  await page.getByText('文章发布成功').waitFor();
  await expect.poll(() => editor.count()).toBe(0);
  expect(updates).toEqual([expect.stringContaining('<p>写完了</p>')]);
  await page.unroute('**/posts/update/*');
  await page.goto(DISCUSSIONS, { waitUntil: 'networkidle' });
});

it('a post that was deleted on its page is not what a step back opens', async () => {
  const { page } = phone;
  const getPath = () => new URL(page.url()).pathname;
  await getPost('图在上面').locator('.zov-post-name').tap();
  await page.locator('.zov-post-footer').waitFor();
  await page.locator('ion-header').getByRole('button', { name: '更多操作' }).last().tap();
  await page.locator('ion-action-sheet').getByText('删除').tap();
  await page.locator('.ok-btn').tap();
  await expect.poll(getPath).toBe('/profile/center/my-user-groups');
  await page.goBack();
  await page.locator('.zov-detail-title').waitFor();
  expect(getPath()).toBe(DETAIL);
});

it('whatever a post holds stays inside it', async () => {
  const { page } = phone;
  const dialogs: string[] = [];
  page.on('dialog', (dialog) => {
    dialogs.push(dialog.message());
    void dialog.dismiss();
  });
  await page.goto(DISCUSSIONS.replaceAll('699001', '699009'), { waitUntil: 'networkidle' });
  const post = getPost('以下内容不应影响页面');
  await post.scrollIntoViewIfNeeded();
  for (const expand of await post.locator('.zov-brief-content-btn').all()) await expand.tap();
  const outside = await post.evaluate((element) => {
    const frame = element.getBoundingClientRect();
    return [...element.querySelectorAll('.ProseMirror *')].filter((part) => {
      const { x, y } = part.getBoundingClientRect();
      const top = document.elementFromPoint(x + 1, y + 1);
      return y + 1 > frame.bottom && part.contains(top);
    }).length;
  });
  const title = page.locator('.zov-detail-actions').last();
  expect([outside, dialogs, await title.isVisible()]).toEqual([0, [], true]);
  expect(await post.locator('[onerror], script, [href^="javascript"], .modal, .fixed-top').count()).toBe(0);
  expect(phone.problems).toEqual([]);
});
