import type { Ref } from 'vue';
import { ref, unref } from 'vue';

import type { ApiResponse } from '@/api/httpClient';
import type { Paging } from '@/api/types';
import { userPostApi } from '@/api/userPostApi';

import type { PostRecord } from './createPostModel';
import { ensurePostInPool, markAsUserPost } from './postPool';
import type { ListPlace, PostListOptions, PostPage } from './PostList';
import { PostList } from './PostList';
import type { UserPost } from './UserPost';

interface ThreadOptions extends Pick<PostListOptions<UserPost>, 'pagingMode' | 'pageSize'> {
  replyPost: Pick<PostRecord, '_id' | 'indexesType'>;
  /** Sort name and order with a blank between them. */
  sortValue?: string | Ref<string | undefined>;
}

interface CommentOptions extends ThreadOptions {
  /** The forwards in place of the comments. */
  forward?: boolean;
  followingComments?: boolean;
}

interface CommentAnswer {
  commentList: UserPost[];
  total: number;
  totalForRoot: number;
}

/** What a page of a thread knows better than the pool. */
const UPDATED_FIELDS = ['comments', 'commentsNum', 'forwardsNum', 'favoritesNum', 'thumbsUpNum', 'isMine'];

abstract class ThreadPostList<Options extends ThreadOptions> extends PostList<UserPost> {
  readonly rootTotal = ref(0);

  constructor(readonly options: Options) {
    super(options);
  }

  /** Of the whole thread, as the last answer counted it. */
  get totalForRoot(): number {
    return this.rootTotal.value;
  }

  abstract send(paging: Paging): Promise<ApiResponse<unknown>>;

  toRecord(comment: UserPost, askedAt: number): UserPost {
    return ensurePostInPool(markAsUserPost(comment), { updateFields: UPDATED_FIELDS, askedAt }) as UserPost;
  }

  async fetchList({ pageIndex = 0 }: ListPlace): Promise<PostPage<UserPost> | undefined> {
    const [sortName, sortOrder] = (unref(this.options.sortValue) || 'publishDate desc').split(' ');
    const askedAt = Date.now();
    const answer = await this.request.doRequest<CommentAnswer | undefined>(
      this.send({ pageSize: this.pageSize, pageIndex, sortName, sortOrder: sortOrder as Paging['sortOrder'] }),
    );
    if (!answer) return undefined;
    this.rootTotal.value = answer.totalForRoot;
    return { list: answer.commentList.map((comment) => this.toRecord(comment, askedAt)), total: answer.total };
  }
}

/** The comments or the forwards of a post. */
export class CommentPostList extends ThreadPostList<CommentOptions> {
  send(paging: Paging): Promise<ApiResponse<unknown>> {
    const { replyPost, forward = false, followingComments = false } = this.options;
    const { _id: postId, indexesType } = replyPost;
    return userPostApi.getPostComments({ postId, indexesType, followingComments, forward }, paging);
  }

  override toRecord(comment: UserPost, askedAt: number): UserPost {
    const record = super.toRecord(comment, askedAt);
    if (this.options.followingComments) record.previousComment ??= this.options.replyPost as UserPost;
    return record;
  }
}

/** The comments from the first one of a thread down to the given one, and what answers them. */
export class ConversationPostList extends ThreadPostList<ThreadOptions> {
  send(paging: Paging): Promise<ApiResponse<unknown>> {
    return userPostApi.getCommentConversation({ postId: this.options.replyPost._id }, paging);
  }
}
