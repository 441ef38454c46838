import { flushPromises } from '@vue/test-utils';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { nextTick, ref, watch } from 'vue';

import { currentUserHolder } from '@/api/currentUserHolder';
import { CancelError } from '@/api/httpClient';
import { CommentPostList } from '@/posts/model/CommentPostList';
import { createPostModel } from '@/posts/model/createPostModel';
import { DiscussionPostList } from '@/posts/model/DiscussionPostList';
import { FollowedStockPostList } from '@/posts/model/FollowedStockPostList';
import { ensurePostInPool, postPool } from '@/posts/model/postPool';
import { PostList } from '@/posts/model/PostList';
import { useListConditions } from '@/posts/model/useListConditions';
import { UserPost } from '@/posts/model/UserPost';
import { showEdited } from '@/posts/publish/showEdited';
import { usePostActions } from '@/posts/publish/usePostActions';
import { showConfirmMessage } from '@/ui/dialogs';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const HIDDEN = '$HIDDEN$';
const state = { _id: 'p1', type: 'state', status: 'published', content: '<p>a</p>', indexesType: 'user_post' };

beforeEach(() => postPool.clear());

describe('records', () => {
  it('are made by the kind of item', () => {
    const notification = createPostModel({ _id: 'n', indexesType: 'user_s_n' });
    expect([notification.constructor.name, notification.isMine]).toEqual(['StockPost', true]);
    expect(createPostModel({ _id: 'a', type: 'article', indexesType: 'user_post' })).toMatchObject({ status: 'draft' });
    expect(createPostModel({ _id: 'c', type: 'comment', indexesType: 'user_post' })).toMatchObject({
      allowComment: true,
    });
  });

  it('send only what the server takes, the brief of articles only', async () => {
    const requests = serveRequests({ 'POST user-post/posts/create': { _id: 'new', status: 'published' } });
    const post = new UserPost({ type: 'state', content: '<p>a</p>', brief: 'a', userGroupId: 'g' });
    await post.create();
    expect(requests).toEqual([
      'POST user-post/posts/create {"status":"published","type":"state","visibility":"group","userGroupId":"g",' +
        '"stockIdMentions":[],"content":"<p>a</p>","quotedContent":""}',
    ]);
    expect(post).toMatchObject({ _id: 'new', isMine: true });
  });

  it.each([
    ['a', []],
    ['b', ['PUT user-post/posts/update/p1']],
  ])(
    'that have arrived without an answer aren’t sent again, also when the text is "%s" by then',
    async (text, updates) => {
      let post = new UserPost({ ...state, _id: undefined, content: `<p>${text}</p>` });
      const requests = serveRequests({
        'PUT user-post/posts/update/p1': 'ok',
      });
      post = await post.upsert(state);
      expect(post).toMatchObject({ _id: 'p1', content: `<p>${text}</p>` });
      expect(requests.map((request) => request.split(' {')[0])).toEqual(updates);
    },
  );

  it('an update answered with "ok" changes nothing, any other takes over what came', async () => {
    let answer: unknown = 'ok';
    serveRequests({ 'PUT user-post/posts/update/p1': () => answer });
    const post = new UserPost({ ...state, brief: 'a', cache: { title: 'b' } });
    await post.update();
    expect(post).toMatchObject({ brief: 'a', cache: { title: 'b' } });
    answer = { status: 'in_audit' };
    await post.update();
    expect([post.status, post.brief, post.cache, post.images]).toEqual(['in_audit', undefined, undefined, []]);
  });

  it('tell why content is withheld, but not of a published post itself', () => {
    const rootPost = { ...state, content: HIDDEN };
    const post = new UserPost({ ...state, content: HIDDEN, rootPost, rootIndexesType: 'user_post' });
    expect([post.content, (post.rootPost as UserPost).content]).toEqual([
      HIDDEN,
      expect.stringContaining('内容已隐藏'),
    ]);
  });

  it.each([
    ['creator', false, 'deleted_by_admin', '管理员'],
    ['creator', true, 'deleted', '已删除'],
    ['member', false, 'deleted', '已删除'],
  ] as const)('a post deleted by a %s (own: %s) is %s', async (role, isMine, status, reason) => {
    serveRequests({ 'DELETE user-post/posts/p1': { desendantCount: 2 } });
    currentUserHolder.setData({ userGroups: [{ _id: 'g', member: { role } }] });
    const post = new UserPost({ ...state, userGroupId: 'g', isMine });
    expect(await post.delete()).toBe(2);
    expect([post.status, post.content]).toEqual([status, expect.stringContaining(reason)]);
  });

  it('get the texts of two editors in the order in which they were sent', async () => {
    const answers: ((value: string) => void)[] = [];
    const requests = serveRequests({
      'PUT user-post/posts/update/p8': () => new Promise((resolve) => answers.push(resolve)),
    });
    const savings = ['一', '二'].map((content) => new UserPost({ ...state, _id: 'p8', content }).update());
    expect(requests).toHaveLength(1);
    answers[0]?.('ok');
    await savings[0];
    await flushPromises();
    expect(requests[1]).toContain('二');
    answers[1]?.('ok');
    await savings[1];
  });

  it('that are deleted don’t come back with a text on its way, or one that waits for it', async () => {
    const edited = new UserPost({ ...state, _id: 'p9' });
    let answer: (value: string) => void = () => undefined;
    const requests = serveRequests({
      'PUT user-post/posts/update/p9': () => new Promise((resolve) => (answer = resolve)),
      'DELETE user-post/posts/p9': { desendantCount: 0 },
    });
    const saving = edited.update();
    const deleting = edited.clone().delete();
    await expect(edited.update()).rejects.toThrow(CancelError);
    expect(requests).toHaveLength(1);
    answer('ok');
    await Promise.all([saving, deleting]);
    expect(requests.map((request) => request.split(' ')[0])).toEqual(['PUT', 'DELETE']);
  });

  it('count a comment up to the forward that holds it', () => {
    const ancestorPosts = [
      new UserPost({ ...state, _id: 'root' }),
      new UserPost({ ...state, _id: 'forward', forward: true }),
      new UserPost({ ...state, _id: 'comment', type: 'comment' }),
    ];
    new UserPost({ ...state, _id: 'x', ancestorPosts }).ancestorIncreaseCommentsNum(2);
    expect(ancestorPosts.map(({ commentsNum }) => commentsNum)).toEqual([0, 2, 2]);
  });
});

