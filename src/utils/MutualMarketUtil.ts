import type { AreaCode, ValueOf } from '@/constants';
import { AREA_MUTUAL_MARKET_TYPES } from '@/constants';

type MutualMarketType = ValueOf<typeof AREA_MUTUAL_MARKET_TYPES>[number];

interface ConnectedStock {
  areaCode?: AreaCode;
  mutualMarkets?: readonly string[];
}

export class MutualMarketUtil {
  /** The direction of the cross-border connect that a security is part of. */
  static getMutualMarket({ areaCode, mutualMarkets = [] }: ConnectedStock): MutualMarketType | undefined {
    const [type] = areaCode ? AREA_MUTUAL_MARKET_TYPES[areaCode] : [];
    return type && mutualMarkets.includes(type) ? type : undefined;
  }
}
