/*
 * Sets up a price page with one code, so the metricsName choice exists but stays hidden.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { metalPricePage } from './metalPricePage';

export default defineMacroPage(
  'SilverPrice',
  metalPricePage({
    type: MACRO_DATA_TYPE.SILVER_PRICE,
    codes: [MACRO_METRICS_NAME.SILVER_EUR],
    canvasId: 'macro-silver-price',
    title: 'silver',
    getUnit: () => 'dollars per onuce',
  }),
);
