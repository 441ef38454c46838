/*
 * Builds the page of the unemployment rate in the United States, a single monthly line on a
 * percentage axis. It offers no choices beyond the time span, so the request and the build step
 * both use the fixed MONTH.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { AT_ENDS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';

const { MONTH } = GRANULARITY;
const type = MACRO_DATA_TYPE.UNEMPLOYMENT_RATE;
const code = MACRO_METRICS_NAME.UNEMPLOYMENT_RATE;

export default defineMacroPage('Us', {
  sources: [MACRO_SOURCES.FEDERAL_RESERVE_OF_ST_LOUIS],
  spans: SPANS_TO_ONE_YEAR,
  // The name pairs the same granularity and code that macroSeries reads below; changing one
  // without the other would leave the line without its figures.
  getFilter: () => ({ types: [type], metricsNames: [`${MONTH}.${code}`], dateFlag: MONTH }),
  charts: [
    {
      canvasId: 'macro-unemployment-rate-us',
      title: 'unemployment rate',
      hasLandscape: false,
      build: (records) => ({
        period: MONTH,
        labels: AT_ENDS,
        axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE } },
        datasets: [
          {
            ...DATASET_TYPE.LINE_SM_POINTS(0),
            ...macroSeries(records, { type, code, granularity: MONTH }),
            showUpDownColorOfMinMax: true,
          },
        ],
      }),
    },
  ],
});
