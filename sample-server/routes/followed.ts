import { sortBy } from 'es-toolkit';

import type { StockType } from '@/constants';
import { HOT_METRICS_TYPE } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import { readWireDate } from '../data/calendar';
import type { Company } from '../data/companies';
import { getFundPlaces } from '../data/fund-places';
import { createIiMixedRow } from '../data/ii-mixed-rows';
import type { StockIndex } from '../data/indices';
import type { Industry } from '../data/industries';
import { createMixedRow } from '../data/mixed-rows';
import type { AnySecurity } from '../data/securities';
import { findSecurity } from '../data/securities';
import { toPriceMetrics, toStockSummary, toTableStock } from '../data/stock-records';
import { findGroup, getFollowedState, getMemo } from '../data/user-stocks';
import type { SampleUser } from '../data/users';
import { getHotMetrics } from '../data/hot-metrics';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { rank } from '../ranking';
import { forUser } from '../session';

const findFollowed = (user: SampleUser, groupId: unknown): AnySecurity[] =>
  findGroup(user, groupId)?.stockIds.flatMap((id) => findSecurity(id) ?? []) ?? [];

const follow = (user: SampleUser, security: AnySecurity) => {
  const stock = toTableStock(security);
  return { ...stock, ...getFollowedState(user, stock), memo: getMemo(user, security._id) };
};

/** Where a ratio with its statistics stands in a row. */
function toSortPath(sortName: unknown, granularity: unknown, weighting: unknown): string {
  const [table, code, statistic] = String(sortName).split('.');
  const isRatio = table === 'pm' && statistic !== undefined;
  return isRatio ? `pm.statistics.${code}.${granularity}.${weighting}.${statistic}.value` : String(sortName);
}

/** A page of all, or the plain list of a follow group in the user's order. */
const listCollections =
  (stockType: StockType): Handler =>
  ({ body, user }) => {
    const { granularity, priceMetricsType, pageSize, sortName, groupIds } = body;
    const toRow = (security: AnySecurity) => {
      const row = createIiMixedRow(security as StockIndex | Industry, granularity, priceMetricsType);
      return user ? { ...row, stock: { ...row.stock, ...getFollowedState(user, row.stock) } } : row;
    };
    if (!pageSize) return user ? findFollowed(user, groupIds?.[0]).map(toRow) : [];
    const rows = getChosenSecurities(stockType, body, user).map(toRow);
    return getPage(rows, { ...body, sortName: toSortPath(sortName, granularity, priceMetricsType) });
  };

/** What a user follows, with the metrics that his lists show. */
export const followedRoutes: Routes = {
  'POST ii/mix-metrics/indices/latest': listCollections('index'),
  'POST ii/mix-metrics/industries/latest': listCollections('industry'),

  'POST ugd/stock/followed/metrics': forUser(({ body }, user) => {
    const group = findGroup(user, body.groupId);
    if (!group) return refuse(404, 'Group not found.');
    const metricsIds = group.settings?.metricsIds ?? [];
    const followed = findFollowed(user, body.parentGroupId) as Company[];
    const rows = followed.map((company) => ({
      ...createMixedRow(company, metricsIds, readWireDate(body.fsQuarterDate)),
      stock: follow(user, company),
    }));
    return { metricsIds, rows };
  }),

  'POST fund/hot-metrics/followed-fund-list': forUser((request, user) => {
    const followed = findFollowed(user, request.body.groupIds?.[0]);
    const answer = rank({
      stockType: 'fund',
      groups: ['f_as', 'ff', 'f_nlacan', 'fp'],
      isListed: (_, __, security) => followed.includes(security),
      extend: (security) => ({
        stock: follow(user, security),
        ...getFundPlaces(security),
        ...(security.stockType === 'fund' && security.index && { index: toStockSummary(security.index) }),
      }),
    })({ ...request, body: { pageSize: 500 } }) as { list: { stockId: number }[]; total: number };
    return {
      ...answer,
      list: sortBy(answer.list, [({ stockId }) => followed.findIndex(({ _id }) => _id === stockId)]),
    };
  }),

  'POST bond-index/bond-index/my-followed': forUser(({ body }, user) =>
    findFollowed(user, body.groupId).map((security) => ({
      stock: follow(user, security),
      currency: security.currency,
      priceMetrics: toPriceMetrics(security),
      hotMetrics: getHotMetrics(security, HOT_METRICS_TYPE.BOND_INDEX_INFO),
    })),
  ),
};
