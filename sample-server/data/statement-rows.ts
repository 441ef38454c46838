import { meanBy, memoize, sumBy } from 'es-toolkit';

import type { AreaCode, FsTableName, Granularity, ReportType } from '@/constants';
import { EXPRESSION_TYPE_CALCULATE_TYPES, QUARTER_REPORT_TYPE } from '@/constants';
import { FS_ITEMS_CONFIG } from '@/fs/trees';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import type { MetricsDefinition } from '@/metrics/types';
import { evaluate, parse } from '@/utils/expression';

import type { Day } from './calendar';
import { cutRange } from './calendar';
import { countShares } from './capital-history';
import { getCollectionStatements } from './collection-reports';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { getConstituents } from './constituents';
import type { HolderList } from './holders';
import { getHolderReports } from './holders';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { getIssues } from './offerings';
import { findRow } from './price-series';
import { createGaussian, createNoise, round } from './random';
import type { QuarterReport, ReportDay, Statements } from './reports';
import { getReports } from './reports';
import { getFigures, KNOWN_FIGURES, USUAL_LEVELS } from './statement-figures';

export type StatementSecurity = Company | StockIndex | Industry;

export interface StatementQuery {
  startDate?: unknown;
  endDate?: unknown;
  granularities?: Granularity[];
  /** Table and field, joined by a dot. */
  metricsNames?: string[];
  expressionCaculateTypes?: string[];
}

/** Values by granularity, table, field and kind of value. */
type Values = Partial<Record<Granularity, Record<string, Record<string, Record<string, number>>>>>;

export interface StatementRow {
  day: Day;
  standardDay: Day;
  fsEndDay: Day;
  firstReportDay: Day;
  reportDay: Day;
  reportType: ReportType;
  ownerType: 'consolidated';
  currency: string;
  exchangeRate: number;
  reportLink: string;
  values: Values;
}

const getStatements = memoize((security: StatementSecurity): Statements => {
  if (security.stockType !== 'company') return getCollectionStatements(security);
  const days = getReports(security);
  return { days, getQuarters: (index) => days.slice(Math.max(0, index - 3), index + 1) };
});

const QUARTERS: Partial<Record<Granularity, number>> = { y: 4, hy: 2, q: 1 };

const isHalfYearly = (security: StatementSecurity): boolean =>
  security.stockType === 'company'
    ? security.quirk === 'half-yearly'
    : security.areaCode === 'hk' || ('quirk' in security && security.quirk === 'yearly-statements');

export const getOfferedGranularities = (security: StatementSecurity): Granularity[] =>
  getStatements(security).days.length ? (isHalfYearly(security) ? ['y', 'hy'] : ['y', 'hy', 'q']) : [];

const FS_CONFIGS = { company: getCompanyFsConfig, index: getIndexFsConfig, industry: getIndustryFsConfig };

function findDefinition({ stockType, areaCode, fsTableType }: StatementSecurity, name: string) {
  const [table = '', ...field] = name.split('.');
  const getConfig: (area: AreaCode) => ReturnType<typeof getCompanyFsConfig> = FS_CONFIGS[stockType];
  return getConfig(areaCode)[fsTableType]?.[table as FsTableName]?.[field.join('.')];
}

type Kind = 't' | 'c' | 'ttm';

/** The quarters that a kind of value looks at. */
function pickQuarters({ days, getQuarters }: Statements, index: number, kind: Kind, step: number): QuarterReport[] {
  const count = kind === 't' ? (days[index]?.quarter ?? 1) : kind === 'c' ? step : 4;
  return index + 1 < count ? [] : getQuarters(index).slice(-count);
}

type Read = (index: number, kind: Kind, step: number) => number | undefined;

/** How high a made-up metric is, from 0 to 1: for an index or industry the average of its members. */
const getLevel = (security: StatementSecurity, name: string): number =>
  security.stockType === 'company'
    ? createNoise(`level ${security._id} ${name}`)(0)
    : meanBy(getConstituents(security), (company) => getLevel(getMainShare(company), name));

