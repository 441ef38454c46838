/*
 * Covers feedback posts and the comments on them, each kind under its own path. Creating passes
 * the caller's object on as it stands, while lists and updates build their payload from named
 * fields, so other properties do not reach the server. The type parameter only labels the answer
 * for the compiler; nothing here checks it.
 */
import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UgdFeedbackApi extends ApiBase {
  createPost<T = unknown>(thread: object) {
    return this.client.post<T>('ugd/feedback/posts', thread);
  }

  /**
   * The three picks take different keys, so none overwrites another and their order affects only
   * the order of the parameters. A filter holding just status, without paging, yields that one
   * parameter.
   */
  getPostList<T = unknown>(
    filter: Fields<'userId' | 'status' | 'keyWords' | 'postId' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.get<T>('ugd/feedback/posts', {
      params: {
        ...pick(filter, ['userId', 'postId', 'status']),
        ...pick(paging, ['pageIndex', 'pageSize']),
        ...pick(filter, ['keyWords', 'startDate', 'endDate']),
      },
    });
  }

  getPost<T = unknown>(postId: Id) {
    return this.client.get<T>(`ugd/feedback/posts/${segment(postId)}`);
  }

  getPostRankList<T = unknown>(paging: Paging = {}) {
    return this.client.get<T>('ugd/feedback/posts/rank', { params: pick(paging, ['pageIndex', 'pageSize']) });
  }

  updatePostStatusWithComment<T = unknown>(postId: Id, status: string, commentContent: string) {
    return this.client.put<T>(`ugd/feedback/posts/${segment(postId)}/status`, { status, commentContent });
  }

  deletePost<T = unknown>(postId: Id) {
    return this.client.delete<T>(`ugd/feedback/posts/${segment(postId)}`);
  }

  createComment<T = unknown>(comment: object) {
    return this.client.post<T>('ugd/feedback/comments', comment);
  }

  getComments<T = unknown>(postId: Id) {
    return this.client.get<T>(`ugd/feedback/comments/${segment(postId)}`);
  }

  /**
   * Reads from the bare comments path with postId as a query parameter and optional paging,
   * whereas getComments puts the id into the path and takes no paging.
   */
  getCommentList<T = unknown>({ postId }: Fields<'postId'>, paging: Paging = {}) {
    return this.client.get<T>('ugd/feedback/comments', {
      params: { postId, ...pick(paging, ['pageIndex', 'pageSize']) },
    });
  }

  updateComment<T = unknown>(commentId: Id, { content }: Fields<'content'>) {
    return this.client.put<T>(`ugd/feedback/comments/${segment(commentId)}`, { content });
  }

  deleteComment<T = unknown>(commentId: Id) {
    return this.client.delete<T>(`ugd/feedback/comments/${segment(commentId)}`);
  }
}

export const ugdFeedbackApi = new UgdFeedbackApi();
