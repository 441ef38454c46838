import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { AreaCode, Granularity } from '@/constants';
import { AREA_CURRENCY, DISPLAY_TYPE, MACRO_DATA_TYPE } from '@/constants';

import { AT_ENDS_AND_YEARS } from '../chartPresets';
import type { MacroRecord } from '../MacroPage';
import { macroSeries } from '../macroSeries';

const type = MACRO_DATA_TYPE.FINANCE;

/** Amounts side by side, of which one shows its values. */
export const budgetBars = (
  records: readonly MacroRecord[],
  granularity: Granularity,
  codes: readonly string[],
  labelled: string | undefined,
  areaCode: AreaCode,
): ChartDataset[] =>
  codes.map((code, index) => ({
    ...DATASET_TYPE.BAR(index),
    ...macroSeries(records, { type, code, granularity, currency: AREA_CURRENCY[areaCode] }),
    disableDataLabels: code !== labelled,
  }));

interface Budget {
  granularity: Granularity;
  period: TimeChartSettings['period'];
  /** The last one shows its values. */
  codes: readonly string[];
  growthCode: string;
  growthStyle: Partial<ChartDataset>;
}

/** Builds the chart of a budget with its growth. */
export const budgetWithGrowth =
  ({ granularity, period, codes, growthCode, growthStyle }: Budget) =>
  (records: readonly MacroRecord[], _query: unknown, areaCode: AreaCode): Omit<TimeChartSettings, 'areaCode'> => ({
    period,
    labels: AT_ENDS_AND_YEARS,
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [
      ...budgetBars(records, granularity, codes, codes[codes.length - 1], areaCode),
      { ...growthStyle, yAxisID: 'yAxisRight', ...macroSeries(records, { type, code: growthCode, granularity }) },
    ],
  });
