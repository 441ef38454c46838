import dayjs from 'dayjs';
import type { Dayjs, PluginFunc } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat.js';
import isoWeek from 'dayjs/plugin/isoWeek.js';
import quarterOfYear from 'dayjs/plugin/quarterOfYear.js';
import utc from 'dayjs/plugin/utc.js';

import type { AreaCode } from '@/constants';

import { getAreaOffset, getWallOffset } from './areaZone';

type DateInput = string | number | Date | Dayjs;

/**
 * A date of an area is a date of the library in UTC mode that holds the time on the area's clock, so that the
 * device's own zone has no part in it.
 */
interface AreaDayjs extends Dayjs {
  $d: Date;
  $x: { $area?: { code: AreaCode; offset: number } };
}

type Method = (...args: unknown[]) => unknown;

const MINUTE_MS = 60_000;
const CLOCK_UNIT = /^(h|hours?|m|minutes?|s|seconds?|ms|milliseconds?)$/;

const areaClock: PluginFunc = (_options, DayjsClass) => {
  const proto = DayjsClass.prototype as unknown as Record<string, Method>;
  const override = (name: string, run: (date: AreaDayjs, original: Method, args: unknown[]) => unknown) => {
    const original = proto[name] as Method;
    proto[name] = function (this: AreaDayjs, ...args: unknown[]) {
      return this.$x.$area ? run(this, original, args) : original.apply(this, args);
    };
  };
  const getArea = (date: AreaDayjs) => date.$x.$area as { code: AreaCode; offset: number };

  override('valueOf', (date) => date.$d.getTime() - getArea(date).offset * MINUTE_MS);
  override('utcOffset', (date, original, args) =>
    args.length ? original.apply(dayjs(date.valueOf()), args) : getArea(date).offset,
  );
  // Calendar steps keep to the area's clock, also over a change of summer time; hours really pass.
  for (const name of ['add', 'startOf', 'set']) {
    override(name, (date, original, args) => {
      const { code } = getArea(date);
      if (name === 'add' && CLOCK_UNIT.test(String(args[1] ?? 'ms'))) {
        return toAreaDate((original.apply(dayjs.utc(date.valueOf()), args) as Dayjs).valueOf(), code);
      }
      return fromWallTime((original.apply(dayjs.utc(date.$d), args) as Dayjs).valueOf(), code);
    });
  }
};

dayjs.extend(utc);
dayjs.extend(quarterOfYear);
dayjs.extend(isoWeek);
dayjs.extend(advancedFormat);
dayjs.extend(areaClock);

function toAreaDate(instant: number, code: AreaCode): Dayjs {
  const offset = getAreaOffset(instant, code);
  const date = dayjs.utc(instant + offset * MINUTE_MS) as AreaDayjs;
  date.$x = { $area: { code, offset } };
  return date;
}

const fromWallTime = (wallTime: number, areaCode: AreaCode): Dayjs =>
  toAreaDate(wallTime - getWallOffset(wallTime, areaCode) * MINUTE_MS, areaCode);

/** Dates in the calendar time of a market area. */
export class AreaTimeUtil {
  static toAreaTime(date: DateInput, areaCode: AreaCode): Dayjs {
    return toAreaDate(date instanceof Date ? date.getTime() : dayjs(date).valueOf(), areaCode);
  }

  /** Midnight of a day, given as "YYYY-MM-DD", in the area. */
  static parseToAreaTime(day: string, areaCode: AreaCode): Dayjs {
    return fromWallTime(dayjs.utc(day).valueOf(), areaCode);
  }
}
