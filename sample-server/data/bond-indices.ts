import { getStockId } from '@/utils/stockId';

import { toDay } from './calendar';
import type { Security } from './security';

export interface BondIndex extends Security {
  stockType: 'bond_index';
  stocksNum: number;
}

export const bondIndices: BondIndex[] = (
  [
    [931901, '中证转债', 60],
    [931902, '可转债等权', 20],
    [931903, '低价转债', 8],
  ] as const
).map(([tickerId, shortName, stocksNum]) => ({
  _id: getStockId('cn', tickerId, 'bond_index') ?? 0,
  stockType: 'bond_index',
  tickerId,
  stockCode: String(tickerId),
  name: shortName,
  shortName,
  areaCode: 'cn',
  market: 'a',
  exchange: 'csi',
  currency: 'CNY',
  fsTableType: 'non_financial',
  startDay: toDay(2010, 1, 4),
  stocksNum,
}));
