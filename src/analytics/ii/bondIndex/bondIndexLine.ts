import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import { BOND_INDEX_METRICS_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import type { BondIndexRow } from './bondIndexRequests';

/** The course of one metric of a bond index. */
export const bondIndexLine = (
  rows: readonly BondIndexRow[],
  code: string,
  colorIndex: number,
  currency?: string,
): ChartDataset => ({
  ...DATASET_TYPE.LINE_NO_POINTS(colorIndex),
  label: $t(BOND_INDEX_METRICS_LABELS[code as keyof typeof BOND_INDEX_METRICS_LABELS]),
  data: rows.map((row) => ({ x: row.date, y: row[code], currency })),
});
