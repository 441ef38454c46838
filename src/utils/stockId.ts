import type { AreaCode, MarketType, StockType, ValueOf } from '@/constants';
import { AREA_CODE, INDUSTRY_SOURCE, MARKET_TYPE, STOCK_PAIR_TYPE, STOCK_TYPE } from '@/constants';
import { stockIdsConfig } from '@/constants/config/sys/stock/stockIdsConfig';

type IndustrySource = ValueOf<typeof INDUSTRY_SOURCE>;

export interface StockIdParts {
  areaCode: AreaCode | undefined;
  stockType: StockType | undefined;
  tickerId: number;
  market: MarketType;
  industrySource?: IndustrySource;
  stockCode?: string;
}

const AREA_UNIT = 1e14;
const TYPE_UNIT = 1e12;
const SOURCE_UNIT = 1e10;

const AREA_CODE_INDEX: readonly [AreaCode, number][] = [
  [AREA_CODE.CN, 0],
  [AREA_CODE.US, 1],
  [AREA_CODE.HK, 10],
];

const STOCK_TYPES: readonly StockType[] = [
  STOCK_TYPE.COMPANY,
  STOCK_TYPE.INDEX,
  STOCK_TYPE.INDUSTRY,
  STOCK_TYPE.FUND,
  STOCK_TYPE.FUND_COLLECTION,
  STOCK_TYPE.INTERMEDIARY,
  STOCK_TYPE.CONVERTIBLE_BOND,
  STOCK_TYPE.FUND_MANAGER,
  STOCK_TYPE.BOND_INDEX,
];

const INDUSTRY_SOURCES: Partial<Record<AreaCode, readonly IndustrySource[]>> = {
  cn: [INDUSTRY_SOURCE.CNI, INDUSTRY_SOURCE.SW, INDUSTRY_SOURCE.SW_2021],
  hk: [INDUSTRY_SOURCE.HSI],
};

const STOCK_CODE_LENGTH: Partial<Record<AreaCode, Partial<Record<StockType, number>>>> = {
  cn: { company: 6, index: 6, bond_index: 6, fund: 6, fund_collection: 8 },
  hk: { company: 5 },
};

/** H shares whose A share is too young for its reports to stand in. */
const SEPARATE_H_SHARES = [1000000000000981, 1000000000006160, 1000000000001347];

const getSourceIndex = (source: IndustrySource | undefined): number | undefined =>
  Object.values(INDUSTRY_SOURCES)
    .map((sources) => (source ? sources.indexOf(source) : -1))
    .find((index) => index >= 0);

/** The id of a security; no number when the ticker text holds none. */
export function getStockId(
  areaCode: AreaCode,
  tickerId: number | string,
  stockType: StockType = STOCK_TYPE.COMPANY,
  { industrySource }: { industrySource?: IndustrySource } = {},
): number | undefined {
  const areaIndex = AREA_CODE_INDEX.find(([code]) => code === areaCode)?.[1];
  if (areaIndex === undefined) throw new Error(`illegal areaCode: ${areaCode}`);
  const typeIndex = STOCK_TYPES.indexOf(stockType);
  if (typeIndex < 0) throw new Error(`illegal stockType: ${stockType}`);

  const ticker = typeof tickerId === 'number' ? Math.trunc(tickerId) : Number.parseInt(tickerId, 10);
  const base = areaIndex * AREA_UNIT + typeIndex * TYPE_UNIT;
  if (stockType === STOCK_TYPE.INDUSTRY) {
    const sourceIndex = getSourceIndex(industrySource);
    if (sourceIndex === undefined) throw new Error(`unknow industrySource: ${industrySource}`);
    const sourcePart = sourceIndex * SOURCE_UNIT;
    if (ticker > (sourcePart || typeIndex * TYPE_UNIT)) {
      throw new Error(`[${areaCode}][${stockType}][${industrySource}] illegal tickerId: ${ticker}`);
    }
    return Number.isNaN(ticker) ? undefined : base + sourcePart + ticker;
  }
  if (ticker >= TYPE_UNIT) throw new Error(`[${areaCode}][${stockType}] illegal tickerId: ${ticker}`);
  return Number.isNaN(ticker) ? undefined : base + ticker;
}

function getMarket(id: number, areaCode: AreaCode | undefined): MarketType {
  if (areaCode === AREA_CODE.HK) return MARKET_TYPE.H;
  if (areaCode === AREA_CODE.US) return MARKET_TYPE.US;
  return stockIdsConfig.isB(id) ? MARKET_TYPE.B : MARKET_TYPE.A;
}

export function parseStockId(id: number): StockIdParts {
  const areaIndex = Math.floor(id / AREA_UNIT);
  const typeIndex = Math.floor((id - areaIndex * AREA_UNIT) / TYPE_UNIT);
  const areaCode = AREA_CODE_INDEX.find(([, index]) => index === areaIndex)?.[0];
  const stockType = STOCK_TYPES[typeIndex];
  const rest = id - areaIndex * AREA_UNIT - typeIndex * TYPE_UNIT;
  const sourceIndex = stockType === STOCK_TYPE.INDUSTRY ? Math.floor(rest / SOURCE_UNIT) : 0;
  const tickerId = rest - sourceIndex * SOURCE_UNIT;
  const industrySource =
    stockType === STOCK_TYPE.INDUSTRY && areaCode ? INDUSTRY_SOURCES[areaCode]?.[sourceIndex] : undefined;
  const codeLength = areaCode && stockType ? STOCK_CODE_LENGTH[areaCode]?.[stockType] : undefined;
  return {
    areaCode,
    stockType,
    tickerId,
    market: getMarket(id, areaCode),
    ...(industrySource && { industrySource }),
    ...(codeLength && { stockCode: String(tickerId).padStart(codeLength, '0') }),
  };
}

/** An H share whose A share's reports are the ones shown. */
export function isHShareWithAShare(id: number): boolean {
  if (parseStockId(id).market !== MARKET_TYPE.H || SEPARATE_H_SHARES.includes(id)) return false;
  return stockIdsConfig.getStockAId(STOCK_PAIR_TYPE.HA, id) !== undefined;
}
