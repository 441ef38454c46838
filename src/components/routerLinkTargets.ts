import { PageStateUtil } from '@/pages/PageStateUtil';
import type { ViewRoute } from '@/router/mobileRouteMap';
import { mobileRouteMap } from '@/router/mobileRouteMap';

type Values = Record<string, unknown>;

const getView = (segments: string[], length = segments.length): ViewRoute | undefined =>
  mobileRouteMap.getViewRoute(segments.slice(0, length).join('.'));

/** Opens a page at one below it: the address names a tab for each segment after the parent that has a page. */
export function openBelow(url: string, segments: string[], parentLength: number): string {
  const missing = segments.findIndex((_, index) => index >= parentLength && !getView(segments, index + 1));
  const tabs = segments.slice(parentLength, missing < 0 ? undefined : missing).map((segment, index) => {
    const parent = segments.slice(0, parentLength + index).join('.');
    return `${PageStateUtil.getActivePageNameQueryStringKey(parent)}=${encodeURIComponent(segment)}`;
  });
  return tabs.length ? `${url}${url.includes('?') ? '&' : '?'}${tabs.join('&')}` : url;
}

/** The address of a page by its route name; nothing for a page that the phone app lacks. */
export function getRouterLinkTarget(routeName: string, params?: Values, query?: Values): string | undefined {
  const segments = routeName.split('.');
  if (!getView(segments)) return undefined;
  const dashboard = segments.indexOf('dashboard');
  if (segments[0] !== 'analytics' || dashboard < 0) {
    // A page inside a container opens by the address of the nearest one that has an address.
    let length = segments.length;
    while (length && !getView(segments, length)?.meta.underRouterControl) length--;
    if (!length) return undefined;
    const url = mobileRouteMap.getRouteUrl(segments.slice(0, length).join('.'), params, query);
    return url && openBelow(url, segments, length);
  }
  return openBelow(`/analytics?analytics-active=${segments[1]}`, segments, dashboard + 1);
}
