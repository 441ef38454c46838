/*
 * Registers a page with a single daily line for the bank prime loan rate, using the common
 * American type and source.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../../defineMacroPage';
import { singleRatePage } from '../ratePage';
import { US_RATES } from './usRates';

export default defineMacroPage(
  'BPL',
  singleRatePage({ ...US_RATES, canvasId: 'macro-us-bpl-chart', title: 'Bank prime loan' }, MACRO_METRICS_NAME.BPL),
);
