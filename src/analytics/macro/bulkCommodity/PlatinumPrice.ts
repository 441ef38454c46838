/*
 * Sets up a price page for a single code. As there is nothing to choose from, metalPricePage keeps
 * its metricsName choice hidden.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { metalPricePage } from './metalPricePage';

export default defineMacroPage(
  'PlatinumPrice',
  metalPricePage({
    type: MACRO_DATA_TYPE.PLATINUM_PRICE,
    codes: [MACRO_METRICS_NAME.PLATINUM_USD],
    canvasId: 'macro-platinum-price',
    title: 'platinum',
    getUnit: () => 'dollars per onuce',
  }),
);
