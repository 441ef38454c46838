import type { Granularity, ValueOf } from '@/constants';
import { CHART_TYPE, CHART_VALUE_MODE, DATE_OFFSET_DIRECTION, GRANULARITY } from '@/constants';

export type LineType = ValueOf<typeof CHART_TYPE>;
export type CoefficientType = ValueOf<typeof CHART_VALUE_MODE>;

/** Moves a series along the time axis. */
export interface TimeShiftConfig {
  type: ValueOf<typeof DATE_OFFSET_DIRECTION>;
  timeNum: number;
  granularity: Granularity;
}

/** What is saved of every series. */
export interface CompareItemRecord {
  showDataLabel?: boolean;
  lineType?: LineType;
  coefficientType?: CoefficientType;
  hide?: boolean;
  /** A place in the palette, or a colour; chosen by the chart unless given. */
  color?: number | string;
  yAxisExclusive?: unknown;
  timeShiftConfig?: TimeShiftConfig;
}

const NO_TIME_SHIFT: TimeShiftConfig = {
  type: DATE_OFFSET_DIRECTION.DISABLED,
  timeNum: 1,
  granularity: GRANULARITY.DAY,
};

/** What every item saves, in this order. */
export const COMMON_FIELDS = [
  'showDataLabel',
  'lineType',
  'coefficientType',
  'hide',
  'color',
  'yAxisExclusive',
] as const;

/** The value when a table of constants holds it. */
export const allowValue = <V>(values: readonly V[], value: unknown, fallback: V): V =>
  values.includes(value as V) ? (value as V) : fallback;

/** One series of a composed chart. */
export abstract class CompareItem {
  showDataLabel = false;
  lineType: LineType = CHART_TYPE.LINE;
  coefficientType: CoefficientType = CHART_VALUE_MODE.NUMBER;
  hide = false;
  color?: number | string;
  yAxisExclusive?: unknown;
  timeShiftConfig = NO_TIME_SHIFT;

  /** Names the series in requests, answers and formulas; a series without one is neither asked for nor drawn. */
  abstract get id(): string | undefined;
  abstract get idDisplayText(): string | undefined;
  /** What is saved, in this order. */
  protected abstract readonly storedFields: readonly string[];

  init(record: CompareItemRecord): void {
    this.showDataLabel = Boolean(record.showDataLabel);
    this.hide = Boolean(record.hide);
    this.color = record.color;
    this.yAxisExclusive = record.yAxisExclusive;
    this.timeShiftConfig = record.timeShiftConfig ?? NO_TIME_SHIFT;
    this.lineType = allowValue(Object.values(CHART_TYPE), record.lineType, CHART_TYPE.LINE);
    this.coefficientType = allowValue(Object.values(CHART_VALUE_MODE), record.coefficientType, CHART_VALUE_MODE.NUMBER);
  }

  serialize(): Record<string, unknown> {
    return Object.fromEntries(this.storedFields.map((name) => [name, this[name as keyof this]]));
  }
}
