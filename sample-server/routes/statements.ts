import { findAskedSecurities } from '../asked-securities';
import type { StatementSecurity } from '../data/statement-readers';
import { getOfferedGranularities, getStatementRows } from '../data/statement-rows';
import { writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';

type Body = Parameters<typeof getStatementRows>[1] & { fsMetricsType?: string };

const hasStatements = (security: { stockType: string }): security is StatementSecurity =>
  ['company', 'index', 'industry'].includes(security.stockType);

const findReporters = (body: Record<string, unknown>) => (findAskedSecurities(body) ?? []).filter(hasStatements);

/** Values of an index stand under the weighting that was asked for. */
const getRows = (security: StatementSecurity, body: Body): object[] =>
  getStatementRows(security, body).map(({ values, ...report }) => ({
    stockId: security._id,
    ...(writeDates(report, security.areaCode) as object),
    ...(security.stockType === 'company' ? values : { metrics: { [body.fsMetricsType ?? 'mcw']: values } }),
  }));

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
