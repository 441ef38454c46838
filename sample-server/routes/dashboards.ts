import type { StockType } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import { readWireDate } from '../data/calendar';
import type { Company } from '../data/companies';
import { createMixedRow } from '../data/mixed-rows';
import { getFollowedState } from '../data/user-stocks';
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
const hasRecentEvent = isDatedBetween('last_data_date');

/** Ranked tables of companies, indices and industries. */
export const dashboardRoutes: Routes = {
  'POST company/hot-metrics/rate-of-return-rank-dashboard': rankCompanies('tr_dri'),
  'POST company/hot-metrics/pledge-dashboard': rankCompanies('ple'),
  'POST company/hot-metrics/turnover-rate-dashboard': rankCompanies('tr'),
  'POST company/hot-metrics/volatility-dashboard': rankCompanies('vol'),
  'POST company/hot-metrics/dividend-financing-dashboard': rankCompanies('df', reachesMinimum('da_fs')),
  'POST company/hot-metrics/net-profit-dividend-dashboard': rankCompanies('npd', reachesMinimum('tda_fl')),
  'POST company/hot-metrics/trading-abnormal-dashboard': rankCompanies('t_a'),
  'POST company/hot-metrics/shareholders-num-quarterly-change-dashboard': rankCompanies('shnc'),
  'POST company/hot-metrics/shareholders-num-recently-change-dashboard': rankCompanies(
    'shnc',
    isDatedBetween('shnc_rld'),
  ),
  'POST company/hot-metrics/short-selling-dashboard': rankCompanies('ss'),
  'POST company/hot-metrics/margin-trading-and-securities-lending-dashboard': rankCompanies('mtasl'),
  'POST company/hot-metrics/executive-shares-change-dashboard': rankCompanies('esc', hasRecentEvent),
  'POST company/hot-metrics/director-equity-change-dashboard': rankCompanies('director_equity_change', hasRecentEvent),
  'POST company/hot-metrics/shareholders-shares-change-dashboard': rankCompanies('mssc', hasRecentEvent),
  'POST company/hot-metrics/repurchase-dashboard': rankCompanies('rep', hasRecentEvent),
  'POST company/hot-metrics/restricted-shares-lifted-dashboard': rankCompanies('elr'),
  'POST company/hot-metrics/mutual-market-dashboard': rankConnected('company'),
  'POST company/mixed-metrics/dividend-dashboard': ({ body, user }) => {
    const chosen = getChosenSecurities('company', body, user) as Company[];
    const lastDay = readWireDate(body.fsEndDate);
    const rows = chosen
      .map((company) => createMixedRow(company, body.metricsIds, lastDay))
      .filter(({ fsm }) => fsm)
      .map(({ stock, ...row }) => ({ ...row, stock: { ...stock, ...(user && getFollowedState(user, stock)) } }));
    const sortName = String(body.sortName).split('.').slice(2).join('.');
    const { list, total } = getPage(rows, { ...body, sortName });
    return { rows: list, count: total };
  },

  'POST ii/hot-metrics/mutual-market-dashboard': rankConnected(),
  'POST ii/hot-metrics/margin-trading-and-securities-lending-dashboard': rankCollections('mtasl'),
  'POST ii/hot-metrics/funds-subscription-net-inflow-dashboard': rankCollections('ifet_sni'),
  'POST ii/hot-metrics/yield-dashboard': (request) => rankCollections(request.body.stockHotMetricsType)(request),
  'POST ii/hot-metrics/turnover-rate-dashboard': rankCollections('tr'),
  'POST ii/hot-metrics/volatility-dashboard': rankCollections('vol'),
  'POST bond-index/hot-metrics/info-dashboard': ({ body, ...request }) =>
    rank({ stockType: 'bond_index', groups: ['bi_info'] })({
      ...request,
      body: { ...body, priceMetricsNames: ['ip', 'ic'] },
    }),
};
