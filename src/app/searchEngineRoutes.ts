import type { RouteRecordRaw } from 'vue-router';

import { STOCK_TYPE } from '@/constants';
import { mobileSeoRouteMap } from '@/router/mobileSeoRouteMap';
import type { JoinedRoute } from '@/router/RouteMap';
import type { ViewRouteConfig } from '@/router/types';

const searchEngineRouteTree: ViewRouteConfig = {
  name: 'company',
  children: [
    {
      name: 'detail',
      props: { stockType: STOCK_TYPE.COMPANY },
      children: [
        {
          name: 'shareholders',
          children: [{ name: 'number', component: () => import('@/analytics/company/shareholders/Number.vue') }],
        },
      ],
    },
  ],
};

/** The router's outlet shows one page at a time: only nodes with a page become routes. */
const listPages = ({ name, fullPath, component, children = [] }: JoinedRoute): RouteRecordRaw[] => [
  ...(component ? [{ name, path: fullPath, component } as RouteRecordRaw] : []),
  ...children.flatMap(listPages),
];

/** The pages that search engines find; the server supplies their data. */
export const getSearchEngineRoutes = (): RouteRecordRaw[] =>
  mobileSeoRouteMap.initViewRoutes([searchEngineRouteTree]).flatMap(listPages);
