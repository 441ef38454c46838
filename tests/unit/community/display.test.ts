import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, describe, expect, it, vi } from 'vitest';

import type { UserRecord } from '@/api/types';
import ArticleBody from '@/community/display/ArticleBody.vue';
import ArticleOutline from '@/community/display/ArticleOutline.vue';
import CompanyShareholdersInteractionContent from '@/community/display/CompanyShareholdersInteractionContent.vue';
import { getPostActions } from '@/community/display/getPostActions';
import { ImageModalService } from '@/community/display/ImageModalService';
import { getGrip, moveView, WHOLE_VIEW } from '@/community/display/pinch';
import { deletePostWithConfirm } from '@/community/display/postActions';
import ThumbsUpIcon from '@/community/display/ThumbsUpIcon.vue';
import { collapsePostBrief } from '@/posts/content/foldPost';
import { initContent } from '@/posts/content/initContent';
import { createPostModel } from '@/posts/model/createPostModel';
import { ensurePostInPool, postPool } from '@/posts/model/postPool';
import type { StockPost } from '@/posts/model/StockPost';
import type { UserPost } from '@/posts/model/UserPost';
import { openUrl } from '@/router/appRouter';
import { showConfirm } from '@/ui/dialogs';
import { openPost } from '@/ui/injectionKeys';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

import { serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');
vi.mock('@/router/appRouter');
vi.mock('@/ui/dialogs');

beforeEach(() => {
  setActivePinia(createPinia());
  postPool.clear();
});

const createPost = (fields: object) =>
  createPostModel({ _id: 'p', indexesType: 'user_post', userGroupId: 'g', ...fields });

it.each([
  ['its author', { isMine: true }, 'member', false, 'edit delete'],
  ['its author, once deleted', { isMine: true, status: 'deleted' }, 'member', false, ''],
  [
    'its author, once an administrator deleted it',
    { isMine: true, status: 'deleted_by_admin' },
    'member',
    false,
    'delete',
  ],
  ['another member', {}, 'member', true, ''],
  ['an administrator', {}, 'admin', true, 'delete'],
  ['an administrator, once the author deleted it', { status: 'deleted' }, 'admin', false, 'delete'],
  ['an administrator, once another one deleted it', { status: 'deleted_by_admin' }, 'admin', false, ''],
  ['the creator in the list of the circle', { isMine: true }, 'creator', true, 'pin-top edit delete'],
  ['the creator elsewhere', { isMine: true }, 'creator', false, 'edit delete'],
  ['whoever gets a notification', { indexesType: 'user_s_n' }, 'member', false, 'delete'],
  ['whoever reads an announcement', { indexesType: 'cn_s_ann' }, 'creator', true, ''],
])('offers %s what he may do', (_, fields, role, canPin, expected) => {
  const user = { userGroups: [{ _id: 'g', member: { role } }] } as Partial<UserRecord>;
  const actions = getPostActions(createPost(fields), user, canPin);
  expect(actions.map(({ action }) => action).join(' ')).toBe(expected);
});

it('counts one tap while the server hasn’t answered the first, and none on a post in audit', async () => {
  const requests = serveRequests();
  for (const status of ['published', 'in_audit']) {
    const post = ensurePostInPool({ _id: status, indexesType: 'user_post', status, thumbsUpNum: -1 });
    const icon = mount(ThumbsUpIcon, { props: { post, display: 'small' } });
    expect(icon.text()).toBe('0');
    await Promise.all([icon.trigger('click'), icon.trigger('click')]);
    await flushPromises();
  }
  expect(requests).toHaveLength(1);
});

it('a deleted comment takes its answers along and lowers the counters above it', async () => {
  serveRequests({ 'DELETE user-post/posts/c': { desendantCount: 4 } });
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: true, role: 'confirm', data: undefined });
  const [root, answered] = ['root', 'answered'].map((_id) =>
    ensurePostInPool({ _id, indexesType: 'user_post', commentsNum: 9, forwardsNum: 2 }),
  );
  const fields = { _id: 'c', type: 'comment', commentsNum: 4, forward: true, ancestorPostIds: ['root', 'answered'] };
  const answer = ensurePostInPool({ _id: 'a', indexesType: 'user_post', type: 'comment', ancestorPostIds: ['c'] });
  await deletePostWithConfirm(createPost(fields) as UserPost);
  expect([answer, answered]).toMatchObject([{ status: 'deleted' }, { status: 'published' }]);
  expect([root?.commentsNum, answered?.commentsNum, root?.forwardsNum, answered?.forwardsNum]).toEqual([4, 4, 2, 1]);
});

