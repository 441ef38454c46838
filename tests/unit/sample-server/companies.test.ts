import { sumBy } from 'es-toolkit';
import { expect, it } from 'vitest';

import { FS_ITEMS_CONFIG } from '@/fs/trees';

import { getAnnouncements } from '../../../sample-server/data/announcements';
import { countShares, getCapitalHistory } from '../../../sample-server/data/capital-history';
import { companies, getMainShare } from '../../../sample-server/data/companies';
import { getCompanyProfile } from '../../../sample-server/data/company-profiles';
import { findRow, getLastRow } from '../../../sample-server/data/price-series';
import { getReports } from '../../../sample-server/data/reports';
import { getRepurchases } from '../../../sample-server/data/repurchases';
import { getStatementRows } from '../../../sample-server/data/statement-rows';
import type { SampleRequest } from '../../../sample-server/http';
import { statementRoutes } from '../../../sample-server/routes/statements';

const NAMES = { granularities: ['q' as const], metricsNames: ['ps.toi', 'ps.npatoshopc'] };

it.each(companies.filter((company) => getMainShare(company) !== company))(
  '$shortName tells the story of the company that it belongs to',
  (share) => {
    const main = getMainShare(share);
    const read = (type: string) => (company: typeof share) =>
      getStatementRows(company, { ...NAMES, expressionCaculateTypes: [type] }).map(({ values }) => values.q?.['ps']);
    expect(read('t_o')(share)).toEqual(read('t_o')(main));
    expect(countShares(share)).toBe(countShares(main));
    expect(getCompanyProfile(share)?.['chairman']).toBe(getCompanyProfile(main)?.['chairman']);

    const last = getLastRow(share);
    const profit = read('ttm')(share).at(-1)?.['npatoshopc']?.['ttm'];
    expect((Number(profit) * Number(last?.['pe_ttm'])) / Number(last?.['mc'])).toBeCloseTo(1, 4);
  },
);

it.each(['699001', '009001', '00553', 'ZVNA'])('the statements of %s follow from one another', (stockCode) => {
  const company = companies.find((other) => other.stockCode === stockCode) as (typeof companies)[number];
  const items = ['bs.ta', 'bs.tl', 'bs.toe', 'bs.tetoshopc', 'bs.pb', 'ps.tp', 'ps.ite', 'ps.np'];
  const metricsNames = [...items, 'm.tetoshopc_ps', 'm.tl_ta_r'];
  const report = getStatementRows(company, { granularities: ['q'], metricsNames }).at(-1);
  const { bs, m, ps } = report?.values.q ?? {};
  const [assets = 0, debts = 0, equity = 0] = ['ta', 'tl', 'toe'].map((name) => bs?.[name]?.['t']);
  expect((debts + equity) / assets).toBeCloseTo(1, 6);
  const [profit = 0, tax = 0, left = 0] = ['tp', 'ite', 'np'].map((name) => ps?.[name]?.['t']);
  expect((left + tax) / profit).toBeCloseTo(1, 6);
  expect(m?.['tl_ta_r']?.['t']).toBeCloseTo(debts / assets, 5);
  const shares = countShares(company, report?.day);
  expect(Number(m?.['tetoshopc_ps']?.['t']) * shares).toBeCloseTo(Number(bs?.['tetoshopc']?.['t']), -5);
  expect(bs?.['pb']?.['t']).toBe(findRow(company, report?.day ?? 0)?.['pb']);
});

it.each(['900931', '00553', '09903'])('the reports of %s are worth what the latest one counts in', (stockCode) => {
  const stockIds = companies.filter((company) => company.stockCode === stockCode).map(({ _id }) => _id);
  const request = { body: { stockIds, granularities: ['y'], metricsNames: ['ps.toi'] } } as unknown as SampleRequest;
  const reports = statementRoutes['POST company/fs-metrics/list']?.(request) as Record<string, unknown>[];
  const latest = reports.at(-1);
  expect(latest).toBeDefined();
  for (const { currency, exchangeRate } of reports) expect(exchangeRate === 1).toBe(currency === latest?.['currency']);
});

it('the parts of a balance sheet add up to its totals', () => {
  const [company] = companies;
  const items = FS_ITEMS_CONFIG.cn.non_financial?.bs ?? {};
  const names = Object.keys(items);
  const parts = names.slice(names.indexOf('tca') + 1, names.indexOf('tnca')).filter((name) => {
    const { prefix, displayType } = items[name] ?? {};
    return !prefix && displayType === 'number_large';
  });
  const metricsNames = ['tca', ...parts].map((name) => `bs.${name}`);
  const report = company && getStatementRows(company, { granularities: ['q'], metricsNames }).at(-1);
  const read = (name: string) => report?.values.q?.['bs']?.[name]?.['t'] ?? 0;
  expect(parts.length).toBeGreaterThan(9);
  expect(sumBy(parts, read) / read('tca')).toBeCloseTo(1, 6);
});

it.each([
  ['009001', 'nii', ['ii'], ['ie']],
  ['699003', 'ep', ['pi', 'ripi'], ['pctri', 'ciupr']],
])('%s: what is taken off makes %s smaller than its other parts', (stockCode, total, parts, deductions) => {
  const company = companies.find((other) => other.stockCode === stockCode) as (typeof companies)[number];
  const metricsNames = [total, ...parts, ...deductions].map((name) => `ps.${name}`);
  const report = getStatementRows(company, { granularities: ['q'], metricsNames }).at(-1);
  const read = (name: string) => report?.values.q?.['ps']?.[name]?.['t'] ?? NaN;
  expect((sumBy(parts, read) - sumBy(deductions, read)) / read(total)).toBeCloseTo(1, 6);
  expect(sumBy(parts, read)).toBeGreaterThan(read(total));
});

it('companies of Hong Kong cancel the shares that they bought for it', () => {
  const buyers = companies.filter((company) => getRepurchases(company).length > 1);
  expect(buyers.length).toBeGreaterThan(10);
  for (const company of buyers) {
    const cancellations = getCapitalHistory(company).states.filter(({ kind }) => kind === 'cancellation');
    const [start, end] = cancellations.slice(-2);
    const between = getRepurchases(company).filter(({ day }) => day >= Number(start?.day) && day < Number(end?.day));
    expect(sumBy(between, ({ totalSharesForCancellation = 0 }) => totalSharesForCancellation)).toBe(
      -Number(end?.added),
    );
  }
});

it('each mainland share stands for more equity than its yuan of capital', () => {
  for (const company of companies.filter(({ market }) => market === 'a')) {
    const equity = getReports(company).at(-1)?.equity ?? Infinity;
    expect(equity, company.shortName).toBeGreaterThan(countShares(company));
  }
});

it('banks cost what investors are used to', () => {
  for (const bank of companies.filter(({ fsTableType, market }) => fsTableType === 'bank' && market === 'a')) {
    const last = getLastRow(bank);
    expect(last?.['pe_ttm']).toBeLessThan(12);
    expect(last?.['pb']).toBeLessThan(1.2);
    expect(last?.['dyr']).toBeGreaterThan(0.02);
  }
});

it('announcements are as old as what they announce', () => {
  for (const company of companies) {
    const published = getReports(company).map(({ publishDay }) => publishDay);
    const registered = getCapitalHistory(company).dividends.map(({ registerDay = 0 }) => registerDay);
    for (const { day, types } of getAnnouncements(company)) {
      if (types.includes('fs')) expect(published).toContain(day);
      if (types.includes('eac')) expect(registered.some((last) => last > day && last < day + 14)).toBe(true);
    }
  }
});
