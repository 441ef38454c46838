import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { getMacroPoints } from '../macroSeries';

const { YEAR, QUARTER } = GRANULARITY;
const { TOTAL_C2C_GROWTH, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;
const type = MACRO_DATA_TYPE.GDP;
const code = MACRO_METRICS_NAME.GDP;

export default defineMacroPage('UsGdp', {
  sources: ({ granularity }) => [
    MACRO_SOURCES.US_ECONOMIC_ANALYSIS,
    ...(granularity === QUARTER
      ? [
          {
            key: I18nMarker(
              'The quarterly value comes from the US Bureau of Economic Analysis, which is 4 times that of the current quarter.',
            ),
          },
        ]
      : []),
  ],
  spans: SPANS,
  choices: { granularity: granularityChoice([YEAR, QUARTER]) },
  getFilter: ({ granularity }) => ({ types: [type], metricsNames: [`${granularity}.${code}`] }),
  charts: [
    {
      canvasId: 'macro-us-gdp-chart',
      title: 'GDP',
      choices: ['granularity'],
      build(records, { granularity }, areaCode) {
        const currency = AREA_CURRENCY[areaCode];
        const growths = [
          { name: 'YoY', valueType: TOTAL_Y2Y_GROWTH },
          ...(granularity === YEAR ? [] : [{ name: 'CoC', valueType: TOTAL_C2C_GROWTH }]),
        ];
        return {
          period: granularity,
          labels: AT_ENDS_AND_YEARS,
          axes: {
            yAxisLeft: {
              displayType: DISPLAY_TYPE.NUMBER_LARGE,
              title: `${$t('GDP')}(${$t(currency)})`,
              isTitleShown: true,
            },
            yAixsRight: {
              position: 'right',
              displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
              title: $t('growth rate'),
              isTitleShown: true,
              hasGrid: false,
            },
          },
          datasets: [
            {
              ...DATASET_TYPE.BAR(0),
              label: $t('GDP'),
              data: getMacroPoints(records, { type, code, granularity, currency }),
            },
            ...growths.map(({ name, valueType }, index) => ({
              ...DATASET_TYPE.LINE_MD_POINTS(index + 1),
              yAxisID: 'yAixsRight',
              label: $t(name) + $t('growth rate'),
              data: getMacroPoints(records, { type, code, granularity, valueType }),
            })),
          ],
        };
      },
    },
  ],
});
