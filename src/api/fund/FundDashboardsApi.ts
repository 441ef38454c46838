import { pick } from 'es-toolkit';

import { createCancelToken } from '../ApiBase';
import type { Cancellable, Fields } from '../requestFields';
import type { Paging } from '../types';
import { FundDataApi } from './FundDataApi';

export class FundDashboardsApi extends FundDataApi {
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

  getFundListByIndexId<T = unknown>(filter: Fields<'indexId' | 'fundTradingType' | 'fundFlags'>, paging: Paging = {}) {
    return this.client.post<T>('fund/hot-metrics/specified-index-fund-list', {
      ...pick(filter, ['indexId', 'fundTradingType', 'fundFlags']),
      ...pick(paging, ['pageIndex', 'pageSize', 'sortName', 'sortOrder']),
    });
  }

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

  getHotEtfPremiumRateList<T = unknown>(filter: Fields<'source' | 'groupIds'>, paging: Paging) {
    return this.client.post<T>('fund/hot-metrics/hot-etf-premium-rate-list', {
      ...pick(filter, ['source', 'groupIds']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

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

  getMarginTradingAndSecuritiesLendingDashboard<T = unknown>(
    filter: Fields<'groupIds' | 'selectedIndexId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('fund/hot-metrics/margin-trading-and-securities-lending-dashboard', {
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
      ...pick(filter, ['groupIds', 'selectedIndexId']),
    });
  }

  getStrategyAndOperationLatestDate = this.posts('fund/strategy-and-operation/latest-date', [
    'groupIds',
    'managerIds',
    'fundCollectionIds',
    'fundFirstLevel',
    'fundSecondLevel',
    'fundFlags',
    'exchanges',
  ]);

  getStrategyAndOperationList<T = unknown>(
    filter: Fields<
      | 'groupIds'
      | 'fundFirstLevel'
      | 'fundSecondLevel'
      | 'fundFlags'
      | 'exchanges'
      | 'date'
      | 'fundIds'
      | 'managerIds'
      | 'fundCollectionIds'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('fund/strategy-and-operation/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, [
        'groupIds',
        'fundFirstLevel',
        'fundSecondLevel',
        'fundFlags',
        'exchanges',
        'date',
        'fundIds',
        'managerIds',
        'fundCollectionIds',
      ]),
    });
  }

  getAnnouncementList<T = unknown>(
    filter: Fields<'type' | 'stockIds' | 'market' | 'groupIds' | 'searchKey' | 'fundCollectionId'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('fund/announcements/list', {
      ...pick(paging, ['pageIndex', 'pageSize']),
      ...pick(filter, ['type', 'stockIds', 'market', 'groupIds', 'searchKey', 'fundCollectionId']),
    });
  }

  screener<T = unknown>(
    filter: Fields<'areaCode' | 'ranges' | 'filterList' | 'customFilterList'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('fund/screener', {
      ...pick(filter, ['areaCode', 'ranges', 'filterList', 'customFilterList']),
      ...pick(paging, ['sortName', 'sortOrder', 'pageIndex', 'pageSize']),
    });
  }

  screenerTest = this.posts('fund/screener/test', [
    'areaCode',
    'stockIds',
    'groupIds',
    'filterList',
    'customFilterList',
  ]);
}
