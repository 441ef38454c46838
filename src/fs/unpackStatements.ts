import { EXPRESSION_TYPE_CALCULATE_TYPES } from '@/constants';

import type {
  ExpressionType,
  FsItemRecord,
  FsItemTable,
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

export function unpackStatements(statements: PackedStatements, unpack: UnpackItem): StatementTree {
  const tree: StatementTree = {};
  for (const table of TABLE_NAMES) {
    const { items, families } = statements[table];
    const records: FsItemTable = {};
    for (const [key, item] of Object.entries(items)) {
      const packed =
        typeof item === 'string' ? ({ label: item, displayType: 'number_large', hasCurrency: 1 } as const) : item;
      records[key] = unpack(packed, table, key.replace(/@.*/, ''));
    }
    for (const [family, keys] of Object.entries(families) as [keyof StatementTree, string][]) {
      const tables = (tree[family] ??= {} as FsItemTables);
      tables[table] = Object.fromEntries(
        keys.split(',').map((entry) => {
          const key = entry.trim();
          return [key.replace(/@.*/, ''), records[key]!];
        }),
      );
    }
  }
  return tree;
}
