import { groupBy, sumBy } from 'es-toolkit';

import type { StockSummary } from '@/api/types';
import type { AreaCode } from '@/constants';
import { SortedListUtil } from '@/utils/SortedListUtil';

/** A share among the ten most traded through one connect on a day. */
export interface TopTenRecord {
  stockId: number;
  date: Date;
  areaCode: AreaCode;
  currency: string;
  mutualMarketType: 'ha' | 'ah';
  stock: Partial<StockSummary> & Pick<StockSummary, 'name' | 'stockCode' | 'exchange'>;
  candlestick?: { close?: number; change?: number; amount?: number };
  totalTurnover?: number | null;
  buyTurnover?: number | null;
  sellTurnover?: number | null;
}

/** A connect goes by the mainland's exchange. */
export type Connect = 'sh' | 'sz';

/** The lists of a direction. */
export type TopTenLists = Partial<Record<Connect, TopTenRecord[]>>;

type Sources = Partial<Record<Connect, TopTenRecord>>;

/** A share with what was traded through all connects, and its record of each. */
export interface MergedTopTen
  extends Pick<TopTenRecord, 'date' | 'areaCode' | 'currency' | 'stock' | 'candlestick' | 'mutualMarketType'>, Sources {
  stockId: number;
  totalAmount?: number;
  totalBuyAmount?: number;
  totalSellAmount?: number;
  totalNetBuyAmount?: number;
  proportionOfTransactions?: number;
}

export const getNetBuy = ({ buyTurnover, sellTurnover }: TopTenRecord): number | undefined =>
  buyTurnover == null || sellTurnover == null ? undefined : buyTurnover - sellTurnover;

/** Missing values don't count; without any there is no sum. */
function addUp<T>(items: readonly T[], getValue: (item: T) => number | null | undefined): number | undefined {
  const values = items.flatMap((item) => getValue(item) ?? []);
  return values.length ? sumBy(values, (value) => value) : undefined;
}

function merge(stockId: number, sources: Sources): MergedTopTen {
  const records = Object.values(sources);
  const [{ date, areaCode, currency, stock, candlestick, mutualMarketType }] = records as [TopTenRecord];
  const totalBuyAmount = addUp(records, ({ buyTurnover }) => buyTurnover);
  const totalSellAmount = addUp(records, ({ sellTurnover }) => sellTurnover);
  return {
    stockId,
    ...sources,
    ...{ date, areaCode, currency, stock, candlestick, mutualMarketType },
    totalAmount: addUp(records, ({ totalTurnover }) => totalTurnover),
    totalBuyAmount,
    totalSellAmount,
    totalNetBuyAmount: addUp(records, getNetBuy),
    ...(candlestick?.amount && {
      proportionOfTransactions: (Number(totalBuyAmount) - Number(totalSellAmount)) / candlestick.amount,
    }),
  };
}

/** One record for each share of a direction, the most traded first. */
export function aggregateTopTenByStock(lists: TopTenLists | undefined): MergedTopTen[] {
  const records = Object.entries(lists ?? {}).flatMap(([exchange, list]) =>
    (list ?? []).map((record) => ({ exchange, record })),
  );
  const merged = Object.values(groupBy(records, ({ record }) => `id ${record.stockId}`)).map((entries) => {
    const sources = Object.fromEntries(entries.map(({ exchange, record }) => [exchange, record]));
    return merge(entries[0]?.record.stockId ?? 0, sources);
  });
  return SortedListUtil.sort(merged, { iteratees: ['totalAmount'], orders: ['desc'] });
}
