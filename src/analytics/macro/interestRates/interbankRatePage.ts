/*
 * Fixes the type and terms that interbank pages share. The first term is what a page opens with,
 * so the overnight rate stands last; type and terms follow the spread, so a caller cannot replace
 * them.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import type { RateTerms } from './ratePage';
import { rateTermsPage } from './ratePage';

const M = MACRO_METRICS_NAME;

/** What banks of one area ask of one another. */
export const interbankRatePage = (page: Pick<RateTerms, 'canvasId' | 'title' | 'labels' | 'notes'>) =>
  rateTermsPage({
    ...page,
    type: MACRO_DATA_TYPE.SHIBOR,
    terms: [
      M.SHIBOR_W1,
      M.SHIBOR_W2,
      M.SHIBOR_M1,
      M.SHIBOR_M3,
      M.SHIBOR_M6,
      M.SHIBOR_M9,
      M.SHIBOR_Y1,
      M.SHIBOR_OVERNIGHT,
    ],
    beginAtZero: true,
  });
