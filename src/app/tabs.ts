import type { IconDefinition } from '@fortawesome/fontawesome-svg-core';
import { faChartLine, faComments, faStar, faUser } from '@fortawesome/free-solid-svg-icons';

import { I18nMarker } from '@/i18n/translate';
import { mobileRouteMap } from '@/router/mobileRouteMap';

export interface Tab {
  name: string;
  routeName: string;
  label: string;
  icon: IconDefinition;
  href: string;
}

const TABS: Omit<Tab, 'href'>[] = [
  { name: 'my-followed', routeName: 'profile.center.myFollowed', label: I18nMarker('my followed'), icon: faStar },
  {
    name: 'my-user-groups',
    routeName: 'profile.center.myUserGroups',
    label: I18nMarker('my user groups'),
    icon: faComments,
  },
  { name: 'analytics', routeName: 'analytics', label: I18nMarker('trends'), icon: faChartLine },
  { name: 'user', routeName: 'user', label: I18nMarker('home'), icon: faUser },
];

/** The tabs whose page this build holds, with their addresses. */
export function getTabs(): Tab[] {
  return TABS.filter(({ routeName }) => mobileRouteMap.getViewRoute(routeName)).map((tab) => ({
    ...tab,
    href: mobileRouteMap.getRouteUrl(tab.routeName) ?? '/',
  }));
}
