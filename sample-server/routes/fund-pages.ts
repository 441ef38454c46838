import { answerKind, answerSecurity } from '../asked-securities';
import { toWireDate } from '../data/calendar';
import { getDividends, getFees, getHolderStructures, getProfile, getTurnovers } from '../data/fund-reports';
import type { PriceRow } from '../data/PriceRow';
import { answerDatedList } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { forUser } from '../session';
import { answerMargin, answerSeries, readSampledRows } from '../series-answers';

/** Units and values as if the fund had never paid out or split. */
const adjust = (row: PriceRow, value: number | null | undefined): number | null =>
  row['zov_nv_fc'] && row['nv'] && value != null ? Math.round((value * row['nv']) / row['zov_nv_fc']) : null;

/** The daily series under the names of one answer, newest first; days without a value are left out. */
const answerRows = (codes: readonly string[], toRecord: (row: PriceRow) => Record<string, unknown>): Handler =>
  answerSecurity((fund, body) =>
    readSampledRows(fund, codes, body)
      .map((row) => ({ date: toWireDate(row.day, fund.areaCode), ...toRecord(row) }))
      .filter((record) => Object.values(record).some((value) => typeof value === 'number'))
      .reverse(),
  );

const answerSplits = answerKind(['fund'], ({ splits, areaCode }) =>
  splits.map(({ day, ratio }) => ({ exDate: toWireDate(day, areaCode), splitRatio: ratio })),
);

/** What users have set for a fund, by user, fund and type. */
const storedParams = new Map<string, object>();

export const fundPagesRoutes: Routes = {
  'POST fund/price-metrics/list': answerSeries(),

  'POST fund/price-metrics/exchange-traded-list': answerRows(['fp', 'nv', 'zov_nv_fc', 'et_shares', 'et_as'], (row) =>
    row['fp'] === undefined
      ? {}
      : {
          fp: row['fp'],
          nv: row['nv'],
          nv_forward: row['zov_nv_fc'],
          et_shares: row['et_shares'],
          et_shares_forward: adjust(row, row['et_shares']),
          et_as: row['et_as'],
        },
  ),

  'POST fund/price-metrics/exchange-traded-net-inflow-list': answerRows(['et_snif'], (row) => ({
    et_snif: row['et_snif'],
    subscriptionNetInflow: row['et_snif'],
  })),

  'POST fund/shares/list': answerRows(['shares', 'nv', 'zov_nv_fc'], (row) => ({
    s: row['shares'],
    s_forward: adjust(row, row['shares']),
  })),
  'POST fund/asset-scale/list': answerRows(['as'], (row) => ({ assetScale: row['as'] })),
  'POST fund/net-values/list-with-date-flag': answerRows(['nv', 'zov_nv_fc'], (row) => ({
    netValue: row['nv'],
    netValue_forward: row['zov_nv_fc'],
  })),

  'POST fund/margin-trading-and-securities-lending/list': answerMargin({ et_as: 'exchangeTradedAssetScale' }),

  'POST fund/net-values/influencesList': answerDatedList('fund', (fund) =>
    fund.dividends.map(({ day, exDay }) => ({ day, exDay, influenceDay: exDay })),
  ),

  'POST fund/fs-content/list': answerDatedList('fund', getHolderStructures),
  'POST fund/fees/list': answerDatedList('fund', getFees),
  'POST fund/fs-metrics/list/date-range': answerDatedList('fund', getTurnovers),
  'POST fund/dividend/list': answerDatedList('fund', getDividends),

  'GET fund/split/list': (request) => answerSplits({ ...request, body: request.query }),

  'POST fund/profile': answerKind(['fund'], getProfile),

  'GET ugd/param': forUser(({ query }, user) => storedParams.get([user._id, query['stockId'], query['type']].join())),

  'PUT ugd/param': forUser(({ body }, user) => {
    storedParams.set([user._id, body.stockId, body.type].join(), body);
  }),
};
