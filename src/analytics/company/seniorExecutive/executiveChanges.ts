import { sumBy } from 'es-toolkit';

import { sumTrades } from '@/analytics/company/shareholders/sumTrades';
import type { StockRecord } from '@/api/types';
import { groupToMap } from '@/utils/groupToMap';

/** A change in the shares of an executive or of somebody near him. */
export interface ExecutiveChangeRecord {
  stock: StockRecord;
  date: Date;
  shareholderName: string;
  duty?: string;
  relationBetweenES?: string;
  executiveName?: string;
  changeReason?: string;
  avgPrice?: number | null;
  beforeChangeShares?: number | null;
  /** Below 0 for sold shares. */
  changedShares: number;
  changedValue?: number | null;
  afterChangeShares?: number | null;
}

/** All changes of a day, and what they add up to since the first one. */
export interface ExecutiveChangesOfDay {
  date: Date;
  increasedChangesList: ExecutiveChangeRecord[];
  decreasedChangesList: ExecutiveChangeRecord[];
  increasedValue: number;
  decreasedValue: number;
  changedValue: number;
  accumulatedIncreasedValue: number;
  accumulatedDecreasedValue: number;
  accumulatedValue: number;
}

/** A change without a price has no value. */
const sumValues = (records: ExecutiveChangeRecord[]): number =>
  sumBy(records, ({ changedShares, avgPrice }) => changedShares * (avgPrice ?? 0));

/** Oldest first. */
export function aggregateExecutiveSharesChangeByDay(
  records: readonly ExecutiveChangeRecord[],
): ExecutiveChangesOfDay[] {
  const days = groupToMap(
    [...records].sort((a, b) => a.date.getTime() - b.date.getTime()),
    ({ date }) => date.getTime(),
  );
  let [accumulatedIncreasedValue, accumulatedDecreasedValue] = [0, 0];
  return [...days].map(([time, list]) => {
    const sorted = list.sort((a, b) => b.changedShares - a.changedShares);
    const increasedChangesList = sorted.filter(({ changedShares }) => changedShares > 0);
    const decreasedChangesList = sorted.filter(({ changedShares }) => changedShares < 0);
    const [increasedValue, decreasedValue] = [sumValues(increasedChangesList), sumValues(decreasedChangesList)];
    accumulatedIncreasedValue += increasedValue;
    accumulatedDecreasedValue += decreasedValue;
    return {
      date: new Date(time),
      increasedChangesList,
      decreasedChangesList,
      increasedValue,
      decreasedValue,
      changedValue: increasedValue + decreasedValue,
      accumulatedIncreasedValue,
      accumulatedDecreasedValue,
      accumulatedValue: accumulatedIncreasedValue + accumulatedDecreasedValue,
    };
  });
}

/** The totals go by the disclosed values; changes without one count as shares only. */
export const sumExecutiveChanges = (rows: readonly ExecutiveChangeRecord[]) =>
  sumTrades(rows.map(({ changedShares, changedValue }) => ({ shares: changedShares || 0, amount: changedValue ?? 0 })));
