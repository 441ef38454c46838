/*
 * Registers a monthly page of the average number of workers; without isMoney the bars get no
 * currency, and industryPage's default year-on-year growth applies.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { industryPage } from './industryPage';

export default defineMacroPage(
  'IndustrialEnterprisesAverageWorkers',
  industryPage({
    code: MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_AVERAGE_WORKERS,
    canvasId: 'macro-industrial-enterprises-average-workers',
    title: 'Industrial enterprises average workers',
  }),
);
