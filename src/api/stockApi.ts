/*
 * Reads and edits stocks under the stock path, alone, by lists of ids or by filters. Single
 * records are addressed by path segments, while filters and id lists travel in a POST body, even
 * though those calls only read.
 */
import type { ExchangeType, StockType } from '@/constants';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class StockApi extends ApiBase {
  getFollowedList<T = unknown>({ stockType }: Fields<'stockType'>) {
    return this.client.post<T>('stock/stocks/followed', { stockType });
  }

  getStockByIds<T = unknown>(stockIds: Id[]) {
    return this.client.post<T>('stock/stocks/by-ids', { stockIds });
  }

  getStockCollectionList = this.posts('stock/stocks/stock-collections', [
    'areaCode',
    'stockType',
    'industryLevel',
    'fsTableType',
    'sources',
  ]);

  /**
   * The four segments are positional: the order of type, exchange, code and ticker id in the path
   * identifies the stock, so swapping two of them asks for another address. One segment instead of
   * four makes it the lookup by id below.
   */
  getStockByCode<T = unknown>(stockType: StockType, exchange: ExchangeType, stockCode: string, tickerId: Id) {
    return this.client.get<T>(
      `stock/stocks/${segment(stockType)}/${segment(exchange)}/${segment(stockCode)}/${segment(tickerId)}`,
    );
  }

  getStockById<T = unknown>(stockId: Id) {
    return this.client.get<T>(`stock/stocks/${segment(stockId)}`);
  }

  getProvinceList<T = unknown>() {
    return this.client.get<T>('stock/provinces/list');
  }

  getStockList = this.lists('stock/stocks/list', [
    'stockIds',
    'stockType',
    'areaCode',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  /**
   * The changes are wrapped under a stock key, so the body is { stock: { ... } } and not the bare
   * fields.
   */
  update<T = unknown>(stockId: Id, stock: object) {
    return this.client.put<T>(`stock/stocks/${segment(stockId)}`, { stock });
  }

  delete<T = unknown>(stockId: Id) {
    return this.client.delete<T>(`stock/stocks/${segment(stockId)}`);
  }

  getAnnouncementByPostId<T = unknown>(postId: Id) {
    return this.client.get<T>(`stock/stocks/announcement/post/${segment(postId)}`);
  }

  getInteractionByPostId<T = unknown>(postId: Id) {
    return this.client.get<T>(`stock/stocks/interaction/post/${segment(postId)}`);
  }
}

export const stockApi = new StockApi();
