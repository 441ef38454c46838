import '@/ui/base.css';

import { IonApp, IonicVue } from '@ionic/vue';
import { createPinia } from 'pinia';
import { createApp, h } from 'vue';
import { createWebHashHistory } from 'vue-router';
import type { RouteRecordRaw } from 'vue-router';

import { PageOutlet } from '@/app/PageOutlet';
import PageOnTarget from '@/pages/PageOnTarget.vue';
import PagesLevelFour from '@/pages/PagesLevelFour.vue';
import PagesLevelThree from '@/pages/PagesLevelThree.vue';
import PagesSwiper from '@/pages/PagesSwiper.vue';
import { createPageRouter } from '@/router/createPageRouter';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import type { ViewRouteConfig } from '@/router/types';

import TabsPage from './TabsPage.vue';

const page = (name: string): ViewRouteConfig => ({ name, component: () => import('./TestPage.vue') });
const group = (component: object, name: string, ...children: (ViewRouteConfig | string)[]): ViewRouteConfig => ({
  name,
  component,
  children: children.map((child) => (typeof child === 'string' ? page(child) : child)),
});

const views: ViewRouteConfig = {
  ...group(
    TabsPage,
    'analytics',
    {
      ...group(
        PageOnTarget,
        'company',
        {
          ...group(
            TabsPage,
            'detail',
            group(PagesLevelThree, 'fundamental', group(PagesLevelFour, 'valuation', 'primary', 'other'), 'safety'),
            'employee',
            group(PagesLevelFour, 'content', 'discussions', 'memo'),
          ),
          props: { stockType: 'company' },
          meta: { underRouterControl: true },
        },
        group(
          PagesSwiper,
          'dashboard',
          'myCompanies',
          group(PagesLevelThree, 'mutualMarket', 'ha', 'ah', 'topTen'),
          group(PagesLevelThree, 'dividendFinancing', group(PagesLevelFour, 'dividendYieldRanking', 'a', 'h')),
          group(PagesLevelThree, 'rateOfReturnRank', 'a', 'b', 'h', 'us'),
        ),
      ),
      props: { targetComponentName: 'dashboard' },
    },
    group(PagesSwiper, 'macro', group(PagesLevelThree, 'securityMarket', 'investor', 'stampDuty')),
  ),
  meta: { underRouterControl: true },
};

const routes = mobileRouteMap
  .initViewRoutes([views])
  .filter(({ meta }) => meta.underRouterControl) as unknown as RouteRecordRaw[];
const router = createPageRouter({ history: createWebHashHistory(), routes });

Object.assign(window, { pageLog: [], router });

createApp({ render: () => h(IonApp, () => h(PageOutlet)) })
  .use(IonicVue, { mode: 'ios' })
  .use(createPinia())
  .use(router)
  .mount('#app');
