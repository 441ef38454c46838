/*
 * Registers a page of secondary-market Treasury bill rates, one of four terms at a time, opening
 * with the first, SMTB_W4.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../../defineMacroPage';
import { rateTermsPage } from '../ratePage';
import { US_RATES } from './usRates';

const { SMTB_W4, SMTB_M3, SMTB_M6, SMTB_Y1 } = MACRO_METRICS_NAME;

export default defineMacroPage(
  'SMTB',
  rateTermsPage({
    ...US_RATES,
    canvasId: 'macro-us-smtb-chart',
    title: 'Treasury bills (secondary market)',
    terms: [SMTB_W4, SMTB_M3, SMTB_M6, SMTB_Y1],
  }),
);
