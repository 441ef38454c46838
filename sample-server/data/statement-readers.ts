import { meanBy, memoize, partition, sumBy } from 'es-toolkit';

import type { AreaCode, FsTableName } from '@/constants';
import { FS_ITEMS_CONFIG } from '@/fs/trees';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import { MetricsUtil } from '@/metrics/MetricsUtil';
import type { MetricsDefinition } from '@/metrics/types';
import { evaluate, parse } from '@/utils/expression';

import { splitDay, toDay } from './calendar';
import { countOwnShares, countShares } from './capital-history';
import { getCollectionStatements } from './collection-reports';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { getConstituents } from './constituents';
import { findCustomMetrics } from './custom-metrics';
import type { HolderList } from './holders';
import { getHolderReports } from './holders';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getIssues } from './offerings';
import { findRow } from './price-series';
import { createGaussian, createNoise } from './random';
import type { QuarterReport, Statements } from './reports';
import { getReports, getYear } from './reports';
import { getRepurchases } from './repurchases';
import { getFigures, KNOWN_FIGURES, MAIN_PARTS, USUAL_LEVELS } from './statement-figures';
import { getSections } from './statement-sections';

export type StatementSecurity = Company | StockIndex | Industry;

export const getStatements = memoize((security: StatementSecurity): Statements => {
  if (security.stockType !== 'company') return getCollectionStatements(security);
  const days = getReports(security);
  return { days, getQuarters: (index) => getYear(days, index) };
});

const FS_CONFIGS = { company: getCompanyFsConfig, index: getIndexFsConfig, industry: getIndustryFsConfig };

export function findDefinition({ stockType, areaCode, fsTableType }: StatementSecurity, name: string) {
  const [table = '', ...field] = name.split('.');
  if (table === 'custom') return findCustomMetrics(field[0]);
  const getConfig: (area: AreaCode) => ReturnType<typeof getCompanyFsConfig> = FS_CONFIGS[stockType];
  return getConfig(areaCode)[fsTableType]?.[table as FsTableName]?.[field.join('.')];
}

export type Kind = 't' | 'c' | 'ttm';

/** The quarters that a kind of value looks at. */
function pickQuarters({ days, getQuarters }: Statements, index: number, kind: Kind, step: number): QuarterReport[] {
  const count = kind === 't' ? (days[index]?.quarter ?? 1) : kind === 'c' ? step : 4;
  return index + 1 < count ? [] : getQuarters(index).slice(-count);
}

export type Read = (index: number, kind: Kind, step: number) => number | undefined;

/** The name of a metric without its table. */
const getField = (name: string): string => name.replace(/^\w+\./, '');

/** How high a made-up metric is, from 0 to 1: for an index or industry the average of its members. */
const getLevel: (security: StatementSecurity, name: string) => number = (security, name) =>
  security.stockType === 'company'
    ? createNoise(`level ${getMainShare(security)._id} ${name}`)(0)
    : meanBy(getConstituents(security), (company) => getLevel(company, name));

/** A made-up metric keeps its level and moves a little from report to report. */
function createMadeUp(security: StatementSecurity, name: string, definition: MetricsDefinition): Read {
  const statements = getStatements(security);
  const source = security.stockType === 'company' ? getMainShare(security) : security;
  const level = getLevel(security, name);
  const getMove = createGaussian(`moves ${source._id} ${getField(name)}`);
  const { displayType = '', hasCurrency, expressionType = '' } = definition;
  const isStatus = expressionType.endsWith('status');
  const usual = USUAL_LEVELS[getField(name)];
  return (index, kind, step) => {
    const quarters = pickQuarters(statements, index, kind, step);
    const last = quarters[quarters.length - 1];
    const move = 1 + getMove(index) * 0.07;
    if (!last) return undefined;
    if (usual) return usual * move ** 0.2;
    if (displayType.includes('percentage')) return (0.04 + level * 0.45) * move;
    if (!hasCurrency) return (12 + level * 110) * move;
    const total = isStatus ? last.assets : quarters.reduce((sum, { revenue }) => sum + revenue, 0);
    return total * (0.01 + level * 0.15) * move;
  };
}

type Payments = (company: Company) => { day: number; amount: number }[];

/** What companies raised from the market, and what they paid for their own shares. */
const PAYMENTS: Partial<Record<string, Payments>> = {
  'ps.fa_om': getIssues,
  'ps.ra': (company) => getRepurchases(company).map(({ day, totalPaid }) => ({ day, amount: totalPaid })),
};

/** The payments of a company, or of all members of an index or industry, in a period. */
function createPaid(security: StatementSecurity, getPayments: Payments): Read {
  const statements = getStatements(security);
  const payments = (security.stockType === 'company' ? [security] : getConstituents(security)).flatMap(getPayments);
  const scale = (security.stockType === 'index' && security.marketScale) || 1;
  return (index, kind, step) => {
    const { length } = pickQuarters(statements, index, kind, step);
    const [start = 0, end = 0] = [index - length, index].map((place) => statements.days[place]?.day);
    return length ? scale * sumBy(payments, ({ day, amount }) => (day > start && day <= end ? amount : 0)) : undefined;
  };
}

/** An item in a formula, at the end or the start of the period. */
const FORMULA_ITEM = /(\w+)\.(\w+)\.(q4|FQ)/g;

const parseFormula = memoize((expression: string) => parse(expression.replace(FORMULA_ITEM, '$1_$2_$3')));

