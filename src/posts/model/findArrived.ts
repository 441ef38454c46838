import { last } from 'es-toolkit';

import { currentUserHolder } from '@/api/currentUserHolder';
import type { ApiResponse } from '@/api/httpClient';
import type { ApiDate } from '@/api/types';
import { userPostApi } from '@/api/userPostApi';
import { USER_POST_CONSTANTS } from '@/constants';

interface SentPost {
  type?: string;
  status?: string;
  userGroupId?: string;
  title?: string;
  content?: string;
  replyPostId?: string;
}

type ArrivedPost = SentPost & { ancestorPostIds?: string[]; date?: ApiDate };

/** A new post that was sent, and whose answer got lost. */
export interface Unanswered {
  body: SentPost;
  date: Date;
}

const { DRAFT } = USER_POST_CONSTANTS.STATUS;

/** The clock of a phone is hardly further off. */
const TOLERANCE_MS = 300_000;
const PAGE_SIZE = 20;

/** Asks for the author's newest posts: one whose answer got lost can be among them. */
export async function findArrived({ body, date }: Unanswered): Promise<ApiResponse<ArrivedPost | undefined>> {
  const { type, userGroupId, status, title = '', content, replyPostId } = body;
  const { _id: userId } = currentUserHolder.getData();
  const answer = await userPostApi.getDiscussions<{ postList?: ArrivedPost[] }>(
    { userId, userGroupId, type, status: status === DRAFT ? status : undefined },
    { pageSize: PAGE_SIZE, sortName: 'publishDate', trailing: true, cancelTokenInvoker: () => undefined },
  );
  const data = answer.data.postList?.find(
    (post) =>
      post.content === content &&
      (post.title ?? '') === title &&
      last(post.ancestorPostIds ?? []) === replyPostId &&
      new Date(post.date ?? 0).getTime() > date.getTime() - TOLERANCE_MS,
  );
  return { ...answer, data };
}
