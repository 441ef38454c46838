import type { ValueOf } from '../../../types';
import type { BOURSE_TYPE } from '../../../core';
import { AREA_CODE, BOURSE_TYPE as BOURSE, MARKET_TYPE, MULTI_MARKET_TYPE, STOCK_PAIR_TYPE } from '../../../core';

import type { StockPair } from './stockPairs';
import { BA_PAIRS, CI_PAIRS, HA_PAIRS } from './stockPairs';

type PairType = ValueOf<typeof STOCK_PAIR_TYPE>;
type BourseType = ValueOf<typeof BOURSE_TYPE>;

interface Range {
  start: number;
  end: number;
}

const RANGES = {
  szB: { start: 200001, end: 202000 },
  shB: { start: 900901, end: 900957 },
  szMainboard: { start: 1, end: 299999 },
  szGem: { start: 300000, end: 399999 },
  shMainboard: { start: 600000, end: 688000 },
  shGem: { start: 688001, end: 689999 },
  hkMainboard: { start: 1, end: 7999 },
  hkGem: { start: 8000, end: 9999 },
} as const;

const BJ_RANGES: readonly Range[] = [
  { start: 430000, end: 439999 },
  { start: 830000, end: 839999 },
  { start: 870000, end: 879999 },
  { start: 880000, end: 889999 },
  { start: 920000, end: 929999 },
];

const STOCK_PAIRS: Record<PairType, readonly StockPair[]> = {
  [STOCK_PAIR_TYPE.BA]: BA_PAIRS,
  [STOCK_PAIR_TYPE.HA]: HA_PAIRS,
  [STOCK_PAIR_TYPE.CI]: CI_PAIRS,
};

const MARKET_TYPE_2_STOCK_PAIRS: Partial<Record<string, readonly StockPair[]>> = {
  [MARKET_TYPE.B]: BA_PAIRS,
  [MARKET_TYPE.H]: HA_PAIRS,
};

const isIn = (id: number, { start, end }: Range): boolean => id >= start && id <= end;

interface ListedStock {
  market: string;
  _id: number;
}

/** Which stock ids belong to one company, and which id ranges make up each exchange board. */
export const stockIdsConfig = {
  MARKET_TYPE_2_STOCK_PAIRS,

  isSzB: (id: number): boolean => isIn(id, RANGES.szB),
  isShB: (id: number): boolean => isIn(id, RANGES.shB),
  isB: (id: number): boolean => stockIdsConfig.isSzB(id) || stockIdsConfig.isShB(id),
  isSzMainboard: (id: number): boolean => isIn(id, RANGES.szMainboard),
  isSzGem: (id: number): boolean => isIn(id, RANGES.szGem),
  isShMainboard: (id: number): boolean => isIn(id, RANGES.shMainboard),
  isShGem: (id: number): boolean => isIn(id, RANGES.shGem),
  isSzA: (id: number): boolean => stockIdsConfig.isSzMainboard(id) || stockIdsConfig.isSzGem(id),
  isShA: (id: number): boolean => stockIdsConfig.isShMainboard(id) || stockIdsConfig.isShGem(id),
  isBj: (id: number): boolean => BJ_RANGES.some((range) => isIn(id, range)),
  isA: (id: number): boolean => stockIdsConfig.isSzA(id) || stockIdsConfig.isShA(id) || stockIdsConfig.isBj(id),

  getSzMainboardIdRange: (): Range => ({ ...RANGES.szMainboard }),
  getSzGemIdRange: (): Range => ({ ...RANGES.szGem }),
  getShMainboardIdRange: (): Range => ({ ...RANGES.shMainboard }),
  getShGemIdRange: (): Range => ({ ...RANGES.shGem }),

  getStockPairs: (pairType: PairType): [number, number][] => STOCK_PAIRS[pairType].map(([a, b]) => [a, b]),

  getStockAId: (pairType: PairType, secondId: number): number | undefined =>
    STOCK_PAIRS[pairType].find(([, second]) => second === secondId)?.[0],

  getStockBId: (pairType: PairType, firstId: number): number | undefined =>
    STOCK_PAIRS[pairType].find(([first]) => first === firstId)?.[1],

  getMultiMarketListStockPairs(
    type: ValueOf<typeof MULTI_MARKET_TYPE>,
    { market, _id }: ListedStock,
  ): StockPair | undefined {
    const [pairs, otherMarket] =
      type === MULTI_MARKET_TYPE.A_AND_H ? [HA_PAIRS, MARKET_TYPE.H] : [BA_PAIRS, MARKET_TYPE.B];
    const position = [MARKET_TYPE.A, otherMarket].indexOf(market as typeof MARKET_TYPE.A);
    return position < 0 ? undefined : pairs.find((pair) => pair[position] === _id);
  },

  getPairedMarketsStockIds({ market, _id }: ListedStock): number[] {
    if (market === MARKET_TYPE.A) {
      return [...BA_PAIRS, ...HA_PAIRS].filter(([first]) => first === _id).map(([, second]) => second);
    }
    const pair = MARKET_TYPE_2_STOCK_PAIRS[market]?.find(([, second]) => second === _id);
    return pair ? [pair[0]] : [];
  },

  getPairedStockIdsByMarket: (pairType: PairType, market: string): number[] =>
    STOCK_PAIRS[pairType].map((pair) => pair[market === MARKET_TYPE.A ? 0 : 1]),

  getStockBourseTypeByStock(stock: { areaCode: string; _id: number; tickerId: number }): BourseType | undefined {
    const { areaCode, _id, tickerId } = stock;
    if (areaCode === AREA_CODE.CN) {
      if (stockIdsConfig.isShMainboard(_id)) return BOURSE.SH_MAIN_BOARD;
      if (stockIdsConfig.isShGem(_id)) return BOURSE.SH_GEM;
      if (stockIdsConfig.isSzMainboard(_id)) return BOURSE.SZ_MAIN_BOARD;
      if (stockIdsConfig.isSzGem(_id)) return BOURSE.SZ_GEM;
      return stockIdsConfig.isBj(_id) ? BOURSE.BJ : undefined;
    }
    if (areaCode !== AREA_CODE.HK) return BOURSE.UNKNOWN;
    if (isIn(tickerId, RANGES.hkMainboard)) return BOURSE.HK_MAIN_BOARD;
    return isIn(tickerId, RANGES.hkGem) ? BOURSE.HK_GEM : undefined;
  },
};
