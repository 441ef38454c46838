import { pick } from 'es-toolkit';

import { ApiBase, createCancelToken, segment } from './ApiBase';
import type { CancelTokenInvoker, Cancellable, Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UserPostApi extends ApiBase {
  createPost<T = unknown>(post: object, cancelToken?: AbortSignal) {
    return this.client.post<T>('user-post/posts/create', post, { cancelToken });
  }

  updatePost<T = unknown>(postId: Id, post: object, cancelToken?: AbortSignal) {
    return this.client.put<T>(`user-post/posts/update/${segment(postId)}`, post, { cancelToken });
  }

  deletePost<T = unknown>(postId: Id) {
    return this.client.delete<T>(`user-post/posts/${segment(postId)}`);
  }

  submitForAudit<T = unknown>(postId: Id) {
    return this.client.put<T>(`user-post/posts/${segment(postId)}/audit`);
  }

  pinPost<T = unknown>(postId: Id, { priority }: Fields<'priority'>) {
    return this.client.put<T>(`user-post/posts/pin/${segment(postId)}`, { priority });
  }

  transferGroup<T = unknown>(postId: Id, { userGroupId }: Fields<'userGroupId'>) {
    return this.client.put<T>(`user-post/posts/transfer-group/${segment(postId)}`, { userGroupId });
  }

  deleteCache<T = unknown>(postId: Id) {
    return this.client.delete<T>(`user-post/posts/cache/${segment(postId)}`);
  }

  getPostDetail<T = unknown>(postId: Id) {
    return this.client.get<T>(`user-post/posts/${segment(postId)}`);
  }

  getPost<T = unknown>(postId: Id) {
    return this.client.get<T>(`user-post/posts/${segment(postId)}`);
  }

  getDiscussions<T = unknown>(
    filter: Fields<
      'userGroupId' | 'userId' | 'stockIdMentions' | 'status' | 'type' | 'updateLatestRead' | 'tags' | 'keywords'
    >,
    { cancelTokenInvoker, ...cursor }: Paging & Fields<'lastIds' | 'lastDate' | 'trailing'> & Cancellable,
  ) {
    return this.client.post<T>(
      'user-post/posts/discussions',
      {
        ...pick(filter, ['userId', 'userGroupId', 'stockIdMentions', 'status', 'type', 'tags', 'keywords']),
        ...pick(cursor, ['pageIndex', 'pageSize', 'lastIds', 'lastDate', 'trailing']),
        updateLatestRead: filter.updateLatestRead,
        sortName: cursor.sortName,
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  haveNewDiscussion<T = unknown>() {
    return this.client.get<T>('user-post/posts/have-new');
  }

  getPostComments<T = unknown>(
    { postId, indexesType, ...filter }: Fields<'postId' | 'indexesType' | 'followingComments' | 'forward'>,
    paging: Paging = {},
  ) {
    return this.client.get<T>(`user-post/posts/${segment(indexesType)}/${segment(postId)}/comments`, {
      params: {
        ...pick(filter, ['followingComments', 'forward']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
    });
  }

  getCommentConversation<T = unknown>({ postId }: Fields<'postId'>, paging: Paging = {}) {
    return this.client.get<T>(`user-post/posts/${segment(postId)}/conversation`, {
      params: pick(paging, ['pageSize', 'pageIndex', 'sortOrder', 'sortName']),
    });
  }

  getOwnPostsByType<T = unknown>(type: string) {
    return this.client.get<T>('user-post/posts/own-list', { params: { type } });
  }

  getBackupNotes<T = unknown>() {
    return this.client.get<T>('user-post/posts/backup-notes');
  }

  getPostHistory<T = unknown>(postId: Id) {
    return this.client.get<T>(`user-post/posts/${segment(postId)}/history`);
  }

  getOwnTags = this.gets('user-post/posts/own-tags', ['type', 'status', 'stockId']);
  getOwnAllTags = this.gets('user-post/posts/own-all-tags', ['type', 'status']);

  searchOwnTags<T = unknown>(keyword: string, query: Record<string, unknown>, cancelTokenInvoker: CancelTokenInvoker) {
    return this.client.get<T>(`user-post/posts/search-own-tags/${segment(keyword)}`, {
      params: query,
      cancelToken: createCancelToken(cancelTokenInvoker),
    });
  }

  updatePostByAdmin<T = unknown>({ postId, ...fields }: Fields<'postId' | 'status' | 'visibility'>) {
    return this.client.put<T>(`user-post/posts/${segment(postId)}`, pick(fields, ['status', 'visibility']));
  }

  getAllList<T = unknown>(filter: Fields<'status' | 'type' | 'userId'>, paging: Paging = {}) {
    return this.client.get<T>('user-post/posts/all-posts', {
      params: { ...pick(filter, ['status', 'userId', 'type']), ...pick(paging, ['pageIndex', 'pageSize']) },
    });
  }

  createAudit = this.posts('user-post/audit/create', ['postId', 'imageIds', 'type', 'detail']);

  getForEachAuditPosts<T = unknown>({ postId }: Fields<'postId'>, paging: Paging = {}) {
    return this.client.post<T>('user-post/audit/aggregate-list', {
      postId,
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  auditPost<T = unknown>(postId: Id, auditIds: Id[], fields: Fields<'postStatus' | 'auditSuggestion'>) {
    return this.client.put<T>(`user-post/audit/${segment(postId)}`, {
      auditIds,
      ...pick(fields, ['postStatus', 'auditSuggestion']),
    });
  }
}

export const userPostApi = new UserPostApi();
