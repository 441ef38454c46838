import { findPost, getComments, getForwards, getMarks, isReadable, setMark } from '../data/posts';
import { findAuthor } from '../data/user-groups';
import type { FeedFilter } from '../feed';
import { getFeed } from '../feed';
import type { Handler, Routes, SampleRequest } from '../http';
import { refuse } from '../http';
import { getNextPage, getPage } from '../paging';
import { findNotificationRecord, toPostRecord } from '../post-records';
import { forUser } from '../session';

interface FeedBody extends FeedFilter {
  lastIds?: string[];
  pageSize?: number;
}

/** Answers only who may read the post; what isn't a post is there for everybody. */
const forReaders =
  (answer: (id: string, request: SampleRequest) => unknown): Handler =>
  (request) => {
    const id = String(request.params['id']);
    const post = findPost(id);
    return post && !isReadable(post, request.user) ? refuse(404, 'Post not found.') : answer(id, request);
  };

const mark = (kind: 'thumbsUp' | 'favorite', isSet: boolean): Handler =>
  forUser((request, user) =>
    forReaders((id) => setMark(kind, id, user._id, isSet ? new Date().toISOString() : undefined))(request),
  );

export const communityRoutes: Routes = {
  'POST ugd/posts/list/my-followed-stocks': forUser(({ body }, user) => {
    const { lastIds, pageSize = 30, ...filter } = body as FeedBody;
    const feed = getFeed(user, filter);
    return { ...getNextPage(feed, ({ originId }) => originId, lastIds, pageSize), total: feed.length };
  }),

  'GET ugd/subscribed-notification/notification/post/{id}': ({ params, user }) =>
    findNotificationRecord(String(params['id']), user) ?? refuse(404, 'The post does not exist.'),

  'GET user-post/posts/{indexesType}/{id}/comments': forReaders((id, { query, user }) => {
    const below = getComments(id);
    const found =
      query['forward'] === 'true'
        ? getForwards(id)
        : query['followingComments'] === 'true'
          ? below
          : below.filter(({ ancestorPostIds }) => ancestorPostIds.at(-1) === id);
    const { list, total } = getPage(found, query);
    return { commentList: list.map((post) => toPostRecord(post, user)), total, totalForRoot: below.length };
  }),

  'GET user-post/posts/{id}/conversation': forReaders((id, { query, user }) => {
    const post = findPost(id);
    if (!post) return refuse(404, 'Post not found.');
    const above = post.ancestorPostIds.flatMap((id) => findPost(id) ?? []).filter(({ type }) => type === 'comment');
    const { list, total } = getPage([...above, post, ...getComments(post._id)], query);
    return { commentList: list.map((comment) => toPostRecord(comment, user)), total, totalForRoot: total };
  }),

  'POST ugd/thumbs-up/{id}/thumbs-up-post': mark('thumbsUp', true),
  'POST ugd/thumbs-up/{id}/unthumbs-up-post': mark('thumbsUp', false),
  'POST ugd/favorite/{id}/favorite-post': mark('favorite', true),
  'POST ugd/favorite/{id}/unfavorite-post': mark('favorite', false),

  'POST ugd/thumbs-up/{id}/list': forReaders((id, { body }) => {
    const users = [...getMarks('thumbsUp', id)].map(([userId, date]) => ({
      _id: userId,
      user: findAuthor(userId),
      date,
    }));
    const { list, total } = getPage(users, { ...body.params, sortName: 'date', sortOrder: 'asc' });
    return { thumbsUpList: list, total };
  }),

  'POST user/share/create': forUser(({ body, host }, user) => {
    const post = findPost(body.docId);
    if (!post || !isReadable(post, user)) return refuse(404, 'Post not found.');
    const writer = findAuthor(post.userId)?.name ?? '';
    return {
      url: `http://${host}/share/user_post/${post._id}`,
      title: post.title || `${writer}的动态`,
      description: post.brief.slice(0, 60),
      thumbUrl: '',
    };
  }),
};
