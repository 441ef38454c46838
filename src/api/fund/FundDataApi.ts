import { pick } from 'es-toolkit';

import type { Granularity } from '@/constants';

import { ApiBase } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';

export class FundDataApi extends ApiBase {
  getNetValueList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'targetDates'>) {
    return this.client.post<T>(
      'fund/net-values/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'targetDates']),
    );
  }

  getNetValueListWithDateFlag<T = unknown>(
    filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag' | 'targetDates'>,
  ) {
    return this.client.post<T>(
      'fund/net-values/list-with-date-flag',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag', 'targetDates']),
    );
  }

  getZovForwardAdjustedNetValueList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag'>) {
    return this.client.post<T>(
      'fund/net-values/zov-forward-adjusted-list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag']),
    );
  }

  getInfluencesList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/net-values/influencesList', pick(filter, ['stockIds', 'startDate', 'endDate']));
  }

  getPriceMetricsList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'metricsNames' | 'dateFlag'>) {
    return this.client.post<T>(
      'fund/price-metrics/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'metricsNames', 'dateFlag']),
    );
  }

  getPriceMetricsListWithDateFlag<T = unknown>(
    filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag' | 'metricsNames'>,
  ) {
    return this.client.post<T>(
      'fund/price-metrics/list-with-date-flag',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag', 'metricsNames']),
    );
  }

  getDrawdownList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'granularity'>) {
    return this.client.post<T>(
      'fund/net-values/drawdown-list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'granularity']),
    );
  }

  getVolatilityList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'daysSpan'>) {
    return this.client.post<T>('fund/volatility/list', pick(filter, ['stockId', 'startDate', 'endDate', 'daysSpan']));
  }

  getFundsCorrelationData<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'fund/net-values/get-funds-correlation-data',
      pick(filter, ['stockIds', 'startDate', 'endDate']),
    );
  }

  getFundMonthlyHistoryChangeList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('fund/history-change/month', { stockIds });
  }

  getMarginTradingAndSecuritiesLendingList<T = unknown>(
    filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag'>,
  ) {
    return this.client.post<T>(
      'fund/margin-trading-and-securities-lending/list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag']),
    );
  }

  getExchangeTradedList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag'>) {
    return this.client.post<T>(
      'fund/price-metrics/exchange-traded-list',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag']),
    );
  }

  getExchangeTradedNetInflowList<T = unknown>(filter: Fields<'dateFlag' | 'stockIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>(
      'fund/price-metrics/exchange-traded-net-inflow-list',
      pick(filter, ['dateFlag', 'stockIds', 'startDate', 'endDate']),
    );
  }

  getSharesList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<'fundIds' | 'startDate' | 'endDate' | 'source' | 'byAdmin'>) {
    return this.client.post<T>('fund/shares/list', {
      ...pick(filter, ['fundIds', 'startDate', 'endDate', 'source']),
      byAdmin,
    });
  }

  getAssetScaleList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'dateFlag'>) {
    return this.client.post<T>('fund/asset-scale/list', pick(filter, ['stockIds', 'startDate', 'endDate', 'dateFlag']));
  }

  getShareholdingsList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<
    | 'fundIds'
    | 'startDate'
    | 'endDate'
    | 'aggregationType'
    | 'holdingsType'
    | 'mergeFund'
    | 'source'
    | 'date'
    | 'aggregationMarket'
    | 'byAdmin'
  >) {
    return this.client.post<T>('fund/shareholdings/list', {
      ...pick(filter, [
        'fundIds',
        'startDate',
        'endDate',
        'aggregationType',
        'holdingsType',
        'mergeFund',
        'source',
        'date',
        'aggregationMarket',
      ]),
      byAdmin,
    });
  }

  getBondHoldingsList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<'fundIds' | 'startDate' | 'endDate' | 'mergeFund' | 'source' | 'date' | 'byAdmin'>) {
    return this.client.post<T>('fund/bond-holdings/list', {
      ...pick(filter, ['fundIds', 'startDate', 'endDate', 'mergeFund', 'source', 'date']),
      byAdmin,
    });
  }

  getShareholdingsDateList<T = unknown>({ fundIds }: Fields<'fundIds'>) {
    return this.client.post<T>('fund/shareholdings/dates', { fundIds });
  }

  getShareholdingsWithIndustryId<T = unknown>(filter: Fields<'industryId' | 'stockId' | 'date'>) {
    return this.client.post<T>(
      'fund/shareholdings/shareholdings-with-industry-id',
      pick(filter, ['industryId', 'stockId', 'date']),
    );
  }

  getIndexFundExpectedChangeList<T = unknown>({ date }: Fields<'date'>, paging: Paging = {}) {
    return this.client.post<T>('fund/shareholdings/index-fund-expected-change', {
      date,
      ...pick(paging, ['sortName', 'sortOrder']),
    });
  }

  getDividendList<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>('fund/dividend/list', pick(filter, ['fundIds', 'startDate', 'endDate', 'source']));
  }

  getSplitList<T = unknown>(filter: Fields<'fundId' | 'startDate' | 'endDate'>) {
    return this.client.get<T>('fund/split/list', { params: pick(filter, ['fundId', 'startDate', 'endDate']) });
  }

  getFeesList<T = unknown>(filter: Fields<'fundIds' | 'startDate' | 'endDate'>) {
    return this.client.post<T>('fund/fees/list', pick(filter, ['fundIds', 'startDate', 'endDate']));
  }

  getSummaryFeesRateList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<'fundIds' | 'startDate' | 'endDate' | 'source' | 'byAdmin'>) {
    return this.client.post<T>('fund/summary-fees-rate/list', {
      ...pick(filter, ['fundIds', 'startDate', 'endDate', 'source']),
      byAdmin,
    });
  }

  getFsContentList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<'fundIds' | 'startDate' | 'endDate' | 'types' | 'source' | 'byAdmin'>) {
    return this.client.post<T>('fund/fs-content/list', {
      ...pick(filter, ['fundIds', 'startDate', 'endDate', 'types', 'source']),
      byAdmin,
    });
  }

  getFsMetricsList<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'metricsNames'>) {
    return this.client.post<T>(
      'fund/fs-metrics/list/date-range',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'metricsNames']),
    );
  }

  getFundProfile<T = unknown>({ stockId }: { stockId: Id }) {
    return this.client.post<T>('fund/profile', { stockIds: [stockId] });
  }

  getSetUpStatistics<T = unknown>(
    startDate: DateValue,
    endDate: DateValue,
    fundSecondLevel: string,
    granularity: Granularity,
  ) {
    return this.client.post<T>('fund/statistics/set-up', { startDate, endDate, fundSecondLevel, granularity });
  }
}