/** What a part of a statement comes to: its share of what the known parts leave of the total. */
function createPart(security: StatementSecurity, name: string, definition: MetricsDefinition): Read | undefined {
  const [table = '', field = ''] = name.split('.');
  const items = FS_ITEMS_CONFIG[security.areaCode][security.fsTableType]?.[table as FsTableName];
  const section = items && getSections(items).get(field);
  if (!section) return undefined;
  if (!section.total) return () => 0;
  const toName = (part: string) => `${table}.${part}`;
  const [known, others] = partition(section.parts.map(toName), (part) => Boolean(KNOWN_FIGURES[part]));
  const getWeight = (part: string) => {
    const [level, code] = [getLevel(security, part), getField(part)];
    const size = MAIN_PARTS[`${security.fsTableType} ${code}`] ?? MAIN_PARTS[code];
    return size ? size * (0.8 + level * 0.4) : level ** 3;
  };
  const weight = getWeight(name) / (sumBy(others, getWeight) + (others.length === 1 ? 1 : 0));
  const readTotal = createReader(security, toName(section.total), definition);
  const readKnown = known.map((part) => createReader(security, part, definition));
  return (index, ...period) => {
    const total = readTotal(index, ...period);
    const left = Number(total) - sumBy(readKnown, (read) => read(index, ...period) ?? 0);
    return total === undefined ? undefined : Math.max(0, left) * Math.abs(weight);
  };
}

/** What the formula says that the app shows for a metric; nothing for items of the reports. */
function createComputed(security: StatementSecurity, name: string): Read | undefined {
  const [table = '', field = ''] = name.split('.');
  const own = table === 'custom' && findCustomMetrics(field);
  const item = own
    ? MetricsUtil.getCustomFsMetricsInfo(own)
    : FS_ITEMS_CONFIG[security.areaCode][security.fsTableType]?.[table as FsTableName]?.[field];
  const { expression: written = '', dividedByQuarter } = item ?? {};
  // What stands in for a missing item isn't needed.
  const expression = written.replaceAll(/ \|\| [\w.]+/g, '');
  const operands = Array.from(expression.matchAll(FORMULA_ITEM), ([text, of = '', code = '', time]) => {
    const operand = `${of}.${code}`;
    const definition = operand === name ? undefined : findDefinition(security, operand);
    return { text, read: definition && createReader(security, operand, definition), isAtStart: time === 'FQ' };
  });
  if (!operands.length || operands.some(({ read }) => !read)) return undefined;
  const statements = getStatements(security);
  return (index, kind, step) => {
    const { length } = pickQuarters(statements, index, kind, step);
    const values = operands.map(({ text, read, isAtStart }) => {
      const value = (isAtStart ? read?.(index - length, kind, step) : undefined) ?? read?.(index, kind, step);
      return [text.replaceAll('.', '_'), value ?? NaN];
    });
    const value = evaluate(parseFormula(expression), {
      values: Object.fromEntries(values),
      functions: { abs: Math.abs },
    });
    return dividedByQuarter ? (value * length) / 4 : value;
  };
}

const VALUATION = ['csc', 'spc_a', 'mc', 'pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm', 'dyr'];
/** Which holders, and how many of them, a metric adds up. */
const HOLDINGS: Partial<Record<string, [list: HolderList, count: number]>> = {
  shbt1sh_tsc_r: ['majority', 1],
  shbt10sh_tsc_r: ['majority', 10],
  shbt10sh_csc_r: ['nolimit', 10],
  shbt10poof_csc_r: ['fund', 10],
  shbpoof_csc_r: ['fund', Infinity],
};

/** What the pages of the valuation and of the holders say about the last day of a report. */
function createObserved(company: Company, field: string): Read | undefined {
  const [list, count] = HOLDINGS[field] ?? [];
  if (!list && !VALUATION.includes(field)) return undefined;
  return (index) => {
    const { day = 0, exchangeRate = 1 } = getReports(company)[index] ?? {};
    const row = findRow(company, day, ['cmc', 'sp', 'zov_fc_rights', field]);
    if (field === 'spc_a') {
      const base = findRow(company, toDay(splitDay(day).year, 1, 0), ['zov_fc_rights'])?.['zov_fc_rights'];
      return base ? Number(row?.['zov_fc_rights']) / base - 1 : undefined;
    }
    if (field === 'csc') return Math.round(Number(row?.['cmc']) / Number(row?.['sp']));
    if (!list) return Number(row?.[field] ?? NaN) / (field === 'mc' ? exchangeRate : 1);
    const holders = getHolderReports(company, list).find((report) => report.day === day);
    return holders && sumBy(holders.shareholders.slice(0, count), ({ holdings }) => holdings) / holders.capitalization;
  };
}

/** What a company paid for its shares of one market. */
function createPaidThere(company: Company, definition: MetricsDefinition): Read {
  const readAll = createReader(company, 'ps.da', definition);
  return (index, ...period) => {
    const day = getReports(company)[index]?.day ?? 0;
    const paid = readAll(index, ...period);
    return paid && paid * (countOwnShares(company, day) / countShares(company, day));
  };
}

export function createReader(security: StatementSecurity, name: string, definition: MetricsDefinition): Read {
  if (name === 'ps.da_om' && security.stockType === 'company') return createPaidThere(security, definition);
  const getPayments = PAYMENTS[name];
  if (getPayments) return createPaid(security, getPayments);
  const getKnown = KNOWN_FIGURES[name];
  if (!getKnown) {
    const observed = security.stockType === 'company' && createObserved(security, getField(name));
    const computed = USUAL_LEVELS[getField(name)] ? undefined : createComputed(security, name);
    return observed || (computed ?? createPart(security, name, definition) ?? createMadeUp(security, name, definition));
  }
  const statements = getStatements(security);
  const members = security.stockType === 'company' ? [security] : getConstituents(security);
  return (index, kind, step) => {
    const figures = getFigures(pickQuarters(statements, index, kind, step), () =>
      sumBy(members, (company) => countShares(company, statements.days[index]?.day)),
    );
    return figures && getKnown(figures);
  };
}
