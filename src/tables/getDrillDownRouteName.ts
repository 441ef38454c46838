/*
 * Finds the name of the route that a table cell leads to when its figure has a page of its own.
 * Two constant tables hold the names: one by kind of security and then metric, the other by group
 * of metrics. The function reads the first and turns to the second only for the date of the data.
 * Both are partial, so undefined is a normal answer and callers have to handle it. The lookup
 * neither navigates nor checks that a route exists.
 */
import type { StockType, ValueOf } from '@/constants';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';

/**
 * The computed keys below are the values of these constants, so a lookup has to pass the value and
 * not the member's name.
 */
const NAME = HOT_METRICS_NAME;
const TYPE = HOT_METRICS_TYPE;

/** The page of a security that explains a figure of its row, by kind of security and metric. */
const ROUTE_NAMES: Partial<Record<StockType, Partial<Record<string, string>>>> = {
  [STOCK_TYPE.COMPANY]: {
    [NAME.MUTUAL_MARKET_SHAREHOLDINGS_AMOUNT]: 'company.detail.capitalFlow.mutualMarket',
    [NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE]:
      'company.detail.capitalFlow.marginTradingAndSecuritiesLending',
    [NAME.PLEDGE_SHARES_TO_SHARE_CAPITAL_RATIO]: 'company.detail.shareholders.pledge',
    [NAME.PLEDGE_COUNTS]: 'company.detail.shareholders.pledge',
    [NAME.AGGREGATED_SHORT_SELLING_AMOUNT]: 'company.detail.shortSelling',
    [NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_NUMBER]: 'company.detail.shareholders.number',
    [NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_NUMBER]: 'company.detail.shareholders.number',
    [NAME.STAFF_NUMBER]: 'company.detail.employee',
    [NAME.DIVIDEND_FINANCING_RATIO_FROM_START]: 'company.detail.dividendFinancing.financing',
    [NAME.TOTAL_DIVIDEND_YIELD_FROM_LISTING]: 'company.detail.dividendFinancing.dividend',
  },
  [STOCK_TYPE.INDEX]: {
    [NAME.MUTUAL_MARKET_SHAREHOLDINGS_AMOUNT]: 'index.detail.capitalFlow.mutualMarket',
    [NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE]: 'index.detail.capitalFlow.marginTradingAndSecuritiesLending',
    [NAME.INDEX_FUND_EXCHANGE_TRADED_ASSEST_SCALTE]: 'index.detail.exchangeTradedFundSharesList',
  },
  [STOCK_TYPE.INDUSTRY]: {
    [NAME.MUTUAL_MARKET_SHAREHOLDINGS_AMOUNT]: 'industry.detail.capitalFlow.mutualMarket',
    [NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE]:
      'industry.detail.capitalFlow.marginTradingAndSecuritiesLending',
  },
  [STOCK_TYPE.INTERMEDIARY]: { [NAME.INTERMEDIARY_MARKET_CAP]: 'company.intermediary.detail' },
  [STOCK_TYPE.CONVERTIBLE_BOND]: {
    [NAME.CONVERTIBLE_BOND_CONVERSION_LATEST_DATE]: 'bond.detail.fundamental.conversion',
  },
  [STOCK_TYPE.FUND]: {
    [NAME.FUND_EXCHANGE_TRADED_SHARES]: 'fund.detail.shares',
    [NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE]: 'fund.detail.marginTradingAndSecuritiesLending',
  },
  [STOCK_TYPE.FUND_MANAGER]: {
    [NAME.FUND_MANAGER_PROFIT_RATIO_DATE]: 'fund.fundManager.detail.profit',
    [NAME.FUND_MANAGER_ALL_MANAGED_FUND_NUMBER]: 'fund.fundManager.detail.fundList',
  },
  [STOCK_TYPE.FUND_COLLECTION]: {
    [NAME.FUND_COLLECTION_ALL_FUNDS_NUMBER]: 'fund.fundCollection.detail.fundList',
    [NAME.FUND_COLLECTION_ALL_MANAGERS_NUMBER]: 'fund.fundCollection.detail.managerList',
  },
};

/** The same for the date of the data, by group of metrics. */
const DATA_DATE_ROUTE_NAMES: Partial<Record<string, string>> = {
  [TYPE.TRADING_ABNORMAL]: 'company.detail.capitalFlow.tradingAbnormal',
  [TYPE.MAJORITY_SHAREHOLDERS_SHARES_CHANGE]: 'company.detail.shareholders.cnMarjorShareholdersChange',
  [TYPE.EXECUTIVE_SHARES_CHANGE]: 'company.detail.seniorExecutive.sharesChange',
  [TYPE.DIRECTOR_EQUITY_CHANGE]: 'company.detail.shareholders.hkShareholdersEquityChange',
  [TYPE.REPURCHASE]: 'company.detail.repurchase',
  [TYPE.FUND_SHAREHOLDERS_STRUCTURE]: 'fund.detail.shareholdersStructure',
  [TYPE.ESTIMATED_LIFTING_RESTRICTED]: 'company.detail.capitalStructure.restrictedSharesLifted',
};

export type HotMetricsType = ValueOf<typeof HOT_METRICS_TYPE>;

/**
 * An INDEX with PLEDGE_COUNTS gives undefined, while a COMPANY with the same metric gives
 * 'company.detail.shareholders.pledge', whatever group is passed.
 */
export function getDrillDownRouteName(
  stockType: StockType,
  metricsName: string,
  hotMetricsType?: HotMetricsType,
): string | undefined {
  // The table may lack a kind of security; the optional step then gives undefined instead of
  // throwing.
  const routeName = ROUTE_NAMES[stockType]?.[metricsName];
  // This also ends a miss: for a metric other than LAST_DATA_DATE, routeName is then undefined.
  if (routeName || metricsName !== NAME.LAST_DATA_DATE) return routeName;
  // The kind of security no longer counts here: REPURCHASE gives 'company.detail.repurchase' for
  // whatever stockType was passed.
  return DATA_DATE_ROUTE_NAMES[hotMetricsType ?? ''];
}
