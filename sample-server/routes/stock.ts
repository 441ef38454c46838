import { pick } from 'es-toolkit';

import { cutRange, getSampling, sampleSeries, toWireDate } from '../data/calendar';
import { companies, findCompany } from '../data/companies';
import { indices } from '../data/indices';
import { getPriceSeries } from '../data/price-series';
import { toStockRecord } from '../data/stock-records';
import { getFollowedState, getMemo } from '../data/user-stocks';
import { getUserByToken } from '../data/users';
import { getValuation } from '../data/valuation';
import type { Routes } from '../http';
import { refuse } from '../http';

const MAX_RESULTS = 20;

export const stockRoutes: Routes = {
  'POST search': ({ body }) => {
    const keyword = String(body.keyword ?? '')
      .trim()
      .toLowerCase();
    if (body.stockTypes && !body.stockTypes.includes('company')) return [];
    const rank = ({ stockCode, shortName, pinyin }: (typeof companies)[number]): number => {
      const texts = [stockCode.toLowerCase(), shortName.toLowerCase(), pinyin];
      if (texts.includes(keyword)) return 0;
      if (texts.some((text) => text.startsWith(keyword))) return 1;
      return texts.some((text) => text.includes(keyword)) ? 2 : 3;
    };
    return companies
      .map((company) => ({ company, place: rank(company) }))
      .filter(({ place }) => place < 3)
      .sort((a, b) => a.place - b.place)
      .slice(0, MAX_RESULTS)
      .map(({ company }) => toStockRecord(company));
  },

  'GET stock/stocks/{stockType}/{exchange}/{stockCode}/{tickerId}': ({ params, token }) => {
    const company = companies.find(
      ({ exchange, tickerId }) => exchange === params['exchange'] && tickerId === Number(params['tickerId']),
    );
    if (!company || params['stockType'] !== 'company') return refuse(404, 'Stock not found.');
    const user = getUserByToken(token);
    const record = toStockRecord(company);
    return user ? { ...record, ...getFollowedState(user, record), memo: getMemo(user, company._id) } : record;
  },

  'POST stock/stocks/stock-collections': ({ body }) =>
    body.stockType === 'index' ? indices.filter(({ areaCode }) => !body.areaCode || areaCode === body.areaCode) : [],

  'POST company/price-metrics': ({ body }) => {
    const company = findCompany(body.stockIds?.[0]);
    if (!company) return refuse(404, 'Stock not found.');
    const rows = cutRange(getPriceSeries(company), body, company.areaCode);
    return sampleSeries(rows, ({ day }) => day, getSampling(body.dateFlag)).map((row) => ({
      date: toWireDate(row.day, company.areaCode),
      ...pick(row, body.metricsNames),
    }));
  },

  'POST company/price-metrics/get-price-metrics-chart-info': ({ body }) => {
    const company = findCompany(body.stockIds?.[0]);
    return company ? getValuation(company, body) : refuse(404, 'Stock not found.');
  },
};
