import type { DateFlag } from '@/constants';
import { PRICE_METRICS_NAME } from '@/constants';

/** One trading day. */
export interface PriceRecord {
  date: Date;
  zov_fc_rights?: number | null;
  /** Shares traded. */
  tv?: number | null;
  [code: string]: unknown;
}

/** What was sold short on a day. */
export interface TradingShortSale {
  date: Date;
  shares: number;
}

/** The reported position of all short sellers. */
export interface AggregatedShortSale extends TradingShortSale {
  /** Of the H shares. */
  sharesToCapRation?: number | null;
  sharesChange?: number;
}

export type ShortSaleType = 'shares' | 'ratio';

export interface ShortSales {
  /** Newest first. */
  prices: PriceRecord[];
  /** Newest first. */
  aggregated: AggregatedShortSale[];
  aggregatedByTime: Map<number, AggregatedShortSale>;
  tradingByTime: Map<number, TradingShortSale>;
  dateFlag: DateFlag;
  type: ShortSaleType;
}

export const mapByTime = <T extends { date: Date }>(list: readonly T[]): Map<number, T> =>
  new Map(list.map((item) => [item.date.getTime(), item]));

/** A day without trade has no ratio. */
export function getTradingRatio(sale: TradingShortSale | undefined, price: PriceRecord): number | undefined {
  const volume = price[PRICE_METRICS_NAME.TRADING_VOLUME] as number | null | undefined;
  return sale && volume ? sale.shares / volume : undefined;
}
