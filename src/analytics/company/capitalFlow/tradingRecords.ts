import type { StockRecord } from '@/api/types';
import type { TradingBranches } from '@/notifications/tradingBranches';

/** What an exchange discloses of a share after an unusual day. */
export interface TradingAbnormalRecord {
  date: Date;
  stock: StockRecord;
  candlestick?: { close?: number; high?: number; low?: number; change?: number; amount?: number };
  institutionBuyCount?: number;
  institutionBuyAmount?: number;
  institutionSellCount?: number;
  institutionSellAmount?: number;
  institutionNetPurchaseAmount?: number;
  totalPurchaseAmount?: number;
  totalSellAmount?: number;
  totalNetPurchaseAmount?: number;
  reasonForDisclosure?: string;
  detail: TradingBranches | string;
}

export interface BlockDealRecord {
  date: Date;
  stock: StockRecord;
  candlestick?: { close?: number; change?: number; amount?: number };
  tradingPrice: number;
  /** Shares. */
  tradingVolume: number;
  tradingAmount: number;
  /** Below 0 for a premium. */
  discountRate: number;
  buyBranch?: string;
  sellBranch?: string;
}
