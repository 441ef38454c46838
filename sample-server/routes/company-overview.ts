import { answerKind } from '../asked-securities';
import { getCapitalRecords } from '../data/company-capital';
import { getCompanyProfile } from '../data/company-profiles';
import type { Day } from '../data/calendar';
import type { Company } from '../data/companies';
import { getEmployeeReports } from '../data/employees';
import { getRepurchases } from '../data/repurchases';
import { getRestrictedShares } from '../data/restricted-shares';
import { getShortSales } from '../data/short-selling';
import { answerDatedList, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';

const answerCompany = (getAnswer: (company: Company) => unknown): Handler =>
  answerKind(['company'], (company) => writeDates(getAnswer(company), company.areaCode));

const answerCompanyList = <T extends { day: Day }>(getRecords: (company: Company) => T[]): Handler =>
  answerDatedList((security) => (security.stockType === 'company' ? getRecords(security) : []));

/** What the tabs of a company ask for beside its statements. */
export const companyOverviewRoutes: Routes = {
  'POST company/capital-structure/list': ({ body: { startDate, ...body }, ...request }) =>
    answerCompanyList((company) => getCapitalRecords(company, startDate))({ ...request, body }),
  'POST company/restricted-shares-lifted': answerCompany((company) => {
    const { expected, past } = getRestrictedShares(company);
    return { restrictedSharesEstimatedLiftedList: expected, restrictedSharesLiftedList: past };
  }),
  'POST company/profile': answerCompany(getCompanyProfile),
  'POST company/repurchase/list': answerCompanyList(getRepurchases),
  'POST company/short-selling/trading-list': answerCompanyList((company) => getShortSales(company).trading),
  'POST company/short-selling/aggregated-list': answerCompanyList((company) => getShortSales(company).aggregated),
  'POST company/employee/columns-data': answerCompanyList(getEmployeeReports),
};
