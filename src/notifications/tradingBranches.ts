export interface BranchEntry {
  /** Markup where the entry has market shares. */
  branchName: string;
  buyAmount?: number | null;
  sellAmount?: number | null;
  buyMarketShare?: number | null;
  sellMarketShare?: number | null;
}

/** The branches behind an unusual day of trading, "buyList" and "sellList" among them. */
export type TradingBranches = Record<string, BranchEntry[]>;
