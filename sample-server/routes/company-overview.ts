import { answerKind } from '../asked-securities';
import { getCapitalRecords } from '../data/company-capital';
import { getCompanyProfile } from '../data/company-profiles';
import type { Company } from '../data/companies';
import { getEmployeeReports } from '../data/employees';
import { getAllotments, getConversions, getDividends, getIpos, getSplits, getSpos } from '../data/offerings';
import { getRepurchases } from '../data/repurchases';
import { getRestrictedShares } from '../data/restricted-shares';
import { getShareholderNumbers } from '../data/shareholder-numbers';
import { getShortSales } from '../data/short-selling';
import { answerDatedList, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';

const answerCompany = (getAnswer: (company: Company) => unknown): Handler =>
  answerKind(['company'], (company) => writeDates(getAnswer(company), company.areaCode));

/** What the tabs of a company ask for beside its statements. */
export const companyOverviewRoutes: Routes = {
  'POST company/capital-structure/list': ({ body: { startDate, ...body }, ...request }) =>
    answerDatedList('company', (company) => getCapitalRecords(company, startDate))({ ...request, body }),
  'POST company/restricted-shares-lifted': answerCompany((company) => {
    const { expected, past } = getRestrictedShares(company);
    return { restrictedSharesEstimatedLiftedList: expected, restrictedSharesLiftedList: past };
  }),
  'POST company/profile': answerCompany(getCompanyProfile),
  'POST company/repurchase/list': answerDatedList('company', getRepurchases),
  'POST company/short-selling/trading-list': answerDatedList('company', (company) => getShortSales(company).trading),
  'POST company/short-selling/aggregated-list': answerDatedList(
    'company',
    (company) => getShortSales(company).aggregated,
  ),
  'POST company/shareholders-num/list': answerDatedList('company', getShareholderNumbers),
  'POST company/dividends/list': answerDatedList('company', getDividends),
  'POST company/splits/list': answerDatedList('company', getSplits),
  'POST company/spos/list': answerDatedList('company', getSpos),
  'POST company/ipos/list': answerDatedList('company', getIpos),
  'POST company/allotments/list': answerDatedList('company', getAllotments),
  'POST bond/convert-info/yearly-list': ({ body, ...request }) =>
    answerDatedList('company', getConversions)({ ...request, body: { ...body, stockIds: body.targetConvertIds } }),
  'POST company/employee/columns-data': answerDatedList('company', getEmployeeReports),
};
