/*
 * Turns market keys into leaf routes with no children or path; the spread comes last, so a passed
 * meta can replace text or market.
 */
import type { RouteConfig, RouteMeta } from '../types';

/**
 * The keys double as the list of markets that createMarketTabs accepts, so a new market needs its
 * label here first.
 */
const LABELS = { a: 'A stock', b: 'B stock', h: 'H stock', us: 'US stock', all: 'all' };

/** One tab for each share market. */
export const createMarketTabs = (markets: (keyof typeof LABELS)[], meta?: RouteMeta): RouteConfig[] =>
  markets.map((market) => ({ name: market, meta: { text: LABELS[market], market, ...meta } }));
