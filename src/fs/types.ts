import type {
  AreaCode,
  DisplayType,
  EXPRESSION_TYPE,
  FS_ITEM_SOURCE,
  FsTableName,
  FsTableType,
  ROW_TYPE,
  StockType,
  ValueOf,
} from '@/constants';
import type { ColorSettings } from '@/format/getColorSign';

export type ExpressionType = ValueOf<typeof EXPRESSION_TYPE>;

/** Values that stand in for a missing report field, by kind of report; "NaN" becomes a number when parsed. */
export type FsDefaultValues = Partial<
  Record<'all' | 'quarters' | 'nonAnnuals' | 'before_2018' | 'after_2018', number | 'NaN'>
>;

/** What both forms of a statement row carry. */
interface FsSharedFields {
  /** Message key; nothing on most price metrics, whose names the catalogues know. */
  label?: string | null;
  prefix?: string;
  rowType?: ValueOf<typeof ROW_TYPE>;
  displayType?: DisplayType;
  /** The trees store 1 or 0. */
  hasCurrency?: boolean | number;
  fixedCurrencyToMarket?: boolean | number;
  /** The kinds of security that have the row; all without a list. */
  stockTypes?: StockType[];
  expressionType?: ExpressionType;
}

/** How a row is computed from the fields of a report. */
interface FsItemFields {
  expression?: string;
  defaultValues?: FsDefaultValues;
  source?: ValueOf<typeof FS_ITEM_SOURCE>;
  requiredEveryForStockCollection?: boolean;
  dividedByQuarter?: number;
  hasStatistics?: boolean;
  unsupportHistory?: boolean;
}

/** How a row is shown and explained. */
interface FsDisplayFields {
  /** Formulas over item labels by calculate type. */
  expressions?: Partial<Record<'t' | 'c' | 'ttm', string>>;
  tableNames?: string[];
  colorSettings?: ColorSettings;
  decimalPlaces?: number;
  contextLabel?: string;
  tooltipClass?: string;
  availableQuarters?: number[];
  alwaysDisplay?: boolean;
  additionalPrefix?: string;
}

export interface FsFieldReference {
  expressionType: ExpressionType;
  displayType?: DisplayType;
  defaultValues?: Partial<Record<keyof FsDefaultValues, number>>;
}

export interface ParsedFsField {
  expressionType?: ExpressionType;
  /** Table → field → what the expression reads there. */
  fieldsConfig?: Record<string, Record<string, FsFieldReference>>;
}

export type FsItemRecord = FsSharedFields & FsItemFields & FsDisplayFields & Pick<ParsedFsField, 'fieldsConfig'>;

export type FsItemTable = Record<string, FsItemRecord>;

/** Catalogues add the hot metrics and the report attributes. */
export type FsItemTables = Record<FsStatementTableName, FsItemTable> &
  Partial<Record<'hm' | 'fs_a', FsItemTable>> &
  Record<string, FsItemTable>;

export type FsStatementTableName = Extract<FsTableName, 'ps' | 'bs' | 'cfs' | 'm' | 'pm'>;

/** Statement family → table → item; the order of the keys is the display order. */
export type StatementTree = Partial<Record<FsTableType, FsItemTables>>;

export type StatementTrees = Record<AreaCode, StatementTree>;

/**
 * A row as the data files hold it: an amount in the currency of the report, read from the report field of its own
 * name (price metrics are served as they are), unless its fields say otherwise.
 */
export interface PackedFsItem extends FsSharedFields {
  item?: FsItemFields;
  display?: Omit<FsDisplayFields, 'expressions'> &
    Pick<FsSharedFields, 'expressionType'> & {
      /** `{Label}` is the row's amount within the period that a calculate type looks at. */
      formula?: string;
    };
}

/** A text is the label of a row that has nothing else. A key with "@" is what some families have under the code before it. */
export type PackedFsItems = Record<string, string | PackedFsItem>;

export interface PackedFsTable {
  items: PackedFsItems;
  /** The item keys of each family in display order, separated by commas. */
  families: Partial<Record<FsTableType, string>>;
}

export type PackedStatements = Record<FsStatementTableName, PackedFsTable>;
