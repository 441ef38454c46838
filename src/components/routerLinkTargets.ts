import type { StockSummary } from '@/api/types';
import { PageStateUtil } from '@/pages/PageStateUtil';
import type { ViewRoute } from '@/router/mobileRouteMap';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';

type Values = Record<string, unknown>;

const getView = (segments: string[], length = segments.length): ViewRoute | undefined =>
  mobileRouteMap.getViewRoute(segments.slice(0, length).join('.'));

/** The query that opens a page inside its parents: one chosen tab for each segment after the parent that has a page. */
function createTabChain(segments: string[], parentLength: number): string[] {
  const missing = segments.findIndex((_, index) => index >= parentLength && !getView(segments, index + 1));
  return segments.slice(parentLength, missing < 0 ? undefined : missing).map((segment, index) => {
    const parent = segments.slice(0, parentLength + index).join('.');
    return `${PageStateUtil.getActivePageNameQueryStringKey(parent)}=${encodeURIComponent(segment)}`;
  });
}

const appendQuery = (url: string, pairs: string[]): string =>
  pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;

/** The address of a page by its route name; nothing for a page that the phone app lacks. */
export function getRouterLinkTarget(routeName: string, params?: Values, query?: Values): string | undefined {
  const segments = routeName.split('.');
  if (!getView(segments)) return undefined;
  const dashboard = segments.indexOf('dashboard');
  if (segments[0] !== 'analytics' || dashboard < 0) {
    // A page inside a container opens by the address of the nearest one that has an address.
    let length = segments.length;
    while (length > 1 && !getView(segments, length)?.meta.underRouterControl) length--;
    const url = mobileRouteMap.getRouteUrl(segments.slice(0, length).join('.'), params, query);
    return url && appendQuery(url, createTabChain(segments, length));
  }
  return appendQuery('/analytics', [`analytics-active=${segments[1]}`, ...createTabChain(segments, dashboard + 1)]);
}

/** The address of a security's own page, opened at a page below it when one is named. */
export function getStockRouterLinkTarget(
  stock: StockSummary | undefined,
  routeName?: string,
  params?: Values,
): string | undefined {
  const url = stock && RouteUrlUtil.getStockDetailUrl(stock, { isMobile: true, ...params });
  if (!url || !routeName) return url;
  const segments = `analytics.${routeName}`.split('.');
  return appendQuery(url, createTabChain(segments, segments.indexOf('detail') + 1));
}
