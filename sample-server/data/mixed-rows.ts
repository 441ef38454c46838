import { AUDIT_OPINION_TYPE, FS_VALUE_TYPE_EXPRESSIONS, REPORT_TYPE } from '@/constants';
import { MetricsUtil } from '@/metrics/MetricsUtil';

import type { Day } from './calendar';
import { toWireDate } from './calendar';
import type { Company } from './companies';
import { AUDITOR } from './company-profiles';
import { getHotMetrics } from './hot-metrics';
import { getLastRate } from './market-series';
import { getReports } from './reports';
import { getStatementRows } from './statement-rows';
import { toPriceMetrics, toTableStock } from './stock-records';
import { getSpanStatistics } from './valuation';

const TYPES = Object.values(FS_VALUE_TYPE_EXPRESSIONS).flat();

/** The statements of the newest report up to a day, as a table of companies reads them. */
function getStatements(company: Company, metricsNames: string[], lastDay: Day) {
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
  const { day, reportDay, reportType, reportLink, currency, values } = report;
  return {
    date: toWireDate(day, areaCode),
    reportDate: toWireDate(reportDay, areaCode),
    reportType,
    reportLink: { url: reportLink, text: `${company.shortName}定期报告`, type: 'pdf' },
    currency,
    exchangeRate: getLastRate(currency, 'CNY'),
    // Only the report on a whole year is audited.
    ...(reportType === REPORT_TYPE.ANNUAL_REPORT && {
      auditOpinionType: AUDIT_OPINION_TYPE.UNQUALIFIED_OPINION,
      accountingFirm: AUDITOR,
    }),
    ...values,
  };
}

/** Price metrics of today with the asked statistics, such as "pe_ttm.y10.cvpos". */
function getPriceMetrics(company: Company, names: string[]): Record<string, unknown> {
  const statistics = names.flatMap((name) => {
    const [code = '', span, statistic = ''] = name.split('.');
    return span ? [[name, getSpanStatistics(company, span, [code])[code]?.[statistic]]] : [];
  });
  return { ...toPriceMetrics(company), ...Object.fromEntries(statistics) };
}

/** A company with the latest and the statement metrics of the given ids. */
export function createMixedRow(company: Company, metricsIds: string[], lastDay: Day = Infinity) {
  const fields = metricsIds
    .filter((id) => !MetricsUtil.checkMetricsIsCustom(id))
    .map((id) => MetricsUtil.getMetricsInfo(id));
  const latest = fields.flatMap(({ stockHotMetricsType = [] }) => stockHotMetricsType);
  const prices = fields.flatMap(({ tableName, fieldName = [] }) => (tableName === 'pm' ? fieldName : []));
  const statements = fields
    .filter(({ tableName }) => tableName !== 'hm' && tableName !== 'pm')
    .map(({ tableName, fieldName }) => `${tableName}.${fieldName}`);
  const custom = MetricsUtil.filterCustomMetricsIds(metricsIds).map((id) => `custom.${id}`);
  // Money of several markets is sorted in one currency.
  const exchangeRate = getLastRate(company.currency, 'CNY');
  return {
    stock: toTableStock(company),
    pm: { ...getPriceMetrics(company, prices), exchangeRate },
    hm: { ...Object.fromEntries(latest.map((group) => [group, getHotMetrics(company, group)])), exchangeRate },
    fsm: getStatements(company, [...statements, ...custom], lastDay),
  };
}
