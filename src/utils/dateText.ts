import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';

import type { AreaCode } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';

type DateInput = string | number | Date | Dayjs | null | undefined;

const MISSING = '--';

const parse = (date: DateInput): Dayjs | undefined => {
  const value = date ? dayjs(date) : undefined;
  return value?.isValid() ? value : undefined;
};

/** Date and time on the device's clock; empty without a date. */
export const formatDateTime = (date: DateInput): string => parse(date)?.format('YYYY-MM-DD HH:mm') ?? '';

/** A date, on the clock of an area when one is given. */
export function formatDate(
  date: DateInput,
  { format = 'YYYY-MM-DD', areaCode }: { format?: string; areaCode?: AreaCode } = {},
): string {
  const value = parse(date);
  if (!value) return MISSING;
  return (areaCode ? AreaTimeUtil.toAreaTime(value, areaCode) : value).format(format);
}

/** A date on the clock of an area. */
export const formatAreaDate = (date: DateInput, options: { format?: string; areaCode: AreaCode }): string =>
  formatDate(date, options);
