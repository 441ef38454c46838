import type { ApiDate } from '@/api/types';
import type { ValueOf } from '@/constants';
import { NOTIFICATION_TYPE } from '@/constants';
import { createPostModel } from '@/posts/model/createPostModel';
import { markAsUserPost } from '@/posts/model/postPool';
import type { UserPost } from '@/posts/model/UserPost';

export type NotificationType = ValueOf<typeof NOTIFICATION_TYPE>;

interface NotificationUser {
  name: string;
  avatar?: string;
  uniqueName?: string;
}

export interface NotificationRecord {
  _id: string;
  type: NotificationType;
  status: string;
  date: ApiDate;
  fromUser?: NotificationUser;
  toUser?: NotificationUser;
  /** Markup that the server composed. */
  fromContent?: string;
  toContent?: string;
  /** The post that the notification is about, and the one that it answers. */
  fromPost?: UserPost;
  toPost?: UserPost;
}

const { USER_POST_COMMENT, USER_POST_THUMBS_UP, USER_POST_USER_MENTION } = NOTIFICATION_TYPE;
const WITH_POST: readonly string[] = [USER_POST_COMMENT, USER_POST_THUMBS_UP, USER_POST_USER_MENTION];

/** What a comment answers, with the first post of its thread in place of the comment before it. */
function toAnswered(post: UserPost): object {
  const { rootPost, rootIndexesType, ...rest } = post;
  void rootIndexesType;
  return { ...rest, previousComment: post.previousComment ?? rootPost };
}

/** Records with posts that can be shown; a post may have gone since. */
export function prepareNotification(record: NotificationRecord): NotificationRecord {
  const { type, status, fromPost, toPost } = record;
  if (!fromPost || !WITH_POST.includes(type)) return record;
  const thread = type === USER_POST_COMMENT &&
    toPost && { rootPost: toAnswered(toPost), rootIndexesType: toPost.indexesType };
  const post = createPostModel({ ...fromPost, ...thread, notificationStatus: status }) as UserPost;
  const { previousComment } = post;
  if (previousComment) post.previousComment = createPostModel(markAsUserPost({ ...previousComment })) as UserPost;
  return { ...record, fromPost: post };
}
