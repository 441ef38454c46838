/*
 * Expands the packed statement rows of one area into a tree of family, table and item. For each
 * table the shared rows are merged with the area's own, given the default format and handed to the
 * chosen unpacker; the key lists of the families then pick the records and set their order. One
 * unpacker yields expressions over report fields, the other formulas over labels. A record is
 * built once per key, so families that list the same key share one object.
 */
import { EXPRESSION_TYPE_CALCULATE_TYPES, type FsTableType } from '@/constants';
import { mapValues } from 'es-toolkit';

import { SHARED_ITEMS } from './data/SHARED_ITEMS';
import type {
  ExpressionType,
  FsItemRecord,
  FsItemTables,
  FsStatementTableName,
  PackedFsItem,
  PackedFsItems,
  PackedStatements,
  StatementTree,
} from './types';

const TABLE_NAMES: readonly FsStatementTableName[] = ['ps', 'bs', 'cfs', 'm', 'pm'];

type UnpackItem = (item: PackedFsItem, table: FsStatementTableName, code: string) => FsItemRecord;

/**
 * Titles carry no value: both unpackers return them before adding an expression, and they get no
 * default format.
 */
const isTitle = ({ rowType }: PackedFsItem): boolean => rowType === 't' || rowType === 'twop';

/** The form that computes an item from the fields of a report. */
export const unpackItem: UnpackItem = ({ item, display: _, ...shared }, table, code) => {
  if (isTitle(shared)) return { ...shared, ...item };
  if (table === 'pm') return { label: null, expression: '', ...shared, ...item };
  // Code "x" in table "bs" gives "(bs.x.q4)", which FS_FIELD_REGEX matches; an expression in the
  // item replaces it, being spread later.
  return { expression: `(${table}.${code}.q4)`, ...shared, ...item };
};

function getPlainExpressionType({ displayType }: PackedFsItem, table: FsStatementTableName): ExpressionType {
  const isPercentage = displayType === 'number_percentage';
  if (table === 'bs') return isPercentage ? 'percentage_status' : 'number_abc';
  return isPercentage ? 'percentage_aby' : 'number_aby';
}

const LABEL = /\{(.+?)\}/g;

function getExpressions(formula: string, expressionType: ExpressionType): FsItemRecord['expressions'] {
  const types: readonly string[] =
    expressionType === '__number_fixed' ? [] : EXPRESSION_TYPE_CALCULATE_TYPES[expressionType];
  return {
    t: formula.replace(LABEL, '[@End].[$1]'),
    ...(types.includes('c') && { c: formula.replace(LABEL, '([@End].[$1]-[@Last].[$1])') }),
    ...(types.includes('ttm') && { ttm: formula.replace(LABEL, '([@End].[$1]+[@StartFullYear].[$1]-[@Start].[$1])') }),
  };
}

/** The form that explains an item by formulas over labels. */
export const unpackFormulaItem: UnpackItem = ({ item: _, display = {}, ...shared }, table) => {
  const { formula, ...fields } = display;
  if (isTitle(shared)) return { ...shared, ...fields };
  if (table === 'pm') return { ...shared, expressions: { t: formula ?? '' }, ...fields };
  const expressionType = fields.expressionType ?? shared.expressionType ?? getPlainExpressionType(shared, table);
  const expressions = getExpressions(formula ?? `{${shared.label}}`, expressionType);
  return { ...shared, ...fields, expressionType, expressions };
};

/** Most rows are amounts in the currency of the report: they are stored without their format. */
function addFormat(item: PackedFsItem): PackedFsItem {
  return item.displayType || isTitle(item) ? item : { ...item, displayType: 'number_large', hasCurrency: 1 };
}

const toCode = (key: string): string => key.replace(/@.*/, '');

export function unpackStatements(statements: PackedStatements, unpack: UnpackItem): StatementTree {
  const tree: StatementTree = {};
  for (const table of TABLE_NAMES) {
    const { items, families } = statements[table];
    // The area's own row replaces a shared one with the same key.
    const allItems: PackedFsItems = { ...SHARED_ITEMS[table], ...items };
    const records = mapValues(allItems, (item, key) =>
      unpack(addFormat(typeof item === 'string' ? { label: item } : item), table, toCode(key)),
    );
    for (const [family, keys] of Object.entries(families) as [FsTableType, string][]) {
      const tables = (tree[family] ??= {} as FsItemTables);
      tables[table] = {};
      // Looked up by the full key, stored under the cut one: "x@y" lands at "x". Keys must be
      // parted by a comma and whitespace and exist among the items.
      for (const key of keys.trim().split(/,\s+/)) tables[table][toCode(key)] = records[key]!;
    }
  }
  return tree;
}
