import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { AT_ENDS, SPANS_OF_THIRTY_YEARS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { PETROLEUM, CURDE_OIL } = MACRO_DATA_TYPE;
const { MONTH, YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_SMALL } = DISPLAY_TYPE;
const { BAR, LINE_MD_POINTS, LINE_NO_POINTS, LINE_SM_POINTS } = DATASET_TYPE;

export default defineMacroPage('CrudeOil', {
  sources: [
    MACRO_SOURCES.US_ENERGY_INFORMATION,
    { key: I18nMarker('Petroleum and other liquid stocks use OECD statistics'), isWarning: true },
  ],
  spans: SPANS_OF_THIRTY_YEARS,
  getFilter: () => ({
    types: [PETROLEUM, CURDE_OIL],
    metricsNames: [YEAR, MONTH, M.WTI_CRUDE_OIL_SPOT_PRICE, M.BRENT_CRUDE_OIL_SPOT_PRICE],
  }),
  charts: [
    {
      canvasId: 'macro-crude-oilfuture',
      title: 'Crude oil prices and production',
      hasLandscape: false,
      build: (records) => ({
        labels: AT_ENDS,
        axes: {
          yAxisTotal: { displayType: NUMBER_SMALL, keepsDecimals: true },
          yAxisProduction: {
            position: 'right',
            displayType: NUMBER_LARGE,
            keepsDecimals: true,
            hasGrid: false,
            color: 1,
          },
        },
        datasets: [
          ...[M.WTI_CRUDE_OIL_SPOT_PRICE, M.BRENT_CRUDE_OIL_SPOT_PRICE].map((code, index) => ({
            ...LINE_NO_POINTS(index),
            ...macroSeries(records, { type: CURDE_OIL, code, unit: 'Dollars per Barrel' }),
            showUpDownColorOfMinMax: true,
          })),
          {
            ...LINE_SM_POINTS(2),
            yAxisID: 'yAxisProduction',
            ...macroSeries(records, {
              type: PETROLEUM,
              code: M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_PRODUCTION,
              granularity: MONTH,
              valueType: EXPRESSION_CALCULATE_TYPE.CHAIN,
              unit: 'barrels per day',
            }),
            disableDataLabels: true,
          },
        ],
      }),
    },
    {
      canvasId: 'macro-petroleum-and-other-liquids',
      title: 'Petroleum stocks and consumption',
      hasLandscape: false,
      build: (records) => ({
        period: YEAR,
        labels: AT_ENDS,
        axes: {
          yAxisStock: { displayType: NUMBER_LARGE, keepsDecimals: true },
          yAxisConsumption: { position: 'right', displayType: NUMBER_LARGE, keepsDecimals: true, hasGrid: false },
        },
        datasets: [
          {
            ...BAR(0),
            ...macroSeries(records, {
              type: PETROLEUM,
              code: M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_STOCK,
              granularity: YEAR,
              unit: 'barrel',
            }),
            showUpDownColorOfMinMax: true,
          },
          {
            ...LINE_MD_POINTS(1),
            yAxisID: 'yAxisConsumption',
            ...macroSeries(records, {
              type: PETROLEUM,
              code: M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_CONSUMPTION,
              granularity: YEAR,
              unit: 'trillion Btu',
            }),
            disableDataLabels: true,
          },
        ],
      }),
    },
  ],
});
