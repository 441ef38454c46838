import type { AreaCode } from '@/constants';
import { AREA_CODE } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';

type DateInput = string | number | Date;

/** By the month that ends a report's period: the month, counted from 1, by whose end the report is out. */
type Deadlines = Partial<Record<number, number>>;

const COMPANIES: Deadlines = { 3: 4, 6: 8, 9: 10, 12: 4 };
const FUNDS: Deadlines = { 3: 4, 6: 8, 9: 10, 12: 3 };
const FUND_QUARTERLIES: Deadlines = { 3: 4, 6: 7, 9: 10, 12: 1 };

const TOP_HOLDINGS = 10;

/** Nothing for areas without such a rule and for dates that end no quarter. */
function isDisclosed(date: DateInput, areaCode: AreaCode, deadlines: Deadlines): boolean | undefined {
  const end = AreaTimeUtil.toAreaTime(date, areaCode);
  const endMonth = end.month() + 1;
  const deadline = deadlines[endMonth];
  if (areaCode !== AREA_CODE.CN || !deadline) return undefined;
  const now = AreaTimeUtil.toAreaTime(new Date(), areaCode);
  const dueYear = end.year() + (deadline < endMonth ? 1 : 0);
  return now.year() * 12 + now.month() + 1 > dueYear * 12 + deadline;
}

export const isAllCompaniesDisclosed = (date: DateInput, areaCode: AreaCode): boolean | undefined =>
  isDisclosed(date, areaCode, COMPANIES);

/** Whether all funds have published what they have to for a report date. */
export const isAllFundsDisclosed = (date: DateInput, areaCode: AreaCode): boolean | undefined =>
  isDisclosed(date, areaCode, FUNDS);

export const isFundQuarterlyDisclosed = (date: DateInput, areaCode: AreaCode): boolean | undefined =>
  isDisclosed(date, areaCode, FUND_QUARTERLIES);

/** Interim and annual reports of funds list every holding, the others the ten largest. */
export function shouldFundDiscloseAll(date: DateInput, areaCode: AreaCode): boolean | undefined {
  const month = AreaTimeUtil.toAreaTime(date, areaCode).month() + 1;
  return areaCode === AREA_CODE.CN && month % 3 === 0 ? month % 6 === 0 : undefined;
}

/** Whether the known holdings of a fund are all that it held. */
export function isFundDisclosedAll(
  date: DateInput,
  holdings: readonly unknown[],
  areaCode: AreaCode,
): boolean | undefined {
  if (areaCode !== AREA_CODE.CN) return undefined;
  if (holdings.length < TOP_HOLDINGS) return true;
  return Boolean(isAllFundsDisclosed(date, areaCode) && shouldFundDiscloseAll(date, areaCode));
}
