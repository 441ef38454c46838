import { $t } from '@/i18n/translate';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import type { RouteMeta } from '@/router/types';

/** What a page knows of its place in the navigation: its parameters, its label and the name its choices are kept under. */
export function usePageRoute(componentName: string): { name: string; meta: RouteMeta; title: string } {
  const { name = componentName, meta = {} } = mobileRouteMap.getViewRoute(componentName) ?? {};
  return { name, meta, title: meta.text ? $t(meta.text) : '' };
}
