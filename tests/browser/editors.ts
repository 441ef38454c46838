import type { Locator, Request, Route } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

export let phone: Phone;
export let commentId = '';

export const GROUP = 'public-u-1';
const STATE = '早先的动态';
export const COMMENT = '早先的评论';

const signIn = () =>
  phone.context.request.post('/api/account/sign-in/by-account', {
    data: { accountName: '13800000000', password: 'zoviana1' },
  });

async function create(data: object): Promise<string> {
  const post = { userGroupId: GROUP, visibility: 'group', status: 'published', ...data };
  const response = await phone.context.request.post('/api/user-post/posts/create', { data: post });
  return ((await response.json()) as { _id: string })._id;
}

beforeAll(async () => {
  phone = await openPhone();
  await phone.page.goto('/analytics');
  await signIn();
  const replyPostId = await create({ type: 'state', content: `<p>${STATE}</p>` });
  const comment = { type: 'comment', content: `<p>${COMMENT}</p>`, replyPostId, replyIndexesType: 'user_post' };
  commentId = await create(comment);
  await create({ type: 'article', status: 'draft', title: '草稿', content: '<p>早先的文章</p>' });
});
afterAll(() => phone.close());

export const getButton = (name: string | RegExp, within: Locator = phone.page.locator('body')): Locator =>
  within.getByRole('button', { name, exact: typeof name === 'string' }).first();

async function edit(text: string): Promise<void> {
  await getButton('更多操作', phone.page.locator('.post-item', { hasText: text }).first()).tap();
  await phone.page.locator('ion-action-sheet').getByRole('button', { name: '编辑' }).tap();
}

/** Each page has another one before it, to which a step back would lead. */
async function openUserPage(row: string): Promise<void> {
  await phone.page.goto('/user');
  await phone.page.getByText(row, { exact: true }).tap();
}
async function openCircle(): Promise<void> {
  await phone.page.goto('/profile/center/my-user-groups');
  const circle = getButton(/^公开圈子/);
  await circle.tap();
  // The page below has a button of the same name.
  await circle.waitFor({ state: 'hidden' });
}
async function openPost(): Promise<void> {
  await openCircle();
  await phone.page.locator('.post-item', { hasText: STATE }).first().tap();
}
async function openUserCentre(): Promise<void> {
  await phone.page.goto('/analytics');
  await phone.page.getByRole('tab', { name: '首页' }).tap();
}
async function openCompany(): Promise<void> {
  await phone.page.goto('/analytics');
  await phone.page.getByRole('link', { name: '华岭药业' }).first().tap();
}

export interface Editor {
  name: string;
  /** Opens the page from which the editor opens. */
  visit: () => Promise<void>;
  open: () => Promise<void>;
  /** The words by which its post is found again, once a text has arrived. */
  words?: string;
  path: string;
  /** The button that sends the text; without one it is saved while it is written. */
  send?: string;
  field?: string;
  /** A sheet waits for the answer, closes at once, or is written in all the while. */
  whileSending?: 'waits' | 'closes' | 'writes';
}

const CREATE = 'user-post/posts/create';
const UPDATE = 'user-post/posts/update';

/** Where people answer others or write in short. */
export const SHORT_EDITORS: Editor[] = [
  { name: 'a new state', visit: openCircle, open: () => getButton('发布').tap(), path: CREATE, send: '发布' },
  { name: 'an edited state', visit: openCircle, open: () => edit(STATE), words: STATE, path: UPDATE, send: '发布' },
  { name: 'a new comment', visit: openPost, open: () => getButton('发表评论…').tap(), path: CREATE, send: '发布' },
  { name: 'an edited comment', visit: openPost, open: () => edit(COMMENT), words: COMMENT, path: UPDATE, send: '更新' },
];

export const OTHER_EDITORS: Editor[] = [
  {
    name: 'a forward',
    visit: openCircle,
    open: async () => {
      const list = phone.page.locator('ion-modal .zov-row');
      if (!(await list.count())) await getButton(/^转发/).tap();
      await phone.page.locator('ion-modal .zov-row', { hasText: '私密圈子' }).tap();
    },
    path: CREATE,
    send: '发送',
  },
  {
    name: 'an article',
    visit: () => openUserPage('我的草稿'),
    open: () => getButton('编辑').tap(),
    path: UPDATE,
    whileSending: 'writes',
  },
  {
    name: 'a memo',
    visit: openCompany,
    open: () => getButton(/^备注/).tap(),
    path: 'ugd/stock/memo',
    send: '确认',
    whileSending: 'closes',
    field: '.zov-memo-edit:not([inert]) textarea',
  },
  {
    name: 'feedback',
    visit: openUserCentre,
    open: async () => {
      await phone.page.getByRole('main').getByText('提交反馈', { exact: true }).tap();
      await phone.page.getByLabel('标题').fill('标题');
    },
    path: 'ugd/feedback/posts',
    send: '提交',
    field: '.zov-feedback-form:not([inert]) textarea',
  },
  {
    name: 'an answer to feedback',
    visit: () => openUserPage('我的反馈'),
    open: async () => {
      await getButton(/^评论 [1-9]/).tap();
      await phone.page.locator('.zov-feedback-reply').first().waitFor();
      const start = getButton('评论 ...');
      if (await start.isVisible()) await start.tap();
    },
    path: 'ugd/feedback/comments',
    whileSending: 'writes',
    send: '提交',
    field: 'textarea.form-control:visible',
  },
];

