import type { Component } from 'vue';

import type { StockRecord } from '@/api/types';
import type { ShareholdersTypeInfo } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';

/** What the display conditions read of the security on screen; every field may be missing. */
export type DisplayedStock = Partial<StockRecord> & {
  /** Markets of an index's constituents. */
  constituentsMarkets?: string[];
  isBlocked?: boolean;
  /** The listed company also is a Hong Kong brokerage. */
  intermediary?: unknown;
  /** The index that a calculated index follows. */
  simulate?: { name?: string; stockCode?: string };
  etfFundFlag?: boolean;
  /** The role of the signed-in user, for the back office. */
  role?: string;
};

/**
 * Whether a page is offered for a security. "invisible": reachable, but never a tab.
 * Also called without a security, and must not fail then.
 */
export type DisplayCallback = (stock?: DisplayedStock) => boolean | 'invisible';

export interface RouteMeta {
  /** Message key of the label. */
  text?: string;

  // Fixed parameters of the page at this node.
  areaCode?: string;
  chartNames?: string[];
  fundCollectionId?: number;
  fundCompanyType?: string;
  indexesTypes?: string[];
  market?: string;
  metricsName?: string;
  metricsType?: string;
  mutualMarketType?: string;
  rankMetricsName?: string;
  source?: string;
  stockPairType?: string;
  stockType?: string;
  tableName?: string;
  type?: string;
  typeInfo?: ShareholdersTypeInfo;

  /** Which of the user's lists a page shows. */
  isThumbsUp?: boolean;
  isFavorite?: boolean;
  isAllIndexesTypes?: boolean;
  resourceType?: string;
  sourceType?: string;
  allowFilters?: string[];

  notificationTypes?: readonly string[];
  /** The tab carries the unread count of the notification category `type`. */
  isNotification?: boolean;

  /** The node becomes a route of the router. */
  underRouterControl?: boolean;
  /** That route sits outside the tab layout. */
  isStandalone?: boolean;

  // The sites that hold the page; only `hasPc` counts as set when missing.
  hasPc?: boolean;
  hasPcSeo?: boolean;
  hasPcShare?: boolean;
  hasMobile?: boolean;
  hasMobileSeo?: boolean;
  hasMobileShare?: boolean;

  // Presentation of the web layout.
  dataVisibility?: string;
  defaultDisplayInNav?: boolean;
  disableNavSessionStorage?: boolean;
  hasChildMenus?: boolean;
  hasSidebar?: boolean;
  /** Search words of a page. */
  indexes?: MessageKey[];
  isBeta?: boolean;
  isNew?: boolean;
  keepQueryState?: boolean;
  pageType?: string;
  permanentDisplayInNav?: boolean;
}

/** One node of a navigation tree. */
export interface RouteConfig {
  /** Unique among its siblings; a dot stands for two segments of the route name and needs a `path`. */
  name: string;
  /** Relative to the parent; by default the name in kebab-case. */
  path?: string;
  /** Name of the child that the web layout opens first. */
  defaultRedirect?: string;
  /** Keys of the query of links to this node and below: ":fromMyFollowed&:fromScreener". */
  search?: string;
  navType?: 'tabs';
  meta?: RouteMeta;
  displayCallback?: DisplayCallback;
  /** In the order of the tabs. */
  children?: RouteConfig[];
}

/** A component, or a function that loads one when its page is first shown: `() => import('…')`. */
export type PageComponent = Component | (() => Promise<{ default: Component }>);

/** A page of the phone app, at the place of the navigation node with the same names. */
export interface ViewRouteConfig {
  name: string;
  /** Only for a page without a navigation node. */
  path?: string;
  component?: PageComponent;
  props?: Record<string, unknown>;
  meta?: RouteMeta;
  children?: ViewRouteConfig[];
}
