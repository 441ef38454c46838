/*
 * Sets up one price page for six metals, drawn one at a time. With six codes metalPricePage shows
 * the choice, and as a list.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { metalPricePage } from './metalPricePage';

const M = MACRO_METRICS_NAME;

export default defineMacroPage(
  'NonFerrousMetals',
  metalPricePage({
    type: MACRO_DATA_TYPE.NON_FERROUS_METALS,
    codes: [
      M.LONDON_COPPER_PRICE,
      M.LONDON_ZINC_PRICE,
      M.LONDON_LEAD_PRICE,
      M.LONDON_ALUMINIUM_PRICE,
      M.LONDON_NICKEL_PRICE,
      M.LONDON_TIN_PRICE,
    ],
    canvasId: 'macro-non-ferrous-metals',
    title: 'non ferrous metals',
    // The code is ignored because the six prices share one unit.
    getUnit: () => 'USD per ton',
    skipsGaps: true,
  }),
);
