/*
 * Registers a page of inflation-indexed rates that shows one of six terms at a time and opens with
 * the first, II_Y5.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../../defineMacroPage';
import { rateTermsPage } from '../ratePage';
import { US_RATES } from './usRates';

const { II_Y5, II_Y7, II_Y10, II_Y20, II_Y30, LTAVG } = MACRO_METRICS_NAME;

export default defineMacroPage(
  'II',
  rateTermsPage({
    ...US_RATES,
    canvasId: 'macro-us-ii-chart',
    title: 'Inflation indexed',
    terms: [II_Y5, II_Y7, II_Y10, II_Y20, II_Y30, LTAVG],
  }),
);
