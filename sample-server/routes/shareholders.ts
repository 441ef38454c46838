import { cutRange, toWireDate } from '../data/calendar';
import { findCompany } from '../data/companies';
import { getShareholderNumbers } from '../data/shareholder-numbers';
import type { Routes } from '../http';
import { refuse } from '../http';

export const shareholdersRoutes: Routes = {
  'POST company/shareholders-num/list': ({ body }) => {
    const company = findCompany(body.stockIds?.[0]);
    if (!company) return refuse(404, 'Stock not found.');
    const { areaCode } = company;
    return cutRange(getShareholderNumbers(company), body, areaCode).map(({ day, total }) => ({
      date: toWireDate(day, areaCode),
      total,
    }));
  },
};
