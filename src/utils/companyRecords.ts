import type { MarketType, StockType } from '@/constants';

/** The share capital of a company from a day on. */
export interface CapitalStructureRecord {
  stockId: number;
  date: Date;
  capitalization: number;
  outstandingSharesA?: number | null;
  limitedSharesA?: number | null;
  outstandingSharesB?: number | null;
  limitedSharesB?: number | null;
  capitalizationH?: number | null;
}

/** One holder in the list of one report. */
export interface ShareholderRecord {
  id?: string | number | null;
  stockId?: number;
  date?: Date;
  name?: string;
  fullName?: string;
  holdings?: number | null;
  /** By total shares, as the server works it out. */
  holdingsToTotalCapitalization?: number;
  /** The same holder among the major ones. */
  majority?: { holdings?: number };
  /** His shares are of another market. */
  notInMarket?: boolean;
  marketTypes?: MarketType[];
  shareholdingsH?: number;
  otherShareholdings?: number;

  stockType?: StockType;
  tickerId?: number;
  stockCode?: string;
  exchange?: string;
  marketCap?: number | null;
  /** Among the fund's holdings. */
  marketCapRank?: number;
  /** Of the fund's assets. */
  netValueRatio?: number;
  managers?: { name: string }[];
  details?: { name: string; holdings: number }[];
  /** Names those who act in concert. */
  concertPeopleRelationsGroup?: string | number;
}
