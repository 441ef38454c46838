/*
 * Declares the requests for futures and their candlesticks as fields of one exported instance.
 */
import { ApiBase } from './ApiBase';

export class FuturesApi extends ApiBase {
  getList = this.posts('futures/list', ['exchange', 'stockIds']);
  getCandlestickList = this.posts('futures/candlestick/list', ['startDate', 'endDate', 'stockIds', 'dateFlag']);
}

export const futuresApi = new FuturesApi();
