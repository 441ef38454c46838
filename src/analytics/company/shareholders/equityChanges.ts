import type { StockRecord } from '@/api/types';
import { EQUITY_CHANGE_CODE } from '@/constants';

import { sumTrades } from './sumTrades';

/** A number of shares in a position: long "L", short "S", or available for lending "P". */
export interface PositionValue {
  value?: number | null;
  sharesType: string;
}

/** A disclosure of interests in Hong Kong. Entry i of the involved shares belongs to reason i. */
export interface EquityChangeRecord {
  stock: StockRecord;
  date: Date;
  name: string;
  disclosureReasons: { code: number; value: string }[];
  numOfSharesInvolvedList?: PositionValue[];
  averagePricePerShare?: { value: number; currency: string };
  numOfSharesInterestedList?: PositionValue[];
  percentageOfIssuedVotingShares?: PositionValue[];
  remark?: string;
  serialNumber?: string;
  serialNumberUrl?: string;
  /** Whose filing this one repeats. */
  concatDirectorName?: string;
}

/** Above 0 for bought shares, below 0 for sold ones. */
export function getReasonSign(reason: { code: number } | undefined): number {
  if (reason?.code === EQUITY_CHANGE_CODE.REPURCHASE) return 1;
  return reason?.code === EQUITY_CHANGE_CODE.SALE ? -1 : 0;
}

/** The shares that were bought, less those that were sold, and what was paid for them. */
export function sumEquityChanges(rows: readonly EquityChangeRecord[]) {
  const changes = rows.flatMap(({ disclosureReasons, numOfSharesInvolvedList = [], averagePricePerShare }) =>
    numOfSharesInvolvedList.map(({ value }, index) => {
      const shares = (value ?? 0) * getReasonSign(disclosureReasons[index]);
      return { shares, amount: shares * (averagePricePerShare?.value ?? 0) };
    }),
  );
  const { shares: totalShares, amount: totalAmount, averagePrice } = sumTrades(changes);
  return { totalShares, totalAmount, averagePrice };
}
