import { getCapitalRecords } from '../data/company-capital';
import type { Company } from '../data/companies';
import { getRestrictedShares } from '../data/restricted-shares';
import { answerDatedList, findAskedSecurities, writeDates } from '../dated-lists';
import type { Handler, Routes } from '../http';
import { refuse } from '../http';

const answerCompany =
  (getAnswer: (company: Company) => unknown): Handler =>
  ({ body }) => {
    const [company] = findAskedSecurities(body) ?? [];
    return company?.stockType === 'company' ? getAnswer(company) : refuse(404, 'Stock not found.');
  };

/** What the tabs of a company ask for beside its statements. */
export const companyOverviewRoutes: Routes = {
  'POST company/capital-structure/list'({ body: { startDate, ...body }, ...request }) {
    const answer = answerDatedList((security) =>
      security.stockType === 'company' ? getCapitalRecords(security, startDate) : [],
    );
    return answer({ ...request, body });
  },
  'POST company/restricted-shares-lifted': answerCompany((company) => {
    const { expected, past } = getRestrictedShares(company);
    return {
      restrictedSharesEstimatedLiftedList: writeDates(expected, company.areaCode),
      restrictedSharesLiftedList: writeDates(past, company.areaCode),
    };
  }),
};
