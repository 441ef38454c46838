import { sumBy } from 'es-toolkit';

import { FUND_COLLECTION_ID as ID, FUND_SECOND_LEVEL as LEVEL } from '@/constants';

import type { Day } from './calendar';
import { existsOn, getShareParts } from './fund-positions';
import type { Fund } from './funds';
import { funds } from './funds';
import { findRow, getPriceTable } from './price-series';
import type { TradingDays } from './PriceTable';
import { readValue } from './PriceTable';

/** Which funds the market counts together. */
const COLLECTIONS: Partial<Record<number, [levels: Fund['secondLevel'][], flag?: Fund['flags'][number]]>> = {
  [ID.STOCK]: [[LEVEL.COMPANY]],
  [ID.STOCK_INDEX]: [[LEVEL.COMPANY], 'indexFundFlag'],
  [ID.STOCK_ACTIVE]: [[LEVEL.COMPANY], 'activeFundFlag'],
  [ID.HYBRID]: [[LEVEL.HYBRID]],
  [ID.BOND]: [[LEVEL.BOND]],
  [ID.QDII]: [[LEVEL.QDII]],
  [ID.FOF]: [[LEVEL.FOF]],
  [ID.COMMODITY]: [[LEVEL.COMMODITY]],
  [ID.STOCK_AND_HYBRID]: [[LEVEL.COMPANY, LEVEL.HYBRID]],
};

export function getCollectionMembers(collectionId: number): Fund[] {
  const [levels = [], flag] = COLLECTIONS[collectionId] ?? [];
  return funds.filter(({ secondLevel, flags }) => levels.includes(secondLevel) && (!flag || flags.includes(flag)));
}

/** What a fund was worth on its first day. */
export const getRaisedAmount = (fund: Fund): number => readValue(getPriceTable(fund), 'as', 0) ?? 0;

/** What came into exchange-traded funds on each of the mainland's trading days. */
export function sumInflows(members: Fund[], { length, getDay, findIndex }: TradingDays): Float64Array {
  const sums = new Float64Array(length);
  for (const table of members.map(getPriceTable)) {
    const end = table.findIndex(getDay(length - 1));
    for (let index = table.findIndex(getDay(0) - 1) + 1; index <= end; index++) {
      sums[findIndex(table.getDay(index))]! += table.columns['et_snif']?.(index) ?? 0;
    }
  }
  return sums;
}

/** What the funds of a collection were worth and held at the end of a quarter; feeders hold funds that count already. */
export function getHoldings(members: Fund[], day: Day) {
  const counted = members
    .filter((fund) => !fund.flags.includes('feederFundFlag') && existsOn(fund, day))
    .map((fund) => ({ scale: findRow(fund, day, ['as'])?.['as'] ?? 0, parts: getShareParts(fund, day) }));
  return {
    assetScale: sumBy(counted, ({ scale }) => scale),
    marketShareholdingsMarketCapMap: {
      a: Math.round(sumBy(counted, ({ scale, parts }) => scale * parts.a)),
      h: Math.round(sumBy(counted, ({ scale, parts }) => scale * parts.h)),
    },
  };
}
