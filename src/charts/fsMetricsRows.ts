import type { StockSummary } from '@/api/types';
import type { ExpressionCalculateType, Granularity, ReportType } from '@/constants';
import { CONSOLIDATION_TYPE, ORIGIN_EXPRESSION_TYPE, REPORT_TYPE, STOCK_TYPE } from '@/constants';
import type { FsChartMetricsData } from '@/metrics/types';

import { isNumber } from './core/isNumber';

/** One report of a security; its values stand under granularity, table, field and kind of value. */
export type FsMetricsRow = {
  stockId: number;
  ownerType: string;
  date: Date;
  reportType?: ReportType;
  currency?: string;
  /** Into the currency of the latest report. */
  exchangeRate?: number;
} & object;

/** What is read of the rows. */
export interface FsMetricsSource {
  granularity: Granularity;
  /** Which weighting of an index or an industry is read. */
  fsMetricsType?: string;
  metricsData: FsChartMetricsData;
}

type Fields = Partial<Record<string, unknown>>;
type FsStock = Pick<StockSummary, '_id' | 'stockType'>;

export const ALL_OWNER_TYPES = 'all';

/** The kind of value in the report's own currency. */
export const getOriginType = (type: ExpressionCalculateType): ExpressionCalculateType =>
  (ORIGIN_EXPRESSION_TYPE as Partial<Record<string, ExpressionCalculateType>>)[type] ?? type;

/** The values of a metric in a report, by their kind. */
export function readFsField(
  row: FsMetricsRow,
  { stockType }: FsStock,
  { granularity, fsMetricsType, metricsData }: FsMetricsSource,
): Fields | undefined {
  const isWeighted = stockType === STOCK_TYPE.INDEX || stockType === STOCK_TYPE.INDUSTRY;
  const prefix = isWeighted ? ['metrics', fsMetricsType ?? ''] : [];
  const path = [...prefix, granularity, metricsData.fsTableName, metricsData.fieldName];
  return path.reduce<unknown>((fields, key) => (fields as Fields | null | undefined)?.[key], row) as Fields | undefined;
}

export function readFsValue(
  row: FsMetricsRow,
  stock: FsStock,
  source: FsMetricsSource,
  type: ExpressionCalculateType,
): number | undefined {
  const value = readFsField(row, stock, source)?.[type];
  return isNumber(value) ? value : undefined;
}

/** The reports of a security in one scope; an industry has consolidated ones only. */
export function filterFsRows(rows: readonly FsMetricsRow[], stock: FsStock, ownerType: string): FsMetricsRow[] {
  const isConsolidated = stock.stockType === STOCK_TYPE.INDUSTRY || ownerType === ALL_OWNER_TYPES;
  const scope = isConsolidated ? CONSOLIDATION_TYPE.CONSOLIDATED : ownerType;
  return rows.filter((row) => row.stockId === stock._id && row.ownerType === scope);
}

export const isSingleCurrency = (rows: readonly FsMetricsRow[]): boolean =>
  new Set(rows.map(({ currency }) => currency)).size <= 1;

export const isAnnual = ({ reportType }: { reportType?: ReportType }): boolean =>
  reportType === REPORT_TYPE.ANNUAL_REPORT;
