import { pick } from 'es-toolkit';

import { ApiBase, createCancelToken, type CancelTokenInvoker } from './ApiBase';
import type { Fields } from './requestFields';

const MAX_KEYWORD_LENGTH = 16;

export class UgdKeywordSearchApi extends ApiBase {
  search<T = unknown>(keyword: string, options: object, cancelTokenInvoker: CancelTokenInvoker) {
    return this.client.post<T>(
      'ugd/keyword-search/search',
      { keyword: keyword.slice(0, MAX_KEYWORD_LENGTH), ...options },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getHottestKeywords<T = unknown>(filter: Fields<'type' | 'match'>) {
    return this.client.post<T>('ugd/keyword-search/hottest', pick(filter, ['type', 'match']));
  }

  deleteKeyword<T = unknown>({ keyword }: Fields<'keyword'>) {
    return this.client.post<T>('ugd/keyword-search/delete', { keyword });
  }
}

export const ugdKeywordSearchApi = new UgdKeywordSearchApi();
