import type { TimeUnit } from 'chart.js';
import { _adapters } from 'chart.js';
import type { ManipulateType, OpUnitType, QUnitType } from 'dayjs';
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat.js';
import quarterOfYear from 'dayjs/plugin/quarterOfYear.js';

dayjs.extend(quarterOfYear);
dayjs.extend(advancedFormat); // the "Q" of a format

const FORMATS: Record<TimeUnit | 'datetime', string> = {
  datetime: 'YYYY-MM-DD HH:mm:ss',
  millisecond: 'HH:mm:ss.SSS',
  second: 'HH:mm:ss',
  minute: 'HH:mm',
  hour: 'HH:mm',
  day: 'MM-DD',
  week: 'YYYY-MM-DD',
  month: 'YYYY-MM',
  quarter: 'YY-[Q]Q',
  year: 'YYYY',
};

function parse(value: unknown): number | null {
  if (value === null || value === undefined) return null;
  // Series hold date values as a rule; the library's own dates cost a hundred times as much.
  const time = value instanceof Date ? value.getTime() : dayjs(value as string).valueOf();
  return Number.isNaN(time) ? null : time;
}

const startOfIsoWeek = (time: number, weekday: number): number => {
  const day = dayjs(time).startOf('day');
  return day.subtract((day.day() - weekday + 7) % 7, 'day').valueOf();
};

/** Lets the chart library's time scale read and write dates through the date library. */
export const registerDateAdapter = (): void =>
  _adapters._date.override({
    formats: () => FORMATS,
    parse,
    format: (time, format) => dayjs(time).format(format),
    add: (time, amount, unit) =>
      dayjs(time)
        .add(amount, unit as ManipulateType)
        .valueOf(),
    diff: (max, min, unit) => dayjs(max).diff(min, unit as QUnitType, true),
    startOf: (time, unit, weekday) =>
      unit === 'isoWeek'
        ? startOfIsoWeek(time, Number(weekday ?? 1))
        : dayjs(time)
            .startOf(unit as OpUnitType)
            .valueOf(),
    endOf: (time, unit) =>
      dayjs(time)
        .endOf(unit as OpUnitType)
        .valueOf(),
  });
