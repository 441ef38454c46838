import type { AreaCode } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

/** What insiders bought and sold in a month, or since January. */
export interface ShareChangeMonth {
  date: Date;
  sharesIncreasedAmount: number;
  sharesDecreasedAmount: number;
}

export const getNetAmount = ({ sharesIncreasedAmount, sharesDecreasedAmount }: ShareChangeMonth): number =>
  sharesIncreasedAmount - sharesDecreasedAmount;

/** Net amounts of the running month (nothing may have been disclosed yet) and of its year. */
export function getNetSums(
  months: readonly ShareChangeMonth[],
  running: readonly ShareChangeMonth[],
  areaCode: AreaCode,
  now = new Date(),
): { month: number; year: number } | undefined {
  const [lastMonth, lastSum] = [months[months.length - 1], running[running.length - 1]];
  if (!lastMonth || !lastSum) return undefined;
  const toMonth = (date: Date): string => AreaTimeUtil.toAreaTime(date, areaCode).format('YYYY-MM');
  return { month: toMonth(lastMonth.date) === toMonth(now) ? getNetAmount(lastMonth) : 0, year: getNetAmount(lastSum) };
}
