/*
 * Calls the sample server's route handlers as plain functions and checks that their answers agree
 * with one another. For each ranking of companies, the detail list behind every row is requested
 * and its newest day is added up again with the matching sum from the table of cases. The other
 * tests compare monthly market sums with those of single companies, the connect's top ten with
 * turnover, and fund ranks with the order of their list. Apart from the minimum lengths, the
 * expected figures are taken from the sample data, so they move along when it changes.
 */
import { sortBy, sumBy } from 'es-toolkit';
import { describe, expect, it } from 'vitest';

import type { EquityChangeRecord } from '@/analytics/company/shareholders/equityChanges';
import { sumEquityChanges } from '@/analytics/company/shareholders/equityChanges';
import type { MajorChangeRecord } from '@/analytics/company/shareholders/majorChanges';
import { sumMajorChanges } from '@/analytics/company/shareholders/majorChanges';
import type { ExecutiveChangeRecord } from '@/analytics/company/seniorExecutive/executiveChanges';
import { sumExecutiveChanges } from '@/analytics/company/seniorExecutive/executiveChanges';
import { getRank } from '@/tables/getRank';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';

import { getLastTradingDay } from '../../../sample-server/data/calendar';
import { companies } from '../../../sample-server/data/companies';
import { getConnectInfo, getMostTraded } from '../../../sample-server/data/connect';
import { findRow } from '../../../sample-server/data/price-series';
import type { Handler } from '../../../sample-server/http';
import { capitalFlowRoutes } from '../../../sample-server/routes/capital-flow';
import { companyOverviewRoutes } from '../../../sample-server/routes/company-overview';
import { dashboardRoutes } from '../../../sample-server/routes/dashboards';
import { fundRankingRoutes } from '../../../sample-server/routes/fund-rankings';
import { marketSumRoutes } from '../../../sample-server/routes/market-sums';
import { ownersRoutes } from '../../../sample-server/routes/owners';

/**
 * On equal keys a later spread would win. The undefined in the value type makes callers deal with
 * a path that has no handler.
 */
const routes: Record<string, Handler | undefined> = {
  ...capitalFlowRoutes,
  ...dashboardRoutes,
  ...companyOverviewRoutes,
  ...marketSumRoutes,
  ...ownersRoutes,
};
/**
 * Prefixes the path, so 'repurchase/list' looks up 'POST company/repurchase/list'. A path without
 * a handler gives undefined in spite of the cast to T, and the caller then breaks on reading it.
 */
const answer = <T>(path: string, body: object): T =>
  routes[`POST company/${path}`]?.({ body, params: {}, query: {} }) as T;

interface Row {
  stockId: number;
  last_data_date: string;
  [code: string]: unknown;
}

interface Dated {
  date: string;
  [field: string]: unknown;
}

/**
 * Accepts a bare array as well as an object that holds it under list, so that one test body can
 * read either form of answer.
 */
const ofAnswer = (list: Dated[] | { list: Dated[] }): Dated[] => (Array.isArray(list) ? list : list.list);

interface Case {
  ranking: string;
  market: string;
  details: string;
  /**
   * Spread into the request for the details, to narrow the page to the records that the ranking
   * counts.
   */
  filter?: object;
  /** The code of the newest day's amount, and what the page behind it adds up. */
  code: string;
  /**
   * Receives only the records of the newest day, in the order of the answer.
   */
  sum: (records: Dated[]) => number;
}

/**
 * Changes the type alone; nothing is checked at run time. The type argument must therefore match
 * the records that the details route answers.
 */
const as = <T>(sum: (records: T[]) => number) => sum as unknown as Case['sum'];

const CASES: Case[] = [
  {
    ranking: 'repurchase',
    market: 'h',
    details: 'repurchase/list',
    code: 'rsap_last',
    // Fields of Dated other than the date are unknown, hence the conversion. A missing amount
    // would become NaN and fail the comparison.
    sum: (records) => sumBy(records, ({ totalPaid }) => Number(totalPaid)),
  },
  {
    ranking: 'shareholders-shares-change',
    market: 'a',
    details: 'shareholders-equity-change/major-list',
    code: 'mssca_last',
    sum: as<MajorChangeRecord>((records) => sumMajorChanges(records).amount),
  },
  {
    ranking: 'executive-shares-change',
    market: 'a',
    details: 'executive-shares-change/list',
    code: 'escm_last',
    sum: as<ExecutiveChangeRecord>((records) => sumExecutiveChanges(records).amount),
  },
  {
    ranking: 'director-equity-change',
    market: 'h',
    details: 'shareholders-equity-change/list',
    filter: { type: 'director', reasonCodes: [1101, 1201] },
    code: 'dec_a_last',
    sum: as<EquityChangeRecord>((records) => sumEquityChanges(records).totalAmount),
  },
  {
    ranking: 'trading-abnormal',
    market: 'a',
    details: 'trading-abnormal/list',
    code: 'tatnpa_last',
    sum: (records) => sumBy(records, ({ totalNetPurchaseAmount }) => Number(totalNetPurchaseAmount)),
  },
  {
    ranking: 'short-selling',
    market: 'h',
    details: 'short-selling/aggregated-list',
    code: 'ass_s',
    sum: (records) => sumBy(records, ({ shares }) => Number(shares)),
  },
  {
    ranking: 'pledge',
    market: 'a',
    details: 'pledge-detail/list',
    code: 'ps_sc_r',
    // A percentage of the total is already accumulated, so the first record is read instead of
    // adding up the day.
    sum: (records) => Number(records[0]?.['accumulatedPledgePercentageOfTotalEquity']),
  },
];

