/*
 * Draws one line for a single price series, with no choices to make on the page. The same type and
 * code go into the filter and into macroSeries, so what is asked for is also what is read back.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { AT_ENDS, SPANS_OF_THIRTY_YEARS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';

const type = MACRO_DATA_TYPE.NATURAL_GAS;
const code = MACRO_METRICS_NAME.HENRY_HUB_NATURAL_GAS_SPOT_PRICE;

export default defineMacroPage('NaturalGas', {
  sources: [MACRO_SOURCES.US_ENERGY_INFORMATION],
  spans: SPANS_OF_THIRTY_YEARS,
  // Takes nothing from the query, since the page has one fixed series.
  getFilter: () => ({ types: [type], metricsNames: [code] }),
  charts: [
    {
      canvasId: 'macro-natural-gas-future',
      title: 'Henry Hub natural gas spot price',
      hasLandscape: false,
      // The spread of macroSeries comes after the line style, so its keys win where both set the
      // same one.
      build: (records) => ({
        labels: AT_ENDS,
        axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL, keepsDecimals: true } },
        datasets: [
          {
            ...DATASET_TYPE.LINE_NO_POINTS(0),
            ...macroSeries(records, { type, code, unit: 'Dollars per Million Btu' }),
            showUpDownColorOfMinMax: true,
          },
        ],
      }),
    },
  ],
});
