import type { ViewRouteConfig } from '@/router/types';

const pagesLevelThree = () => import('@/pages/PagesLevelThree.vue');
const pagesLevelFour = () => import('@/pages/PagesLevelFour.vue');

export const macroRouteTree: ViewRouteConfig = {
  name: 'macro',
  component: () => import('@/pages/PagesSwiper.vue'),
  children: [
    {
      name: 'priceIndex',
      component: pagesLevelThree,
      children: [
        {
          name: 'cn',
          component: pagesLevelFour,
          children: [
            { name: 'cpi', component: () => import('./priceIndex/cn/Cpi') },
            { name: 'ppi', component: () => import('./priceIndex/cn/Ppi') },
            { name: 'pmi', component: () => import('./priceIndex/cn/Pmi') },
          ],
        },
        {
          name: 'us',
          component: pagesLevelFour,
          children: [
            { name: 'cpi', component: () => import('./priceIndex/us/Cpi') },
            { name: 'ppi', component: () => import('./priceIndex/us/Ppi') },
            { name: 'pmi', component: () => import('./priceIndex/us/Pmi') },
          ],
        },
      ],
    },
  ],
};
