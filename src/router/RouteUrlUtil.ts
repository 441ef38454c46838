import type { StockSummary } from '@/api/types';
import type { StockType } from '@/constants';
import { UPLOAD_CONFIG } from '@/constants';

import type { FlatRoute } from './flattenRoutes';
import { mobileRouteMap } from './mobileRouteMap';
import { mobileSeoRouteMap } from './mobileSeoRouteMap';
import { pcRouteMap, pcSeoRouteMap } from './pcRouteMaps';
import type { RouteMap } from './RouteMap';

interface Site {
  isSeo?: boolean;
  /** The phone app; else the web site. */
  isMobile?: boolean;
}

type StockAddress = Pick<StockSummary, 'exchange' | 'tickerId' | 'stockCode' | 'stockType'>;

const STOCK_DETAIL_ROUTE_NAMES: Partial<Record<StockType, string>> = {
  company: 'company.detail',
  intermediary: 'company.intermediary.detail',
  convertible_bond: 'bond.detail',
  fund: 'fund.detail',
  fund_collection: 'fund.fundCollection.detail',
  fund_manager: 'fund.fundManager.detail',
  index: 'index.detail',
  industry: 'industry.detail',
  bond_index: 'index.bondIndex.detail',
};

/** Kinds of securities whose pages only the web site has. */
const WEB_ONLY_STOCK_TYPES: StockType[] = ['intermediary', 'convertible_bond', 'fund_collection', 'fund_manager'];

function getMap({ isSeo, isMobile }: Site): RouteMap {
  if (isMobile) return isSeo ? mobileSeoRouteMap : mobileRouteMap;
  return isSeo ? pcSeoRouteMap : pcRouteMap;
}

function getDetailRouteName(stockType: StockType, { isMobile }: Site): string | undefined {
  const name = STOCK_DETAIL_ROUTE_NAMES[stockType];
  if (!name || !isMobile) return name;
  return WEB_ONLY_STOCK_TYPES.includes(stockType) ? undefined : `analytics.${name}`;
}

/** Links to pages by route name or by security. A page that a site lacks has no link. */
export const RouteUrlUtil = {
  getRoute: (name: string, site: Site = {}): FlatRoute | undefined => getMap(site).getRoute(name),

  getUrl: (
    name: string,
    { query, params, ...site }: Site & { query?: Record<string, unknown>; params?: Record<string, unknown> } = {},
  ): string | undefined => getMap(site).getRouteUrl(name, params, query),

  hasPhonePage: (stockType: StockType): boolean => getDetailRouteName(stockType, { isMobile: true }) !== undefined,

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
    const name = getDetailRouteName(stockType, { isMobile });
    const params = { exchange, tickerId, stockCode, ...flags };
    return name && getMap({ isSeo, isMobile }).getRouteUrl(name, params);
  },

  getStockFollowdUsersUrl(stock: StockAddress, site: Site = {}): string | undefined {
    const name = getDetailRouteName(stock.stockType, site);
    return name && getMap(site).getRouteUrl(`${name}.followedUsers`, { ...stock });
  },

  /** Only the web site's navigation asks for them. */
  getRouteParams: (name: string, record?: Record<string, unknown>, { isSeo }: Site = {}): Record<string, unknown> =>
    (isSeo ? pcSeoRouteMap : pcRouteMap).getRouteParams(name, record),

  getCdnUrl: (key: string): string => `${UPLOAD_CONFIG.production.qiniu.CDN_HOST}/${key}`,
};
