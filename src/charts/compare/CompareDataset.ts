import type { DisplayType, Granularity } from '@/constants';
import { CHART_TYPE, CHART_VALUE_MODE, DISPLAY_TYPE, GRANULARITY } from '@/constants';

import { CHART_CONFIG } from '../core/CHART_CONFIG';
import type { ChartDataset } from '../core/types';
import type { CoefficientType, LineType } from './items/CompareItem';
import type { ComparePoint } from './compareSeries';
import type { CompareStatisticsInfo } from './compareStatistics';

/** A drawn series with what is known about it. */
export interface CompareDataset extends ChartDataset<ComparePoint> {
  data: ComparePoint[];
  label: string;
  color: string;
  coefficientType: CoefficientType;
  statisticsInfo: CompareStatisticsInfo;
  /** Of what the series came from; formulas have none. */
  modelType?: 'stockCompareItem' | 'macroCompareItem';
  fieldName?: string;
  calculateType?: string;
}

const { DATASET_TYPE, CHART_COLORS } = CHART_CONFIG;
const { DAY, WEEK, YEAR } = GRANULARITY;

export const getColorText = (color: number | string): string =>
  typeof color === 'string' ? color : (CHART_COLORS[color % CHART_COLORS.length] as string);

/** The denser the series, the smaller its points. */
export function getDatasetStyle(lineType: LineType, granularity: Granularity | undefined, color: string) {
  if (lineType === CHART_TYPE.BAR) return DATASET_TYPE.BAR(color);
  const isArea = lineType === CHART_TYPE.AREA_LINE;
  if (granularity === DAY || granularity === WEEK) {
    return (isArea ? DATASET_TYPE.AREA_LINE_NO_POINTS : DATASET_TYPE.LINE_NO_POINTS)(color);
  }
  if (granularity === YEAR) return (isArea ? DATASET_TYPE.AREA_LINE_MD_POINTS : DATASET_TYPE.LINE_MD_POINTS)(color);
  return (isArea ? DATASET_TYPE.AREA_LINE_SM_POINTS : DATASET_TYPE.LINE_SM_POINTS)(color);
}

/** Values measured against another one are percentages, whatever they were. */
export const getDrawnDisplayType = (
  coefficientType: CoefficientType,
  displayType: DisplayType | undefined,
): DisplayType | undefined =>
  coefficientType === CHART_VALUE_MODE.FIRST || coefficientType === CHART_VALUE_MODE.LAST
    ? DISPLAY_TYPE.NUMBER_PERCENTAGE
    : displayType;
