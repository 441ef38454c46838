import type { AreaCode, ExchangeType, StockType, ValueOf } from '@/constants';
import { AREA_MUTUAL_MARKET_TYPES } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

type MutualMarketType = ValueOf<typeof AREA_MUTUAL_MARKET_TYPES>[number];

interface ConnectedStock {
  areaCode?: AreaCode;
  stockType?: StockType;
  exchange?: ExchangeType;
  mutualMarkets?: readonly string[] | null;
}

export class MutualMarketUtil {
  /** The direction of the cross-border connect that a security is part of. */
  static getMutualMarket({ areaCode, mutualMarkets }: ConnectedStock): MutualMarketType | undefined {
    const [type] = areaCode ? AREA_MUTUAL_MARKET_TYPES[areaCode] : [];
    return type && mutualMarkets?.includes(type) ? type : undefined;
  }

  /** Message key of the direction's name; companies are told apart by their exchange. */
  static getMutualMarketText({ areaCode, stockType, exchange }: ConnectedStock): string | undefined {
    if (areaCode === 'hk') return I18nMarker('Southbound SZ&SH');
    if (areaCode !== 'cn') return undefined;
    if (stockType === 'index' || stockType === 'industry') return I18nMarker('Northbound');
    if (exchange === 'sh') return I18nMarker('Northbound SH');
    return exchange === 'sz' ? I18nMarker('Northbound SZ') : I18nMarker('mutual market');
  }
}
