import { getShareholderNumbers } from '../data/shareholder-numbers';
import { answerDatedList } from '../dated-lists';
import type { Routes } from '../http';

export const shareholdersRoutes: Routes = {
  'POST company/shareholders-num/list': answerDatedList((security) =>
    security.stockType === 'company' ? getShareholderNumbers(security) : [],
  ),
};
