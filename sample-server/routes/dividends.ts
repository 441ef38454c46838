import type { Company } from '../data/companies';
import { getAllotments, getConversions, getDividends, getIpos, getSplits, getSpos } from '../data/offerings';
import { answerDatedList } from '../dated-lists';
import type { Routes } from '../http';

const list = (getRecords: (company: Company) => ReturnType<typeof getDividends>) =>
  answerDatedList((security) => (security.stockType === 'company' ? getRecords(security) : []));

const conversions = list(getConversions);

/** What companies pay out and raise. */
export const dividendRoutes: Routes = {
  'POST company/dividends/list': list(getDividends),
  'POST company/splits/list': list(getSplits),
  'POST company/spos/list': list(getSpos),
  'POST company/ipos/list': list(getIpos),
  'POST company/allotments/list': list(getAllotments),
  'POST bond/convert-info/yearly-list': ({ body, ...request }) =>
    conversions({ ...request, body: { ...body, stockIds: body.targetConvertIds } }),
};
