import { findAskedSecurities } from '../asked-securities';
import type { StatementSecurity } from '../data/statement-readers';
import { getOfferedGranularities, getStatementRows } from '../data/statement-rows';
import { writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';

type Body = Parameters<typeof getStatementRows>[1] & { fsMetricsType?: string };

const hasStatements = (security: { stockType: string }): security is StatementSecurity =>
  ['company', 'index', 'industry'].includes(security.stockType);

const findReporters = (body: Record<string, unknown>) => (findAskedSecurities(body) ?? []).filter(hasStatements);

/** Values of an index stand under the weighting that was asked for. Amounts are worth what the latest report counts in. */
function getRows(security: StatementSecurity, body: Body): object[] {
  const rows = getStatementRows(security, body);
  const currency = rows.at(-1)?.currency;
  return rows.map(({ values, ...report }) => ({
    stockId: security._id,
    ...(writeDates(report, security.areaCode) as object),
    exchangeRate: report.currency === currency ? 1 : report.exchangeRate,
    ...(security.stockType === 'company' ? values : { metrics: { [body.fsMetricsType ?? 'mcw']: values } }),
  }));
}

const answerRows: Handler = ({ body }) => findReporters(body).flatMap((security) => getRows(security, body));

const answerInfo: Handler = (request) => {
  const [security] = findReporters(request.body);
  return { fsMetricsList: answerRows(request), granularities: security ? getOfferedGranularities(security) : [] };
};

export const statementRoutes: Routes = {
  'POST company/fs-metrics/list': answerRows,
  'POST company/fs-metrics/list-info': answerInfo,
  'POST ii/fs-metrics/list': answerRows,
  'POST ii/fs-metrics/list-info': answerInfo,
};
