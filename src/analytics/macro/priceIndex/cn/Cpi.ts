import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import {
  AREA_CURRENCY,
  DATA_LABELS_TYPE,
  DISPLAY_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { granularityChoice } from '../../granularityChoice';
import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import { getMacroPoints } from '../../macroSeries';
import { priceGranularity } from '../priceGranularity';

const { MONTH, YEAR } = GRANULARITY;
const { ANNUAL, MIN_MAX, START_END } = DATA_LABELS_TYPE;
const { PRICE_INDEX } = MACRO_DATA_TYPE;
const { CONSUMER_PRICE_INDEX, CORE_CONSUMER_PRICE_INDEX, HOUSEHOLD_CONSUMPTION_LEVEL } = MACRO_METRICS_NAME;
const { BAR, LINE_SM_POINTS } = DATASET_TYPE;

export default defineMacroPage('Cpi', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: ['20y', '10y', '5y', '3y'],
  choices: { granularity: priceGranularity([YEAR, MONTH]), levelGranularity: granularityChoice([YEAR]) },
  getFilter: ({ granularity }) => ({
    types: [PRICE_INDEX],
    metricsNames: [
      `${granularity}.${CONSUMER_PRICE_INDEX}`,
      `${granularity}.${CORE_CONSUMER_PRICE_INDEX}`,
      `${YEAR}.${HOUSEHOLD_CONSUMPTION_LEVEL}`,
    ],
  }),
  charts: [
    {
      canvasId: 'macro-consumer-price-chart',
      title: I18nMarker('Consumer price index'),
      choices: ['granularity'],
      build(records, { granularity }) {
        const title = `${$t('Consumer price index')} (CPI)`;
        return {
          period: granularity,
          labels: [START_END, MIN_MAX],
          axes: { yLeftAxis: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, title } },
          datasets: [
            {
              ...LINE_SM_POINTS(0),
              label: title,
              data: getMacroPoints(records, { type: PRICE_INDEX, code: CONSUMER_PRICE_INDEX, granularity }),
              showUpDownColorOfMinMax: true,
            },
            ...(granularity === MONTH
              ? [
                  {
                    ...LINE_SM_POINTS(1),
                    label: `${$t(MACRO_METRICS_NAME_LABELS[CORE_CONSUMER_PRICE_INDEX])} (CCPI)`,
                    data: getMacroPoints(records, { type: PRICE_INDEX, code: CORE_CONSUMER_PRICE_INDEX, granularity }),
                    disableDataLabels: true,
                  },
                ]
              : []),
          ],
        };
      },
    },
    {
      canvasId: 'macro-consumer-level-chart',
      title: I18nMarker('Household consumption level'),
      choices: ['levelGranularity'],
      build: (records, _query, areaCode) => ({
        period: YEAR,
        labels: [START_END, ANNUAL, MIN_MAX],
        axes: { yAxis: { displayType: DISPLAY_TYPE.NUMBER_MEDIUM, title: $t('Household consumption level') } },
        datasets: [
          {
            ...BAR(0),
            label: $t('Household consumption level'),
            data: getMacroPoints(records, {
              type: PRICE_INDEX,
              code: HOUSEHOLD_CONSUMPTION_LEVEL,
              granularity: YEAR,
              currency: AREA_CURRENCY[areaCode],
            }),
          },
        ],
      }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'Consumer price index: A relative number that shows how the prices of the consumer goods and services bought by urban and rural residents change over time. It summarises the urban and the rural consumer price index.',
      ),
    },
    {
      key: I18nMarker(
        'Core consumer price index: Excluding food and energy consumer price index, statistics will start in 2021.',
      ),
    },
    {
      key: I18nMarker(
        "Household consumption level: Calculated on the basis of gross domestic product, it is the residents' total consumption of the period divided by the average population of the period.",
      ),
    },
  ],
});
