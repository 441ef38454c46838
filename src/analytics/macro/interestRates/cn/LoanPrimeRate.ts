/*
 * Shows the loan prime rates for both terms together, as two stepped lines on one percentage axis.
 * It shares its date range with the other pages that spread rateRange.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import { rateLines, rateRange } from '../ratePage';

const type = MACRO_DATA_TYPE.LOAN_PRIME_RATE;
const codes = [MACRO_METRICS_NAME.LOAN_PRIME_RATE_Y1, MACRO_METRICS_NAME.LOAN_PRIME_RATE_Y5];

export default defineMacroPage('LoanPrimeRate', {
  ...rateRange,
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  // Unlike dailyRates it sets no dateFlag, as these rates change by decision and not by the day.
  getFilter: () => ({ types: [type], metricsNames: codes }),
  charts: [
    {
      canvasId: 'macro-cn-lpr-chart',
      title: 'loan prime rate',
      // The order of the codes gives the colours: index 0 for one year, 1 for five.
      build: (records) => rateLines(records, { type, codes, isDecided: true }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'Loan prime rate (LPR): The quoting banks add points to the rate of open market operations (mainly that of the medium-term lending facility); the national interbank lending centre computes the rate from their quotes, for one year and for five years or more.',
      ),
    },
  ],
});
