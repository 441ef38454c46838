/*
 * Carries out what a user does with a post: edit, delete, forward, and open it or its root.
 * Deleting asks first, then waits for the request, and only afterwards brings the pooled posts
 * into line by withdrawing comments and lowering counters. Other views learn of changes through
 * announcePost and globalEvents, whose events are emitted only when something listens for them.
 */
import '@/analytics/shared/sharedTexts';
import type { Router } from 'vue-router';

import { whileLoading } from '@/api/loading';
import { showSuccessMessage } from '@/api/toasts';
import { USER_POST_CONSTANTS } from '@/constants';
import { POST_TYPE_LABELS } from '@/i18n/labels/community';
import { $t } from '@/i18n/translate';
import type { PostRecord } from '@/posts/model/createPostModel';
import { isPublished } from '@/posts/model/isPublished';
import { getPostFromPool, postPool } from '@/posts/model/postPool';
import { UserPost } from '@/posts/model/UserPost';
import '@/posts/postTexts';
import { announcePost } from '@/posts/publish/announcePost';
import type { DismissCallback } from '@/posts/publish/createPublishService';
import { PublishCommentModalService } from '@/posts/publish/PublishCommentModalService';
import { PublishForwardModalService } from '@/posts/publish/PublishForwardModalService';
import { PublishStateArticleModalService } from '@/posts/publish/PublishStateArticleModalService';
import { returnTo } from '@/router/appRouter';
import { showConfirm } from '@/ui/dialogs';
import { globalEvents } from '@/ui/GlobalEvents';

import { getUserGroupsRoute } from '../getUserGroupsRoute';

const { POST_TYPE, STATUS } = USER_POST_CONSTANTS;
const POST_DETAIL = 'profile.center.postDetail';
/** Feeds hear it with the item's id. */
export const ITEM_DELETED = 'post-list:delete-item';

const askToDelete = async (title: string, message: string): Promise<boolean> => {
  const options = { title, message, okTitle: $t('delete'), okButtonClass: 'text-danger' };
  return (await showConfirm(options)).confirmed;
};

/** Opens the editor on one of the user's own posts. */
export async function openPostEditor(post: PostRecord): Promise<void> {
  if (!(post instanceof UserPost)) return;
  // Comments have an editor of their own, which needs the post being answered: the previous
  // comment, or the root post when there is none.
  if (post.type === POST_TYPE.COMMENT) {
    await PublishCommentModalService.show({ replyPost: post.previousComment ?? post.rootPost, editComment: post });
    return;
  }
  // Read before the editor opens, so that didDismiss compares the saved post with the earlier
  // status and circle.
  const { status, userGroupId } = post;
  await PublishStateArticleModalService.show({
    types: [post.type],
    editPost: post,
    didDismiss: (role, saved) => {
      if (role !== 'confirm' || !saved) return;
      // To the lists that it has come to it is a new one.
      if (saved.status !== status || saved.userGroupId !== userGroupId) announcePost(saved);
      const event = `user-post-update:${saved._id}`;
      if (globalEvents.eventListeners.has(event)) void globalEvents.emits(event, post);
    },
  });
}

/** The comments below a post go with it. */
function withdrawComments({ _id, status }: UserPost): void {
  // Reaches only comments that are in the pool, at any depth, since ancestorPostIds is searched as
  // a whole. They take the status the deleted post has at the time of the call, so this has to run
  // after the deletion.
  for (const post of postPool.values()) {
    const isBelow = post instanceof UserPost && post.type === POST_TYPE.COMMENT && post.ancestorPostIds.includes(_id);
    if (isBelow) post.withdraw(status);
  }
}

/**
 * Does nothing without an id or when the post isn't in the pool.
 */
function lowerCounter(id: string | undefined, counter: 'commentsNum' | 'forwardsNum', amount: number): void {
  const post = id && getPostFromPool(id);
  if (post) post[counter] -= amount;
}

