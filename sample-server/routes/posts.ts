import type { SamplePost } from '../data/posts';
import { addPost, deletePost, filterPosts, findPost, isInGroup, isReadable, updatePost } from '../data/posts';
import { findUserGroup, getRole, isPreviewed, mayRead, noteRead, toUserGroupRecord } from '../data/user-groups';
import type { SampleUser } from '../data/users';
import type { Routes, SampleRequest } from '../http';
import { refuse } from '../http';
import { getNextPage } from '../paging';
import { findTags, toPostRecord } from '../post-records';
import { forUser } from '../session';

interface DiscussionBody {
  userId?: string;
  userGroupId?: string;
  stockIdMentions?: number[];
  status?: string;
  type?: string;
  tags?: string[];
  keywords?: string;
  pageSize?: number;
  lastIds?: string[];
  updateLatestRead?: boolean;
}

const hasCommon = <T>(a: T[] | undefined, b: T[]): boolean => !a?.length || a.some((item) => b.includes(item));

function isListed(post: SamplePost, filter: DiscussionBody): boolean {
  const { userId, userGroupId, stockIdMentions, type, keywords = '', status } = filter;
  return (
    (!userId || post.userId === userId) &&
    (!userGroupId || post.userGroupId === userGroupId) &&
    (type ? post.type === type : post.type !== 'comment' || Boolean(post.forward)) &&
    (status ? post.status === status : post.status !== 'draft') &&
    hasCommon(stockIdMentions, post.stockIdMentions) &&
    post.content.includes(keywords)
  );
}

const forPost = (answer: (post: SamplePost, request: SampleRequest, user: SampleUser) => unknown) =>
  forUser((request, user) => {
    const post = findPost(request.params['id']);
    return post && isReadable(post, user) ? answer(post, request, user) : refuse(404, 'Post not found.');
  });

/** The writer may remove a post, and so may those who lead its circle. */
const mayManage = (post: SamplePost, userId: string): boolean => {
  const group = findUserGroup(post.userGroupId);
  return post.userId === userId || ['creator', 'admin'].includes((group && getRole(group, userId)) ?? '');
};

export const postRoutes: Routes = {
  'POST user-post/posts/discussions': ({ body, user: reader }) => {
    const filter = body as DiscussionBody;
    const group = findUserGroup(filter.userGroupId);
    if (group && !mayRead(group, reader?._id)) return refuse(404, 'User group not found.');
    const isPreview = Boolean(group && isPreviewed(group, reader?._id));
    const order = (post: SamplePost) => (group ? post.priority : 0);
    const found = filterPosts(
      (post) =>
        isListed(post, filter) &&
        (post.userId === reader?._id || (post.status !== 'in_audit' && (isPreview || isInGroup(post, reader)))),
    ).sort((a, b) => order(b) - order(a) || b.publishDate.localeCompare(a.publishDate));
    const { lastIds, pageSize = 20 } = filter;
    const { list, hasMore } = getNextPage(found, ({ _id }) => _id, lastIds, pageSize);
    if (filter.updateLatestRead && group && reader) noteRead(reader, group._id);
    return {
      postList: list.map((post) => toPostRecord(post, reader)),
      hasMore,
      isPreview,
    };
  },

  'POST user-post/posts/create': forUser(({ body }, user) => {
    const { replyPostId, createForward, ...fields } = body;
    if (fields.userGroupId && !isInGroup(fields, user)) return refuse(404, 'User group not found.');
    const answered = findPost(replyPostId);
    if (answered && !isReadable(answered, user)) return refuse(404, 'Post not found.');
    // Announcements and notifications can be answered, too.
    const ancestorPostIds = replyPostId ? [...(answered?.ancestorPostIds ?? []), replyPostId] : [];
    const isForward = Boolean(replyPostId) && (fields.type === 'state' || createForward);
    return toPostRecord(
      addPost({ ...fields, userId: user._id, ancestorPostIds, forward: isForward || undefined }),
      user,
    );
  }),

  'PUT user-post/posts/update/{id}': forPost((post, { body }, user) => {
    if (post.userId !== user._id) return refuse(403, 'You can only edit your own posts.');
    updatePost(post, body);
    return toPostRecord(post, user);
  }),

  'PUT user-post/posts/pin/{id}': forPost((post, { body }, user) => {
    if (!mayManage(post, user._id)) return refuse(403, 'Only the creator of a circle can pin posts.');
    if (body.priority)
      for (const other of filterPosts(({ userGroupId }) => userGroupId === post.userGroupId)) other.priority = 0;
    post.priority = body.priority;
  }),

  'GET user-post/posts/{id}': ({ params, user: reader }) => {
    const post = findPost(params['id']);
    if (!post || !isReadable(post, reader)) return refuse(404, 'Post not found.');
    const group = findUserGroup(post.userGroupId);
    const isPreview = group && isPreviewed(group, reader?._id);
    return {
      ...toPostRecord(post, reader),
      ...(isPreview && { isPreview, userGroup: toUserGroupRecord(group, reader) }),
    };
  },

  'DELETE user-post/posts/{id}': forPost((post, _, user) =>
    mayManage(post, user._id)
      ? { desendantCount: deletePost(post, user) }
      : refuse(403, 'You can only delete your own posts.'),
  ),

  'GET user-post/posts/own-all-tags': forUser((_, user) => {
    const own = filterPosts(({ userId }) => userId === user._id).flatMap(({ content }) => findTags(content));
    const known = [
      { name: '三季报', pinyin: 'sanjibao', pinyinAlphaBet: 'sjb' },
      { name: '高股息', pinyin: 'gaoguxi', pinyinAlphaBet: 'ggx' },
      { name: 'AI(算力)', pinyin: 'aisuanli', pinyinAlphaBet: 'aisl' },
    ];
    const others = own.filter((name) => !known.some((tag) => tag.name === name));
    return [...known, ...[...new Set(others)].map((name) => ({ name, pinyin: '', pinyinAlphaBet: '' }))];
  }),
};
