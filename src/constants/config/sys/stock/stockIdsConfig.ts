/*
 * Classifies stocks by numeric id range and finds the listings that belong to the same company.
 * The range tests build on one another: board tests compare with BOUNDS, exchange tests combine
 * boards, and isA combines exchanges. The pair lookups search lists of two ids, where the A share
 * stands first in the BA and HA lists. All of it works on constant data without state, so the
 * methods can be called in any order.
 */
import type { ValueOf } from '../../../types';
import type { BOURSE_TYPE } from '../../../core';
import { AREA_CODE, BOURSE_TYPE as BOURSE, MARKET_TYPE, MULTI_MARKET_TYPE, STOCK_PAIR_TYPE } from '../../../core';

import type { StockPair } from './stockPairs';
import { BA_PAIRS, CI_PAIRS, HA_PAIRS } from './stockPairs';

type PairType = ValueOf<typeof STOCK_PAIR_TYPE>;
/**
 * BOURSE_TYPE is imported twice: as a type for this line, and under the name BOURSE for the values
 * returned below.
 */
type BourseType = ValueOf<typeof BOURSE_TYPE>;

interface Range {
  start: number;
  end: number;
}

/** Both ends of a range belong to it. Mainland bounds are ids, those of Hong Kong ticker ids. */
const BOUNDS = {
  _startSzBId: 200001,
  _endSzBId: 202000,
  _startShBId: 900901,
  _endShBId: 900957,
  _startSzMbId: 1,
  _endSzMbId: 299999,
  _startSzGemId: 300000,
  _endSzGemId: 399999,
  _startShMbId: 600000,
  _endShMbId: 688000,
  _startShGemId: 688001,
  _endShGemId: 689999,
  _startHkZbTickerId: 1,
  _endHkZbTickerId: 7999,
  _startHkGemTickerId: 8000,
  _endHkGemTickerId: 9999,
} as const;

/**
 * Beijing ids come in separate blocks, so they need a list where the other boards manage with one
 * start and one end.
 */
const BJ_RANGES = [
  [430000, 439999],
  [830000, 839999],
  [870000, 879999],
  [880000, 889999],
  [920000, 929999],
] as const;

/**
 * Record demands an entry for every pair type, so adding one to STOCK_PAIR_TYPE fails to compile
 * until its list is supplied.
 */
const STOCK_PAIRS: Record<PairType, readonly StockPair[]> = {
  [STOCK_PAIR_TYPE.BA]: BA_PAIRS,
  [STOCK_PAIR_TYPE.HA]: HA_PAIRS,
  [STOCK_PAIR_TYPE.CI]: CI_PAIRS,
};

/**
 * Keyed by the market of the second id. A is absent because an A share can occur in both lists;
 * getPairedMarketsStockIds handles it separately.
 */
const MARKET_TYPE_2_STOCK_PAIRS: Partial<Record<string, readonly StockPair[]>> = {
  [MARKET_TYPE.B]: BA_PAIRS,
  [MARKET_TYPE.H]: HA_PAIRS,
};

const isBetween = (id: number, start: number, end: number): boolean => id >= start && id <= end;

interface ListedStock {
  market: string;
  _id: number;
}

