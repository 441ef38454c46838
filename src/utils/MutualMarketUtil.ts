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

interface TradingDay {
  change: number;
  volume: number;
  amount: number;
  close: number;
  accumulateChange?: number;
  currentDayChange?: number;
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

  /** Message key of what the direction's investors hold of the security. */
  static getMutualMarketTitle({ areaCode, stockType, exchange }: ConnectedStock): string | undefined {
    if (areaCode === 'hk') return I18nMarker('Southbound shareholdings');
    const isListed = stockType === 'index' || exchange === 'sh' || exchange === 'sz';
    return areaCode === 'cn' && isListed ? I18nMarker('Northbound shareholdings') : undefined;
  }

  /** Adds to each day how the price moved on the days before it, and where it closed against its average. */
  static mergeAccumulateAndCurrentDayChange(days: readonly TradingDay[]): void {
    let accumulateChange = 0;
    for (const day of days) {
      const { change, volume, amount, close } = day;
      day.accumulateChange = accumulateChange;
      day.currentDayChange = amount && volume ? close / (amount / volume) - 1 : 0;
      accumulateChange = (accumulateChange + 1) * (1 + change) - 1;
    }
  }
}
