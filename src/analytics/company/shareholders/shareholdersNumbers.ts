import type { DateFlag } from '@/constants';

/** How many shareholders a company had on a day. */
export interface ShareholdersNumRecord {
  date: Date;
  total: number;
  /** The share price of that day, where the server knows it. */
  stockPrice?: number | null;
}

export interface PriceRecord {
  date: Date;
  zov_fc_rights?: number | null;
  [code: string]: unknown;
}

/** Both lists newest first. */
export interface ShareholdersNumReport {
  shareholdersNumList: ShareholdersNumRecord[];
  priceMetricsList: PriceRecord[];
  /** How densely the prices lie. */
  dateFlag: DateFlag;
}

interface ShareholdersNumChange extends ShareholdersNumRecord {
  /** Since the disclosure before; none for the oldest one. */
  changes?: { total?: number; stockPrice?: number };
}

const getChange = (value: number | null | undefined, base: number | null | undefined): number | undefined =>
  value != null && base ? value / base - 1 : undefined;

/** Both lists newest first: a disclosure takes the price of its day or of the last day before. */
export function getShareholdersNumChanges(
  numbers: readonly ShareholdersNumRecord[],
  prices: readonly PriceRecord[],
): ShareholdersNumChange[] {
  let next = 0;
  const priced = numbers.map((record) => {
    while (next < prices.length && (prices[next] as PriceRecord).date > record.date) next++;
    return { ...record, stockPrice: record.stockPrice ?? prices[next]?.zov_fc_rights };
  });
  return priced.map((record, index) => {
    const older = priced[index + 1];
    if (!older) return record;
    const { total, stockPrice } = record;
    return {
      ...record,
      changes: { total: getChange(total, older.total), stockPrice: getChange(stockPrice, older.stockPrice) },
    };
  });
}