describe('pool', () => {
  it('keeps one reactive record, whose request state shows everywhere', async () => {
    const requests = serveRequests();
    const pooled = ensurePostInPool({ ...state, forwardCommentId: 'f1' });
    const seen: unknown[] = [];
    watch([() => pooled.thumbsUpStatus, () => pooled.thumbsUpNum], (values) => seen.push(values), { flush: 'sync' });
    await ensurePostInPool(new UserPost(state)).toggleThumbsUp();
    await nextTick();
    expect(requests).toEqual(['POST ugd/thumbs-up/f1/thumbs-up-post {"indexesType":"user_post"}']);
    expect(seen).toEqual([
      ['loading', 0],
      ['success', 0],
      ['success', 1],
    ]);
  });

  it('counts a mark once, also when the post has loaded anew before its answer', async () => {
    serveRequests();
    const pooled = ensurePostInPool({ ...state, _id: 'marked' });
    const marking = [pooled.toggleThumbsUp(), pooled.toggleFavorite()];
    const marked = { thumbsUpNum: 1, isThumbsUpByMe: true, favoritesNum: 1, isMyFavorite: true };
    ensurePostInPool({ ...state, _id: 'marked', ...marked }, { updateFields: '*' });
    await Promise.all(marking);
    expect(pooled).toMatchObject(marked);
  });

  it.each(['*' as const, ['thumbsUpNum', 'isThumbsUpByMe']])(
    'a mark outlasts an answer that was on its way before it (%j)',
    async (updateFields) => {
      vi.useFakeTimers();
      serveRequests();
      const data = { ...state, _id: `early ${updateFields}` };
      const pooled = ensurePostInPool(data);
      const askedAt = Date.now();
      vi.advanceTimersByTime(1);
      await pooled.toggleThumbsUp();
      ensurePostInPool({ ...data, thumbsUpNum: 0, isThumbsUpByMe: false }, { updateFields, askedAt });
      expect(pooled).toMatchObject({ thumbsUpNum: 1, isThumbsUpByMe: true });
      ensurePostInPool({ ...data, thumbsUpNum: 3 }, { updateFields, askedAt: Date.now() });
      expect(pooled.thumbsUpNum).toBe(3);
      vi.useRealTimers();
    },
  );

  it.each([
    ['*' as const, 0, undefined],
    [['commentsNum', 'brief'], 3, 'old'],
    [[], 1, 'old'],
  ])('with %j the known record takes over what it should', (updateFields, commentsNum, brief) => {
    ensurePostInPool({ ...state, commentsNum: 1, brief: 'old', mergedDate: new Date(0), originId: 'o' });
    const data = { ...state, commentsNum: updateFields === '*' ? undefined : 3 };
    expect(ensurePostInPool(data, { updateFields })).toMatchObject({ commentsNum, originId: 'o' });
    expect((postPool.get('p1') as UserPost).brief).toBe(brief);
  });

  it('joins the posts around it', () => {
    const first = ensurePostInPool({ ...state, _id: 'root' });
    const data = {
      ...state,
      rootPost: { ...state, _id: 'root' },
      rootIndexesType: 'user_post',
      comments: [
        { _id: 'c3', previousComment: { _id: 'c2' } },
        { _id: 'c2', previousComment: { _id: 'c1' } },
        { _id: 'c1' },
      ],
    };
    const post = ensurePostInPool(data) as UserPost;
    expect(post.rootPost).toBe(first);
    const [third, second, oldest] = post.comments ?? [];
    expect([third?.previousComment, second?.previousComment, oldest?.previousComment]).toEqual([second, oldest, post]);
  });
});

