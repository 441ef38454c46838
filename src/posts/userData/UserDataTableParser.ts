import dayjs from 'dayjs';
import type { ManipulateType } from 'dayjs';

import { DATA_VALUE_TYPE, DISPLAY_TYPE, GRANULARITY, PERIOD_CALCULATE_TYPE_GROUPS } from '@/constants';
import { StringUtil } from '@/utils/StringUtil';

import { parseCellDate } from './parseCellDate';
import type { CalculateType, UserDataCell, UserDataColumn, UserDataRow, UserDataSheet } from './userDataTypes';

type Offset = [amount: number, unit: ManipulateType];

const NEXT: Partial<Record<string, Offset>> = {
  [GRANULARITY.WEEK]: [1, 'week'],
  [GRANULARITY.MONTH]: [1, 'month'],
  [GRANULARITY.QUARTER]: [3, 'month'],
  [GRANULARITY.HALF_YEAR]: [6, 'month'],
  [GRANULARITY.YEAR]: [1, 'year'],
};
const MAX_DISTANCE_DAYS = 7;

/** How far back the value lies that a growth compares with. Weeks compare with the month before, not the year. */
function getGrowthOffset(granularity: string, kind: CalculateType): Offset | undefined {
  if (kind.endsWith('_c2c')) return NEXT[granularity];
  return granularity === GRANULARITY.WEEK ? [1, 'month'] : [1, 'year'];
}

function isNumber(cell: UserDataCell): cell is string | number {
  if (cell == null || cell === '') return false;
  return !Number.isNaN(Number(cell)) || !Number.isNaN(parseNumber(cell));
}

const parseNumber = (cell: string | number): number => StringUtil.parseFormatNumber(cell, 'float') as number;

interface PeriodTable {
  data: UserDataCell[][];
  granularity: string;
  /** Of each row. */
  dates: (Date | undefined)[];
}

function getEarlierValue(
  { data, dates, granularity }: PeriodTable,
  row: number,
  position: number,
  kind: CalculateType,
): number | undefined {
  const offset = getGrowthOffset(granularity, kind);
  const date = dates[row];
  if (!offset || !date) return undefined;
  const target = dayjs(date).subtract(...offset);
  const earlier = dates.findIndex((other) => other && Math.abs(target.diff(other, 'day', true)) < MAX_DISTANCE_DAYS);
  const cell = data[earlier]?.[position];
  return isNumber(cell) ? parseNumber(cell) : undefined;
}

function getPeriodValues(
  table: PeriodTable,
  row: number,
  position: number,
  { calculateType, displayType }: UserDataColumn,
): Record<string, number> {
  const value = parseNumber(table.data[row]?.[position] as string | number);
  const values: Record<string, number> = {};
  for (const kind of getShownKinds(calculateType)) {
    const earlier = kind === calculateType ? undefined : getEarlierValue(table, row, position, kind);
    if (kind === calculateType) values[kind] = value;
    else if (earlier !== undefined)
      values[kind] = displayType === DISPLAY_TYPE.NUMBER_PERCENTAGE ? value - earlier : value / earlier - 1;
  }
  return values;
}

/** A value with the growths that go with it. */
export const getShownKinds = (calculateType: CalculateType | undefined): readonly CalculateType[] =>
  (PERIOD_CALCULATE_TYPE_GROUPS as Partial<Record<string, readonly CalculateType[]>>)[calculateType ?? ''] ?? [];

/** Reads the tables that users upload. */
export const UserDataTableParser = {
  isNumber,
  isDate: (cell: UserDataCell | Date): boolean => parseCellDate(cell) !== undefined,
  parseDate: parseCellDate,

  getMetricsList({ data, columns }: Pick<UserDataSheet, 'data' | 'columns'>): UserDataRow[] {
    const dateColumn = columns.findIndex((column) => column?.isMainDateColumn);
    const granularity = columns[dateColumn]?.granularity ?? GRANULARITY.DAY;
    const table = { data, granularity, dates: data.map((row) => parseCellDate(row[dateColumn])) };

    return data.map((cells, row) => {
      const record: UserDataRow = { index: row };
      const periods: Record<string, unknown> = {};
      cells.forEach((cell, position) => {
        const column = columns[position];
        if (column?.dataType === DATA_VALUE_TYPE.STRING) record[position] = cell;
        else if (column?.dataType === DATA_VALUE_TYPE.DATE) record[position] = parseCellDate(cell) ?? null;
        else if (!column || !isNumber(cell)) return;
        else if (granularity === GRANULARITY.DAY) record[position] = parseNumber(cell);
        else periods[position] = getPeriodValues(table, row, position, column);
      });
      if (granularity !== GRANULARITY.DAY) record[granularity] = periods;
      return record;
    });
  },
};
