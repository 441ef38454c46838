/*
 * Registers a monthly page of the number of enterprises, whose growth is worked out between
 * neighbouring records.
 */
import { EXPRESSION_CALCULATE_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { industryPage } from './industryPage';

export default defineMacroPage(
  'IndustrialEnterprisesNumber',
  industryPage({
    code: MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_NUMBER,
    canvasId: 'macro-industrial-enterprises-number',
    title: 'Industrial enterprises number',
    growthType: EXPRESSION_CALCULATE_TYPE.TOTAL_C2C_GROWTH,
    // Accepts whatever record stands before, across gaps too: 105 after 100 gives 0.05.
    followsOn: () => true,
  }),
);
