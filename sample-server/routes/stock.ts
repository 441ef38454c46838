import { answerSecurity, findAskedSecurities } from '../asked-securities';
import { getChosenSecurities } from '../chosen-securities';
import { searchSecurities } from '../data/search';
import { findSecurity, securities } from '../data/securities';
import { toStockRecord, toTableStock } from '../data/stock-records';
import { getFollowedState, getMemo } from '../data/user-stocks';
import { getValuation } from '../data/valuation';
import type { Routes } from '../http';
import { refuse } from '../http';
import { answerSeries } from '../series-answers';

const MAX_RESULTS = 20;

export const stockRoutes: Routes = {
  'POST search': ({ body }) =>
    searchSecurities(
      String(body.keyword ?? '')
        .trim()
        .toLowerCase(),
      body.stockTypes,
      MAX_RESULTS,
    ).map(toTableStock),

  'GET stock/stocks/{stockType}/{exchange}/{stockCode}/{tickerId}': ({ params, user }) => {
    const security = securities.find(
      ({ stockType, exchange, tickerId }) =>
        stockType === params['stockType'] && exchange === params['exchange'] && tickerId === Number(params['tickerId']),
    );
    if (!security) return refuse(404, 'Stock not found.');
    const record = toStockRecord(security);
    return user ? { ...record, ...getFollowedState(user, record), memo: getMemo(user, security._id) } : record;
  },

  'GET stock/stocks/{stockId}': ({ params }) => {
    const security = findSecurity(params['stockId']);
    return security ? toStockRecord(security) : refuse(404, 'Stock not found.');
  },

  'POST stock/stocks/by-ids': ({ body }) => (findAskedSecurities(body) ?? []).map(toStockRecord),

  'POST stock/stocks/stock-collections': ({ body, user }) =>
    getChosenSecurities(body.stockType, body)
      .map(toTableStock)
      .map((stock) => (user ? { ...stock, ...getFollowedState(user, stock) } : stock)),

  'POST company/price-metrics': answerSeries(),

  'POST company/price-metrics/get-price-metrics-chart-info': answerSecurity(getValuation),
};
