import type { StockRecord, StockSummary } from '@/api/types';

/** The security of a table row: lists bring more or less of its record. */
export type TableStock = StockSummary & Partial<StockRecord>;
