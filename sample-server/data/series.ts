import { meanBy, sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { addMonths, getSamplePeriod, splitDay, toDay, toWireDate } from './calendar';
import type { PriceRow } from './PriceRow';
import type { TradingDays } from './PriceTable';
import { round } from './random';

/** Codes whose values belong to a day: a longer period shows their sum. */
const FLOWS = new Set('ta to_r fpa fra fnpa ssa sra snsa mm_nba et_v et_a et_snif ia fet_snif_ma'.split(' '));

/** One row for each period of a request's date flag: flows summed, everything else as on the last day. */
export function sampleRows<T extends PriceRow>(rows: T[], dateFlag: unknown): T[] {
  const getPeriod = getSamplePeriod(dateFlag);
  if (!getPeriod) return rows;
  const sampled: T[] = [];
  let period: number | undefined;
  for (const row of rows) {
    const last = sampled[sampled.length - 1];
    const isSame = getPeriod(row.day) === period;
    period = getPeriod(row.day);
    if (!last || !isSame) {
      sampled.push({ ...row });
      continue;
    }
    for (const [code, value] of Object.entries(row)) {
      const sum = FLOWS.has(code) ? Number(last[code]) + Number(value) : value;
      (last as PriceRow)[code] = typeof sum === 'number' && FLOWS.has(code) ? round(sum, 6) : sum;
    }
  }
  return sampled;
}

/** The rows as the server sends them: with a date, and the asked codes alone. */
export const toDatedRows = (rows: PriceRow[], codes: readonly string[], areaCode: AreaCode) =>
  rows.map((row) => ({
    date: toWireDate(row.day, areaCode),
    ...Object.fromEntries(codes.flatMap((code) => (row[code] === undefined ? [] : [[code, row[code]]]))),
  }));

/** Where a span ends that starts at the last row: so many trading days, or the same date earlier. */
export interface Span {
  days?: number;
  weeks?: number;
  months?: number;
  quarters?: number;
  years?: number;
  fromYearStart?: boolean;
  fromStart?: boolean;
}

/** The last trading day before a span; nothing when the series is younger. */
export function findSpanBase({ length, getDay, findIndex }: TradingDays, span: Span): number | undefined {
  const last = length - 1;
  if (last < 0) return undefined;
  if (span.fromStart) return 0;
  if (span.days) return last >= span.days ? last - span.days : undefined;
  const index = findIndex(getSpanStart(getDay(last), span));
  return index < 0 ? undefined : index;
}

function getSpanStart(day: Day, { weeks, months = 0, quarters = 0, years = 0, fromYearStart }: Span): Day {
  if (fromYearStart) return toDay(splitDay(day).year, 1, 1) - 1;
  return weeks ? day - 7 * weeks : addMonths(day, -(months + 3 * quarters + 12 * years));
}

/** The newest row up to a day. */
export function findLastIndex(rows: { day: Day }[], day: Day): number {
  let [low, high] = [0, rows.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((rows[middle]?.day ?? 0) <= day) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}

/** What is in force on a day: the newest row up to it, or the first one. */
export const findInForce = <T extends { day: Day }>(rows: T[], day: Day): T | undefined =>
  rows[Math.max(0, findLastIndex(rows, day))];

/** Finds the newest row up to a day, quickest for days in order. */
export function createFinder(rows: { day: Day }[]): (day: Day) => number {
  let [index, start, end] = [-1, 0, 0];
  return (day) => {
    if (day < start || day >= end) {
      index = findLastIndex(rows, day);
      [start, end] = [rows[index]?.day ?? -Infinity, rows[index + 1]?.day ?? Infinity];
    }
    return index;
  };
}

/** How far values spread around their mean; nothing for a single one. */
export function getDeviation(values: number[]): number | null {
  const mean = meanBy(values, (value) => value);
  return values.length > 1 ? Math.sqrt(sumBy(values, (value) => (value - mean) ** 2) / (values.length - 1)) : null;
}

/** Deviation of the daily changes, for a year of 252 days. */
export function getVolatility(values: number[]): number | null {
  const changes = values.slice(1).map((value, index) => Math.log(value / (values[index] ?? value)));
  const deviation = getDeviation(changes);
  return deviation === null ? null : round(deviation * Math.sqrt(252));
}
