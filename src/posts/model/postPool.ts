import { pick } from 'es-toolkit';
import { reactive } from 'vue';

import { INDEXES_TYPE } from '@/constants';

import type { OwningList } from './BasePost';
import { BasePost } from './BasePost';
import type { PostRecord } from './createPostModel';
import { createPostModel } from './createPostModel';
import { UserPost } from './UserPost';

interface PoolOptions {
  /** The asking list, if the record is to know it. */
  list?: OwningList;
  /** The answered, the first and the latest posts of the thread join the pool too. */
  cacheRelatedPosts?: boolean;
  /** What a record that is already there takes over: the named fields where they have a value, or "*" for all. */
  updateFields?: readonly string[] | '*';
  /** When the post was asked for: the answer doesn't know the marks that its user has made since. */
  askedAt?: number;
}

const MARKS = ['isThumbsUpByMe', 'thumbsUpNum', 'isMyFavorite', 'favoritesNum'] as const;

/** One record for each post, so that a change made on one screen shows on all. */
export const postPool = reactive(new Map()) as Map<string, PostRecord>;

export const getPostFromPool = (id: string): PostRecord | undefined => postPool.get(id);

/** Threads name their posts without saying what kind of item they are. */
export const markAsUserPost = <T extends object>(post: T): T =>
  Object.assign(post, { indexesType: INDEXES_TYPE.USER_POST });

function updateFrom(pooled: PostRecord, post: PostRecord, fields: readonly string[] | '*'): void {
  if (fields === '*') {
    // Its place in the followed feed is known to that feed only.
    const { mergedDate = pooled.mergedDate, originId = pooled.originId } = post;
    pooled.init(post);
    Object.assign(pooled, { mergedDate, originId });
    return;
  }
  for (const name of fields) {
    const value = (post as unknown as Record<string, unknown>)[name];
    if (value == null) continue;
    try {
      Object.assign(pooled, { [name]: value });
    } catch (error) {
      console.error(error);
    }
  }
}

const poolAlone = <T extends object>(post: T): T =>
  ensurePostInPool(post, { cacheRelatedPosts: false }) as unknown as T;

function poolRelatedPosts(post: UserPost): void {
  if (post.previousComment) post.previousComment = poolAlone(markAsUserPost(post.previousComment));
  if (post.rootPost) post.rootPost = poolAlone(post.rootPost);
  post.comments = post.comments?.map((comment) => {
    const answered = comment.previousComment;
    // What one comment answers can be there already, without what it answers itself.
    const pooled = poolAlone(markAsUserPost(comment));
    if (answered) pooled.previousComment = poolAlone(markAsUserPost(answered));
    else pooled.previousComment ??= post;
    return pooled;
  });
}

/** Puts a post into the pool. The caller goes on with the answered record, not with its own. */
export function ensurePostInPool(
  post: object,
  { list, cacheRelatedPosts = true, updateFields = [], askedAt = Infinity }: PoolOptions = {},
): PostRecord {
  const record = post instanceof BasePost ? (post as PostRecord) : createPostModel(post);
  const pooled = postPool.get(record._id);
  if (pooled) {
    const newerMarks = pooled.markedAt > askedAt && pick(pooled, MARKS);
    updateFrom(pooled, record, updateFields);
    Object.assign(pooled, newerMarks);
  } else postPool.set(record._id, record);
  const result = postPool.get(record._id) as PostRecord;
  if (list) result.list = list;
  if (cacheRelatedPosts && result instanceof UserPost) poolRelatedPosts(result);
  return result;
}
