/*
 * Shows the foreign assets as stacked bars, one bar per record and one layer per entry of
 * FOREIGN_ASSET_CODES, with ForeignAssetsList as the details of the chart. Records are loaded by
 * granularity, cut at the start date in prepare and then read code by code in build.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE } from '@/constants';

import { SPANS_OF_THIRTY_YEARS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';
import { FOREIGN_ASSET_CODES } from './FOREIGN_ASSET_CODES';
import ForeignAssetsList from './ForeignAssetsList.vue';

const { DAY, MONTH, YEAR } = GRANULARITY;
const type = MACRO_DATA_TYPE.FOREGIN_ASSETS;

export default defineMacroPage('ForeignAssets', {
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS_OF_THIRTY_YEARS,
  choices: { granularity: granularityChoice([YEAR, MONTH]) },
  getFilter: ({ granularity }) => ({ types: [type], metricsNames: [granularity], dateFlag: granularity }),
  // Drops records dated before the chosen start; one that falls exactly on it stays.
  prepare: (records, { startDate }) => records.filter(({ date }) => date >= startDate),
  charts: [
    {
      canvasId: 'macro-foreign-assets',
      title: 'Foreign Assets',
      landscapeTitle: 'chart',
      choices: ['granularity'],
      details: ForeignAssetsList,
      // The shared stack name piles the bars on one another, in the order of FOREIGN_ASSET_CODES.
      // Only the first layer keeps its data labels, as labels on each layer would crowd the bar.
      // The tooltip goes by DAY whatever granularity is chosen.
      build: (records, { granularity }, areaCode) => ({
        period: { ticks: granularity, grid: granularity, tooltip: DAY, isGridBetween: granularity === YEAR },
        labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL],
        axes: { yAixsTotal: { displayType: DISPLAY_TYPE.NUMBER_LARGE } },
        datasets: FOREIGN_ASSET_CODES.map((code, index) => ({
          ...DATASET_TYPE.BAR(index),
          ...macroSeries(records, { type, code, granularity, currency: AREA_CURRENCY[areaCode] }),
          stack: 'bar',
          disableDataLabels: index > 0,
        })),
      }),
    },
  ],
});
