import { EXPRESSION_TYPE_CALCULATE_TYPES, type FsTableType } from '@/constants';
import { mapValues } from 'es-toolkit';

import type {
  ExpressionType,
  FsItemRecord,
  FsItemTables,
  FsStatementTableName,
  PackedFsItem,
  PackedStatements,
  StatementTree,
} from './types';

const TABLE_NAMES: readonly FsStatementTableName[] = ['ps', 'bs', 'cfs', 'm', 'pm'];

type UnpackItem = (item: PackedFsItem, table: FsStatementTableName, code: string) => FsItemRecord;

const isTitle = ({ rowType }: PackedFsItem): boolean => rowType === 't' || rowType === 'twop';

/** The form that computes an item from the fields of a report. */
export const unpackItem: UnpackItem = ({ item, display: _, ...shared }, table, code) => {
  if (isTitle(shared)) return { ...shared, ...item };
  if (table === 'pm') return { label: null, expression: '', ...shared, ...item };
  return { expression: `(${table}.${code}.q4)`, ...shared, ...item };
};

function getPlainExpressionType({ displayType }: PackedFsItem, table: FsStatementTableName): ExpressionType {
  const isPercentage = displayType === 'number_percentage';
  if (table === 'bs') return isPercentage ? 'percentage_status' : 'number_abc';
  return isPercentage ? 'percentage_aby' : 'number_aby';
}

function getPlainExpressions(label: string, expressionType: ExpressionType): FsItemRecord['expressions'] {
  const types: readonly string[] =
    expressionType === '__number_fixed' ? [] : EXPRESSION_TYPE_CALCULATE_TYPES[expressionType];
  return {
    t: `[@End].[${label}]`,
    ...(types.includes('c') && { c: `([@End].[${label}]-[@Last].[${label}])` }),
    ...(types.includes('ttm') && { ttm: `([@End].[${label}]+[@StartFullYear].[${label}]-[@Start].[${label}])` }),
  };
}

/** The form that explains an item by formulas over labels. */
export const unpackFormulaItem: UnpackItem = ({ item: _, display, ...shared }, table) => {
  if (isTitle(shared)) return { ...shared, ...display };
  if (table === 'pm') return { ...shared, expressions: { t: '' }, ...display };
  const expressionType = display?.expressionType ?? shared.expressionType ?? getPlainExpressionType(shared, table);
  const expressions = display?.expressions ?? getPlainExpressions(shared.label ?? '', expressionType);
  return { ...shared, ...display, expressionType, expressions };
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
    const records = mapValues(items, (item, key) =>
      unpack(addFormat(typeof item === 'string' ? { label: item } : item), table, toCode(key)),
    );
    for (const [family, keys] of Object.entries(families) as [FsTableType, string][]) {
      const tables = (tree[family] ??= {} as FsItemTables);
      tables[table] = {};
      for (const key of keys.trim().split(/,\s+/)) tables[table][toCode(key)] = records[key]!;
    }
  }
  return tree;
}
