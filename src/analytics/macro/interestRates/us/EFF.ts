/*
 * Registers a page with a single daily line for the effective federal funds rate. The note travels
 * beside the source in the first argument, and singleRatePage passes both on to the page.
 */
import { MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { singleRatePage } from '../ratePage';
import { US_RATES } from './usRates';

export default defineMacroPage(
  'EFF',
  singleRatePage(
    {
      ...US_RATES,
      canvasId: 'macro-us-etf-chart',
      title: 'federal funds effective rate',
      notes: [
        {
          key: I18nMarker(
            'Federal funds rate: The rate at which depository institutions lend one another their balances at the Federal Reserve Banks overnight. A bank with surplus reserves lends to one that needs liquidity.',
          ),
        },
      ],
    },
    MACRO_METRICS_NAME.EFF,
  ),
);
