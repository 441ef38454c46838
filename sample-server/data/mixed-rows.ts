import { FS_VALUE_TYPE_EXPRESSIONS } from '@/constants';
import { MetricsUtil } from '@/metrics/MetricsUtil';

import type { Day } from './calendar';
import { toWireDate } from './calendar';
import type { Company } from './companies';
import { getHotMetrics } from './hot-metrics';
import { getReports } from './reports';
import { getStatementRows } from './statement-rows';
import { toPriceMetrics, toTableStock } from './stock-records';

const TYPES = Object.values(FS_VALUE_TYPE_EXPRESSIONS).flat();

/** The statements of the newest report up to a day, as a table of companies reads them. */
function getStatements(company: Company, metricsNames: string[], lastDay: Day): object | undefined {
  if (!metricsNames.length) return undefined;
  const { areaCode } = company;
  // A company that reports twice a year has none for every other quarter.
  const [before, last = before] = getReports(company)
    .filter(({ day }) => day <= lastDay)
    .slice(-2)
    .map(({ day }) => toWireDate(day, areaCode));
  if (!before) return undefined;
  const report = getStatementRows(company, {
    startDate: before,
    endDate: last,
    granularities: ['q'],
    metricsNames,
    expressionCaculateTypes: TYPES,
  }).pop();
  if (!report) return undefined;
  const { day, reportDay, reportType, currency, exchangeRate, values } = report;
  return {
    date: toWireDate(day, areaCode),
    reportDate: toWireDate(reportDay, areaCode),
    reportType,
    currency,
    exchangeRate,
    ...values,
  };
}

/** A company with the latest and the statement metrics of the given ids. */
export function createMixedRow(company: Company, metricsIds: string[], lastDay: Day = Infinity) {
  const fields = metricsIds.map((id) => MetricsUtil.getMetricsInfo(id));
  const latest = fields.flatMap(({ stockHotMetricsType = [] }) => stockHotMetricsType);
  const statements = fields
    .filter(({ tableName }) => tableName !== 'hm' && tableName !== 'pm')
    .map(({ tableName, fieldName }) => `${tableName}.${fieldName}`);
  return {
    stock: toTableStock(company),
    pm: toPriceMetrics(company),
    hm: Object.fromEntries(latest.map((group) => [group, getHotMetrics(company, group)])),
    fsm: getStatements(company, statements, lastDay),
  };
}