describe('rankings of companies in the sample data', () => {
  it.each(CASES)('$ranking: the newest day is that of the page behind it', ({ ranking, market, details, ...page }) => {
    const { list } = answer<{ list: Row[] }>(`hot-metrics/${ranking}-dashboard`, { market, pageSize: 1000 });
    // Without this an empty ranking would pass, as the loop below would check nothing.
    expect(list.length).toBeGreaterThan(10);
    for (const row of list) {
      const records = ofAnswer(answer(details, { stockIds: [row.stockId], ...page.filter, pageSize: 1000 }));
      // The default applies where a record has no such field, which keeps the records of other
      // rankings. Repurchases made by another method than on the exchange are dropped.
      const shown = records.filter(({ methodOfPurchase = 'exchange' }) => methodOfPurchase === 'exchange');
      // The first record sets the newest day, so this relies on lists that begin with their latest
      // date. Several records of that day are kept together, and older ones are left out.
      const newest = shown.filter(({ date }) => date === shown[0]?.date);
      expect(row.last_data_date).toBe(shown[0]?.date);
      // A disclosure may tell no price.
      expect(row[page.code] ?? 0).toBeCloseTo(page.sum(newest), 0);
    }
  });

  it('the sums of the market are those of its companies', () => {
    const { list } = answer<{ list: Row[] }>('hot-metrics/repurchase-dashboard', { market: 'h', pageSize: 1000 });
    const months = answer<{ date: string; totalPaid: number }[]>('repurchase/monthly-aggregation-info-list', {
      market: 'h',
      startDate: '2000-01-01',
    });
    // Only companies of the ranking are asked, so one with repurchases that is absent from it
    // would make the two sums differ. The answer has to be a bare array here, as it is not passed
    // through ofAnswer.
    const repurchases = list.flatMap(({ stockId }) => answer<Dated[]>('repurchase/list', { stockIds: [stockId] }));
    const onExchange = repurchases.filter(({ methodOfPurchase }) => methodOfPurchase === 'exchange');
    // Compared exactly, although one side adds by month and the other by company; this needs
    // amounts that add up without rounding.
    expect(sumBy(months, ({ totalPaid }) => totalPaid)).toBe(sumBy(onExchange, ({ totalPaid }) => Number(totalPaid)));
  });

  it('the ten most traded shares of the connect have the highest turnover, and their pages mark the day', () => {
    const day = getLastTradingDay('cn');
    const top = getMostTraded('ha', 'sh', day).map(({ company }) => company);
    // Candidates are the A shares listed in Shanghai whose found row is of that very day; a row
    // from another day doesn't count as traded.
    const traded = companies
      .filter(({ market, exchange }) => market === 'a' && exchange === 'sh')
      .filter((company) => findRow(company, day, [])?.day === day);
    // sortBy sorts upwards, so the negated turnover puts the highest first.
    const byTurnover = sortBy(traded, [(company) => -Number(findRow(company, day, ['ta'])?.['ta'])]);
    expect(top).toEqual(byTurnover.slice(0, 10));
    for (const company of traded) {
      // Dates without a topTenDay add nothing to the list. The check below works both ways: a
      // share in the top ten must be marked with the day, and one outside it must not be.
      const marked = getConnectInfo(company, 'ha').recentDates.flatMap(({ topTenDay }) => topTenDay ?? []);
      expect(marked.includes(day)).toBe(top.includes(company));
    }
  });
});

it('the return of a fund tells its place among those of its kind', () => {
  const body = { sortName: 'f_p_r_y1', sortOrder: 'desc', fundSecondLevel: 'hybrid', pageSize: 1000 };
  const { list } = fundRankingRoutes['POST fund/hot-metrics/list']?.({ body, params: {}, query: {} }) as {
    list: HotMetricsRow[];
  };
  // Funds without a rank drop out here, so the count expected below is that of the ranked ones.
  const ranks = list.flatMap((row) => getRank('f_p_r_y1', row, row.stock) ?? []);
  expect(ranks.length).toBeGreaterThan(10);
  // The list is sorted by falling return, so places must run 1, 2, 3 without gaps or ties. With 12
  // ranked funds the pairs are [1, 12], [2, 12] and so on up to [12, 12].
  expect(ranks.map(({ position, count }) => [position, count])).toEqual(
    ranks.map((_, index) => [index + 1, ranks.length]),
  );
});
