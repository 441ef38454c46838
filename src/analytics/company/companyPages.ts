import type { PageList } from '@/pages/pageTree';

const valuation = () => import('./fundamental/Primary.vue');

/** The tabs of a company; the navigation tree gives order, names and conditions. */
export const companyPages: PageList = {
  'fundamental.valuation.primary': valuation,
  'fundamental.valuation.other': valuation,
  'shareholders.number': () => import('./shareholders/ShareholdersNumber.vue'),
};
