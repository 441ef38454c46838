import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { AREA_CURRENCY, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { totalGranularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { getMacroPoints, macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { ENERGY, GDP } = MACRO_DATA_TYPE;
const { YEAR, MONTH } = GRANULARITY;
const { BAR, LINE_MD_POINTS } = DATASET_TYPE;

const POWER_SOURCES = [
  M.THERMAL_POWER_PRODUCTION,
  M.HYDRO_POWER_PRODUCTION,
  M.WIND_POWER_PRODUCTION,
  M.NUCLEAR_POWER_PRODUCTION,
  M.SOLAR_POWER_PRODUCTION,
];

export default defineMacroPage('Energy', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: { granularity: totalGranularityChoice([YEAR, MONTH]) },
  getFilter: () => ({
    types: [ENERGY, GDP],
    metricsNames: [
      M.GDP,
      M.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_CONSUMPTION,
      M.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_PRODUCTION,
      M.ELECTRICITY_PRODUCTION,
      M.ELECTRICITY_CONSUMPTION,
      M.HYDRO_POWER_PRODUCTION,
      M.THERMAL_POWER_PRODUCTION,
      M.NUCLEAR_POWER_PRODUCTION,
      M.WIND_POWER_PRODUCTION,
      M.SOLAR_POWER_PRODUCTION,
    ].flatMap((code) => [`${MONTH}.${code}`, `${YEAR}.${code}`]),
  }),
  charts: [
    {
      canvasId: 'macro-energy-chart',
      title: 'Total electricity production',
      landscapeTitle: 'Energy',
      choices: ['granularity'],
      build: (records, { granularity }, areaCode) => ({
        period: { ticks: granularity, grid: YEAR, tooltip: granularity },
        labels: AT_ENDS_AND_YEARS,
        axes: {
          yAxisPowerProduction: { displayType: DISPLAY_TYPE.NUMBER_LARGE, hasGrid: false },
          yAxisGdp: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE },
        },
        datasets: [
          ...POWER_SOURCES.map((code, index) => ({
            ...BAR(index),
            ...macroSeries(records, { type: ENERGY, code, granularity, unit: 'kw/h' }),
            stack: 'electricity',
          })),
          {
            ...LINE_MD_POINTS(5),
            yAxisID: 'yAxisGdp',
            label: $t('GDP'),
            data: getMacroPoints(records, {
              type: GDP,
              code: M.GDP,
              granularity,
              currency: AREA_CURRENCY[areaCode],
            }),
          },
        ],
      }),
    },
  ],
});
