import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import { getMacroPoints } from '../../macroSeries';
import { thresholdLine } from '../../thresholdLine';
import { priceGranularity } from '../priceGranularity';

const { PRICE_INDEX } = MACRO_DATA_TYPE;
const { INDUSTRIAL_PRODUCT_PRICE_INDEX, INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX } = MACRO_METRICS_NAME;
const { LINE_SM_POINTS } = DATASET_TYPE;

export default defineMacroPage('Ppi', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: ['50y', '30y', '20y', '10y', '5y', '3y'],
  choices: { granularity: priceGranularity([GRANULARITY.YEAR, GRANULARITY.MONTH]) },
  getFilter: ({ granularity }) => ({
    types: [PRICE_INDEX],
    metricsNames: [
      `${granularity}.${INDUSTRIAL_PRODUCT_PRICE_INDEX}`,
      `${granularity}.${INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX}`,
    ],
  }),
  charts: [
    {
      canvasId: 'macro-ppi-chart',
      title: I18nMarker('PPI'),
      choices: ['granularity'],
      build: (records, { granularity }) => ({
        period: granularity,
        labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
        axes: { yAixsLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, title: $t('Price Index') } },
        datasets: [
          {
            ...LINE_SM_POINTS(0),
            label: `${$t('Industrial product price index')} (PPI)`,
            data: getMacroPoints(records, { type: PRICE_INDEX, code: INDUSTRIAL_PRODUCT_PRICE_INDEX, granularity }),
            showUpDownColorOfMinMax: true,
          },
          {
            ...LINE_SM_POINTS(1),
            label: `${$t('Industrial producer purchase price index')} (PPPI)`,
            data: getMacroPoints(records, {
              type: PRICE_INDEX,
              code: INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX,
              granularity,
            }),
            disableDataLabels: true,
          },
        ],
        annotation: thresholdLine('yAixsLeft', 0),
      }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'PPI: The factory prices of all industrial products. They consist of production cost, profit and tax, and are the basis of wholesale and retail prices.',
      ),
    },
    {
      key: I18nMarker(
        'PPPI: The prices at which industrial enterprises purchase raw materials, fuel and power as intermediate inputs.',
      ),
    },
  ],
});
