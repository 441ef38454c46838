/*
 * Registers a page that shows one of six fixing repo rates at a time on an axis that begins at
 * zero. All six are requested whichever is chosen, and the default is named because rateTermsPage
 * would otherwise open with the first term, FIXING_RATE_D1.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { rateTermsPage } from '../ratePage';

const M = MACRO_METRICS_NAME;

export default defineMacroPage(
  'FixingRepoRate',
  rateTermsPage({
    type: MACRO_DATA_TYPE.FIXING_REPO_RATE,
    canvasId: 'macro-cn-fixing-repo-rate-chart',
    title: 'fixing repo rate',
    terms: [
      M.FIXING_RATE_D1,
      M.FIXING_RATE_D7,
      M.FIXING_RATE_D14,
      M.FIXING_DEPOSITORY_RATE_D1,
      M.FIXING_DEPOSITORY_RATE_D7,
      M.FIXING_DEPOSITORY_RATE_D14,
    ],
    defaultTerm: M.FIXING_RATE_D14,
    beginAtZero: true,
    notes: [
      {
        key: I18nMarker(
          'Interbank fixing repo rate: A benchmark made from the repo trades of the interbank market between 9:00 and 11:30 of each trading day, published from 11:30.',
        ),
      },
    ],
  }),
);
