import { FINANCING_PLAN_STATUS } from '@/constants';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { DividendRecord } from './dividendRecords';

export interface AllotmentRecord {
  date: Date;
  exDate?: Date;
  status?: string;
  /** New shares for each share held. */
  allotmentRatio?: number;
  allotmentPrice?: number;
  allotmentShares?: number;
  predictFundRasingAmount?: number;
  fundRasingAmount?: number;
  exchangeRate?: number;
  currency?: string;
}

export interface SplitRecord {
  date: Date;
  exDate?: Date;
  influenceDate?: Date;
  /** Shares after it for each share before. */
  splitRatio?: number;
}

type ShareEvent = AllotmentRecord & SplitRecord;

interface PriceRecord {
  date: Date;
  sp?: number | null;
}

interface CostRecoveryInput {
  /** Oldest first. */
  prices: readonly PriceRecord[];
  dividends: readonly DividendRecord[];
  allotments: readonly AllotmentRecord[];
  splits: readonly SplitRecord[];
  endDate: Date;
}

export interface CostRecovery {
  startDate: Date;
  startPrice: number;
  received: number;
  ratio: number;
}

const getExTime = ({ exDate }: { exDate?: Date }): number => exDate?.getTime() ?? NaN;

const paysSomething = ({
  dividend = 0,
  bonusSharesFromProfit = 0,
  bonusSharesFromCapitalReserve = 0,
}: DividendRecord) => dividend > 0 || bonusSharesFromProfit > 0 || bonusSharesFromCapitalReserve > 0;

const isCarriedOut = ({ status }: AllotmentRecord): boolean => !status || status === FINANCING_PLAN_STATUS.IMPLEMENTED;

/** What one share bought on the first day has paid back since; nothing without a price or a payment. */
export function computeDividendCostRecovery(input: CostRecoveryInput): CostRecovery | undefined {
  const { prices, dividends, allotments, splits, endDate } = input;
  const [start] = prices;
  if (!start?.sp) return undefined;
  const startTime = start.date.getTime();
  const paying = SortedListUtil.sort(
    dividends
      .filter((item) => getExTime(item) > startTime && getExTime(item) <= endDate.getTime())
      .filter((item) => !item.abortedDate && paysSomething(item)),
    { iteratees: ['exDate', 'date'], orders: ['asc', 'asc'] },
  );
  if (!paying.length) return undefined;
  const events: ShareEvent[] = [...allotments.filter(isCarriedOut), ...splits]
    .filter((event) => getExTime(event) > startTime)
    .sort((a, b) => getExTime(a) - getExTime(b));

  let cost = start.sp;
  let shares = 1;
  let received = 0;
  let since = -Infinity;
  for (const payment of paying) {
    const exTime = getExTime(payment);
    for (const event of events) {
      if (getExTime(event) < since || getExTime(event) >= exTime) continue;
      const { allotmentRatio, allotmentPrice = 0, splitRatio } = event;
      if (allotmentRatio) {
        cost += allotmentPrice * shares * allotmentRatio;
        shares += shares * allotmentRatio;
      } else {
        shares *= splitRatio ?? 1;
      }
    }
    const { dividend = 0, exchangeRate, bonusSharesFromProfit = 0, bonusSharesFromCapitalReserve = 0 } = payment;
    received += shares * dividend * (exchangeRate ?? 1);
    // Bonus shares earn from the next payment on.
    shares *= (1 + bonusSharesFromProfit) * (1 + bonusSharesFromCapitalReserve);
    since = exTime;
  }
  return { startDate: start.date, startPrice: start.sp, received, ratio: received / cost };
}
