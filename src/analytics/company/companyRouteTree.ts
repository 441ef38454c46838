import { STOCK_TYPE } from '@/constants';
import type { ViewRouteConfig } from '@/router/types';

import { companyDashboardRouteTree } from './dashboard/companyDashboardRouteTree';

const pagesLevelThree = () => import('@/pages/PagesLevelThree.vue');
const pagesLevelFour = () => import('@/pages/PagesLevelFour.vue');
const valuation = () => import('./fundamental/Primary.vue');

/** A company's own page with its tabs. */
const companyDetailRouteTree: ViewRouteConfig = {
  name: 'detail',
  component: () => import('@/analytics/detail/StockDetailContainer.vue'),
  props: { stockType: STOCK_TYPE.COMPANY },
  meta: { underRouterControl: true, isStandalone: true },
  children: [
    {
      name: 'fundamental',
      component: pagesLevelThree,
      children: [
        {
          name: 'valuation',
          component: pagesLevelFour,
          children: [
            { name: 'primary', component: valuation },
            { name: 'other', component: valuation },
          ],
        },
      ],
    },
    {
      name: 'shareholders',
      component: pagesLevelThree,
      children: [{ name: 'number', component: () => import('./shareholders/ShareholdersNumber.vue') }],
    },
  ],
};

export const companyRouteTree: ViewRouteConfig = {
  name: 'company',
  component: () => import('@/pages/PageOnTarget.vue'),
  props: { targetComponentName: 'dashboard' },
  children: [companyDetailRouteTree, companyDashboardRouteTree],
};
