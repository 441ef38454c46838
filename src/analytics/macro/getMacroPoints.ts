import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartDataPoint } from '@/charts/core/types';
import type { ExpressionCalculateType, Granularity } from '@/constants';
import { EXPRESSION_CALCULATE_TYPE } from '@/constants';

import type { MacroRecord } from './MacroPage';

/** The series of one code by year, quarter or month. */
export const getMacroPoints = (
  records: readonly MacroRecord[],
  type: string,
  code: string,
  granularity: Granularity,
  valueType: ExpressionCalculateType = EXPRESSION_CALCULATE_TYPE.TOTAL,
  settings?: { currency?: string },
): ChartDataPoint[] =>
  MobileChartService.getMacroDatasetData(records, type, code, {
    ...settings,
    granularity,
    expressionCaculateType: valueType,
  });