export async function deletePostWithConfirm(
  post: UserPost,
  { fromDetail = false, $router }: { fromDetail?: boolean; $router?: Router } = {},
): Promise<void> {
  const postType = $t(POST_TYPE_LABELS[post.type]);
  const isConfirmed = await askToDelete(
    $t('Delete {postType}', { postType }),
    $t('Are you sure to delete this {postType}', { postType }),
  );
  if (!isConfirmed) return;
  // When this rejects, the steps below don't run, and the pool and its counters stay as they were.
  await whileLoading(() => post.delete());
  withdrawComments(post);
  showSuccessMessage($t('Delete successfully'));

  const { ancestorPostIds, commentsNum, type } = post;
  const isComment = type === POST_TYPE.COMMENT;
  // Each ancestor loses the comment itself and those counted below it: a comment with commentsNum
  // 3 lowers them by 4.
  if (isComment) ancestorPostIds.forEach((id) => lowerCounter(id, 'commentsNum', commentsNum + 1));
  // A comment counts as a forward only when its forward field is set, a state by its type alone.
  // The last ancestor loses the forward; a state without ancestors yields an undefined id, which
  // lowerCounter ignores.
  if (isComment ? post.forward : type === POST_TYPE.STATE) {
    lowerCounter(ancestorPostIds[ancestorPostIds.length - 1], 'forwardsNum', 1);
  }
  // A step back must not open what is gone.
  if (fromDetail && $router) await returnTo(getUserGroupsRoute('latestMessages'), $router);
}

/** For subscribed notifications and user data; true when the item is gone, from all feeds that show it. */
export async function deleteItemWithConfirm(item: PostRecord): Promise<boolean> {
  const isConfirmed = await askToDelete(
    $t('Delete this item'),
    $t('Are you sure to delete? Be aware, you cannot retrive data after deleted.'),
  );
  if (!isConfirmed) return false;
  await whileLoading<unknown>(() => item.delete());
  showSuccessMessage($t('Delete successfully'));
  if (globalEvents.eventListeners.has(ITEM_DELETED)) void globalEvents.emits(ITEM_DELETED, item._id);
  return true;
}

export async function forwardPost(post: PostRecord, callback?: DismissCallback): Promise<void> {
  const { status } = post as { status?: string };
  // Records without a status pass this check.
  if (status === STATUS.DELETED || status === STATUS.DELETED_BY_ADMIN) return;
  await PublishForwardModalService.show({
    replyPost: post,
    // The callback hears of every dismissal, cancelled ones too; the new post is announced after
    // it, and only when confirmed.
    willDismiss: (role, forward) => {
      if (role === 'confirm') showSuccessMessage($t('Forward post successfully'));
      callback?.(role, forward);
      if (role === 'confirm' && forward) announcePost(forward);
    },
  });
}

export function openPostDetail(router: Router, post: PostRecord, action?: 'comment' | 'forward'): void {
  // Returns silently when the post isn't published or the router doesn't know the detail page.
  if (!isPublished(post) || !router.hasRoute(POST_DETAIL)) return;
  const query = { 'indexes-type': post.indexesType, action };
  void router.push({ name: POST_DETAIL, params: { postId: post._id }, query });
}

/** Opens what a reply or a forward began with: in the sheet when it isn't the circle's own. */
export function openRootPost(
  router: Router,
  post: UserPost,
  groupId: string | undefined,
  modal: { show: (rootPost: PostRecord) => unknown } | null | undefined,
): void {
  const { rootPost } = post;
  if (post.status !== STATUS.PUBLISHED || !rootPost) return;
  // Matters only inside a circle: with a groupId, a root from another circle than the post's goes
  // to the sheet, while without one it opens as a page. A root that isn't a UserPost goes to the
  // sheet in both cases.
  const isElsewhere = groupId && (rootPost as UserPost).userGroupId !== post.userGroupId;
  if (!(rootPost instanceof UserPost) || isElsewhere) modal?.show(rootPost);
  else openPostDetail(router, rootPost);
}
