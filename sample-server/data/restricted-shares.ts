import { RESTRICTED_SHARES_TYPE } from '@/constants';

import type { Day } from './calendar';
import { countClass, DAYS_TO_LIFTING, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getMajorHolders } from './major-holders';
import { findRow } from './price-series';

interface RestrictedShares {
  day: Day;
  declarationDay: Day;
  shareholderName: string;
  liftingShares: number;
  liftingRatio: number;
  saleRestrictionReason: string;
}

/** Shares that became free, and those that will, as the server has them: in no order. */
export function getRestrictedShares(company: Company): { expected: RestrictedShares[]; past: RestrictedShares[] } {
  const { states, liftings } = getCapitalHistory(company);
  const free = states.map((state) => countClass(company, state).free);

  /** They were limited when they were sold: at the listing, or later to the parent. */
  const describe = (day: Day, liftingShares: number): RestrictedShares => {
    const isSale = ({ kind, ...state }: (typeof states)[number]) =>
      state.day < day && (kind === 'ipo' || kind === 'spo');
    const sale = states.findLast(isSale);
    const isListing = sale?.kind !== 'spo';
    return {
      day,
      declarationDay: sale?.day ?? day,
      shareholderName: isListing ? '首发前全体股东' : (getMajorHolders(company)[0]?.name ?? ''),
      liftingShares,
      liftingRatio: liftingShares / (states.findLast((state) => state.day <= day)?.total ?? 1),
      saleRestrictionReason: isListing
        ? RESTRICTED_SHARES_TYPE.IPO_OLD_SHAREHOLDERS_TRANSFER_SHARES
        : RESTRICTED_SHARES_TYPE.NON_PUBLIC_OFFERING_RESTRICTED_SALE,
    };
  };

  const past = states.flatMap(({ day, kind }, index) => {
    const released = Number(free[index]) - (free[index - 1] ?? 0);
    return kind === 'lifting' && released > 0
      ? { ...describe(day, released), declarationDay: day - DAYS_TO_LIFTING }
      : [];
  });
  const expected = company.classPart ? [] : liftings.map(({ day, shares }) => describe(day, shares));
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
