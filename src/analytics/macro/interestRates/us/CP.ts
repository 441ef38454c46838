/*
 * Shows American commercial paper rates in two charts, financial and nonfinancial, with three
 * terms in each. All six codes share one request, and each chart draws its own half.
 */
import { MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { dailyRates, rateLines } from '../ratePage';
import { US_RATES } from './usRates';

const { FCP_M1, FCP_M2, FCP_M3, NFCP_M1, NFCP_M2, NFCP_M3 } = MACRO_METRICS_NAME;
const FINANCIAL = [FCP_M1, FCP_M2, FCP_M3];
const NONFINANCIAL = [NFCP_M1, NFCP_M2, NFCP_M3];
/**
 * Taken apart because the type is needed in the request and in both charts.
 */
const { type, sources } = US_RATES;

export default defineMacroPage('CP', {
  sources,
  ...dailyRates(type, [...FINANCIAL, ...NONFINANCIAL]),
  charts: [
    {
      canvasId: 'macro-us-financial-commercial-paper-chart',
      title: 'financial commercial paper',
      // All three terms appear at once, unlike on pages from rateTermsPage.
      build: (records) => rateLines(records, { type, codes: FINANCIAL }),
    },
    {
      canvasId: 'macro-us-nonfinancial-commercial-paper-chart',
      title: 'Nonfinancial commercial paper',
      // Colours start again at index 0, so equal terms match across both charts.
      build: (records) => rateLines(records, { type, codes: NONFINANCIAL }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'Commercial paper: Unsecured short-term debt with which companies fund receivables, inventory and short-term liabilities. Its term is rarely longer than 364 days, and it is usually issued at a discount.',
      ),
    },
  ],
});