/** A made-up metric keeps its level and moves a little from report to report. */
function createMadeUp(security: StatementSecurity, name: string, definition: MetricsDefinition): Read {
  const statements = getStatements(security);
  const source = security.stockType === 'company' ? getMainShare(security) : security;
  const level = getLevel(source, name);
  const getMove = createGaussian(`moves ${source._id} ${name}`);
  const { displayType = '', hasCurrency, expressionType = '' } = definition;
  const isStatus = expressionType.endsWith('status');
  const usual = USUAL_LEVELS[name];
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

/** What a company, or all members of an index or industry, raised from the market. */
function createRaised(security: StatementSecurity): Read {
  const statements = getStatements(security);
  const issues = (security.stockType === 'company' ? [security] : getConstituents(security)).flatMap(getIssues);
  const scale = (security.stockType === 'index' && security.marketScale) || 1;
  return (index, kind, step) => {
    const { length } = pickQuarters(statements, index, kind, step);
    const [start = 0, end = 0] = [index - length, index].map((place) => statements.days[place]?.day);
    return length ? scale * sumBy(issues, ({ day, amount }) => (day > start && day <= end ? amount : 0)) : undefined;
  };
}

/** An item in a formula, at the end or the start of the period. */
const FORMULA_ITEM = /(\w+)\.(\w+)\.(q4|FQ)/g;

/** What the formula says that the app shows for a metric; nothing for items of the reports. */
function createComputed(security: StatementSecurity, name: string): Read | undefined {
  const [table = '', field = ''] = name.split('.');
  const item = FS_ITEMS_CONFIG[security.areaCode][security.fsTableType]?.[table as FsTableName]?.[field];
  const { expression = '', dividedByQuarter } = item ?? {};
  const operands = Array.from(expression.matchAll(FORMULA_ITEM), ([text, of = '', code = '', time]) => {
    const operand = `${of}.${code}`;
    const definition = operand === name ? undefined : findDefinition(security, operand);
    return { text, read: definition && createReader(security, operand, definition), isAtStart: time === 'FQ' };
  });
  if (!operands.length || operands.some(({ read }) => !read) || expression.includes('||')) return undefined;
  const tree = parse(expression.replace(FORMULA_ITEM, '$1_$2_$3'));
  const statements = getStatements(security);
  return (index, kind, step) => {
    const { length } = pickQuarters(statements, index, kind, step);
    const values = operands.map(({ text, read, isAtStart }) => {
      const value = (isAtStart ? read?.(index - length, kind, step) : undefined) ?? read?.(index, kind, step);
      return [text.replaceAll('.', '_'), value ?? NaN];
    });
    const value = evaluate(tree, { values: Object.fromEntries(values), functions: { abs: Math.abs } });
    return dividedByQuarter ? (value * length) / 4 : value;
  };
}

const VALUATION = ['mc', 'pe_ttm', 'd_pe_ttm', 'pb', 'pb_wo_gw', 'ps_ttm', 'pcf_ttm', 'dyr'];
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
    if (!list) return Number(findRow(company, day, [field])?.[field] ?? NaN) / (field === 'mc' ? exchangeRate : 1);
    const holders = getHolderReports(company, list).find((report) => report.day === day);
    return holders && sumBy(holders.shareholders.slice(0, count), ({ holdings }) => holdings) / holders.capitalization;
  };
}

function createReader(security: StatementSecurity, name: string, definition: MetricsDefinition): Read {
  if (name === 'ps.fa_om') return createRaised(security);
  const getKnown = KNOWN_FIGURES[name];
  if (!getKnown) {
    const observed = security.stockType === 'company' && createObserved(security, name.replace('bs.', ''));
    const computed = USUAL_LEVELS[name] ? undefined : createComputed(security, name);
    return observed || (computed ?? createMadeUp(security, name, definition));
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

const getGrowth = (value?: number, base?: number): number | undefined =>
  value !== undefined && base ? (value - base) / Math.abs(base) : undefined;

/** One value by its type, such as "t", "ttm_y2y" or "c_o". */
function readType(read: Read, index: number, type: string, step: number, rate: number): number | undefined {
  const [kind, change] = type.split('_') as [Kind, string | undefined];
  const value = read(index, kind, step);
  if (change === 'y2y') return getGrowth(value, read(index - 4, kind, step));
  if (change === 'c2c') return getGrowth(value, read(index - step, kind, step));
  if (change === '2y') return value && value / (read(index, 't', step) ?? value);
  return value === undefined || change === 'o' ? value : value * rate;
}

/** The reports of a security with the values that a request names, oldest first. */
export function getStatementRows(security: StatementSecurity, query: StatementQuery): StatementRow[] {
  const { granularities = [], metricsNames = [], expressionCaculateTypes = ['t'] } = query;
  const step = isHalfYearly(security) ? 2 : 1;
  const { days, getQuarters } = getStatements(security);
  const indices = new Map(days.map((reportDay, index) => [reportDay, index]));
  const metrics = metricsNames.flatMap((name) => {
    const definition = findDefinition(security, name);
    if (!definition) return [];
    const known: readonly string[] =
      EXPRESSION_TYPE_CALCULATE_TYPES[definition.expressionType as keyof typeof EXPRESSION_TYPE_CALCULATE_TYPES] ?? [];
    const types = expressionCaculateTypes.filter((type) => !known.length || known.includes(type.replace('_o', '')));
    return [{ name, definition, types, read: createReader(security, name, definition) }];
  });
  const isReported = ({ quarter }: ReportDay, quarters: number) => quarter % Math.max(step, quarters) === 0;
  const smallest = Math.min(...granularities.map((granularity) => QUARTERS[granularity] ?? 1), 4);

  return cutRange(days, query, security.areaCode)
    .filter((report) => isReported(report, granularities.length ? smallest : 1))
    .map((report) => {
      const { day, publishDay, quarter } = report;
      const index = indices.get(report) ?? 0;
      const { currency, exchangeRate } = getQuarters(index).at(-1) as QuarterReport;
      const values: Values = {};
      for (const granularity of granularities) {
        const quarters = QUARTERS[granularity] ?? 1;
        if (!isReported(report, quarters)) continue;
        const tables: Record<string, Record<string, Record<string, number>>> = {};
        for (const { name, definition, types, read } of metrics) {
          const [table = '', ...field] = name.split('.');
          const rate = definition.hasCurrency ? exchangeRate : 1;
          const entries = types.flatMap((type) => {
            const value = readType(read, index, type, Math.max(step, quarters), rate);
            return value === undefined || !Number.isFinite(value) ? [] : [[type, round(value, 6)]];
          });
          if (entries.length) (tables[table] ??= {})[field.join('.')] = Object.fromEntries(entries);
        }
        values[granularity] = tables;
      }
      return {
        day,
        standardDay: day,
        fsEndDay: day,
        firstReportDay: publishDay,
        reportDay: publishDay,
        reportType: QUARTER_REPORT_TYPE[quarter],
        ownerType: 'consolidated',
        currency,
        exchangeRate,
        reportLink: `https://reports.example/${security.stockCode}/${report.year}-${quarter}.pdf`,
        values,
      };
    });
}
