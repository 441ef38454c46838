/*
 * Joins the macro pages into one route, whose children pageTree derives from their list.
 */
import { pageTree } from '@/pages/pageTree';
import type { ViewRouteConfig } from '@/router/types';

import { macroPages } from './macroPages';

export const macroRouteTree: ViewRouteConfig = {
  name: 'macro',
  component: () => import('@/pages/PagesSwiper.vue'),
  children: pageTree(macroPages),
};
