import { getCapitalRecords } from '../data/company-capital';
import { answerDatedList } from '../dated-lists';
import type { Routes } from '../http';

/** What the tabs of a company ask for beside its statements. */
export const companyOverviewRoutes: Routes = {
  'POST company/capital-structure/list'({ body: { startDate, ...body }, ...request }) {
    const answer = answerDatedList((security) =>
      security.stockType === 'company' ? getCapitalRecords(security, startDate) : [],
    );
    return answer({ ...request, body });
  },
};