export const getField = ({ field = 'ion-modal .ProseMirror[role]' }: Editor): Locator =>
  phone.page.locator(field).last();

/** Nothing once the field is gone. */
export const read = (editor: Editor): Promise<string> =>
  getField(editor).evaluateAll(
    ([field]) => (field as Partial<HTMLTextAreaElement> | undefined)?.value ?? field?.textContent ?? '',
  );

export async function open(editor: Editor): Promise<void> {
  await editor.visit();
  await editor.open();
  await getField(editor).waitFor();
}

export const type = (editor: Editor, text: string): Promise<void> => getField(editor).fill(text + (editor.words ?? ''));

async function send({ send: name }: Editor): Promise<void> {
  if (name)
    await phone.page.locator('ion-modal, .zov-feedback-reply').getByRole('button', { name, exact: true }).last().tap();
}

const disturb = (fault?: object) =>
  phone.context.setExtraHTTPHeaders({ 'x-sample-faults': JSON.stringify(fault ? [fault] : []) });

/** Holds the next request to an address until the answer is called. */
async function holdRequest(path: string): Promise<() => void> {
  let sendOn = () => {};
  const held = new Promise<void>((resolve) => (sendOn = resolve));
  const release = (route: Route) => held.then(() => route.continue()).catch(() => undefined);
  await phone.page.route(({ pathname }) => pathname.includes(path), release, { times: 1 });
  return sendOn;
}

/** Whatever happens on the way, a text is there when its editor opens again. */
export const testEditors = (editors: Editor[]) =>
  describe.each(editors)('$name is not lost', (editor) => {
    it('when it is closed by a step back', async () => {
      await open(editor);
      await type(editor, '写到一半');
      await phone.page.goBack();
      await expect.poll(() => getField(editor).count()).toBe(0);
      await open(editor);
      await expect.poll(() => read(editor)).toContain('写到一半');
    });

    it('when the page is loaded again while it is typed', async () => {
      await open(editor);
      await type(editor, '还没写完');
      await open(editor);
      await expect.poll(() => read(editor)).toContain('还没写完');
    });

    it('when the session has ended', async () => {
      await open(editor);
      await disturb({ path: editor.path, status: 401 });
      await type(editor, '写了很久');
      await send(editor);
      await phone.page.locator('#sign-in-and-up-modal').waitFor();
      await disturb();
      await signIn();
      await open(editor);
      await expect.poll(() => read(editor)).toContain('写了很久');
    });

    const isSentAsNew = editor.send && !editor.words && editor.whileSending !== 'closes';
    it.runIf(isSentAsNew)('and stays beside the next one, when its answer got lost', async () => {
      const isSending = (request: Request) => request.method() === 'POST' && request.url().includes(editor.path);
      let count = 0;
      phone.page.on('request', (request) => isSending(request) && count++);
      await open(editor);
      await type(editor, '只发一次');
      const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
      await phone.page.route(({ pathname }) => pathname.includes(editor.path), loseAnswer, { times: 1 });
      await Promise.all([phone.page.waitForEvent('requestfailed', isSending), send(editor)]);
      await open(editor);
      expect(await read(editor)).toBe('');
      await type(editor, '另一段');
      await send(editor);
      await expect.poll(() => read(editor)).toBe('');
      expect(count).toBe(2);
    });

    const isWrittenOn = editor.whileSending === 'writes';
    it.runIf(isWrittenOn)('when an earlier one arrives late', async () => {
      await open(editor);
      const sendOn = await holdRequest(editor.path);
      await type(editor, '第一段');
      const answer = phone.page.waitForResponse((response) => response.url().includes(editor.path));
      await Promise.all([phone.page.waitForRequest((request) => request.url().includes(editor.path)), send(editor)]);
      await type(editor, '第二段');
      sendOn();
      await (await answer).finished();
      // The app takes the answer after the browser has it.
      await phone.page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
      expect(await read(editor)).toContain('第二段');
      await open(editor);
      await expect.poll(() => read(editor)).toContain('第二段');
    });

    it.skipIf(isWrittenOn)('when its sheet was closed and opens again while it is stuck on the way', async () => {
      await open(editor);
      const sendOn = await holdRequest(editor.path);
      await type(editor, '第一段');
      await Promise.all([phone.page.waitForRequest((request) => request.url().includes(editor.path)), send(editor)]);
      if (editor.whileSending !== 'closes') await phone.page.goBack();
      await expect.poll(() => getField(editor).count()).toBe(0);
      await editor.open();
      await getField(editor).waitFor();
      expect(await read(editor)).toContain('第一段');
      await type(editor, '第二段');
      sendOn();
      await open(editor);
      await expect.poll(() => read(editor)).toContain('第二段');
    });
  });
