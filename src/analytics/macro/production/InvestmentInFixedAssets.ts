import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { AREA_CURRENCY, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';

const { YEAR, MONTH } = GRANULARITY;
const type = MACRO_DATA_TYPE.INVESTMENT_IN_FIXED_ASSETS;
const AMOUNT = MACRO_METRICS_NAME.FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS;
const GROWTH = MACRO_METRICS_NAME.CUMULATIVE_GROWTH_OF_FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS;

export default defineMacroPage('InvestmentInFixedAssets', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  getFilter: () => ({ types: [type], metricsNames: [`${YEAR}.${AMOUNT}`, `${MONTH}.${GROWTH}`], dateFlag: YEAR }),
  charts: [
    {
      canvasId: 'macro-investment-in-fixed-assets-chart',
      title: 'Investment in fixed assets',
      build: (records, _query, areaCode) => ({
        type: 'bar',
        period: MONTH,
        labels: AT_ENDS_AND_YEARS,
        axes: {
          yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
          yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE },
        },
        datasets: [
          {
            ...DATASET_TYPE.BAR(0),
            ...macroSeries(records, { type, code: AMOUNT, granularity: YEAR, currency: AREA_CURRENCY[areaCode] }),
            trimZeroPoints: true,
          },
          {
            ...DATASET_TYPE.LINE_SM_POINTS(1),
            yAxisID: 'yAxisRight',
            ...macroSeries(records, { type, code: GROWTH, granularity: MONTH }),
            trimZeroPoints: true,
          },
        ],
      }),
    },
  ],
});
