/*
 * Builds the gold page from metalPricePage and lets source and area follow the chosen metricsName.
 * LBMA_PM_USD goes with LBMA and AREA_CODE.US, SGE_PM_CNY with WORLD_GOLD_COUNCIL and
 * AREA_CODE.CN.
 */
import { AREA_CODE, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { metalPricePage } from './metalPricePage';

const { LBMA_PM_USD, SGE_PM_CNY } = MACRO_METRICS_NAME;

/**
 * Kept in a constant because the getFilter below replaces the one from the spread and still has to
 * call it.
 */
const page = metalPricePage({
  type: MACRO_DATA_TYPE.GOLD_PRICE,
  codes: [LBMA_PM_USD, SGE_PM_CNY],
  canvasId: 'macro-gold-price',
  title: 'gold',
  getUnit: (code) => (code === LBMA_PM_USD ? 'dollars per onuce' : 'yuan per gram'),
});

export default defineMacroPage('GoldPrice', {
  ...page,
  sources: ({ metricsName }) => [metricsName === LBMA_PM_USD ? MACRO_SOURCES.LBMA : MACRO_SOURCES.WORLD_GOLD_COUNCIL],
  // The price in London is one of American days.
  getFilter: (query) => ({
    ...page.getFilter(query),
    areaCode: query.metricsName === LBMA_PM_USD ? AREA_CODE.US : AREA_CODE.CN,
  }),
});
