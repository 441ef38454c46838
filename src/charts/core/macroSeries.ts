import type { ExpressionCalculateType, Granularity } from '@/constants';

import type { ChartDataPoint, DateInput } from './types';

/** A record of the macro data endpoint: plain fields and, by granularity and metric, the values by kind. */
type MacroRecord = { date: DateInput; type?: string } & object;

export interface MacroSeriesSettings {
  granularity?: Granularity;
  expressionCaculateType?: ExpressionCalculateType;
  unit?: string;
  currency?: string;
  decimalPlaces?: number;
}

type Metrics = Partial<Record<string, unknown>>;

/** The points of one macro metric; without a type the records of every type count. */
export function getMacroDatasetData(
  records: readonly MacroRecord[],
  type: string | null | undefined,
  metric: string,
  { granularity, expressionCaculateType, unit, currency, decimalPlaces }: MacroSeriesSettings = {},
): ChartDataPoint[] {
  const points: ChartDataPoint[] = [];
  for (const record of records) {
    if (type && type !== record.type) continue;
    const fields = record as unknown as Metrics;
    const values = granularity && (fields[granularity] as Metrics | undefined)?.[metric];
    const isByKind = Boolean(granularity && expressionCaculateType);
    if (isByKind ? !values : !granularity && fields[metric] === undefined) continue;
    const y = isByKind ? (values as Metrics)[expressionCaculateType as string] : fields[metric];
    points.push({ x: record.date, y: y as number | undefined, currency, unit, decimalPlaces });
  }
  return points;
}
