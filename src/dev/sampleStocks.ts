import type { StockRecord } from '@/api/types';
import type { StockType } from '@/constants';

/** Securities for the gallery; the first company is the one that the sample server knows best. */
const COMPANY_NAMES = ['贵州茅台', '宁德时代', '招商银行', '中国平安', '美的集团', '长江电力', '五粮液', '比亚迪'];

const CN = { areaCode: 'cn', market: 'a', currency: 'CNY', fsTableType: 'non_financial' } as const;

export function createCompany(index: number): StockRecord {
  const round = Math.floor(index / COMPANY_NAMES.length);
  return {
    ...CN,
    _id: 600519 + index,
    stockType: 'company',
    exchange: index % 3 ? 'sz' : 'sh',
    stockCode: String(600519 + index),
    tickerId: 600519 + index,
    name: `${COMPANY_NAMES[index % COMPANY_NAMES.length]}${round || ''}`,
    mutualMarkets: index % 4 === 3 ? [] : ['ha'],
    followedNum: 4200 - index * 13,
    isFollowed: index % 5 === 0,
    ...(index % 7 === 4 && { suspensionDate: new Date('2025-06-03') }),
  };
}

const createStock = (stockType: StockType, name: string, rest: Partial<StockRecord> = {}): StockRecord => ({
  ...CN,
  _id: Math.abs([...name].reduce((sum, char) => sum * 31 + char.charCodeAt(0), 7) % 1e6),
  stockType,
  exchange: 'sh',
  stockCode: '000300',
  tickerId: 300,
  name,
  ...rest,
});

/** One security of each kind, with the marks that its kind can carry. */
export const ALL_KINDS: StockRecord[] = [
  createCompany(0),
  { ...createCompany(4), mutualMarkets: [] },
  createStock('index', '沪深300', { stocksNum: 300 }),
  createStock('industry', '白酒', { stockCode: '340501', stocksNum: 21, level: 'three', source: 'sw_2021' }),
  createStock('fund', '华泰柏瑞沪深300ETF', {
    stockCode: '510300',
    shortName: '沪深300ETF',
    tradingAbnormalDate: new Date('2025-05-12'),
  }),
  createStock('fund_manager', '张坤'),
  createStock('fund_collection', '易方达基金'),
  createStock('convertible_bond', '浦发转债', { stockCode: '110059', suspended: true }),
  createStock('bond_index', '中证转债', { stockCode: '000832', stocksNum: 418 }),
  createStock('intermediary', '中信证券经纪（香港）'),
];

/** Numbers that look random and are the same in every run. */
export const createNoise = (seed: number) => (): number => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};
