import { HOT_METRICS_TYPE } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import { toStockRecord, toStockSummary } from '../data/stock-records';
import type { AnySecurity } from '../data/securities';
import { findSecurity } from '../data/securities';
import type { Fund } from '../data/funds';
import { getUserByToken } from '../data/users';
import type { Handler, Routes } from '../http';
import { rank } from '../ranking';

const TYPE = HOT_METRICS_TYPE;

/** The index that a fund follows; some follow none. */
const getIndex = (fund: AnySecurity): object => {
  const { index } = fund as Fund;
  return index ? { index: toStockSummary(index) } : {};
};

/** By the publisher of the index that a fund follows; the follow groups are those of indices. */
const rankEtfs: Handler = ({ body: { source, groupIds, ...body }, ...request }) => {
  const followed = new Set(getFollowedIndices(request.token, groupIds, source));
  const answer = rank({
    stockType: 'fund',
    extend: getIndex,
    groups: [TYPE.FUND_ASSET_SCALE, TYPE.FUND_PROFIT, TYPE.FUND_PRICE_NET_VALUE_PREMIUM_RATE],
    isListed: (_, __, security) => {
      const { flags, index } = security as Fund;
      return flags.includes('etfFundFlag') && index !== undefined && followed.has(index._id);
    },
  });
  return answer({ ...request, body });
};

const getFollowedIndices = (token: string | undefined, groupIds: unknown, source: unknown): number[] =>
  getChosenSecurities('index', { groupIds, source }, getUserByToken(token)).map(({ _id }) => _id);

const rankCollections = (group: string): Handler => rank({ groups: [group] });

const RETURNS = [TYPE.FUND_ASSET_SCALE, TYPE.FUND_PRICE_NET_VALUE_PREMIUM_RATE, TYPE.FUND_PROFIT];

const rankFunds = (groups: string[], isListed?: (fund: Fund, body: Record<string, unknown>) => boolean): Handler =>
  rank({
    stockType: 'fund',
    extend: getIndex,
    groups,
    isListed: (_, body, security) =>
      body['fundFirstLevel'] === undefined && (!isListed || isListed(security as Fund, body)),
  });

const isListedFund = ({ exchange, delistedDay }: Fund): boolean => exchange !== 'jj' && !delistedDay;

export const securityRankingRoutes: Routes = {
  'POST fund/hot-metrics/list': rankFunds(RETURNS),
  'POST fund/hot-metrics/rank-list': (request) => {
    const index = findSecurity(request.body.indexId);
    return { ...(rankFunds(RETURNS)(request) as object), ...(index && { index: toStockRecord(index) }) };
  },
  'POST fund/hot-metrics/exchange-traded-discount-list': rankFunds(
    RETURNS,
    (fund, { indexId }) => isListedFund(fund) && (indexId === undefined || fund.index?._id === indexId),
  ),
  'POST fund/hot-metrics/margin-trading-and-securities-lending-dashboard': rankFunds(
    [TYPE.MARGIN_TRADING_AND_SECURITIES_LENDING, TYPE.FUND_ASSET_SCALE],
    ({ flags }) => flags.includes('etfFundFlag'),
  ),
  'POST fund/hot-metrics/volatility-dashboard': rankFunds([TYPE.VOLATILITY]),
  'POST fund/hot-metrics/hot-etf-premium-rate-list': rankEtfs,
  'POST ii/hot-metrics/mutual-market-dashboard': ({ body, ...request }) =>
    rankCollections(`mm_${body.mutualMarketType}`)({
      ...request,
      body: { ...body, market: body.mutualMarketType === 'ha' ? 'a' : 'h' },
    }),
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
