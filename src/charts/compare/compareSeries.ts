import dayjs from 'dayjs';
import type { ManipulateType } from 'dayjs';

import type { ReportType } from '@/constants';
import { CHART_VALUE_MODE, DATE_OFFSET_DIRECTION } from '@/constants';

import { isNumber } from '../core/isNumber';
import type { ChartDataPoint } from '../core/types';
import type { CoefficientType, TimeShiftConfig } from './items/CompareItem';

/** One value of a series, as the server answers it. */
export interface CompareSeriesPoint {
  date: Date;
  value: number | null | undefined;
  exchangeRate?: number;
  currency?: string;
  reportType?: ReportType;
  /** Before the series was moved along the time axis. */
  originalDate?: Date;
}

/** By the ids of the items; oldest first. */
export type CompareSeries = Record<string, CompareSeriesPoint[]>;

export interface ComparePoint extends ChartDataPoint {
  x: Date;
  originalDate: Date;
  /** Before it was measured against another value of the series. */
  originalValue?: number | null;
  hasCurrency?: boolean;
}

const TIME_SHIFT_UNITS: Partial<Record<string, ManipulateType>> = { d: 'day', m: 'month', y: 'year' };

export function shiftDate(date: Date, { type, timeNum, granularity }: TimeShiftConfig): Date {
  if (type === DATE_OFFSET_DIRECTION.DISABLED) return date;
  const steps = type === DATE_OFFSET_DIRECTION.FORWARD ? timeNum : -timeNum;
  return dayjs(date).add(steps, TIME_SHIFT_UNITS[granularity]).toDate();
}

export const isWithin = (date: Date, start: Date, end: Date): boolean => date >= start && date <= end;

const toNumber = (value: number | null | undefined): number => (isNumber(value) ? value : NaN);

/** The change of each value against the first one that isn't zero; 0 before that one. */
function rebase(values: readonly number[]): number[] {
  const place = values.findIndex((value) => isNumber(value) && value !== 0);
  const base = values[place];
  return values.map((value, index) => (base === undefined || index < place ? 0 : (value - base) / Math.abs(base)));
}

function accumulate(values: readonly number[]): number[] {
  let sum = 0;
  return values.map((value) => {
    sum = value + (Number.isNaN(sum) ? 0 : sum);
    return sum;
  });
}

/** The values of a series as its item shows them. */
export function applyCoefficient(values: readonly (number | null | undefined)[], type: CoefficientType): number[] {
  const numbers = values.map(toNumber);
  switch (type) {
    case CHART_VALUE_MODE.FIRST:
      return rebase(numbers);
    case CHART_VALUE_MODE.LAST:
      return rebase(numbers.reverse()).reverse();
    case CHART_VALUE_MODE.FIRST_CUMULATIVE_VALUE:
      return accumulate(numbers);
    default:
      return numbers;
  }
}

export function transferByCoefficientType(points: readonly ComparePoint[], type: CoefficientType): ComparePoint[] {
  if (type === CHART_VALUE_MODE.NUMBER) return [...points];
  const values = applyCoefficient(
    points.map(({ y }) => y),
    type,
  );
  const isSum = type === CHART_VALUE_MODE.FIRST_CUMULATIVE_VALUE;
  return points.map((point, index) =>
    isSum && !index ? point : { ...point, originalValue: point.y, y: values[index], displayValue: values[index] },
  );
}
