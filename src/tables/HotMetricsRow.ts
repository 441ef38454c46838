import type { TableStock } from './TableStock';

/** A row of a ranking: every hot metric of the security stands in it under its code. */
export interface HotMetricsRow {
  stock: TableStock;
  currency?: string;
  priceMetrics?: Record<string, unknown>;
  fundCollection?: TableStock;
  managers?: (TableStock & { appointmentDate?: Date })[];
  [code: string]: unknown;
}
