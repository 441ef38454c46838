import { memoize } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { getToday, isTradingDay, readWireDate, toDay } from './calendar';
import type { PriceRow } from './PriceRow';

/** The value of a price metric on the trading day with this place. */
export type Column = (index: number) => number | null;
export type Columns = Record<string, Column>;

/** Every trading day since a first one, counted from 0. */
export interface TradingDays {
  length: number;
  getDay: (index: number) => Day;
  /** The newest trading day up to a day, -1 before the first one. */
  findIndex: (day: Day) => number;
}

/** The trading days of a security with its price metrics: each value is worked out when it is read. */
export interface PriceTable extends TradingDays {
  columns: Columns;
}

/** No series here is older. */
const FIRST_DAY = toDay(1970, 1, 1);
/** A server may run so long. */
const DAYS_TO_COME = 366;

/** All trading days of an area, and how many there are up to each day. */
const getCalendar = memoize((areaCode: AreaCode) => {
  const counts = new Uint16Array(getToday() + DAYS_TO_COME - FIRST_DAY);
  const days: Day[] = [];
  for (let place = 0; place < counts.length; place++) {
    if (isTradingDay(FIRST_DAY + place, areaCode)) days.push(FIRST_DAY + place);
    counts[place] = days.length;
  }
  const countUpTo = (day: Day) => counts[Math.min(day - FIRST_DAY, counts.length - 1)] ?? 0;
  return { days, countUpTo };
});

export function getTradingDays(first: Day, last: Day, areaCode: AreaCode): TradingDays {
  const { days, countUpTo } = getCalendar(areaCode);
  const start = countUpTo(first - 1);
  const length = Math.max(0, countUpTo(last) - start);
  return {
    length,
    getDay: (index) => days[start + index] as Day,
    findIndex: (day) => Math.max(-1, Math.min(countUpTo(day) - 1 - start, length - 1)),
  };
}

export const readValue = ({ columns }: PriceTable, code: string, index: number): number | null =>
  index < 0 ? null : (columns[code]?.(index) ?? null);

/** A day with all its values, or with those of some codes. */
export function readRow(
  table: PriceTable,
  index: number,
  codes: readonly string[] = Object.keys(table.columns),
): PriceRow {
  const row: PriceRow = { day: table.getDay(index) };
  for (const code of codes) {
    const column = table.columns[code];
    if (column) row[code] = column(index);
  }
  return row;
}

/** The days between the dates of a request, both included, with the values of some codes. */
export function readRows(
  table: PriceTable,
  codes: readonly string[],
  { startDate, endDate }: { startDate?: unknown; endDate?: unknown },
  areaCode: AreaCode,
): PriceRow[] {
  const [start, end] = [readWireDate(startDate, areaCode), readWireDate(endDate, areaCode)];
  const first = start === undefined ? 0 : table.findIndex(start - 1) + 1;
  const last = end === undefined ? table.length - 1 : table.findIndex(end);
  return Array.from({ length: Math.max(0, last + 1 - first) }, (_, index) => readRow(table, first + index, codes));
}

/** Works a value out once for all columns that are read for the same day, or for it and the day before. */
export function keepLast(read: (index: number) => number): (index: number) => number {
  const indices = [-1, -1];
  const values = [0, 0];
  return (index) => {
    const place = index & 1;
    if (indices[place] !== index) {
      indices[place] = index;
      values[place] = read(index);
    }
    return values[place] as number;
  };
}

const RUN_BITS = 6;

/** For what takes little longer for many days in a row than for one: who reads the day after the last one reads on. */
export function keepRuns(readRun: (start: number, end: number) => Float64Array): (index: number) => number {
  const runs: Float64Array[] = [];
  let [lastIndex, last] = [-1, 0];
  return (index) => {
    const number = index >> RUN_BITS;
    const start = number << RUN_BITS;
    if (index === lastIndex + 1) runs[number] ??= readRun(start, start + (1 << RUN_BITS));
    if (index !== lastIndex) last = Number(runs[number]?.[index - start] ?? readRun(index, index + 1)[0]);
    lastIndex = index;
    return last;
  };
}

const BLOCK_BITS = 8;
const BLOCK = 1 << BLOCK_BITS;

/** Works every value out once, for what many read in any order; memory is taken for the years that are read. */
export function keepAll(read: (index: number) => number): (index: number) => number {
  const blocks: Float64Array[] = [];
  return (index) => {
    const block = (blocks[index >> BLOCK_BITS] ??= new Float64Array(BLOCK).fill(NaN));
    const place = index & (BLOCK - 1);
    const known = block[place] as number;
    return Number.isNaN(known) ? (block[place] = read(index)) : known;
  };
}
