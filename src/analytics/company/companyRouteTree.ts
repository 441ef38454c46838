import { STOCK_TYPE } from '@/constants';
import type { ViewRouteConfig } from '@/router/types';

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
  ],
};

export const companyRouteTree: ViewRouteConfig = {
  name: 'company',
  component: () => import('@/pages/PageOnTarget.vue'),
  props: { targetComponentName: 'dashboard' },
  children: [companyDetailRouteTree],
};
