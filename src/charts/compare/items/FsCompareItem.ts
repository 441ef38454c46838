/*
 * Adds to a security's metric the way in which its report figures are calculated, and makes that
 * choice part of the series' id and name. The definition of the metric decides which calculations
 * are possible, so the stored choice is checked when it is read, against the metric and security
 * of that moment.
 */
import type { ExpressionCalculateType } from '@/constants';
import { EXPRESSION_TYPE_CALCULATE_TYPES, FS_TABLE_NAME } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import { allowValue } from './CompareItem';
import type { StockCompareItemRecord, Variant } from './StockCompareItem';
import { StockCompareItem } from './StockCompareItem';

const { PRICE_METRICS } = FS_TABLE_NAME;

/** A metric that stands for a report's total, for a single period, or for the growth of either. */
export abstract class FsCompareItem extends StockCompareItem {
  private storedCalculateType?: ExpressionCalculateType;

  override init(record: StockCompareItemRecord): void {
    super.init(record);
    this.storedCalculateType = record.calculateType;
  }

  get calculateTypes(): readonly ExpressionCalculateType[] | undefined {
    const { definition } = this;
    // Price metrics have no calculation to choose, nor have definitions without an expression
    // type.
    if (this.tableName === PRICE_METRICS || !definition?.expressionType) return undefined;
    return (EXPRESSION_TYPE_CALCULATE_TYPES as Partial<Record<string, readonly ExpressionCalculateType[]>>)[
      definition.expressionType
    ];
  }

  get calculateType(): ExpressionCalculateType | undefined {
    const { calculateTypes } = this;
    if (!calculateTypes?.[0]) return undefined;
    // A choice that the metric lacks is replaced by the first one, and the replacement is kept.
    this.storedCalculateType = allowValue(calculateTypes, this.storedCalculateType, calculateTypes[0]);
    return this.storedCalculateType;
  }

  set calculateType(type: ExpressionCalculateType | undefined) {
    this.storedCalculateType = type;
  }

  protected override getVariant(): Variant {
    if (this.tableName === PRICE_METRICS) return [];
    const code = this.calculateType;
    // Without a calculation the variant is undefined, not empty, which leaves the series without
    // an id.
    return code && [{ code, text: $t(EXPRESSION_CALCULATE_TYPE_LABELS[code], { GRANULARITY: 'q' }) }];
  }
}
