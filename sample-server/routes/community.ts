import type { SamplePost } from '../data/posts';
import { filterPosts, findPost, getComments, getMarks } from '../data/posts';
import { toFileRecord, userFiles } from '../data/user-files';
import { findAuthor } from '../data/user-groups';
import { getUserByToken } from '../data/users';
import type { FeedFilter } from '../feed';
import { getFeed } from '../feed';
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { findNotificationRecord, toPostRecord } from '../post-records';
import { forUser } from '../session';

interface FeedBody extends FeedFilter {
  lastIds?: string[];
  pageSize?: number;
}

const isForwardOf = (id: string) => (post: SamplePost) =>
  Boolean(post.forward) && post.ancestorPostIds.at(-1) === id && post.status === 'published';

export const communityRoutes: Routes = {
  'POST ugd/posts/list/my-followed-stocks': forUser(({ body }, user) => {
    const { lastIds = [], pageSize = 30, ...filter } = body as FeedBody;
    const feed = getFeed(user, filter);
    // Items may share a date: the list goes on after the last of those that the reader has.
    const start = 1 + Math.max(-1, ...(lastIds ?? []).map((id) => feed.findIndex(({ originId }) => originId === id)));
    const list = feed.slice(start, start + pageSize);
    return { list, hasMore: feed.length > start + pageSize, total: feed.length };
  }),

  'POST ugd/file/data/list': forUser(({ body }, user) =>
    getPage(
      userFiles.map((file) => toFileRecord(file, user)),
      body,
    ),
  ),

  'GET ugd/subscribed-notification/notification/post/{id}': ({ params, token }) =>
    findNotificationRecord(String(params['id']), getUserByToken(token)) ?? refuse(404, 'The post does not exist.'),

  'GET user-post/posts/{indexesType}/{id}/comments': ({ params, query, token }) => {
    const id = String(params['id']);
    const below = getComments(id);
    const found =
      query['forward'] === 'true'
        ? filterPosts(isForwardOf(id))
        : query['followingComments'] === 'true'
          ? below
          : below.filter(({ ancestorPostIds }) => ancestorPostIds.at(-1) === id);
    const { list, total } = getPage(found, query);
    const reader = getUserByToken(token);
    return { commentList: list.map((post) => toPostRecord(post, reader)), total, totalForRoot: below.length };
  },

  'GET user-post/posts/{id}/conversation': ({ params, query, token }) => {
    const post = findPost(params['id']);
    if (!post) return refuse(404, 'Post not found.');
    const above = post.ancestorPostIds.flatMap((id) => findPost(id) ?? []).filter(({ type }) => type === 'comment');
    const { list, total } = getPage([...above, post, ...getComments(post._id)], query);
    const reader = getUserByToken(token);
    return { commentList: list.map((comment) => toPostRecord(comment, reader)), total, totalForRoot: total };
  },

  'POST ugd/thumbs-up/{id}/list': ({ params, body }) => {
    const users = [...getMarks('thumbsUp', String(params['id']))].map((userId, index) => ({
      _id: `${userId}-${index}`,
      user: findAuthor(userId),
      date: new Date(Date.now() - (index + 1) * 7 * 3_600_000).toISOString(),
    }));
    const { list, total } = getPage(users, body.params ?? {});
    return { thumbsUpList: list, total };
  },

  'POST user/share/create': forUser(({ body, host }) => {
    const post = findPost(body.docId);
    if (!post) return refuse(404, 'Post not found.');
    const writer = findAuthor(post.userId)?.name ?? '';
    return {
      url: `http://${host}/share/user_post/${post._id}`,
      title: post.title || `${writer}的动态`,
      description: post.brief.slice(0, 60),
      thumbUrl: '',
    };
  }),
};
