/*
 * Sorts in-memory rows by a dotted column name made of area, statement family and row path. Plain
 * row fields, the report date and user-defined columns are sorted directly by path. Other columns
 * first need a catalogue definition, which helps decide whether values are converted by an
 * exchange rate before they are compared.
 */
import type { AreaCode, FsTableName, FsTableType } from '@/constants';
import { GROWTH_EXPRESSION_TYPES, SORT_TYPE } from '@/constants';
import { readPath } from '@/utils/readPath';
import type { SortOrder } from '@/utils/SortedListUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';
import { SortTypeUtil } from '@/utils/SortTypeUtil';

import type { FsConfig } from './types';

/** Columns that are read straight from the row. */
const ROW_FIELDS = [
  'stock',
  'declarationDate',
  'minProfit',
  'maxProfit',
  'maxProfitChangeRatio',
  'minProfitChangeRatio',
];
const REPORT_DATE_PATH = 'fsm.reportDate';
const GROWTH_TYPES: readonly (string | undefined)[] = GROWTH_EXPRESSION_TYPES;

interface Column {
  table?: string;
  field?: string;
  calculateType?: string;
}

function parseColumnPath(path: string): Column {
  const [category, ...rest] = path.split('.');
  if (category === 'pm' || category === 'hm') return { table: category, field: rest.join('.') };
  if (category !== 'fsm') return { table: category, field: rest[0] };
  if (rest.length === 1) return { table: 'fs_a', field: rest[0] };
  const [, table, field, calculateType] = rest;
  // A statement column needs four parts after "fsm": "fsm.p.bs.x.c" gives table "bs", field "x"
  // and calculateType "c". Lengths other than one and four give an empty column.
  return rest.length === 4 ? { table, field, calculateType } : {};
}

/** Sorts lists whose rows are all in the app by any column of a metrics table. */
export class StockListSortUtil {
  /** The rows as they are when the column is unknown. */
  static sort<T>(
    rows: readonly T[],
    sortName: string,
    order: SortOrder,
    getFsConfig: (areaCode: AreaCode) => FsConfig,
  ): T[] {
    const sortByPath = (path: string) =>
      SortedListUtil.sort(rows, {
        sortTypes: [SORT_TYPE.NULL_UNDEFINED_NAN_TO_END],
        iteratees: [(row) => readPath(row, path)],
        orders: [order],
      });

    const [areaCode, fsTableType, ...rest] = sortName.split('.');
    // These names carry no area or family in front, so the whole name is the path into the row.
    if (ROW_FIELDS.includes(areaCode ?? '') || sortName === REPORT_DATE_PATH) return sortByPath(sortName);

    const path = rest.join('.');
    const { table = '', field = '', calculateType } = parseColumnPath(path);
    if (table === 'custom') return sortByPath(path);

    const definition = getFsConfig(areaCode as AreaCode)[fsTableType as FsTableType]?.[table as FsTableName]?.[field];
    if (!definition) return [...rows];

    const category = table === 'pm' || table === 'hm' ? table : 'fsm';
    // Growth rates are ratios even where the metric itself is money.
    const isMoney = Boolean(definition.hasCurrency) && !GROWTH_TYPES.includes(calculateType);
    const getKey = (row: T): unknown => {
      const value = readPath(row, path);
      // Null has to leave here, before Number() turns it into 0 and it sorts among real amounts.
      if (!isMoney || value == null) return value;
      // A missing, zero or non-numeric rate counts as 1, so 200 compares as 100 with a rate of 0.5
      // and as 200 without a rate.
      return Number(value) * (Number(readPath(row, `${category}.exchangeRate`)) || 1);
    };
    return SortedListUtil.sort(rows, {
      sortTypes: SortTypeUtil.getSortTypes(table, field),
      iteratees: [getKey],
      orders: [order],
    });
  }
}
