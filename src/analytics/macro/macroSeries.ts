import { sumBy } from 'es-toolkit';

import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { ExpressionCalculateType, Granularity } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t } from '@/i18n/translate';

import type { MacroRecord } from './MacroPage';

/** Where a value stands in a record: under its code alone, or by period and kind, the total unless given. */
export interface MacroPath {
  code: string;
  granularity?: Granularity;
  valueType?: ExpressionCalculateType;
}

export interface MacroSeries extends MacroPath {
  /** Of the records that count; all do without it. */
  type?: string;
  currency?: string;
  unit?: string;
  decimalPlaces?: number;
}

type Fields = Partial<Record<string, unknown>>;

const { TOTAL } = EXPRESSION_CALCULATE_TYPE;

const getKeys = ({ code, granularity, valueType = TOTAL }: MacroPath): string[] =>
  granularity ? [granularity, code, valueType] : [code];

/** A value of a record; nothing where any part of its path is missing. */
export function readMacroValue(record: MacroRecord, path: MacroPath): number | undefined {
  const value = getKeys(path).reduce<unknown>((fields, key) => (fields as Fields | null | undefined)?.[key], record);
  return Number.isFinite(value) ? (value as number) : undefined;
}

/** The record with another value at a path. */
export function setMacroValue(record: MacroRecord, path: MacroPath, value: number | undefined): MacroRecord {
  const set = (fields: Fields, [key = '', ...rest]: string[]): Fields => ({
    ...fields,
    [key]: rest.length ? set((fields[key] ?? {}) as Fields, rest) : value,
  });
  return set(record as Fields, getKeys(path)) as MacroRecord;
}

/** Each record, from the second on, made anew with the one before it. */
export const mapWithPrevious = (
  records: readonly MacroRecord[],
  derive: (record: MacroRecord, previous: MacroRecord) => MacroRecord,
): MacroRecord[] =>
  records.map((record, index) => {
    const previous = records[index - 1];
    return previous ? derive(record, previous) : record;
  });

/** The change from one value to a later one against the earlier one; none where that is missing or zero. */
export const getChangeRatio = (later: number | undefined, earlier: number | undefined): number | undefined =>
  later !== undefined && earlier ? (later - earlier) / Math.abs(earlier) : undefined;

/** The same for series in which a zero says that there is no figure. */
export const getGrowth = (later: number | undefined, earlier: number | undefined): number | undefined =>
  later ? getChangeRatio(later, earlier) : undefined;

export const getMacroPoints = (
  records: readonly MacroRecord[],
  { type, code, granularity, valueType = TOTAL, ...settings }: MacroSeries,
): ChartDataPoint[] =>
  MobileChartService.getMacroDatasetData(records, type, code, {
    ...settings,
    ...(granularity && { granularity, expressionCaculateType: valueType }),
  });

/** The series of one code under its own name, to be put behind a style. */
export const macroSeries = (
  records: readonly MacroRecord[],
  series: MacroSeries,
): Pick<ChartDataset, 'label' | 'data'> => {
  const label = MACRO_METRICS_NAME_LABELS[series.code];
  return { label: label && $t(label), data: getMacroPoints(records, series) };
};

interface MacroParts extends Omit<MacroSeries, 'code'> {
  codes: readonly string[];
}

/** Parts on one another. The top one carries the value labels, which show the sum. */
export function macroParts(
  records: readonly MacroRecord[],
  { codes, ...series }: MacroParts,
  getStyle: (index: number) => Partial<ChartDataset>,
): ChartDataset[] {
  const own = records.filter(({ type }) => !series.type || type === series.type);
  const getSum = (record: MacroRecord) => sumBy(codes, (code) => readMacroValue(record, { ...series, code }) ?? 0);
  return codes.map((code, index) => {
    const part = { ...series, code };
    const dataset: ChartDataset = { ...getStyle(index), ...macroSeries(own, part), stack: 'parts' };
    if (index < codes.length - 1) return { ...dataset, disableDataLabels: true };
    const data = own.map((record) => ({
      x: record.date,
      y: readMacroValue(record, part),
      displayValue: getSum(record),
      currency: series.currency,
      unit: series.unit,
    }));
    return { ...dataset, data };
  });
}
