import dayjs from 'dayjs';
import { expect, it } from 'vitest';

import type { UserDataColumn } from '@/posts/userData/userDataTypes';
import { UserDataTable } from '@/posts/userData/UserDataTable';
import { UserDataTableParser } from '@/posts/userData/UserDataTableParser';

it.each([
  [2019, '2019-12-31'],
  ['2020-03-31', '2020-03-31'],
  ['2020年3月31日', '2020-03-31'],
  ['2020/3', '2020-03-31'],
  ['2020Q3', '2020-09-30'],
  ['2020H', '2020-06-30'],
  ['2020H2', '2020-12-31'],
  ['2021年报', '2021-12-31'],
  ['20200331', undefined],
  ['2020-03-31 10:00', undefined],
  ['', undefined],
])('reads the cell %j as the day %s', (cell, day) => {
  const date = UserDataTableParser.parseDate(cell);
  expect(date && dayjs(date).format('YYYY-MM-DD')).toBe(day);
});

const table = (granularity: string, column: Partial<UserDataColumn>, data: (string | number)[][]) =>
  new UserDataTable({
    name: '',
    data,
    columns: [
      { dataType: 'date', isMainDateColumn: true, granularity },
      { dataType: 'number', granularity, ...column },
    ] as UserDataColumn[],
  })
    .getMetricsList()
    .map((row) => (row[granularity] as Record<string, unknown>)?.[1] ?? row[1]);

it.each([
  [
    'q',
    { calculateType: 't' },
    [
      ['2019Q4', 100],
      ['2020Q4', '120'],
    ],
    [{ t: 100 }, { t: 120, t_y2y: 0.2 }],
  ],
  [
    'q',
    { calculateType: 't', displayType: 'number_percentage' },
    [
      ['2019Q4', 100],
      ['2020Q4', 120],
    ],
    [{ t: 100 }, { t: 120, t_y2y: 20 }],
  ],
  [
    'm',
    { calculateType: 'sp' },
    [
      ['2020-01', 10],
      ['2020-02', 15],
    ],
    [{ sp: 10 }, { sp: 15, sp_c2c: 0.5 }],
  ],
  [
    'w',
    { calculateType: 'cp' },
    [
      ['2020-01-03', 10],
      ['2020-02-03', 20],
    ],
    [{ cp: 10 }, { cp: 20, cp_y2y: 1 }],
  ],
  [
    'd',
    {},
    [
      ['2020-01-03', '1,234.5'],
      ['2020-01-04', 'x'],
    ],
    [1234.5, undefined],
  ],
] as [string, Partial<UserDataColumn>, (string | number)[][], unknown[]][])(
  'works out the growth of a sheet by "%s"',
  (granularity, column, data, expected) => {
    const values = table(granularity, column, data);
    const round = (value: unknown) => (typeof value === 'number' ? Number(value.toFixed(6)) : value);
    const rounded = values.map((value) =>
      value && typeof value === 'object'
        ? Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, round(entry)]))
        : value,
    );
    expect(rounded).toEqual(expected);
  },
);
