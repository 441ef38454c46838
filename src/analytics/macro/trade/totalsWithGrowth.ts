/*
 * Turns macro records into the settings of a chart with amounts on one axis and yearly growth in
 * percent on a second axis at the right. Both passes over the totals use the same index for
 * colour, which is what ties a line to its bar. Growth is read from the records, not computed, so
 * a page that works out its own must do so beforehand.
 */
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE } from '@/constants';

import { AT_ENDS_AND_YEARS } from '../chartPresets';
import type { MacroRecord } from '../MacroPage';
import type { MacroSeries } from '../macroSeries';
import { getMacroPoints } from '../macroSeries';

/**
 * One code serves both datasets: the line reads it again as TOTAL_Y2Y_GROWTH and without the
 * currency.
 */
interface TotalWithGrowth {
  code: string;
  label: string;
  growthLabel: string;
}

/** Amounts as bars without value labels, and the growth of each as a line in its colour. */
export const totalsWithGrowth = (
  records: readonly MacroRecord[],
  series: Omit<MacroSeries, 'code'>,
  totals: readonly TotalWithGrowth[],
): Pick<TimeChartSettings, 'period' | 'labels' | 'axes' | 'datasets'> => ({
  period: series.granularity,
  labels: AT_ENDS_AND_YEARS,
  axes: {
    yAixsTotal: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
    yAxisGrowth: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false, color: 1 },
  },
  datasets: [
    ...totals.map(({ code, label }, index) => ({
      ...DATASET_TYPE.BAR(index),
      label,
      data: getMacroPoints(records, { ...series, code }),
      disableDataLabels: true,
    })),
    ...totals.map(({ code, growthLabel }, index) => ({
      ...DATASET_TYPE.LINE_SM_POINTS(index),
      yAxisID: 'yAxisGrowth',
      label: growthLabel,
      data: getMacroPoints(records, {
        type: series.type,
        granularity: series.granularity,
        code,
        valueType: EXPRESSION_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH,
      }),
    })),
  ],
});
