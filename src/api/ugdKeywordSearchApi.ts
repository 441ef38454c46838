/*
 * Searches by keyword, with a way to cancel, and lists or deletes keywords; all of it goes through
 * one shared instance.
 */
import { ApiBase, createCancelToken } from './ApiBase';
import type { CancelTokenInvoker, Fields } from './requestFields';

const MAX_KEYWORD_LENGTH = 16;

export class UgdKeywordSearchApi extends ApiBase {
  /**
   * Cuts the keyword to its first 16 UTF-16 units: 20 become 16, shorter ones stay whole.
   * Properties of options join the same body.
   */
  search<T = unknown>(keyword: string, options: object, cancelTokenInvoker: CancelTokenInvoker) {
    return this.client.post<T>(
      'ugd/keyword-search/search',
      { keyword: keyword.slice(0, MAX_KEYWORD_LENGTH), ...options },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getHottestKeywords = this.posts('ugd/keyword-search/hottest', ['type', 'match']);

  deleteKeyword<T = unknown>({ keyword }: Fields<'keyword'>) {
    return this.client.post<T>('ugd/keyword-search/delete', { keyword });
  }
}

export const ugdKeywordSearchApi = new UgdKeywordSearchApi();
