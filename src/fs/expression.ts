import { mapValues, uniq } from 'es-toolkit';

import type {
  ExpressionType,
  FsFieldReference,
  FsItemRecord,
  FsItemTable,
  FsItemTables,
  ParsedFsField,
  StatementTree,
} from './types';

/** A report field in an item expression with its table, its name and the period; values at a start are no match. */
export const FS_FIELD_REGEX = /((\w+)\.(\w+))(\.(([qQ]'*\d+)))/g;

function createReference(table: string, { displayType, defaultValues }: FsItemRecord): FsFieldReference {
  const reference: FsFieldReference = { expressionType: table === 'bs' ? 'number_abc' : 'number_aby', displayType };
  if (defaultValues) reference.defaultValues = mapValues(defaultValues, Number);
  return reference;
}

function getExpressionType({ displayType, expression = '' }: FsItemRecord, hasFlow: boolean): ExpressionType {
  const isPercentage = displayType === 'number_percentage';
  if (hasFlow) return isPercentage ? 'percentage_aby' : 'number_aby';
  if (isPercentage) return 'percentage_status';
  return expression.includes('/') ? 'number_status' : 'number_abc';
}

/** The report fields that an item reads, and the kind of value that it is; nothing for titles and stored values. */
export function parseFsField(item: FsItemRecord, tables: Record<string, FsItemTable | undefined>): ParsedFsField {
  const { expression, label, rowType } = item;
  if (rowType === 't' || rowType === 'twop' || !expression) return {};

  const fieldsConfig: NonNullable<ParsedFsField['fieldsConfig']> = {};
  for (const [, , table = '', field = ''] of expression.matchAll(FS_FIELD_REGEX)) {
    const record = tables[table]?.[field];
    if (!record) throw new Error(`[${table}.${field}] in [${expression}][${label}] cannot be find`);
    (fieldsConfig[table] ??= {})[field] = createReference(table, record);
  }
  const references = Object.values(fieldsConfig).flatMap((fields) => Object.values(fields));
  const hasFlow = references.some(({ expressionType }) => expressionType === 'number_aby');
  if (hasFlow) {
    for (const reference of references) {
      if (reference.expressionType === 'number_abc') reference.expressionType = '__number_fixed';
    }
  }
  return { expressionType: item.expressionType ?? getExpressionType(item, hasFlow), fieldsConfig };
}

/** The distinct "table.field" texts that the expressions read. */
export const getFsTableFields = (expressions: readonly (string | undefined)[]): string[] =>
  uniq(
    expressions.flatMap((expression = '') =>
      Array.from(expression.matchAll(FS_FIELD_REGEX), ([, field = '']) => field),
    ),
  );

function parseTable(table: FsItemTable, tables: FsItemTables): void {
  for (const item of Object.values(table)) {
    if (!item.expression || (item.expressionType && item.fieldsConfig)) continue;
    Object.assign(item, parseFsField(item, tables));
  }
}

/** Parses the items of a catalogue in place. */
export function parseFsConfigFields(families: StatementTree): StatementTree {
  for (const tables of Object.values(families)) {
    for (const [name, table] of Object.entries(tables)) {
      if (name !== 'hm') parseTable(table, tables);
    }
  }
  return families;
}
