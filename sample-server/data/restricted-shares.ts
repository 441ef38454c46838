import { RESTRICTED_SHARES_TYPE } from '@/constants';

import type { Day } from './calendar';
import { getToday } from './calendar';
import { DAYS_TO_LIFTING, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { findRow } from './price-series';

interface RestrictedShares {
  day: Day;
  declarationDay: Day;
  shareholderName: string;
  liftingShares: number;
  liftingRatio: number;
  saleRestrictionReason: string;
}

const HOLDERS = ['海澜江投资控股有限公司', '青禾产业基金（有限合伙）', '沈怀远'];

/** Shares that became free, and those that will, as the server has them: in no order. */
export function getRestrictedShares(company: Company): { expected: RestrictedShares[]; past: RestrictedShares[] } {
  const { states, liftings } = getCapitalHistory(company);
  const past = states.flatMap(({ day, kind, total, outstanding }, index) => {
    const released = outstanding - (states[index - 1]?.outstanding ?? 0);
    if (kind !== 'lifting' || released <= 0) return [];
    return HOLDERS.slice(0, 2).map((shareholderName, place) => {
      const liftingShares = Math.round(released * (place ? 0.35 : 0.65));
      return {
        day,
        declarationDay: day - DAYS_TO_LIFTING,
        shareholderName,
        liftingShares,
        liftingRatio: liftingShares / total,
        saleRestrictionReason: place
          ? RESTRICTED_SHARES_TYPE.NON_PUBLIC_OFFERING_RESTRICTED_SALE
          : RESTRICTED_SHARES_TYPE.IPO_OLD_SHAREHOLDERS_TRANSFER_SHARES,
      };
    });
  });
  const total = states[states.length - 1]?.total ?? 0;
  const expected = liftings.map(({ day, shares }, place) => ({
    day,
    declarationDay: Math.min(getToday(), day - 180) - place,
    shareholderName: HOLDERS[place % HOLDERS.length] ?? '',
    liftingShares: shares,
    liftingRatio: shares / total,
    saleRestrictionReason: place
      ? RESTRICTED_SHARES_TYPE.EQUITY_INCENTIVE
      : RESTRICTED_SHARES_TYPE.NON_PUBLIC_OFFERING_RESTRICTED_SALE,
  }));
  return { expected: expected.reverse(), past: past.reverse() };
}

/** What the shares of all liftings were worth on their day, or are worth today for those to come. */
export function getLiftedWorth(company: Company): { day: Day; worth: number }[] {
  const { expected, past } = getRestrictedShares(company);
  return [...expected, ...past].map(({ day, liftingShares }) => ({
    day,
    worth: Math.round(liftingShares * Number(findRow(company, day, ['sp'])?.['sp'] ?? 0)),
  }));
}
