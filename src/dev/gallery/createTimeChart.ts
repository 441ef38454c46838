import { createDateAxis, createValueAxis } from '@/charts/chartAxisPresets';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { valueLabels } from '@/charts/core/valueLabels';
import { DATA_LABELS_TYPE, DATE_FLAG, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';

import { getPoints } from './chartSamples';

const displayType = DISPLAY_TYPE.NUMBER_LARGE;

const createDataset = (dataset: Partial<ChartDataset>): ChartDataset => ({
  data: [],
  displayType,
  getFormattedValue: ({ raw }) => formatLocal(raw.y, { displayType }),
  ...dataset,
});

/** Two series of trading days over 20 years. */
export const getDailyDatasets = (): ChartDataset[] => [
  createDataset({
    ...DATASET_TYPE.LINE_NO_POINTS(0),
    label: '融资余额',
    yAxisID: 'yAxis1',
    data: getPoints(5000, 1.46, 6e8),
  }),
  createDataset({
    ...DATASET_TYPE.LINE_NO_POINTS(1),
    label: '融券余额',
    yAxisID: 'yAxis2',
    data: getPoints(5000, 1.46, 2e7, 2),
  }),
];

export const getMonthlyDatasets = (): ChartDataset[] => [
  createDataset({ ...DATASET_TYPE.BAR(0), label: '净买入', yAxisID: 'yAxis1', data: getPoints(24, 30, 6e8) }),
  createDataset({
    ...DATASET_TYPE.LINE_SM_POINTS(1),
    label: '成交额',
    yAxisID: 'yAxis2',
    data: getPoints(24, 30, 2e7, 2),
  }),
];

export function createTimeChart(datasets: ChartDataset[]): ChartConfig {
  return {
    type: 'line',
    data: { labels: MobileChartService.getTimeXAxisLabels(datasets), datasets },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      scales: {
        xAxis: createDateAxis('cn'),
        yAxis1: createValueAxis({ displayType }),
        yAxis2: createValueAxis({ position: 'right', displayType }),
      },
      plugins: {
        tooltip: MobileChartService.getTooltip({ mode: 'zovTimeX', areaCode: 'cn', dateFlag: DATE_FLAG.DAY }),
        datalabels: MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX], { areaCode: 'cn' }),
      },
    },
    plugins: [valueLabels],
  };
}