it.each([
  ['sse', '1-25-3', '/qadetail.do?weiboId=25'],
  ['szse', '4', '/ircs/question/questionDetail?questionId=4'],
])('the page around a question from "%s" opens its source', async (source, metaId, address) => {
  const open = vi.fn();
  const post = createPost({
    indexesType: 'cn_s_interaction',
    source,
    metaId,
    stock: { name: '华岭重工' },
  }) as StockPost;
  const question = mount(CompanyShareholdersInteractionContent, {
    props: { post },
    global: { provide: { [openPost as symbol]: open } },
  });
  await question.get('.original-post').trigger('click');
  expect(open).toHaveBeenCalledWith(expect.stringContaining(address), '华岭重工投资者互动');
});

describe('live content', () => {
  const html = cleanPostHtml(
    '<p><span class="zov-stock-reference">\uFEFF<a stock-type="company" stock-code="600000" stock-exchange="sh" ' +
      'ticker-id="600000"> $A$ </a>\uFEFF</span><span class="zov-user-reference">\uFEFF<a user-id="u"> @Ann </a>\uFEFF</span>' +
      '<a href="https://a.example/">outside</a><a href="/profile/center">inside</a></p><p></p><ul><li></li></ul>' +
      `<p>${'字'.repeat(200)}</p>`,
  );

  it('opens each link where it belongs, also made live twice and after folding', () => {
    const opened: string[] = [];
    const options = {
      isMobile: true,
      onRedirectToStockDetail: (url: string) => void opened.push(url),
      openUrl: (url: string) => void opened.push(url),
    };
    const root = document.createElement('div');
    root.innerHTML = html;
    void initContent(root, {}, options);
    void initContent(root, {}, options);
    const tapLinks = () => root.querySelectorAll('a').forEach((link) => link.click());
    tapLinks();
    const addresses = ['/analytics/company/detail/sh/600000/600000', 'https://a.example/', '/profile/center'];
    expect(opened).toEqual(addresses);
    expect([root.querySelector('li'), root.querySelectorAll('br').length]).toEqual([null, 1]);

    collapsePostBrief(root, { content: html, initContent: () => initContent(root, {}, options) });
    tapLinks();
    expect(opened).toEqual([...addresses, ...addresses]);
    root.querySelector<HTMLElement>('.zov-brief-content-btn')?.click();
    expect([root.textContent?.includes('字'.repeat(200)), root.querySelector('small')?.textContent]).toEqual([
      true,
      '收起 ',
    ]);
  });

  const describeArticle = (heading: string) => ({
    _id: 'p',
    indexesType: 'user_post',
    type: 'article',
    images: [{ _id: heading, key: `${heading}.png` }],
    content:
      `<h1>${heading}</h1>${html}<img class="zov-image-block" image-id="${heading}">` +
      '<div class="zov-embed-user-data" zov-user-data-id="d"></div>',
  });

  it.each([
    ['is edited', (post: object) => Object.assign(post, describeArticle('new'))],
    ['is loaded anew', () => ensurePostInPool(describeArticle('new'), { updateFields: '*' })],
  ])('an article that %s while it is open answers taps again', async (_, change) => {
    const show = vi.spyOn(ImageModalService, 'show').mockResolvedValue();
    const post = ensurePostInPool(describeArticle('old')) as UserPost;
    const article = mount(ArticleBody, { props: { post }, global: { stubs: { ArticleOutline: true } } });
    change(post);
    await flushPromises();
    await article.get('.zov-stock-reference a').trigger('click');
    await article.get('img').trigger('click');
    expect(openUrl).toHaveBeenLastCalledWith('/analytics/company/detail/sh/600000/600000');
    expect(show.mock.lastCall).toEqual([['new.png'], 'new.png']);
    expect(article.find('.zov-embed-user-data').exists()).toBe(false);
    const [heading] = article.getComponent(ArticleOutline).props('outlines');
    expect(heading).toMatchObject({ title: 'new', id: article.get('h1').element.id });
  });
});

it('a pinch keeps the point between the fingers, within one and three times the size', () => {
  const grip = (x: number, distance: number) =>
    getGrip([
      { clientX: x - distance / 2, clientY: 100 },
      { clientX: x + distance / 2, clientY: 100 },
    ]) as NonNullable<ReturnType<typeof getGrip>>;
  const view = moveView(WHOLE_VIEW, grip(200, 100), grip(220, 200));
  expect(view).toEqual({ scale: 2, x: 220 - 200 * 2, y: 100 - 100 * 2 });
  expect(moveView(view, grip(0, 10), grip(0, 1000)).scale).toBe(3);
  expect(moveView(view, grip(0, 1000), grip(0, 10)).scale).toBe(1);
  expect(moveView(view, grip(0, 0), grip(5, 0))).toEqual({ ...view, x: view.x + 5 });
});
