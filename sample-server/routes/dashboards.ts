import type { StockType } from '@/constants';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE as TYPE } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import { readWireDate } from '../data/calendar';
import type { Company } from '../data/companies';
import { createMixedRow } from '../data/mixed-rows';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';
import type { Ranking } from '../ranking';
import { isDatedBetween, rank } from '../ranking';

type IsListed = Ranking['isListed'];

const rankCompanies = (group: string, isListed?: IsListed): Handler =>
  rank({ stockType: 'company', groups: [group], isListed });

/** Indices or industries, as the request says. */
const rankCollections = (group: string): Handler => rank({ groups: [group] });

/** By what the connect does in one direction, with the shares of the market that it buys in. */
const rankConnected =
  (stockType?: StockType): Handler =>
  ({ body, ...request }) => {
    const market = body.mutualMarketType === 'ha' ? 'a' : 'h';
    return rank({ stockType, groups: [`mm_${body.mutualMarketType}`] })({ ...request, body: { ...body, market } });
  };

const reachesMinimum =
  (code: string): IsListed =>
  (metrics, { minDividend }) =>
    typeof minDividend !== 'number' || Number(metrics[code]) >= minDividend;

/** The last event is of the days that the table is about. */
const hasRecentEvent = isDatedBetween(HOT_METRICS_NAME.LAST_DATA_DATE);

/** Ranked tables of companies, indices and industries. */
export const dashboardRoutes: Routes = {
  'POST company/hot-metrics/rate-of-return-rank-dashboard': rankCompanies(TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT),
  'POST company/hot-metrics/pledge-dashboard': rankCompanies(TYPE.PLEDGE),
  'POST company/hot-metrics/turnover-rate-dashboard': rankCompanies(TYPE.TURNOVER_RATE),
  'POST company/hot-metrics/volatility-dashboard': rankCompanies(TYPE.VOLATILITY),
  'POST company/hot-metrics/dividend-financing-dashboard': rankCompanies(
    TYPE.DIVIDEND_FINANCING,
    reachesMinimum('da_fs'),
  ),
  'POST company/hot-metrics/net-profit-dividend-dashboard': rankCompanies(
    TYPE.NET_PROFIT_DIVIDEND,
    reachesMinimum('tda_fl'),
  ),
  'POST company/hot-metrics/trading-abnormal-dashboard': rankCompanies(TYPE.TRADING_ABNORMAL),
  'POST company/hot-metrics/shareholders-num-quarterly-change-dashboard': rankCompanies(TYPE.SHAREHOLDERS_NUM_CHANGE),
  'POST company/hot-metrics/shareholders-num-recently-change-dashboard': rankCompanies(
    TYPE.SHAREHOLDERS_NUM_CHANGE,
    isDatedBetween('shnc_rld'),
  ),
  'POST company/hot-metrics/short-selling-dashboard': rankCompanies(TYPE.SHORT_SELLING),
  'POST company/hot-metrics/margin-trading-and-securities-lending-dashboard': rankCompanies(
    TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING,
  ),
  'POST company/hot-metrics/executive-shares-change-dashboard': rankCompanies(
    TYPE.EXECUTIVE_SHARES_CHANGE,
    hasRecentEvent,
  ),
  'POST company/hot-metrics/director-equity-change-dashboard': rankCompanies(
    TYPE.DIRECTOR_EQUITY_CHANGE,
    hasRecentEvent,
  ),
  'POST company/hot-metrics/shareholders-shares-change-dashboard': rankCompanies(
    TYPE.MAJORITY_SHAREHOLDERS_SHARES_CHANGE,
    hasRecentEvent,
  ),
  'POST company/hot-metrics/repurchase-dashboard': rankCompanies(TYPE.REPURCHASE, hasRecentEvent),
  'POST company/hot-metrics/restricted-shares-lifted-dashboard': rankCompanies(TYPE.ESTIMATED_LIFTING_RESTRICTED),
  'POST company/hot-metrics/mutual-market-dashboard': rankConnected('company'),
  'POST company/mixed-metrics/dividend-dashboard': ({ body, user }) => {
    const chosen = getChosenSecurities('company', body, user) as Company[];
    const lastDay = readWireDate(body.fsEndDate);
    const rows = chosen.map((company) => createMixedRow(company, body.metricsIds, lastDay));
    const sortName = String(body.sortName).split('.').slice(2).join('.');
    const { list, total } = getPage(
      rows.filter(({ fsm }) => fsm),
      { ...body, sortName },
    );
    return { rows: list, count: total };
  },

  'POST ii/hot-metrics/mutual-market-dashboard': rankConnected(),
  'POST ii/hot-metrics/margin-trading-and-securities-lending-dashboard': rankCollections(
    TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING,
  ),
  'POST ii/hot-metrics/funds-subscription-net-inflow-dashboard': rankCollections(
    TYPE.INDEX_FUND_EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW,
  ),
  'POST ii/hot-metrics/yield-dashboard': (request) => rankCollections(request.body.stockHotMetricsType)(request),
  'POST ii/hot-metrics/turnover-rate-dashboard': rankCollections(TYPE.TURNOVER_RATE),
  'POST ii/hot-metrics/volatility-dashboard': rankCollections(TYPE.VOLATILITY),
  'POST bond-index/hot-metrics/info-dashboard': ({ body, ...request }) =>
    rank({ stockType: 'bond_index', groups: [TYPE.BOND_INDEX_INFO] })({
      ...request,
      body: { ...body, priceMetricsNames: ['ip', 'ic'] },
    }),
};
