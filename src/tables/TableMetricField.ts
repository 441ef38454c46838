import type { NamedMetricsDefinition } from '@/metrics/types';

/** One column of a hot-metrics table; `name` is both where the value lies in the row and the sort name. */
export interface TableMetricField extends Pick<
  NamedMetricsDefinition,
  'name' | 'label' | 'displayType' | 'decimalPlaces' | 'hasCurrency' | 'colorSettings' | 'textId'
> {
  useDefaultMaxDisplayValue?: boolean;
  /** Leading security fields: the header sorts the table. */
  sortable?: boolean;
  /** Leading security fields: the value is a security record. */
  isStockLink?: boolean;
}
