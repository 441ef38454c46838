import { CAPITAL_CHANGE_REASON } from '@/constants';

import type { Day } from './calendar';
import { readWireDate } from './calendar';
import type { CapitalChangeKind, CapitalState } from './capital-history';
import { getCapitalHistory } from './capital-history';
import type { Company } from './companies';

interface CapitalRecord {
  day: Day;
  declarationDay: Day;
  capitalization: number;
  changeReason: string;
  outstandingSharesA?: number;
  limitedSharesA?: number;
  outstandingSharesB?: number;
  limitedSharesB?: number;
  outstandingSharesH?: number;
  capitalizationA?: number;
  capitalizationH?: number;
}

const REASONS: Record<CapitalChangeKind, { text: string; code: string }> = {
  ipo: { text: '首发上市', code: CAPITAL_CHANGE_REASON.IPO },
  lifting: { text: '限售股份上市流通', code: CAPITAL_CHANGE_REASON.LIMITED_TO_SHARE },
  transfer: { text: '资本公积转增股本', code: CAPITAL_CHANGE_REASON.DIVIDEND },
  spo: { text: '定向增发', code: CAPITAL_CHANGE_REASON.SPO },
  allotment: { text: '配股上市', code: CAPITAL_CHANGE_REASON.ALLOTMENT },
  cancellation: { text: '回购股份注销', code: CAPITAL_CHANGE_REASON.REPURCHASE },
};

/** Parts of the capital that are listed elsewhere, by stock code. */
const FOREIGN_PARTS: Partial<Record<string, { b?: number; h?: number; a?: number }>> = {
  '699001': { b: 0.08 },
  '600775': { h: 0.24 },
  '00553': { a: 0.76 },
};

function split({ stockCode, market }: Company, { total, outstanding }: CapitalState): Partial<CapitalRecord> {
  const { a = 0, b = 0, h = 0 } = FOREIGN_PARTS[stockCode] ?? {};
  if (market === 'b') return { outstandingSharesB: outstanding, limitedSharesB: total - outstanding };
  if (market === 'h') {
    const capitalizationA = Math.round(total * a);
    return { capitalizationH: total - capitalizationA, ...(capitalizationA && { capitalizationA }) };
  }
  if (market !== 'a') return {};
  const [outstandingSharesB, outstandingSharesH] = [Math.round(total * b), Math.round(total * h)];
  const own = total - outstandingSharesB - outstandingSharesH;
  const limitedSharesA = Math.round((own * (total - outstanding)) / total);
  return {
    outstandingSharesA: own - limitedSharesA,
    limitedSharesA,
    ...(outstandingSharesB && { outstandingSharesB }),
    ...(outstandingSharesH && { outstandingSharesH }),
  };
}

/** Every state of a company's share capital, from the one in force at the start of the range on. */
export function getCapitalRecords(company: Company, startDate: unknown): CapitalRecord[] {
  const start = readWireDate(startDate, company.areaCode) ?? 0;
  const { states } = getCapitalHistory(company);
  return states
    .filter((_, index) => (states[index + 1]?.day ?? Infinity) > start)
    .map((state) => ({
      day: state.day,
      declarationDay: state.day - 3,
      capitalization: state.total,
      changeReason: REASONS[state.kind][company.market === 'us' ? 'code' : 'text'],
      ...split(company, state),
    }));
}
