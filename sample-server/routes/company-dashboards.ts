import { HOT_METRICS_TYPE } from '@/constants';
import { getCompanyHotMetricsList } from '@/metrics/getCompanyHotMetricsList';

import { readWireDate } from '../data/calendar';
import type { Company } from '../data/companies';
import { companies } from '../data/companies';
import type { RankedMetrics } from '../data/ranked-metrics';
import { getCompanyMetrics } from '../data/ranked-metrics';
import { toTableStock } from '../data/stock-records';
import { getFollowedState, getGroups } from '../data/user-stocks';
import type { SampleUser } from '../data/users';
import { getUserByToken } from '../data/users';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';

type Body = Record<string, unknown>;

/** The companies of a market, of all or of the groups that a signed-in user chose. */
function getChosenCompanies({ market, groupIds }: Body, user: SampleUser | undefined): Company[] {
  const ofMarket = companies.filter((company) => company.market === market);
  if (groupIds === undefined || groupIds === 'all') return ofMarket;
  const groups = user ? getGroups(user, 'fo_co') : [];
  const chosen = Array.isArray(groupIds) ? groups.filter(({ _id }) => groupIds.includes(_id)) : groups;
  const followed = new Set(chosen.flatMap(({ stockIds }) => stockIds));
  return ofMarket.filter(({ _id }) => followed.has(_id));
}

/** The last two digits stand in for the ranges of numbers that real boards have. */
function isInSection({ exchange, tickerId }: Company, section: unknown): boolean {
  if (section === undefined || section === 'all' || section === exchange) return true;
  const growth = exchange === 'sh' ? 'sh_sti' : `${exchange}_gem`;
  return section === (tickerId % 100 >= 80 ? growth : `${exchange}_mb`);
}

interface Ranking {
  group: string;
  getMetrics?: (company: Company) => RankedMetrics | undefined;
  isListed?: (metrics: RankedMetrics, body: Body) => boolean;
}

function rank({ group, getMetrics, isListed }: Ranking): Handler {
  return ({ body, token }) => {
    const user = getUserByToken(token);
    const rows = getChosenCompanies(body, user).flatMap((company) => {
      const metrics = getMetrics ? getMetrics(company) : getCompanyMetrics(company).ranked;
      if (!metrics?.['last_data_date'] || !isInSection(company, body.stockBourseType)) return [];
      if (isListed && !isListed(metrics, body)) return [];
      const codes = getCompanyHotMetricsList(company.areaCode, group).map(({ name }) => name);
      const values = Object.fromEntries(codes.map((code) => [code, metrics[code] ?? null]));
      const stock = toTableStock(company);
      const followed = user && getFollowedState(user, stock);
      return [{ stock: { ...stock, ...followed }, currency: company.currency, ...values }];
    });
    return getPage(rows, body.sortName === 'followedNum' ? { ...body, sortName: 'stock.followedNum' } : body);
  };
}

const reachesMinimum =
  (code: string) =>
  (metrics: RankedMetrics, { minDividend }: Body): boolean =>
    typeof minDividend !== 'number' || Number(metrics[code]) >= minDividend;

const isInRange = ({ shnc_rld }: RankedMetrics, { startDate, endDate }: Body): boolean => {
  const day = readWireDate(shnc_rld) ?? 0;
  return day >= (readWireDate(startDate) ?? 0) && day <= (readWireDate(endDate) ?? Infinity);
};

const RANKINGS: Record<string, Ranking> = {
  'rate-of-return-rank': { group: HOT_METRICS_TYPE.TOTAL_RETURN_OF_DIVIDEND_REINVESTMENT },
  pledge: { group: HOT_METRICS_TYPE.PLEDGE, isListed: (metrics) => metrics['ps_sc_r'] !== undefined },
  'turnover-rate': { group: HOT_METRICS_TYPE.TURNOVER_RATE },
  volatility: { group: HOT_METRICS_TYPE.VOLATILITY },
  'dividend-financing': { group: HOT_METRICS_TYPE.DIVIDEND_FINANCING, isListed: reachesMinimum('da_fs') },
  'net-profit-dividend': { group: HOT_METRICS_TYPE.NET_PROFIT_DIVIDEND, isListed: reachesMinimum('tda_fl') },
  'trading-abnormal': {
    group: HOT_METRICS_TYPE.TRADING_ABNORMAL,
    getMetrics: (company) => getCompanyMetrics(company).tradingAbnormal,
  },
  'shareholders-num-quarterly-change': { group: HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE },
  'shareholders-num-recently-change': { group: HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE, isListed: isInRange },
};

export const companyDashboardRoutes: Routes = Object.fromEntries(
  Object.entries(RANKINGS).map(([name, ranking]) => [`POST company/hot-metrics/${name}-dashboard`, rank(ranking)]),
);
