import type { Granularity } from '@/constants';
import { EXPRESSION_TYPE_CALCULATE_TYPES, QUARTER_REPORT_TYPE } from '@/constants';

import { cutRange } from './calendar';
import { round } from './random';
import type { QuarterReport, ReportDay } from './reports';
import type { Kind, Read, StatementSecurity } from './statement-readers';
import { createReader, findDefinition, getStatements } from './statement-readers';

interface StatementQuery {
  startDate?: unknown;
  endDate?: unknown;
  granularities?: Granularity[];
  /** Table and field, joined by a dot. */
  metricsNames?: string[];
  expressionCaculateTypes?: string[];
}

/** Values by granularity, table, field and kind of value. */
type Values = Partial<Record<Granularity, Record<string, Record<string, Record<string, number>>>>>;

export type StatementRow = ReturnType<typeof getStatementRows>[number];

const QUARTERS: Partial<Record<Granularity, number>> = { y: 4, hy: 2, q: 1 };

const isHalfYearly = (security: StatementSecurity): boolean =>
  security.stockType === 'company'
    ? security.quirk === 'half-yearly'
    : security.areaCode === 'hk' || ('quirk' in security && security.quirk === 'yearly-statements');

export const getOfferedGranularities = (security: StatementSecurity): Granularity[] =>
  getStatements(security).days.length ? (isHalfYearly(security) ? ['y', 'hy'] : ['y', 'hy', 'q']) : [];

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
export function getStatementRows(security: StatementSecurity, query: StatementQuery) {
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
