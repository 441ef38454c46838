import { memoize } from 'es-toolkit';

import { CAPITAL_CHANGE_REASON } from '@/constants';

import type { Day } from './calendar';
import { readWireDate } from './calendar';
import type { CapitalChangeKind, CapitalState } from './capital-history';
import { countClass, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { findTwin, getMainShare } from './companies';
import { findInForce } from './series';

const REASONS: Record<CapitalChangeKind, { text: string; code: string }> = {
  founding: { text: '首发前股本', code: CAPITAL_CHANGE_REASON.BEFORE_IPO },
  ipo: { text: '首发上市', code: CAPITAL_CHANGE_REASON.IPO },
  lifting: { text: '限售股份上市流通', code: CAPITAL_CHANGE_REASON.LIMITED_TO_SHARE },
  transfer: { text: '资本公积转增股本', code: CAPITAL_CHANGE_REASON.DIVIDEND },
  spo: { text: '定向增发', code: CAPITAL_CHANGE_REASON.SPO },
  allotment: { text: '配股上市', code: CAPITAL_CHANGE_REASON.ALLOTMENT },
  cancellation: { text: '回购股份注销', code: CAPITAL_CHANGE_REASON.REPURCHASE },
};

type ShareKind = `${'outstanding' | 'limited'}Shares${'A' | 'B' | 'H'}` | `capitalization${'A' | 'H'}`;

function split(company: Company, state: CapitalState): Partial<Record<ShareKind, number>> {
  const { all, free } = countClass(company, state);
  const others = state.total - all;
  if (company.market === 'h') return { capitalizationH: all, ...(others && { capitalizationA: others }) };
  if (company.market === 'b') return split(getMainShare(company), state);
  if (company.market !== 'a') return {};
  return {
    outstandingSharesA: free,
    limitedSharesA: all - free,
    ...(others && { [findTwin(company)?.market === 'b' ? 'outstandingSharesB' : 'outstandingSharesH']: others }),
  };
}

/** What a mainland company had before it sold its first shares, none of them traded. */
const getFounding = ({ areaCode }: Company, [listing]: CapitalState[]): CapitalState[] =>
  listing && areaCode === 'cn'
    ? [
        {
          ...listing,
          day: listing.day - 1,
          kind: 'founding',
          total: listing.total - listing.added,
          outstanding: 0,
          elsewhere: 0,
        },
      ]
    : [];

/** Every state of a company's share capital, from the one in force at the start of the range on. */
export function getCapitalRecords(company: Company, startDate: unknown) {
  const start = readWireDate(startDate, company.areaCode) ?? 0;
  const { states } = getCapitalHistory(company);
  return [...getFounding(company, states), ...states]
    .filter((_, index, all) => (all[index + 1]?.day ?? Infinity) > start)
    .map((state) => ({
      day: state.day,
      declarationDay: state.day - 3,
      capitalization: state.total,
      changeReason: REASONS[state.kind][company.market === 'us' ? 'code' : 'text'],
      ...split(company, state),
    }));
}

const getAllRecords = memoize((company: Company) => getCapitalRecords(company, undefined));

/** The state in force on a day, or the first one. */
export const findCapitalRecord = (company: Company, day: Day) => findInForce(getAllRecords(company), day);
