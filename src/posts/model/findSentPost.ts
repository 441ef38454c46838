import { last } from 'es-toolkit';

import { currentUserHolder } from '@/api/currentUserHolder';
import type { ApiDate } from '@/api/types';
import { userPostApi } from '@/api/userPostApi';
import { useRequest } from '@/api/useRequest';
import { USER_POST_CONSTANTS } from '@/constants';
import type { WasSent } from '@/user/unsentText';

export interface SentPost {
  type?: string;
  status?: string;
  userGroupId?: string;
  title?: string;
  brief?: string;
  content: string;
  replyPostId?: string;
}

export type ArrivedPost = SentPost & { _id: string; ancestorPostIds?: string[]; date?: ApiDate; publishDate?: ApiDate };

const { POST_TYPE, STATUS } = USER_POST_CONSTANTS;

const PAGE_SIZE = 20;

/** Looks for a post that was sent before among its author's newest ones, for an article also among his drafts. */
export async function findSentPost(
  { type, userGroupId, replyPostId }: SentPost,
  wasSent: WasSent<SentPost>,
): Promise<ArrivedPost | undefined> {
  const { _id: userId } = currentUserHolder.getData();
  const places = type === POST_TYPE.ARTICLE ? [{ userGroupId }, { status: STATUS.DRAFT }] : [{ userGroupId }];
  const pages = await useRequest().doRequest<{ postList?: ArrivedPost[] }[]>(
    places.map(async (place) =>
      userPostApi.getDiscussions(
        { userId, type, ...place },
        { pageSize: PAGE_SIZE, sortName: 'publishDate', trailing: true, cancelTokenInvoker: () => undefined },
      ),
    ),
  );
  return pages
    .flatMap(({ postList = [] }) => postList)
    .find(
      (post) =>
        last(post.ancestorPostIds ?? []) === replyPostId &&
        wasSent(post, post.publishDate ?? post.date, post.status === STATUS.DRAFT),
    );
}
