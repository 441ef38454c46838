import dayjs from 'dayjs';
import type { Dayjs, PluginFunc } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat.js';
import isoWeek from 'dayjs/plugin/isoWeek.js';
import quarterOfYear from 'dayjs/plugin/quarterOfYear.js';
import utc from 'dayjs/plugin/utc.js';

import type { AreaCode } from '@/constants';

import { getAreaOffset, getWallOffset } from './areaZone';

type DateInput = string | number | Date | Dayjs;

interface AreaDayjs extends Dayjs {
  $x: { $areaCode?: AreaCode };
}

const MINUTE_MS = 60_000;
const CLOCK_UNIT = /^(h|hours?|m|minutes?|s|seconds?|ms|milliseconds?)$/;

/**
 * Dates of an area keep to its clock also when a calculation crosses a change of summer time,
 * there or on the device: calendar steps are taken on a date without any zone.
 */
const areaClock: PluginFunc = (_options, DayjsClass) => {
  const proto = DayjsClass.prototype as unknown as Record<string, (...args: unknown[]) => AreaDayjs>;
  for (const name of ['add', 'startOf', 'set']) {
    const original = proto[name] as (...args: unknown[]) => AreaDayjs;
    proto[name] = function (this: AreaDayjs, ...args: unknown[]) {
      const areaCode = this.$x.$areaCode;
      if (!areaCode) return original.apply(this, args);
      if (name === 'add' && CLOCK_UNIT.test(String(args[1] ?? 'ms'))) {
        return toAreaDate(original.apply(dayjs.utc(this.valueOf()), args).valueOf(), areaCode);
      }
      return fromWallTime(original.apply(dayjs.utc(getWallTime(this)), args).valueOf(), areaCode);
    };
  }
};

dayjs.extend(utc);
dayjs.extend(quarterOfYear);
dayjs.extend(isoWeek);
dayjs.extend(advancedFormat);
dayjs.extend(areaClock);

/** The time on the date's own clock, as if it were UTC. */
const getWallTime = (date: Dayjs): number => date.valueOf() + date.utcOffset() * MINUTE_MS;

function toAreaDate(instant: number, areaCode: AreaCode): AreaDayjs {
  const date = dayjs(instant).utcOffset(getAreaOffset(instant, areaCode)) as AreaDayjs;
  date.$x = { ...date.$x, $areaCode: areaCode };
  return date;
}

const fromWallTime = (wallTime: number, areaCode: AreaCode): AreaDayjs =>
  toAreaDate(wallTime - getWallOffset(wallTime, areaCode) * MINUTE_MS, areaCode);

/** Dates in the calendar time of a market area. */
export class AreaTimeUtil {
  static toAreaTime(date: DateInput, areaCode: AreaCode): Dayjs {
    return toAreaDate(dayjs(date).valueOf(), areaCode);
  }

  /** Midnight of a day, given as "YYYY-MM-DD", in the area. */
  static parseToAreaTime(day: string, areaCode: AreaCode): Dayjs {
    return fromWallTime(dayjs.utc(day).valueOf(), areaCode);
  }
}
