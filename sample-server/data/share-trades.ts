import { EQUITY_CHANGE_CODE } from '@/constants';

import type { Day } from './calendar';
import { countShares } from './capital-history';
import type { Company } from './companies';
import { getEquityChanges, getExecutiveChanges } from './holding-changes';
import { getMajorChanges } from './major-holders';

/** What somebody paid for shares of his company, below 0 for those that he sold. */
export interface ShareTrade {
  day: Day;
  /** Null when nobody told the price. */
  amount: number | null;
  /** Of all shares. */
  ratio: number;
}

export const getMajorTrades = (company: Company): ShareTrade[] =>
  getMajorChanges(company).map(
    ({ day, changeQuantity, sharesChangeRatio, averagePrice, candlestickAveragePrice = 0 }) => ({
      day,
      amount: changeQuantity * (averagePrice ?? candlestickAveragePrice),
      ratio: Math.sign(changeQuantity) * sharesChangeRatio,
    }),
  );

export const getExecutiveTrades = (company: Company): ShareTrade[] =>
  getExecutiveChanges(company).map(({ day, changedValue, changedShares }) => ({
    day,
    amount: changedValue,
    ratio: changedShares / countShares(company),
  }));

const SIGNS: Partial<Record<number, number>> = { [EQUITY_CHANGE_CODE.REPURCHASE]: 1, [EQUITY_CHANGE_CODE.SALE]: -1 };

/** Of a Hong Kong company; what directors exercise or lend is no trade. */
export const getDirectorTrades = (company: Company): ShareTrade[] =>
  getEquityChanges(company)
    .filter(({ type }) => type === 'director')
    .flatMap(({ day, disclosureReasons, numOfSharesInvolvedList, averagePricePerShare }) =>
      disclosureReasons.flatMap(({ code }, index) => {
        const shares = (SIGNS[code] ?? 0) * (numOfSharesInvolvedList[index]?.value ?? 0);
        const amount = averagePricePerShare ? shares * averagePricePerShare.value : null;
        return shares ? [{ day, amount, ratio: shares / countShares(company) }] : [];
      }),
    );
