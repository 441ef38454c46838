import type { AreaCode, ExchangeType, FsTableType, MarketType, StockType } from '@/constants';

import type { Day } from './calendar';

/** What the data of a security grow from; everything else follows from the seed (its id). */
export interface Security {
  _id: number;
  stockType: StockType;
  tickerId: number;
  stockCode: string;
  name: string;
  shortName: string;
  areaCode: AreaCode;
  market: MarketType;
  exchange: ExchangeType;
  fsTableType: FsTableType;
  currency: string;
  /** The day of its listing or launch: the first one of its series. */
  startDay: Day;
  delistedDay?: Day;
}

export type SecurityInput = Partial<Omit<Security, 'stockType'>> & Pick<Security, 'tickerId' | 'shortName'>;
