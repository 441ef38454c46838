/*
 * Resolves the ids in a formula to the items of the chart and tells which tables those items come
 * from. findReferences decides whether a formula is computed at all; the two predicates then
 * classify its result.
 */
import { FS_STATEMENT_TABLES } from '@/constants';

import { CustomFormulaUtil, validateFormula } from './formulas';
import type { CustomCompareItem } from './items/CustomCompareItem';
import type { MacroCompareItem } from './items/MacroCompareItem';
import { StockCompareItem } from './items/StockCompareItem';

/** All series of a chart. */
export interface CompareItems {
  stockCompareList: readonly StockCompareItem[];
  macroCompareList: readonly MacroCompareItem[];
  customCompareList: readonly CustomCompareItem[];
}

export type AnyItem = StockCompareItem | MacroCompareItem | CustomCompareItem;

/** The series that a formula reads; nothing for a formula that can't be computed. */
export function findReferences(item: CustomCompareItem, items: CompareItems): AnyItem[] | undefined {
  const { stockCompareList, macroCompareList, customCompareList } = items;
  // Items without an id can't be named by a formula.
  const known = [...stockCompareList, ...macroCompareList, ...customCompareList].filter(({ id }) => id);
  const { illegalType, legalIds = [] } = validateFormula(
    item.metricsFormula,
    known.map(({ id }) => id as string),
  );
  // validateFormula can return the ids before an unknown one, so legalIds alone doesn't prove a
  // formula sound. The second check rejects formulas that read themselves or nest too deeply.
  if (illegalType || CustomFormulaUtil.check(item, customCompareList)) return undefined;
  return legalIds.map((id) => known.find((other) => other.id === id) as AnyItem);
}

export const isOfTable = (item: AnyItem, tables: readonly string[]): boolean =>
  item instanceof StockCompareItem && tables.includes(item.tableName ?? '');

/**
 * A single macro or formula reference makes this false; an empty list gives true.
 */
export const isAllStatements = (references: readonly AnyItem[]): boolean =>
  references.every((item) => isOfTable(item, FS_STATEMENT_TABLES));
