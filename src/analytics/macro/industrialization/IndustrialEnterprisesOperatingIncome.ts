/*
 * Registers a monthly page of operating income in the area's currency; totals and year-on-year
 * growth are both read from the records as they come.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { industryPage } from './industryPage';

export default defineMacroPage(
  'IndustrialEnterprisesOperatingIncome',
  industryPage({
    code: MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_OPERATING_INCOME,
    canvasId: 'macro-industrial-enterprises-operating-income',
    title: 'Industrial enterprises operating income',
    isMoney: true,
  }),
);
