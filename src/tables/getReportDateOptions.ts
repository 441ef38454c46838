import { AREA_CODE } from '@/constants';
import { $t } from '@/i18n/translate';
import type { Option } from '@/ui/Option';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { getPeriodDateList } from '@/utils/reportPeriods';

export const LATEST = 'latest';

const SPAN_YEARS = 7;

/** The quarter ends that a table can show, newest first; without a choice of quarters the latest report leads. */
export function getReportDateOptions(allowQuarters: readonly number[] = []): Option<string>[] {
  const today = AreaTimeUtil.toAreaTime(new Date(), AREA_CODE.CN);
  const dates = getPeriodDateList(today, today.subtract(SPAN_YEARS, 'year'), 1, 'quarter', 'endOf', AREA_CODE.CN);
  const options = dates
    .filter((date) => !allowQuarters.length || allowQuarters.includes(date.quarter()))
    .map((date) => ({ value: date.toDate().toISOString(), text: date.format('YYYY-[Q]Q') }));
  return allowQuarters.length ? options : [{ value: LATEST, text: $t('latest') }, ...options];
}

const toDay = (value: string): string =>
  value === LATEST ? LATEST : AreaTimeUtil.toAreaTime(value, AREA_CODE.CN).format('YYYY-MM-DD');

/** The option of the same day in China: stored values may be written in another way. */
export const findReportDateOption = (options: readonly Option<string>[], value: string): Option<string> | undefined =>
  options.find((option) => toDay(option.value) === toDay(value));
