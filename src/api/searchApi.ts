/*
 * Posts a search with a shortened keyword and hands the caller a way to cancel it, for instance
 * when newer input makes the answer useless.
 */
import { ApiBase, createCancelToken } from './ApiBase';
import type { CancelTokenInvoker } from './requestFields';

/**
 * Counted in UTF-16 units, as slice does: of 20 typed characters the first 16 are sent, and a
 * shorter keyword goes unchanged.
 */
const MAX_KEYWORD_LENGTH = 16;

export class SearchApi extends ApiBase {
  search<T = unknown>(keyword: string, options: object, cancelTokenInvoker: CancelTokenInvoker) {
    // The options are spread last, so a keyword key among them would replace the shortened one.
    return this.client.post<T>(
      'search',
      { keyword: keyword.slice(0, MAX_KEYWORD_LENGTH), ...options },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }
}

export const searchApi = new SearchApi();
