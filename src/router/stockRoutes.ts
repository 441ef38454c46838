import type { StockSummary } from '@/api/types';
import type { StockType } from '@/constants';

import { mobileRouteMap } from './mobileRouteMap';

export type StockAddress = Pick<StockSummary, 'exchange' | 'tickerId' | 'stockCode' | 'stockType'>;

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

/** The page of a kind of securities, on the phone or on the web site. */
export function getStockRouteName(stockType: StockType, isMobile?: boolean): string | undefined {
  const name = STOCK_DETAIL_ROUTE_NAMES[stockType];
  if (!name || !isMobile) return name;
  return WEB_ONLY_STOCK_TYPES.includes(stockType) ? undefined : `analytics.${name}`;
}

export const hasPhonePage = (stockType: StockType): boolean => getStockRouteName(stockType, true) !== undefined;

export function getPhoneStockUrl(
  { exchange, tickerId, stockCode, stockType }: StockAddress,
  flags?: Record<string, unknown>,
): string | undefined {
  const name = getStockRouteName(stockType, true);
  return name && mobileRouteMap.getRouteUrl(name, { exchange, tickerId, stockCode, ...flags });
}
