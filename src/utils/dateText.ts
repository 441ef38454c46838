import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';

import type { AreaCode } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';

type DateInput = string | number | Date | Dayjs | null | undefined;

const MISSING = '--';

/** Date and time on the device's clock; empty without a date. */
export function formatDateTime(date: DateInput): string {
  return date ? dayjs(date).format('YYYY-MM-DD HH:mm') : '';
}

/** A date, on the clock of an area when one is given. */
export function formatDate(
  date: DateInput,
  { format = 'YYYY-MM-DD', areaCode }: { format?: string; areaCode?: AreaCode } = {},
): string {
  const value = date ? dayjs(date) : undefined;
  if (!value?.isValid()) return MISSING;
  return (areaCode ? AreaTimeUtil.toAreaTime(value, areaCode) : value).format(format);
}