/** Which stock ids belong to one company, and which id ranges make up each exchange board. */
export const stockIdsConfig = {
  ...BOUNDS,
  MARKET_TYPE_2_STOCK_PAIRS,

  // This range lies inside that of the Shenzhen main board: id 200011 passes isSzB and also
  // isSzMainboard, and through it isSzA and isA.
  isSzB: (id: number): boolean => isBetween(id, BOUNDS._startSzBId, BOUNDS._endSzBId),
  isShB: (id: number): boolean => isBetween(id, BOUNDS._startShBId, BOUNDS._endShBId),
  // Refers to stockIdsConfig by name because an arrow function has no "this" of its own; the
  // methods therefore keep working when passed around detached.
  isB: (id: number): boolean => stockIdsConfig.isSzB(id) || stockIdsConfig.isShB(id),
  isSzMainboard: (id: number): boolean => isBetween(id, BOUNDS._startSzMbId, BOUNDS._endSzMbId),
  isSzGem: (id: number): boolean => isBetween(id, BOUNDS._startSzGemId, BOUNDS._endSzGemId),
  // The boundary is exact: 688000 is still main board, 688001 is the first id of isShGem.
  isShMainboard: (id: number): boolean => isBetween(id, BOUNDS._startShMbId, BOUNDS._endShMbId),
  isShGem: (id: number): boolean => isBetween(id, BOUNDS._startShGemId, BOUNDS._endShGemId),
  isSzA: (id: number): boolean => stockIdsConfig.isSzMainboard(id) || stockIdsConfig.isSzGem(id),
  isShA: (id: number): boolean => stockIdsConfig.isShMainboard(id) || stockIdsConfig.isShGem(id),
  isBj: (id: number): boolean => BJ_RANGES.some(([start, end]) => isBetween(id, start, end)),
  isA: (id: number): boolean => stockIdsConfig.isSzA(id) || stockIdsConfig.isShA(id) || stockIdsConfig.isBj(id),

  // Builds a new object per call, and both start and end are part of the range, so a query needs
  // inclusive comparisons.
  getSzMainboardIdRange: (): Range => ({ start: BOUNDS._startSzMbId, end: BOUNDS._endSzMbId }),
  getSzGemIdRange: (): Range => ({ start: BOUNDS._startSzGemId, end: BOUNDS._endSzGemId }),
  getShMainboardIdRange: (): Range => ({ start: BOUNDS._startShMbId, end: BOUNDS._endShMbId }),
  getShGemIdRange: (): Range => ({ start: BOUNDS._startShGemId, end: BOUNDS._endShGemId }),

  // Copies each pair, so a caller may change the result without altering the shared lists.
  getStockPairs: (pairType: PairType): [number, number][] => STOCK_PAIRS[pairType].map(([a, b]) => [a, b]),

  // Matches on the second id and returns the first, or undefined if no pair holds it. getStockBId
  // goes the other way. With several matches the earliest in the list wins.
  getStockAId: (pairType: PairType, secondId: number): number | undefined =>
    STOCK_PAIRS[pairType].find(([, second]) => second === secondId)?.[0],

  getStockBId: (pairType: PairType, firstId: number): number | undefined =>
    STOCK_PAIRS[pairType].find(([first]) => first === firstId)?.[1],

  // Returns the whole pair, whichever side the stock is on. A type other than A_AND_H is treated
  // as A and B.
  getMultiMarketListStockPairs(
    type: ValueOf<typeof MULTI_MARKET_TYPE>,
    { market, _id }: ListedStock,
  ): StockPair | undefined {
    const [pairs, otherMarket] =
      type === MULTI_MARKET_TYPE.A_AND_H ? [HA_PAIRS, MARKET_TYPE.H] : [BA_PAIRS, MARKET_TYPE.B];
    // The index doubles as the position within a pair. For A_AND_H, market h gives 1, so the
    // second ids are compared; market b gives -1 and the result is undefined. The cast only
    // satisfies the parameter type of indexOf.
    const position = [MARKET_TYPE.A, otherMarket].indexOf(market as typeof MARKET_TYPE.A);
    return position < 0 ? undefined : pairs.find((pair) => pair[position] === _id);
  },

  // An A share can yield two ids, the B one before the H one. A share of another market yields at
  // most its A id, and an unpaired stock an empty array.
  getPairedMarketsStockIds({ market, _id }: ListedStock): number[] {
    if (market === MARKET_TYPE.A) {
      return [...BA_PAIRS, ...HA_PAIRS].filter(([first]) => first === _id).map(([, second]) => second);
    }
    const pair = MARKET_TYPE_2_STOCK_PAIRS[market]?.find(([, second]) => second === _id);
    return pair ? [pair[0]] : [];
  },

  // Returns the ids on the side of the given market, not their counterparts. Every market except A
  // selects the second id.
  getPairedStockIdsByMarket: (pairType: PairType, market: string): number[] =>
    STOCK_PAIRS[pairType].map((pair) => pair[market === MARKET_TYPE.A ? 0 : 1]),

  // Mainland stocks are judged by _id, Hong Kong ones by tickerId. An area other than these two
  // gives UNKNOWN, whereas a number outside all ranges of a known area gives undefined, so callers
  // must handle both. The mainland ranges tested here do not overlap, so their order does not
  // affect the result.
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
    if (isBetween(tickerId, BOUNDS._startHkZbTickerId, BOUNDS._endHkZbTickerId)) return BOURSE.HK_MAIN_BOARD;
    // Ticker 7999 is main board, 8000 is GEM, and 10000 falls through to undefined.
    return isBetween(tickerId, BOUNDS._startHkGemTickerId, BOUNDS._endHkGemTickerId) ? BOURSE.HK_GEM : undefined;
  },
};
