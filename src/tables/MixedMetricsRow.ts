import type { AreaCode, ReportType } from '@/constants';

import type { TableStock } from './TableStock';

export interface ReportLinkRecord {
  url?: string;
  text?: string;
  /** The file's ending. */
  type?: string;
}

/** The statement values of one report date. */
export interface StatementRecord {
  date?: Date | string;
  reportType?: ReportType;
  reportDate?: Date | string;
  reportLink?: ReportLinkRecord;
  currency?: string;
  /** Values by table, field and calculate type. */
  q?: Record<string, unknown>;
  [attribute: string]: unknown;
}

export type MixedMetricsStock = TableStock & {
  areaCode: AreaCode;
  /** New among the constituents of an index. */
  isAdded?: boolean;
  isBlackened?: boolean;
};

/** A company with its latest metrics and the statement metrics of one report date. */
export interface MixedMetricsRow {
  stock: MixedMetricsStock;
  /** Price metrics by field; a statistic's field holds dots. */
  pm?: Record<string, unknown>;
  /** Hot metrics by group and code. */
  hm?: Record<string, unknown>;
  fsm?: StatementRecord;
}
