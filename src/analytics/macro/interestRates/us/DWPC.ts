/*
 * Registers a page with a single daily line for the discount window primary credit rate, built by
 * singleRatePage.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../../defineMacroPage';
import { singleRatePage } from '../ratePage';
import { US_RATES } from './usRates';

export default defineMacroPage(
  'DWPC',
  singleRatePage(
    { ...US_RATES, canvasId: 'macro-us-dwpc-chart', title: 'Discount window primary credit' },
    MACRO_METRICS_NAME.DWPC,
  ),
);
