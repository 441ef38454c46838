import type { StockSummary } from '@/api/types';
import { PageStateUtil } from '@/pages/PageStateUtil';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';

type Values = Record<string, unknown>;

/** The query that opens a page inside its parents: one chosen tab for each segment after the parent. */
function createTabChain(segments: string[], parentLength: number): string[] {
  return segments.slice(parentLength).map((segment, index) => {
    const parent = segments.slice(0, parentLength + index).join('.');
    return `${PageStateUtil.getActivePageNameQueryStringKey(parent)}=${encodeURIComponent(segment)}`;
  });
}

const appendQuery = (url: string, pairs: string[]): string =>
  pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;

/** The address of a page by its route name; nothing for a page that the phone app lacks. */
export function getRouterLinkTarget(routeName: string, params?: Values, query?: Values): string | undefined {
  const segments = routeName.split('.');
  const dashboard = segments.indexOf('dashboard');
  if (segments[0] !== 'analytics' || dashboard < 0) return mobileRouteMap.getRouteUrl(routeName, params, query);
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
