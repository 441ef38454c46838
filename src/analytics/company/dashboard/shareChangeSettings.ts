import type { Note } from '@/analytics/shared/Notes.vue';
import type { ApiResponse } from '@/api/httpClient';
import type { Fields } from '@/api/requestFields';
import type { PagedList, Paging } from '@/api/types';
import type { AreaCode } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

/** What insiders bought and sold in a month, or since January. */
export interface ShareChangeMonth {
  date: Date;
  sharesIncreasedAmount: number;
  sharesDecreasedAmount: number;
}

/** What tells the pages of executives, major shareholders and directors apart. */
export interface ShareChangeSettings {
  title: MessageKey;
  canvasId: string;
  group: HotMetricsType;
  separators: readonly string[];
  source: Note;
  summary: MessageKey;
  indexId: number;
  requestMonths: (
    filter: Fields<'market' | 'startDate' | 'endDate'>,
    options: Fields<'accumulatedByYear'>,
  ) => Promise<ApiResponse<unknown>>;
  requestPage: (
    filter: Fields<'groupIds' | 'market' | 'startDate' | 'endDate'>,
    paging: Paging,
  ) => Promise<ApiResponse<PagedList<HotMetricsRow>>>;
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
