import { pick } from 'es-toolkit';

import { answerKind } from '../asked-securities';
import { cutRange, getToday, readWireDate, toWireDate } from '../data/calendar';
import { findCompany } from '../data/companies';
import { getConstituentChanges, getConstituentsOn, getWeightingDays } from '../data/constituent-history';
import { convertibleBonds, getBondMetrics, getBonds, toBondSummary } from '../data/convertible-bonds';
import { getWeightings } from '../data/index-points';
import { findRow, getLastRow, getLastRows } from '../data/price-series';
import { createRandom } from '../data/random';
import { findSecurity } from '../data/securities';
import { toStockSummary, toTableStock } from '../data/stock-records';
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';

const SHOWN_DAYS = 10;

function toMember(id: number): object[] {
  const company = findCompany(id);
  if (company) return [toStockSummary(company)];
  const bond = convertibleBonds.find(({ _id }) => _id === id);
  return bond ? [toBondSummary(bond)] : [];
}

export const constituentRoutes: Routes = {
  'POST ii/constituents/consitutent-change-history': answerKind(
    ['index', 'industry', 'bond_index'],
    (collection, body) => {
      const changes = cutRange(getConstituentChanges(collection), body, collection.areaCode);
      const ids = new Set(changes.flatMap(({ addedIds, removedIds }) => [...addedIds, ...removedIds]));
      return {
        constituentChangeInfoList: changes.map(({ day, ...change }) => ({
          date: toWireDate(day, collection.areaCode),
          ...change,
        })),
        stocks: [...ids].flatMap(toMember),
      };
    },
  ),

  'POST ii/constituents/{stockId}/constituents-price-metrics-list-by-date': ({ params, body }) => {
    const collection = findSecurity(params['stockId']);
    if (collection?.stockType !== 'index' && collection?.stockType !== 'industry')
      return refuse(404, 'Stock not found.');
    const day = readWireDate(body.date, collection.areaCode) ?? getToday();
    const rows = getConstituentsOn(collection, day).map((company) => ({
      stock: toStockSummary(company),
      priceMetrics: findRow(company, day, body.metricsNames) ?? {},
    }));
    return getPage(rows, { ...body, sortName: `priceMetrics.${body.sortName}` });
  },

  'POST ii/constituents/weightings': answerKind(['index'], (index, body) => {
    // This publisher tells the weightings of each day alone.
    if (index.source === 'cni' && body.granularity === 'm') return [];
    const lastDays = getLastRows(index, SHOWN_DAYS, []).map(({ day }) => day);
    return getWeightingDays(body.granularity, lastDays.reverse()).map((day) => ({
      date: toWireDate(day, index.areaCode),
      constituents: getWeightings(index, day).flatMap(({ id, weighting }) =>
        toMember(id).map((member) => ({ ...member, stockId: id, weighting })),
      ),
    }));
  }),

  'POST bond-index/constituents/list': answerKind(['bond_index'], (bondIndex, body) => {
    // No user follows a bond yet.
    const bonds = (body.groupIds ?? 'all') === 'all' ? getBonds(bondIndex) : [];
    const rows = bonds.map((bond) => {
      const last = getLastRow(bond.company) ?? { day: 0 };
      const { cbCldDay, ...metrics } = getBondMetrics(bond, last['sp'] ?? 0);
      return {
        stock: { ...toBondSummary(bond), followedNum: Math.floor(createRandom(`followed ${bond._id}`)() * 900) },
        currency: bond.company.currency,
        targetStock: toTableStock(bond.company),
        priceMetrics: pick(last, ['pe_ttm', 'pb', 'dyr']),
        cb_cld: toWireDate(Number(cbCldDay)),
        ...metrics,
      };
    });
    return getPage(rows, { ...body, sortName: body.sortName === 'followedNum' ? 'stock.followedNum' : body.sortName });
  }),
};