describe('lists', () => {
  class Drafts extends PostList<UserPost> {
    fetchList = () => Promise.resolve(undefined);
  }

  it('discussions continue after all posts of the last date, and take everything anew', async () => {
    const date = '2024-01-02T03:04:05.000Z';
    const postList = [
      { _id: 'a', date: '2024-01-03T00:00:00.000Z' },
      { _id: 'b', date },
      { _id: 'c', date },
    ];
    const requests = serveRequests({ 'POST user-post/posts/discussions': { postList, hasMore: true } });
    const posts = new DiscussionPostList({ stock: { _id: 7 } });
    await posts.onInfinite();
    await posts.onInfinite();
    expect(JSON.parse(requests[1]?.split(' ').slice(2).join(' ') ?? '')).toEqual({
      stockIdMentions: [7],
      pageSize: 20,
      lastIds: ['b', 'c'],
      lastDate: date,
      trailing: true,
      sortName: 'publishDate',
    });
    expect(posts.list).toHaveLength(6);
    expect(posts.list[0]).toBe(postPool.get('a'));
  });

  it('user data is paged by number, everything else by its last item', async () => {
    const requests = serveRequests({
      'POST ugd/file/data/list': { list: [], total: 0 },
      'POST ugd/posts/list/my-followed-stocks': { list: [], hasMore: false },
    });
    await new FollowedStockPostList({ indexesTypes: ['user_data'] }).onInfinite();
    await new FollowedStockPostList({ indexesTypes: ['user_data', 'user_post'] }).onInfinite();
    expect(requests.map((request) => request.split(' ')[1])).toEqual([
      'ugd/file/data/list',
      'ugd/posts/list/my-followed-stocks',
    ]);
  });

  it('an article that is handed over with its list joins it once it is out, and leaves it once deleted', async () => {
    const article = { _id: 'a', type: 'article', indexesType: 'user_post', status: 'draft' };
    serveRequests({ 'PUT user-post/posts/update/a': { status: 'published' }, 'DELETE user-post/posts/a': {} });
    const list = new Drafts({ pageIndex: ref(2) });
    ensurePostInPool(article);
    const notices: string[] = [];
    const { onUpdatePost, onDeletePost } = usePostActions(
      { ...article, list },
      { showLoadingToast: ({ message }) => ({ close: () => notices.push(message) }) },
    );
    await onUpdatePost(true);
    await onUpdatePost();
    expect([list.list.map(({ _id, status }) => `${_id} ${status}`), notices]).toEqual([['a published'], ['更新中…']]);
    vi.mocked(showConfirmMessage).mockResolvedValue(true);
    await onDeletePost();
    expect([list.list, list.pageIndex]).toEqual([[], 2]);
  });

  it('comments keep what a page leaves out, and name what they answer', async () => {
    ensurePostInPool({ _id: 'c', indexesType: 'user_post', isMine: true });
    const commentList = [{ _id: 'c', commentsNum: 4, comments: [{ _id: 'r' }] }];
    serveRequests({ 'GET user-post/posts/user_post/p1/comments': { commentList, total: 1, totalForRoot: 5 } });
    const posts = new CommentPostList({ replyPost: createPostModel(state) });
    await posts.onRefresh();
    expect(posts.list[0]).toMatchObject({ isMine: true, commentsNum: 4 });
    expect((postPool.get('r') as UserPost).previousComment?._id).toBe('c');
    posts.deletePostById('other');
    for (let i = 0; i < 2; i++) posts.unshiftPost({ ...state, _id: 'new' });
    posts.deletePostById('c');
    await flushPromises();
    expect([posts.list.map(({ _id }) => _id), posts.total, posts.totalForRoot]).toEqual([['new'], 1, 5]);
  });

  it('a page of comments that can’t be had leaves the one before, with its number', async () => {
    let answer: unknown = { commentList: [{ _id: 'c' }], total: 21 };
    serveRequests({ 'GET user-post/posts/user_post/p1/comments': () => answer });
    const posts = new CommentPostList({ replyPost: createPostModel(state) });
    await posts.onRefresh();
    answer = new Refusal();
    await expect(posts.onChangePageIndex(1)).rejects.toThrow();
    expect([posts.list.length, posts.pageIndex]).toEqual([1, 0]);
  });

  it('a draft that comes out leaves the drafts, and an article that moves the circle it was in', async () => {
    const article = { ...state, type: 'article' };
    const answers = [{ ...article, _id: 'a', status: 'draft' }, article].map((post) => ({ postList: [post] }));
    serveRequests({ 'POST user-post/posts/discussions': () => answers.shift() });
    const lists = [{ optionalQuery: { status: 'draft' } as const }, { userGroupId: 'g' }].map((options) => {
      const posts = new DiscussionPostList(options);
      useListConditions(() => posts);
      return posts;
    });
    for (const posts of lists) await posts.onRefresh();
    await nextTick();
    expect(lists.map(({ list }) => list.length)).toEqual([1, 1]);
    for (const _id of ['a', 'p1']) showEdited(new UserPost({ ...article, _id, userGroupId: 'other' }));
    await nextTick();
    expect(lists.map(({ list }) => list.length)).toEqual([0, 0]);
  });
});
