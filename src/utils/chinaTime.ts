import type { Dayjs } from 'dayjs';

import { AREA_CODE } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';

/**
 * Date ranges are days in China, whatever the clock of the phone says: a page holds the same days everywhere, and the
 * newest one always.
 */
export const toChinaTime = (date: Date | string | number | Dayjs): Dayjs => AreaTimeUtil.toAreaTime(date, AREA_CODE.CN);

export const getToday = (): Dayjs => toChinaTime(new Date()).startOf('day');
