import { maxBy, sumBy } from 'es-toolkit';
import { expect, it } from 'vitest';

import { companies } from '../../../sample-server/data/companies';
import { getConstituentChanges, getConstituentsOn } from '../../../sample-server/data/constituent-history';
import { getConstituents } from '../../../sample-server/data/constituents';
import { getInclusions } from '../../../sample-server/data/index-inclusions';
import { indices } from '../../../sample-server/data/indices';
import { industries } from '../../../sample-server/data/industries';
import { findRow, getLastRow, getLastRows } from '../../../sample-server/data/price-series';
import type { AnySecurity } from '../../../sample-server/data/securities';
import type { StatementSecurity } from '../../../sample-server/data/statement-readers';
import type { StatementRow } from '../../../sample-server/data/statement-rows';
import { getStatementRows } from '../../../sample-server/data/statement-rows';

const read = (security: AnySecurity, code: string): number => Number(getLastRow(security)?.[code] ?? 0);

const FIGURES = [
  ['ps', 'npatoshopc', 'ttm'],
  ['bs', 'ta', 't'],
] as const;

const getHalfYears = (security: StatementSecurity): StatementRow[] =>
  getStatementRows(security, {
    granularities: ['hy'],
    metricsNames: FIGURES.map(([table, field]) => `${table}.${field}`),
    expressionCaculateTypes: ['t', 'ttm'],
  });

it.each([
  ...indices.filter(({ shortName }) => ['沪深300', '恒生指数', '标普500'].includes(shortName)),
  ...industries.filter(({ shortName, source }) => source === 'sw_2021' && ['机械设备', '银行'].includes(shortName)),
])('$shortName ends with what its members add up to', (collection) => {
  const members = getConstituents(collection).filter((company) => getLastRow(company));
  const add = (value: (company: AnySecurity) => number) => sumBy(members, value);
  // A suspended share keeps its worth, and isn't traded.
  const isTraded = (company: AnySecurity) => getLastRow(company)?.day === getLastRow(collection)?.day;
  const sums = {
    mc: add((company) => read(company, 'mc')),
    ta: add((company) => (isTraded(company) ? read(company, 'ta') : 0)),
    fb: add((company) => read(company, 'fb')),
  };
  for (const [code, sum] of Object.entries(sums)) expect(read(collection, code), code).toBeCloseTo(sum, -1);
  const getProfit = (security: AnySecurity) => read(security, 'mc') / read(security, 'pe_ttm');
  expect(getProfit(collection) / add(getProfit)).toBeCloseTo(1, 4);

  const report = getHalfYears(collection).at(-1);
  const reports = members.flatMap((company) => getHalfYears(company).find(({ day }) => day === report?.day) ?? []);
  for (const [table, field, type] of FIGURES) {
    const readFigure = ({ values }: StatementRow) => values.hy?.[table]?.[field]?.[type] ?? 0;
    expect(report && sumBy(reports, readFigure) / readFigure(report), field).toBeCloseTo(1, 2);
  }
});

it('indices of large companies have the largest, and those of a market have all', () => {
  const listed = companies.filter((company) => company.market === 'a' && !company.delistedDay && getLastRow(company));
  const largest = maxBy(listed, (company) => read(company, 'mc'));
  for (const name of ['沪深300', 'A股全指']) {
    const members = getConstituents(indices.find(({ shortName }) => shortName === name) as (typeof indices)[number]);
    expect(members).toContain(largest);
    if (name === 'A股全指') expect(new Set(members)).toEqual(new Set(listed));
  }
});

it('an index never moves further than its members on the same day', () => {
  for (const index of indices.filter(({ hasTotalReturn }) => hasTotalReturn)) {
    const rows = getLastRows(index, 30, ['r_cp']);
    for (const [place, { day, r_cp: points }] of rows.entries()) {
      const before = rows[place - 1]?.['r_cp'];
      if (!before) continue;
      const changes = getConstituentsOn(index, day - 1).map((company) => {
        const row = findRow(company, day, ['spc']);
        return row?.day === day ? Number(row['spc']) : 0;
      });
      expect(Number(points) / before - 1, index.shortName).toBeGreaterThan(Math.min(...changes) - 0.001);
      expect(Number(points) / before - 1, index.shortName).toBeLessThan(Math.max(...changes) + 0.001);
    }
  }
});

it('an index and its members tell the same changes', () => {
  const [index] = indices;
  const [change] = index ? getConstituentChanges(index).slice(-1) : [];
  expect(change?.addedIds).not.toHaveLength(0);
  for (const company of companies) {
    const told = getInclusions(company).find(({ day }) => day === change?.day);
    expect(Boolean(told?.addedIds.includes(index?._id ?? 0))).toBe(change?.addedIds.includes(company._id));
    expect(Boolean(told?.removedIds.includes(index?._id ?? 0))).toBe(change?.removedIds.includes(company._id));
  }
});
