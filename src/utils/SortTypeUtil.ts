import type { ValueOf } from '@/constants';
import { FS_METRICS_NAME, FS_TABLE_NAME, PRICE_METRICS_NAME, SORT_TYPE } from '@/constants';

/** Valuation ratios by table: a loss ranks above every positive ratio. */
const VALUATION_FIELDS: Partial<Record<string, readonly string[]>> = {
  ...Object.fromEntries(Object.values(FS_TABLE_NAME).map((table) => [table, []])),
  [FS_TABLE_NAME.PRICE_METRICS]: [
    PRICE_METRICS_NAME.PE_TTM,
    PRICE_METRICS_NAME.DEDUTION_PE_TTM,
    PRICE_METRICS_NAME.PB,
    PRICE_METRICS_NAME.PB_WITHOUT_GOODWILL,
    PRICE_METRICS_NAME.PS_TTM,
    PRICE_METRICS_NAME.PEV,
  ],
  [FS_TABLE_NAME.METRICS]: [FS_METRICS_NAME.ROC],
};

export class SortTypeUtil {
  /** The extra sort rules of a metric column; none for tables outside the catalogue. */
  static getSortTypes(tableName: string, fieldName: string): ValueOf<typeof SORT_TYPE>[] | undefined {
    const fields = VALUATION_FIELDS[tableName];
    if (!fields) return undefined;
    const valuation = fields.includes(fieldName) ? [SORT_TYPE.COMPANY_OPERATION] : [];
    return [SORT_TYPE.NULL_UNDEFINED_NAN_TO_END, ...valuation];
  }
}
