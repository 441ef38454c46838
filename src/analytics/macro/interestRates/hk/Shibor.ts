/*
 * Registers the Hong Kong page of interbank rates, with the same term codes as the mainland's but
 * its own names for them.
 */
import { HONG_KONG_INTERBANK_RATE_LABELS } from '@/i18n/labels/macro';

import { defineMacroPage } from '../../defineMacroPage';
import { interbankRatePage } from '../interbankRatePage';

export default defineMacroPage(
  'Shibor',
  interbankRatePage({
    canvasId: 'macro-hk-shibor-chart',
    title: 'Hong Kong Interbank Offered Rate',
    labels: HONG_KONG_INTERBANK_RATE_LABELS,
  }),
);
