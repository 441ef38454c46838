import { IonPage } from '@ionic/vue';
import type { RouteRecordRaw } from 'vue-router';

import { STOCK_TYPE } from '@/constants';
import { isSeoPage, isSharePage } from '@/platform/hostPage';
import { mobileSeoRouteMap } from '@/router/mobileSeoRouteMap';
import { mobileShareRouteMap } from '@/router/mobileShareRouteMap';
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

const sharedPost: ViewRouteConfig = {
  name: 'user_post',
  component: () => import('@/community/share/ShareUserPost.vue'),
};

/** The server writes how to get the app around an empty page. */
const appInstruction: ViewRouteConfig = { name: 'app-instruction', component: IonPage };

/** The router's outlet shows one page at a time: only nodes with a page become routes. */
const listPages = ({ name, fullPath, component, children = [] }: JoinedRoute): RouteRecordRaw[] => [
  ...(component ? [{ name, path: fullPath, component } as RouteRecordRaw] : []),
  ...children.flatMap(listPages),
];

/** Pages that the server renders around the app, with their data: for search engines, and for a shared post. */
export function getHostPageRoutes(): RouteRecordRaw[] {
  if (isSeoPage()) return mobileSeoRouteMap.initViewRoutes([searchEngineRouteTree]).flatMap(listPages);
  if (isSharePage()) return mobileShareRouteMap.initViewRoutes([sharedPost, appInstruction]).flatMap(listPages);
  return [];
}
