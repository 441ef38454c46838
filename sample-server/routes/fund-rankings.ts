import { pick, sumBy } from 'es-toolkit';

import { getChosenSecurities } from '../chosen-securities';
import { getFundPlaces } from '../data/fund-places';
import type { Fund } from '../data/funds';
import type { AnySecurity } from '../data/securities';
import { findSecurity } from '../data/securities';
import { getFundPeople, toStockRecord, toStockSummary } from '../data/stock-records';
import { getTrackingErrors } from '../data/tracking-errors';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';
import { rank } from '../ranking';

const RETURNS = ['f_as', 'f_nlacan', 'fp'];

/** The index that a fund follows; some follow none. */
const getIndex = (fund: AnySecurity): object => {
  const { index } = fund as Fund;
  return index ? { index: toStockSummary(index) } : {};
};

const rankFunds = (groups: string[], isListed: (fund: Fund) => boolean = () => true): Handler =>
  rank({
    stockType: 'fund',
    extend: (fund) => ({ ...getIndex(fund), ...(groups.includes('fp') && getFundPlaces(fund)) }),
    groups,
    isListed: (_metrics, _body, security) => isListed(security as Fund),
  });

const isEtf = ({ flags }: Fund): boolean => flags.includes('etfFundFlag');

/** By the publisher of the index that a fund follows; the follow groups are those of indices. */
const rankEtfs: Handler = ({ body: { source, groupIds, ...body }, ...request }) => {
  const indices = getChosenSecurities('index', { groupIds, source }, request.user);
  const answer = rankFunds(RETURNS, (fund) => isEtf(fund) && fund.index !== undefined && indices.includes(fund.index));
  return answer({ ...request, body });
};

const EXCHANGES = ['sh', 'sz'];

/** Only the funds that exchanges trade, and of one index when the request names it. */
const ofExchanges =
  (answer: Handler): Handler =>
  ({ body: { indexId, ...body }, ...request }) =>
    answer({ ...request, body: { ...body, exchanges: EXCHANGES, selectedIndexId: indexId } });

const rankFollowers = rank({
  stockType: 'fund',
  groups: ['fp', 'f_as', 'ff', 'f_nlacan'],
  extend: (fund) => ({ ...getFundPeople(fund), ...getTrackingErrors(fund as Fund) }),
});

export const fundRankingRoutes: Routes = {
  'POST fund/hot-metrics/list': rankFunds(RETURNS),
  'POST fund/hot-metrics/rank-list': (request) => {
    const index = findSecurity(request.body.indexId);
    return { ...(rankFunds(RETURNS)(request) as object), ...(index && { index: toStockRecord(index) }) };
  },
  'POST fund/hot-metrics/exchange-traded-discount-list': ofExchanges(rankFunds(RETURNS)),
  'POST fund/hot-metrics/exchange-traded-fund-share-list': ofExchanges(rank({ stockType: 'fund', groups: ['fet_s'] })),
  'POST fund/hot-metrics/margin-trading-and-securities-lending-dashboard': rankFunds(['mtasl', 'f_as'], isEtf),
  'POST fund/hot-metrics/volatility-dashboard': rankFunds(['vol']),
  'POST fund/hot-metrics/hot-etf-premium-rate-list': rankEtfs,

  'POST fund/hot-metrics/specified-index-fund-list': ({ body: { indexId, fundTradingType, ...body }, ...request }) => {
    const exchanges = { exchange_traded: EXCHANGES, otc: ['jj'] }[fundTradingType as string];
    const all = { ...body, selectedIndexId: indexId, exchanges, pageIndex: 0, pageSize: 1e4 };
    const { list } = rankFollowers({ ...request, body: all }) as { list: { f_tas: number }[] };
    const page = getPage(list, pick(body, ['pageIndex', 'pageSize']));
    return { count: page.total, list: page.list, totalAssetScale: sumBy(list, (row) => row.f_tas) };
  },
};
