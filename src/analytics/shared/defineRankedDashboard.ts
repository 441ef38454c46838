import type { MarketType } from '@/constants';
import { MARKET_AREA } from '@/constants';

import { defineDataPage } from './defineDataPage';
import RankedDashboard from './RankedDashboard.vue';
import type { RankedDashboardSettings, RankedPlace } from './RankedDashboardSettings';
import { usePageRoute } from './usePageRoute';

/** The market whose shares are bought in each direction of the stock connect. */
const MUTUAL_MARKETS: Partial<Record<string, keyof typeof MARKET_AREA>> = { ha: 'a', ah: 'h' };

export function getRankedPlace(componentName: string): RankedPlace {
  const { name, meta, title } = usePageRoute(componentName);
  const market = (meta.market as keyof typeof MARKET_AREA) ?? MUTUAL_MARKETS[meta.mutualMarketType ?? ''] ?? 'a';
  return { name, meta, label: title, market: market as MarketType, areaCode: MARKET_AREA[market] };
}

/** A page that ranks securities in one table; its place in the navigation decides what it asks for. */
export const defineRankedDashboard = (name: string, getSettings: (place: RankedPlace) => RankedDashboardSettings) =>
  defineDataPage(name, RankedDashboard, (componentName) => {
    const settings = getSettings(getRankedPlace(componentName));
    if (import.meta.env.DEV && !settings.fields.length)
      throw new Error(`${componentName} has no columns: src/metrics/ has no group of metrics for it`);
    return { settings };
  });
