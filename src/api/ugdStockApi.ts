/*
 * Keeps what users attach to stocks: followed groups, a blacklist and memos. For following, the
 * group's id is part of the path and the stocks are usually in the body, so one request concerns
 * one target group. Reads with larger filters are posted, and saving a memo can be cancelled by
 * the caller.
 */
import { pick } from 'es-toolkit';

import type { StockType } from '@/constants';

import { ApiBase, createCancelToken, segment } from './ApiBase';
import type { Cancellable, Fields, Id } from './requestFields';
import type { Paging } from './types';

export class UgdStockApi extends ApiBase {
  /**
   * The three ids are plain arguments of the same type, so the compiler cannot notice two of them
   * swapped. The filter adds only the keys it has.
   */
  getFollowedMetrics<T = unknown>(
    userId: Id,
    groupId: Id,
    parentGroupId: Id,
    filter: Fields<'fsQuarterDate' | 'industryFilter' | 'fsMetricsDataType'> = {},
  ) {
    return this.client.post<T>('ugd/stock/followed/metrics', {
      userId,
      groupId,
      parentGroupId,
      ...pick(filter, ['fsQuarterDate', 'industryFilter', 'fsMetricsDataType']),
    });
  }

  getFollowedInGroups<T = unknown>(stockId: Id, groupType: string) {
    return this.client.get<T>('ugd/stock/followed/in-groups', { params: { stockId, groupType } });
  }

  follow<T = unknown>(stockId: Id, groupId: Id) {
    return this.client.post<T>(`ugd/stock/followed/${segment(groupId)}`, { stockId });
  }

  /**
   * Takes stock codes together with their stockType, while batchUnfollow and batchTransfer work
   * with stock ids and need no type.
   */
  batchFollow<T = unknown>(stockCodes: string[], groupId: Id, stockType: StockType) {
    return this.client.post<T>(`ugd/stock/followed/${segment(groupId)}/batch-follow`, { stockCodes, stockType });
  }

  /**
   * The path names the group before the stock, the reverse of the argument order.
   */
  unfollow<T = unknown>(stockId: Id, groupId: Id) {
    return this.client.delete<T>(`ugd/stock/followed/${segment(groupId)}/${segment(stockId)}`);
  }

  batchUnfollow<T = unknown>(stockIds: Id[], groupId: Id) {
    return this.client.post<T>(`ugd/stock/followed/${segment(groupId)}/batch-unfollow`, { stockIds });
  }

  /**
   * The path holds groupId and the body originGroupId. With groupId 'b' and originGroupId 'a', the
   * request goes to the address of 'b' and names 'a' in its body.
   */
  batchTransfer<T = unknown>(stockIds: Id[], groupId: Id, originGroupId: Id) {
    return this.client.post<T>(`ugd/stock/followed/${segment(groupId)}/batch-transfer`, { originGroupId, stockIds });
  }

  updateFollowedStocksOrders<T = unknown>(groupId: Id, stockOrders: object[]) {
    return this.client.put<T>(`ugd/stock/followed/${segment(groupId)}/stock-orders`, { stockOrders });
  }

  getFollowedUsers<T = unknown>({ stockId }: Fields<'stockId'>, paging: Paging = {}) {
    return this.client.post<T>('ugd/stock/followed/users', { stockId, ...pick(paging, ['pageIndex', 'pageSize']) });
  }

  getUserFollowedAggregateInfoList = this.posts('ugd/stock/followed/aggregate-info-list', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getFollowedStocksAreaCodes<T = unknown>(groupId: Id) {
    return this.client.get<T>('ugd/stock/followed/followed-stocks-area-codes', { params: { groupId } });
  }

  getGroupedStocksCount = this.gets('ugd/stock/followed/followed-grouped-stocks-count', ['areaCode', 'groupType']);

  blacken<T = unknown>(stockId: Id) {
    return this.client.post<T>('ugd/stock/blacklist', { stockId });
  }

  /**
   * One content, brief and visibility apply to the whole list of codes. Stocks that need different
   * texts take separate calls.
   */
  batchBlacken<T = unknown>(
    stockCodes: string[],
    stockType: StockType,
    content: string,
    brief: string,
    visibility: string,
  ) {
    return this.client.post<T>('ugd/stock/blacklist/batch-blacken', {
      stockCodes,
      stockType,
      content,
      brief,
      visibility,
    });
  }

  unblacken<T = unknown>(stockId: Id) {
    return this.client.delete<T>(`ugd/stock/blacklist/${segment(stockId)}`);
  }

  /**
   * The post object is nested under its own key, so its properties cannot collide with stockIds.
   */
  batchUnblacken<T = unknown>(stockIds: Id[], post: object) {
    return this.client.post<T>('ugd/stock/blacklist/batch-unblacken', { stockIds, post });
  }

  /**
   * The page fields are listed beside the filters, so callers hand over one flat object instead of
   * a separate paging argument.
   */
  getBlacklist = this.lists('ugd/stock/blacklist/list', ['userId', 'stockType', 'market', 'pageIndex', 'pageSize']);

  getBlacklistUsers<T = unknown>({ stockId }: Fields<'stockId'>, paging: Paging = {}) {
    return this.client.post<T>('ugd/stock/blacklist/users', { stockId, ...pick(paging, ['pageIndex', 'pageSize']) });
  }

  /**
   * Without an invoker, createCancelToken is not called and cancelToken stays undefined. The
   * invoker belongs to the request settings and never enters the body.
   */
  upsertMemo<T = unknown>(
    fields: Fields<'stockId' | 'content' | 'shareType'>,
    { cancelTokenInvoker }: Partial<Cancellable> = {},
  ) {
    return this.client.post<T>('ugd/stock/memo', pick(fields, ['stockId', 'content', 'shareType']), {
      cancelToken: cancelTokenInvoker && createCancelToken(cancelTokenInvoker),
    });
  }

  deleteMyMemo<T = unknown>(memoId: Id) {
    return this.client.delete<T>(`ugd/stock/memo/mine/${segment(memoId)}`);
  }

  /**
   * Both parts are plain strings and their order decides the address, so swapping them asks for a
   * different path without a compile error.
   */
  deleteMemo<T = unknown>(first: string, second: string) {
    return this.client.delete<T>(`ugd/stock/memo/${segment(first)}/${segment(second)}`);
  }

  getMemoList = this.lists('ugd/stock/memo/list', [
    'view',
    'userId',
    'stockIds',
    'market',
    'stockType',
    'groupIds',
    'shareType',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * The limit is a second argument, set apart from the filter, and is written into the body
   * directly rather than picked.
   */
  getMemoHotStocks<T = unknown>(filter: Fields<'market' | 'stockType'>, { limit }: Fields<'limit'> = {}) {
    return this.client.post<T>('ugd/stock/memo/hot-memo-stocks', { ...pick(filter, ['market', 'stockType']), limit });
  }
}

export const ugdStockApi = new UgdStockApi();
