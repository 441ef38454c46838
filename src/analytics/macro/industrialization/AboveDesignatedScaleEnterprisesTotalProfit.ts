/*
 * Registers a page of monthly profit totals of industrial enterprises, with the area's currency as
 * unit and growth on last year; industryPage supplies everything beyond these settings.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { industryPage } from './industryPage';

export default defineMacroPage(
  'AboveDesignatedScaleEnterprisesTotalProfit',
  industryPage({
    code: MACRO_METRICS_NAME.ABOVE_DESIGNATED_SCALE_INDUSTRAIL_ENTERPRISES_TOTAL_PROFITS,
    canvasId: 'macro-above-designated-scale-enterprises-total-profit',
    title: 'Total profits of industrial enterprises',
    isMoney: true,
  }),
);
