import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';

import { parseInstant } from '@/utils/parseInstant';

const startOf = (year: string): Dayjs => dayjs(new Date(Number(year), 0, 1));
const addQuarters = (date: Dayjs, quarters: number): Dayjs => date.add(3 * quarters, 'month').subtract(1, 'day');

/** How people write dates into tables, each with the day that it stands for; the first that fits counts. */
const PATTERNS: [RegExp, (...parts: string[]) => Dayjs][] = [
  [
    /^([1-3]\d{3})[年./-]([01]?\d)[月./-](\d{1,2})日?$/,
    (year, month, day) => dayjs(new Date(Number(year), Number(month) - 1, Number(day))),
  ],
  [
    /^([1-3]\d{3})[年./-]([01]?\d)[月./-]?$/,
    (year, month) =>
      startOf(year)
        .month(Number(month) - 1)
        .endOf('month'),
  ],
  [/([1-3]\d{3})Q([1-4])/, (year, quarter) => addQuarters(startOf(year), Number(quarter))],
  [/([1-3]\d{3})H([12])?/, (year, half = '1') => addQuarters(startOf(year), 2 * Number(half))],
  [/([1-3]\d{3})年/, (year) => addQuarters(startOf(year), 4)],
  [/^([12]\d{3})$/, (year) => addQuarters(startOf(year), 4)],
];

type Cell = string | number | Date | null | undefined;

/** The date in a cell of a table that a user typed or uploaded. */
export function parseCellDate(cell: Cell): Date | undefined {
  if (!cell) return undefined;
  if (cell instanceof Date) return cell;
  const text = String(cell).trim();
  for (const [pattern, read] of PATTERNS) {
    const [, ...parts] = pattern.exec(text) ?? [];
    if (parts.length) return read(...parts).toDate();
  }
  return parseInstant(text);
}
