import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataPoint, ChartDataset } from '@/charts/core/types';

import { signedColors } from './signedColors';

/** Bars in the colour of their sign; legend and axis have the one that the series is known by. */
export function signedBars(data: ChartDataPoint[], colorIndex?: number): ChartDataset {
  const { CHART_COLORS, RED_COLOR_INDEX } = CHART_CONFIG;
  const colors = data.map(({ y }) => signedColors(y));
  return {
    ...DATASET_TYPE.BAR(),
    data,
    backgroundColor: colors.map(({ backgroundColor }) => backgroundColor),
    borderColor: colors.map(({ borderColor }) => borderColor),
    legendColor: CHART_COLORS[colorIndex ?? RED_COLOR_INDEX],
  };
}
