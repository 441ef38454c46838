import type { StockSummary } from '@/api/types';
import { getPhoneStockUrl } from '@/router/stockRoutes';

import { openBelow } from './routerLinkTargets';

/** The address of a security's own page, opened at a page below it when one is named. */
export function getStockRouterLinkTarget(
  stock: StockSummary | undefined,
  routeName?: string,
  params?: Record<string, unknown>,
): string | undefined {
  const url = stock && getPhoneStockUrl(stock, params);
  if (!url || !routeName) return url;
  const segments = `analytics.${routeName}`.split('.');
  return openBelow(url, segments, segments.indexOf('detail') + 1);
}
