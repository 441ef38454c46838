import { UPLOAD_CONFIG } from '@/constants';

import type { FlatRoute } from './flattenRoutes';
import { mobileRouteMap } from './mobileRouteMap';
import { mobileSeoRouteMap } from './mobileSeoRouteMap';
import { pcRouteMap, pcSeoRouteMap } from './pcRouteMaps';
import type { RouteMap } from './RouteMap';
import type { StockAddress } from './stockRoutes';
import { getStockRouteName } from './stockRoutes';

interface Site {
  isSeo?: boolean;
  /** The phone app; else the web site. */
  isMobile?: boolean;
}

function getMap({ isSeo, isMobile }: Site): RouteMap {
  if (isMobile) return isSeo ? mobileSeoRouteMap : mobileRouteMap;
  return isSeo ? pcSeoRouteMap : pcRouteMap;
}

/** Links to pages by route name or by security. A page that a site lacks has no link. */
export const RouteUrlUtil = {
  getRoute: (name: string, site: Site = {}): FlatRoute | undefined => getMap(site).getRoute(name),

  getUrl: (
    name: string,
    { query, params, ...site }: Site & { query?: Record<string, unknown>; params?: Record<string, unknown> } = {},
  ): string | undefined => getMap(site).getRouteUrl(name, params, query),

  /** The web site's page that warns before an outside link; the phone opens such links itself. */
  getRedirectUrl: (url: string, { isMobile }: Site = {}): string | undefined =>
    isMobile ? undefined : `/redirect?_=${encodeURIComponent(url)}`,

  getStockDetailUrl(
    { exchange, tickerId, stockCode, stockType }: StockAddress,
    {
      isSeo,
      isMobile,
      ...flags
    }: Site & { fromMyFollowed?: boolean; fromScreener?: boolean; fromIiConstituents?: boolean } = {},
  ): string | undefined {
    const name = getStockRouteName(stockType, isMobile);
    const params = { exchange, tickerId, stockCode, ...flags };
    return name && getMap({ isSeo, isMobile }).getRouteUrl(name, params);
  },

  getStockFollowdUsersUrl(stock: StockAddress, site: Site = {}): string | undefined {
    const name = getStockRouteName(stock.stockType, site.isMobile);
    return name && getMap(site).getRouteUrl(`${name}.followedUsers`, { ...stock });
  },

  /** Only the web site's navigation asks for them. */
  getRouteParams: (name: string, record?: Record<string, unknown>, { isSeo }: Site = {}): Record<string, unknown> =>
    (isSeo ? pcSeoRouteMap : pcRouteMap).getRouteParams(name, record),

  getCdnUrl: (key: string): string => `${UPLOAD_CONFIG.production.qiniu.CDN_HOST}/${key}`,
};
