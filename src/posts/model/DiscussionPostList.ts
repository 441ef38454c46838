import type { Ref } from 'vue';
import { ref, unref } from 'vue';

import type { StockSummary } from '@/api/types';
import { userPostApi } from '@/api/userPostApi';
import { USER_POST_CONSTANTS } from '@/constants';
import { PagingMode } from '@/ui/PagingMode';

import { ensurePostInPool, markAsUserPost } from './postPool';
import type { ListPlace, PostListOptions, PostPage } from './PostList';
import { PostList } from './PostList';
import type { PostStatus, PostType, UserPost } from './UserPost';

/** Further conditions. */
export interface DiscussionQuery {
  type?: PostType;
  status?: PostStatus;
  /** The server then counts the circle's posts as read. */
  updateLatestRead?: boolean;
}

interface DiscussionOptions extends Pick<PostListOptions<UserPost>, 'afterRequest'> {
  userGroupId?: string | Ref<string | undefined>;
  stock?: Pick<StockSummary, '_id'>;
  userId?: string;
  optionalQuery?: DiscussionQuery | Ref<DiscussionQuery | undefined>;
}

const { POST_TYPE, STATUS } = USER_POST_CONSTANTS;

interface DiscussionAnswer {
  postList: object[];
  hasMore: boolean;
  isPreview?: boolean;
}

/** What users write in a circle, about a security or at all, the newest first. */
export class DiscussionPostList extends PostList<UserPost> {
  /** The server shows a circle that the user hasn't joined. */
  readonly preview = ref(false);
  cancel?: () => void;

  constructor(readonly options: DiscussionOptions) {
    super({
      pagingMode: PagingMode.TRAILING,
      dateIteratee: ({ date }) => date,
      afterRequest: options.afterRequest,
    });
  }

  get isPreview(): boolean {
    return this.preview.value;
  }

  /** Whether it still is what the list was asked for. */
  hasPlaceFor({ status, userGroupId }: UserPost): boolean {
    const { optionalQuery, userGroupId: group } = this.options;
    const [wanted, groupId] = [unref(optionalQuery)?.status, unref(group)];
    return (!wanted || status === wanted) && (!groupId || !userGroupId || userGroupId === groupId);
  }

  /** Whether a new post belongs here; drafts and plain comments do only where they are asked for. */
  isFor(post: UserPost): boolean {
    const { type, status } = unref(this.options.optionalQuery) ?? {};
    const isOfType = type ? post.type === type : post.type !== POST_TYPE.COMMENT || Boolean(post.forward);
    return isOfType && (Boolean(status) || post.status !== STATUS.DRAFT) && this.hasPlaceFor(post);
  }

  async fetchList({ lastIds, lastDate }: ListPlace): Promise<PostPage<UserPost> | undefined> {
    this.cancel?.();
    const { userId, stock, userGroupId, optionalQuery } = this.options;
    const filter = {
      userId,
      stockIdMentions: stock && [stock._id],
      userGroupId: unref(userGroupId),
      ...unref(optionalQuery),
    };
    const askedAt = Date.now();
    const answer = await this.request.doRequest<DiscussionAnswer | undefined>(
      userPostApi.getDiscussions(filter, {
        lastIds,
        lastDate,
        sortName: 'publishDate',
        trailing: true,
        pageSize: this.pageSize,
        cancelTokenInvoker: (cancel) => (this.cancel = cancel),
      }),
    );
    if (!answer) return undefined;
    this.preview.value = answer.isPreview ?? false;
    const list = answer.postList.map(
      (post) => ensurePostInPool(markAsUserPost(post), { updateFields: '*', askedAt }) as UserPost,
    );
    return { list, hasMore: answer.hasMore };
  }
}
