import { bondIndexApi } from '@/api/bondIndexApi';
import type { StockRecord } from '@/api/types';
import { getGranularityBySpan } from '@/utils/reportPeriods';

/** A day of a convertible-bond index, by the codes of its metrics. */
export type BondIndexRow = { date: Date } & Partial<Record<string, number | null>>;

export const requestBondIndexRows = ({ _id }: StockRecord, startDate: Date, endDate: Date) =>
  bondIndexApi.getPriceMetricsList<BondIndexRow[]>({
    stockIds: [_id],
    startDate,
    endDate,
    dateFlag: getGranularityBySpan(startDate, endDate),
  });
