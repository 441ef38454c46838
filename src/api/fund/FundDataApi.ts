/*
 * Asks the server for the data of given funds, such as net values, price metrics, shares,
 * holdings, fees and dividends, often within a date range. Plain requests are declared as instance
 * fields by path and field names; methods are written out where a value needs a default, a wrapper
 * or positional arguments. No state is kept between calls and nothing here checks a reply: T is
 * the caller's own claim about its shape. FundDashboardsApi extends this class, so a name reused
 * further down the chain replaces the one here.
 */
import { pick } from 'es-toolkit';

import type { Granularity } from '@/constants';

import { ApiBase } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import type { Paging } from '../types';

export class FundDataApi extends ApiBase {
  getNetValueList = this.posts('fund/net-values/list', ['stockIds', 'startDate', 'endDate', 'targetDates']);

  /**
   * Adds dateFlag to the fields of getNetValueList and goes to a path of its own.
   */
  getNetValueListWithDateFlag = this.posts('fund/net-values/list-with-date-flag', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
    'targetDates',
  ]);

  getZovForwardAdjustedNetValueList = this.posts('fund/net-values/zov-forward-adjusted-list', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getInfluencesList = this.posts('fund/net-values/influencesList', ['stockIds', 'startDate', 'endDate']);

  getPriceMetricsList = this.posts('fund/price-metrics/list', [
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
    'dateFlag',
  ]);

  /**
   * Names the same five fields as getPriceMetricsList, so the path is what tells the two requests
   * apart.
   */
  getPriceMetricsListWithDateFlag = this.posts('fund/price-metrics/list-with-date-flag', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
    'metricsNames',
  ]);

  getDrawdownList = this.posts('fund/net-values/drawdown-list', ['stockIds', 'startDate', 'endDate', 'granularity']);
  /**
   * Takes one stockId and a daysSpan, whereas getDrawdownList takes a stockIds list and a
   * granularity.
   */
  getVolatilityList = this.posts('fund/volatility/list', ['stockId', 'startDate', 'endDate', 'daysSpan']);

  getFundsCorrelationData = this.posts('fund/net-values/get-funds-correlation-data', [
    'stockIds',
    'startDate',
    'endDate',
  ]);

  getFundMonthlyHistoryChangeList<T = unknown>({ stockIds }: Fields<'stockIds'>) {
    return this.client.post<T>('fund/history-change/month', { stockIds });
  }

  getMarginTradingAndSecuritiesLendingList = this.posts('fund/margin-trading-and-securities-lending/list', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getExchangeTradedList = this.posts('fund/price-metrics/exchange-traded-list', [
    'stockIds',
    'startDate',
    'endDate',
    'dateFlag',
  ]);

  getExchangeTradedNetInflowList = this.posts('fund/price-metrics/exchange-traded-net-inflow-list', [
    'dateFlag',
    'stockIds',
    'startDate',
    'endDate',
  ]);

  /**
   * byAdmin is taken out of the filter and added back by itself, so the body has it even when the
   * caller leaves it out: { fundIds: [3] } becomes { fundIds: [3], byAdmin: false }. The default
   * replaces undefined only; a null is passed on as null.
   */
  getSharesList<T = unknown>({
    byAdmin = false,
    ...filter
  }: Fields<'fundIds' | 'startDate' | 'endDate' | 'source' | 'byAdmin'>) {
    return this.client.post<T>('fund/shares/list', {
      ...pick(filter, ['fundIds', 'startDate', 'endDate', 'source']),
      byAdmin,
    });
  }

  getAssetScaleList = this.posts('fund/asset-scale/list', ['stockIds', 'startDate', 'endDate', 'dateFlag']);

  /**
   * Accepts a date range as well as a single date. Whichever keys are absent stay out of the body,
   * and nothing here rejects a mix of both.
   */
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

  /**
   * Picks no aggregation keys and no holdingsType, so a filter shared with getShareholdingsList
   * loses them here.
   */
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

  getShareholdingsWithIndustryId = this.posts('fund/shareholdings/shareholdings-with-industry-id', [
    'industryId',
    'stockId',
    'date',
  ]);

  /**
   * Uses the paging for its sort keys alone: { pageIndex: 2, sortName: 'x' } adds sortName to the
   * body and drops the page.
   */
  getIndexFundExpectedChangeList<T = unknown>({ date }: Fields<'date'>, paging: Paging = {}) {
    return this.client.post<T>('fund/shareholdings/index-fund-expected-change', {
      date,
      ...pick(paging, ['sortName', 'sortOrder']),
    });
  }

  getDividendList = this.posts('fund/dividend/list', ['fundIds', 'startDate', 'endDate', 'source']);
  /**
   * Goes through gets with a single fundId, while the dividend and fees lists beside it post a
   * fundIds list.
   */
  getSplitList = this.gets('fund/split/list', ['fundId', 'startDate', 'endDate']);
  getFeesList = this.posts('fund/fees/list', ['fundIds', 'startDate', 'endDate']);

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

  getFsMetricsList = this.posts('fund/fs-metrics/list/date-range', [
    'stockIds',
    'startDate',
    'endDate',
    'metricsNames',
  ]);

  /**
   * The endpoint takes a list, so the one id is wrapped: stockId 42 is sent as { stockIds: [42] }.
   */
  getFundProfile<T = unknown>({ stockId }: { stockId: Id }) {
    return this.client.post<T>('fund/profile', { stockIds: [stockId] });
  }

  /**
   * The arguments are positional and their names double as body keys, so renaming a parameter
   * changes the request.
   */
  getSetUpStatistics<T = unknown>(
    startDate: DateValue,
    endDate: DateValue,
    fundSecondLevel: string,
    granularity: Granularity,
  ) {
    return this.client.post<T>('fund/statistics/set-up', { startDate, endDate, fundSecondLevel, granularity });
  }
}
