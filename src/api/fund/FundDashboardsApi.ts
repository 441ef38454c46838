/*
 * Asks for the fund tables that can be filtered, sorted and paged, along with announcements and
 * the screener. The written-out methods take filter and paging as two arguments, copy named keys
 * of both into one flat body and hand the cancel token over in the request options. The other
 * requests are declared as fields by path and field names. The class extends FundDataApi, whose
 * fields are therefore set up first on the same instance.
 */
import { pick } from 'es-toolkit';

import { createCancelToken } from '../ApiBase';
import type { Cancellable, Fields } from '../requestFields';
import type { Paging } from '../types';
import { FundDataApi } from './FundDataApi';

export class FundDashboardsApi extends FundDataApi {
  /**
   * cancelTokenInvoker is split off the paging so that it reaches createCancelToken and not the
   * body. The second argument has no default, so callers must pass an object even without paging;
   * destructuring undefined would throw. With { fundFlags: f, types: t } and { pageIndex: 2,
   * pageSize: 20 } the body holds just those four keys, since pick skips keys that are absent.
   */
  getFundList<T = unknown>(
    filter: Fields<
      | 'fundFirstLevel'
      | 'fundSecondLevel'
      | 'fundFlags'
      | 'exchanges'
      | 'fundCollectionId'
      | 'indexId'
      | 'groupIds'
      | 'types'
    >,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/list',
      {
        ...pick(filter, [
          'fundFirstLevel',
          'fundSecondLevel',
          'fundFlags',
          'exchanges',
          'fundCollectionId',
          'indexId',
          'groupIds',
        ]),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
        types: filter.types,
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * Takes fundSecondLevels in the plural, where getFundList takes fundSecondLevel. types is set
   * outside pick, so its key exists in the body object even when the value is undefined.
   */
  getFundRankList<T = unknown>(
    filter: Fields<'fundSecondLevels' | 'fundFlags' | 'indexId' | 'types'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/rank-list',
      {
        ...pick(filter, ['fundSecondLevels', 'fundFlags', 'indexId']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
        types: filter.types,
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * Copies pageIndex and pageSize alone, so a sortName in the paging is dropped here.
   */
  getFollowedFundList<T = unknown>(
    filter: Fields<'userId' | 'groupIds' | 'customStartDate' | 'customEndDate'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/followed-fund-list',
      {
        ...pick(filter, ['userId', 'groupIds', 'customStartDate', 'customEndDate']),
        ...pick(paging, ['pageIndex', 'pageSize']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getFundListByIndexId = this.lists('fund/hot-metrics/specified-index-fund-list', [
    'indexId',
    'fundTradingType',
    'fundFlags',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  /**
   * The filter is picked in two steps around the paging. No key is in more than one pick list, so
   * the split affects the order of the keys and none of the values.
   */
  getExchangeTradedFundShareList<T = unknown>(
    filter: Fields<'groupIds' | 'indexId' | 'fundSecondLevel' | 'fundFlags'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/exchange-traded-fund-share-list',
      {
        ...pick(filter, ['groupIds', 'indexId']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
        ...pick(filter, ['fundSecondLevel', 'fundFlags']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * The filter type and the pick list must change together: a field added to the type alone would
   * be accepted from the caller and then left out of the body.
   */
  getExchangeTradedFundDiscountList<T = unknown>(
    filter: Fields<'groupIds' | 'fundSecondLevel' | 'indexId'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/exchange-traded-discount-list',
      {
        ...pick(filter, ['groupIds', 'fundSecondLevel', 'indexId']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getHotEtfPremiumRateList = this.lists('fund/hot-metrics/hot-etf-premium-rate-list', [
    'source',
    'groupIds',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Has the same filter and paging keys as getVolatilityDashboard; the two requests differ in
   * their path alone.
   */
  getShareholdersStructureList<T = unknown>(
    filter: Fields<'fundFirstLevel' | 'fundSecondLevel' | 'fundFlags' | 'exchanges' | 'groupIds'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/shareholders-structure-list',
      {
        ...pick(filter, ['fundFirstLevel', 'fundSecondLevel', 'fundFlags', 'exchanges', 'groupIds']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  getVolatilityDashboard<T = unknown>(
    filter: Fields<'fundFirstLevel' | 'fundSecondLevel' | 'fundFlags' | 'exchanges' | 'groupIds'>,
    { cancelTokenInvoker, ...paging }: Paging & Cancellable,
  ) {
    return this.client.post<T>(
      'fund/hot-metrics/volatility-dashboard',
      {
        ...pick(filter, ['fundFirstLevel', 'fundSecondLevel', 'fundFlags', 'exchanges', 'groupIds']),
        ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
      },
      { cancelToken: createCancelToken(cancelTokenInvoker) },
    );
  }

  /**
   * The index goes by selectedIndexId here, not by indexId as in getFundListByIndexId.
   */
  getMarginTradingAndSecuritiesLendingDashboard = this.lists(
    'fund/hot-metrics/margin-trading-and-securities-lending-dashboard',
    ['sortName', 'sortOrder', 'pageIndex', 'pageSize', 'groupIds', 'selectedIndexId'],
  );

  /**
   * Shares its fund filters with getStrategyAndOperationList, which also takes fundIds, a date and
   * paging.
   */
  getStrategyAndOperationLatestDate = this.posts('fund/strategy-and-operation/latest-date', [
    'groupIds',
    'managerIds',
    'fundCollectionIds',
    'fundFirstLevel',
    'fundSecondLevel',
    'fundFlags',
    'exchanges',
  ]);

  getStrategyAndOperationList = this.lists('fund/strategy-and-operation/list', [
    'pageIndex',
    'pageSize',
    'groupIds',
    'fundFirstLevel',
    'fundSecondLevel',
    'fundFlags',
    'exchanges',
    'date',
    'fundIds',
    'managerIds',
    'fundCollectionIds',
  ]);

  getAnnouncementList = this.lists('fund/announcements/list', [
    'pageIndex',
    'pageSize',
    'type',
    'stockIds',
    'market',
    'groupIds',
    'searchKey',
    'fundCollectionId',
  ]);

  screener = this.lists('fund/screener', [
    'areaCode',
    'ranges',
    'filterList',
    'customFilterList',
    'sortName',
    'sortOrder',
    'pageIndex',
    'pageSize',
  ]);

  /**
   * Unlike screener it names stockIds and groupIds, and has no ranges, sorting or paging.
   */
  screenerTest = this.posts('fund/screener/test', [
    'areaCode',
    'stockIds',
    'groupIds',
    'filterList',
    'customFilterList',
  ]);
}
