import type { ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { DateFlag, DisplayType } from '@/constants';
import { ADJUST_DIRECTION } from '@/constants';
import { $t } from '@/i18n/translate';

import '../fundTexts';

/** Values that a split or a dividend changes: each also as if there had been none. */
type AdjustedCode = 'nv' | 'netValue' | 'et_shares' | 's';
type Code =
  AdjustedCode | `${AdjustedCode}_forward` | 'fp' | 'et_as' | 'et_snif' | 'subscriptionNetInflow' | 'assetScale';
export type SharesRow = { date: Date } & Partial<Record<Code, number | null>>;

export interface SharesData {
  exchangeTradedList: readonly SharesRow[];
  netInflowList: readonly SharesRow[];
  sharesList: readonly SharesRow[];
  assetScaleList: readonly SharesRow[];
  netValueList: readonly SharesRow[];
  dateFlag: DateFlag;
}

export type SharesType = 'normal' | 'forward';

/** How units and net values are read and named with or without adjustment. */
export interface Adjustment {
  read: (code: AdjustedCode) => (row: SharesRow) => number | null | undefined;
  sharesLabel: string;
  netValueLabel: string;
}

export function getAdjustment(sharesType: SharesType): Adjustment {
  const isForward = sharesType === ADJUST_DIRECTION.FORWARD;
  return {
    read: (code) => (row) => row[isForward ? (`${code}_forward` as const) : code],
    sharesLabel: $t(isForward ? 'Forward Adjusted Fund Shares' : 'Fund Shares'),
    netValueLabel: $t(isForward ? 'Forward Adjusted Net Value' : 'Net Value'),
  };
}

interface Series {
  label: string;
  /** Behind the label in the legend. */
  unit: string;
  rows: readonly SharesRow[];
  getValue: (row: SharesRow, index: number) => number | null | undefined;
  axis: string;
  displayType?: DisplayType;
  decimalPlaces?: number;
}

export function createSeries({ label, unit, rows, getValue, axis, ...format }: Series): ChartDataset {
  const toPoint = (row: SharesRow, index: number): ChartDataPoint => ({ x: row.date, y: getValue(row, index), unit });
  return { label: `${label} (${$t(unit)})`, displayLabel: label, yAxisID: axis, data: rows.map(toPoint), ...format };
}
