import type { AreaCode, Granularity } from '@/constants';
import { findMacroCompareEntry } from '@/metrics/macroCompareItems';

import type { Day } from './calendar';
import { getPeriods, getPlainValues } from './macro-series';
import { readRows } from './PriceTable';
import { getPriceTable } from './price-series';
import { findSecurity } from './securities';
import type { StatementSecurity } from './statement-readers';
import { getStatementRows } from './statement-rows';
import type { Weighting } from './weightings';
import { weigh } from './weightings';

interface ComparedPoint {
  day: Day;
  value: number | undefined;
  currency?: string;
  exchangeRate?: number;
  reportType?: string;
}

interface ComparedSeries {
  areaCode: AreaCode;
  currency: string;
  points: ComparedPoint[];
}

function getMacroSeries(id: string): ComparedSeries | undefined {
  const entry = findMacroCompareEntry(id);
  if (!entry) return undefined;
  const { areaCode, macroDataType, metricsName, granularity = 'd', expressionCaculateType, currency = 'CNY' } = entry;
  const points = expressionCaculateType
    ? getPeriods(areaCode, macroDataType, metricsName, granularity).map(({ day, values }) => ({
        day,
        value: values[expressionCaculateType],
      }))
    : getPlainValues(areaCode, macroDataType, metricsName);
  return { areaCode, currency, points };
}

/** Every report has its value under the finest period. */
const getStatementPoints = (security: StatementSecurity, table: string, field: string, type: string): ComparedPoint[] =>
  getStatementRows(security, {
    granularities: ['q' as Granularity],
    metricsNames: [`${table}.${field}`],
    expressionCaculateTypes: [type],
  }).map(({ day, values, currency, exchangeRate, reportType }) => ({
    day,
    value: values.q?.[table]?.[field]?.[type],
    currency,
    exchangeRate,
    reportType,
  }));

/** The series of an id such as "1.pm.pe_ttm", "1.ps.toi.t" or "macro.cn.ms.m.m2.t". */
export function getComparedSeries(id: string): ComparedSeries | undefined {
  const [first = '', table = '', field = '', variant] = id.split('.');
  if (first === 'macro') return getMacroSeries(id.slice('macro.'.length));
  const security = findSecurity(first);
  if (!security) return undefined;
  const { areaCode, currency } = security;
  const points =
    table === 'pm'
      ? readRows(getPriceTable(security), [field], {}, areaCode).map((row) => {
          const value = row[field] as number | undefined;
          const weighting = variant as Weighting | undefined;
          return {
            day: row.day,
            value: weighting && value !== undefined ? weigh(security, field, value, weighting) : value,
          };
        })
      : getStatementPoints(security as StatementSecurity, table, field, variant ?? 't');
  return { areaCode, currency, points };
}
