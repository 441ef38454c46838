import type { StockRecord } from '@/api/types';

import { sumTrades } from './sumTrades';

/** A change that a major holder of an A share has declared. */
export interface MajorChangeRecord {
  stock: StockRecord;
  date: Date;
  declarationDate?: Date;
  shareholderName: string;
  /** Below 0 for sold shares. */
  changeQuantity: number;
  /** Of all shares. */
  sharesChangeRatio?: number | null;
  priceFloor?: number | null;
  priceCeiling?: number | null;
  averagePrice?: number | null;
  /** What the share was traded at on that day. */
  candlestickAveragePrice?: number | null;
  quantityHeldAfterChange?: number | null;
  sharesHeldAfterChange?: number | null;
}

export interface AdjustedPrice {
  date: Date;
  sp?: number | null;
  zov_fc_rights?: number | null;
}

export const getChangePrice = ({ averagePrice, candlestickAveragePrice }: MajorChangeRecord): number | undefined =>
  averagePrice || candlestickAveragePrice || undefined;

/** The declared ratio has no sign of its own that could be relied on. */
export const getSignedRatio = ({ sharesChangeRatio, changeQuantity }: MajorChangeRecord): number | undefined =>
  sharesChangeRatio == null ? undefined : Math.abs(sharesChangeRatio) * (changeQuantity > 0 ? 1 : -1);

interface ChangeYield {
  /** The price of the change in terms of today's shares. */
  adjustedPrice: number;
  /** What it has earned or spared the holder since. */
  profitRatio: number;
}

/** The prices are newest first; nothing for a change on a day without one. */
export function getChangeYield(change: MajorChangeRecord, prices: readonly AdjustedPrice[]): ChangeYield | undefined {
  const price = getChangePrice(change);
  const current = prices[0]?.sp;
  const ofDay = prices.find(({ date }) => date.getTime() === change.date.getTime());
  if (!price || !current || !ofDay?.sp || !ofDay.zov_fc_rights) return undefined;
  const adjustedPrice = (price * ofDay.zov_fc_rights) / ofDay.sp;
  const profitRatio = current / adjustedPrice - 1;
  return { adjustedPrice, profitRatio: change.changeQuantity < 0 ? -profitRatio : profitRatio };
}

/** Changes without a price count as shares, not as money. */
export const sumMajorChanges = (rows: readonly MajorChangeRecord[]) =>
  sumTrades(
    rows.map((row) => {
      const shares = row.changeQuantity || 0;
      return { shares, amount: shares * (getChangePrice(row) ?? 0) };
    }),
  );
