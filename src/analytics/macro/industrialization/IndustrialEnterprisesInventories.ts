/*
 * Registers a monthly page of industrial inventories as money, where industryPage charts the
 * totals as bars and their year-on-year growth as a line.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { industryPage } from './industryPage';

export default defineMacroPage(
  'IndustrialEnterprisesInventories',
  industryPage({
    code: MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_INVENTORIES,
    canvasId: 'macro-industrial-enterprises-inventories',
    title: 'Industrial enterprises inventories',
    isMoney: true,
  }),
);
