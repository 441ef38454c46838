import type { StockRecord } from '@/api/types';
import type { StockType } from '@/constants';

/** Securities for the gallery; the first company is the one that the sample server knows best. */
const COMPANY_NAMES = ['华岭重工', '东川药业', '云杉证券', '星野保险', '江右能源', '南屿科技', '鹿鸣生物', '青禾数据'];

const CN = { areaCode: 'cn', market: 'a', currency: 'CNY', fsTableType: 'non_financial' } as const;

export function createCompany(index: number): StockRecord {
  const round = Math.floor(index / COMPANY_NAMES.length);
  return {
    ...CN,
    _id: 699001 + index,
    stockType: 'company',
    exchange: index % 3 ? 'sz' : 'sh',
    stockCode: String(699001 + index),
    tickerId: 699001 + index,
    name: `${COMPANY_NAMES[index % COMPANY_NAMES.length]}${round || ''}`,
    mutualMarkets: index % 4 === 3 ? [] : ['ha'],
    followedNum: 4200 - index * 13,
    isFollowed: index % 5 === 0,
    ...(index % 7 === 4 && { suspensionDate: new Date('2025-06-03') }),
  };
}

export const createStock = (stockType: StockType, name: string, rest: Partial<StockRecord> = {}): StockRecord => ({
  ...CN,
  _id: Math.abs([...name].reduce((sum, char) => sum * 31 + char.charCodeAt(0), 7) % 1e6),
  stockType,
  exchange: 'sh',
  stockCode: '001001',
  tickerId: 1001,
  name,
  ...rest,
});

/** One security of each kind, with the marks that its kind can carry. */
export const ALL_KINDS: StockRecord[] = [
  createCompany(0),
  { ...createCompany(4), mutualMarkets: [] },
  createStock('index', '中盘300', { stocksNum: 300 }),
  createStock('industry', '工程机械整机', { stockCode: '640203', stocksNum: 21, level: 'three', source: 'sw_2021' }),
  createStock('fund', '华岭中盘300交易型开放式指数基金', {
    stockCode: '599300',
    shortName: '中盘300ETF',
    tradingAbnormalDate: new Date('2025-05-12'),
  }),
  createStock('fund_manager', '林知远'),
  createStock('fund_collection', '华岭基金'),
  createStock('convertible_bond', '江右转债', { stockCode: '199005', suspended: true }),
  createStock('bond_index', '转债综合', { stockCode: '009832', stocksNum: 418 }),
  createStock('intermediary', '云杉证券经纪（香港）'),
];

/** Numbers that look random and are the same in every run. */
export const createNoise = (seed: number) => (): number => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};
