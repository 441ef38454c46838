import { PRICE_METRICS_NAME_LABELS, STOCK_ATTRIBUTE_LABELS } from '@/i18n/labels/metrics';

import type { FsConfigTable } from './types';

const FIELD_LABELS: Record<string, string | undefined> = { ...PRICE_METRICS_NAME_LABELS, ...STOCK_ATTRIBUTE_LABELS };

/** Names the entries of a price table that the statement trees leave without a label. */
export function fillPriceMetricsLabels(table: FsConfigTable): void {
  for (const [field, definition] of Object.entries(table)) {
    const label = FIELD_LABELS[field];
    if (!definition.label && label) definition.label = label;
  }
}
