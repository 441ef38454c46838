import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import type { MacroPage } from '../MacroPage';
import { getMacroPoints } from '../macroSeries';
import '../macroTexts';
import { thresholdLine } from '../thresholdLine';

interface PmiSeries {
  code: string;
  label: string;
}

export const MANUFACTURING_PMI: PmiSeries = {
  code: MACRO_METRICS_NAME.MANUFACTURING_INDUSTRY_PMI,
  label: I18nMarker('Manufacturing industry PMI'),
};

/** The purchasing managers' indices of one country by month; above half, business grows. */
export const createPmiPage = (canvasId: string, series: readonly PmiSeries[]): MacroPage<object> => ({
  spans: ['50y', '30y', '20y', '10y', '5y', '3y'],
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.PRICE_INDEX],
    metricsNames: series.map(({ code }) => `${GRANULARITY.MONTH}.${code}`),
  }),
  charts: [
    {
      canvasId,
      title: I18nMarker('PMI'),
      build: (records) => ({
        period: GRANULARITY.MONTH,
        labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
        axes: { yAixsLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE } },
        datasets: series.map(({ code, label }, index) => ({
          ...DATASET_TYPE.LINE_SM_POINTS(index),
          label: $t(label),
          data: getMacroPoints(records, { type: MACRO_DATA_TYPE.PRICE_INDEX, code, granularity: GRANULARITY.MONTH }),
          ...(index ? { disableDataLabels: true } : { showUpDownColorOfMinMax: true }),
        })),
        annotation: thresholdLine('yAixsLeft', 0.5),
      }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'PMI: An index compiled from the monthly survey of purchasing managers. It is one of the leading indicators of macro-economic trends and gives a strong early warning.',
      ),
    },
  ],
});
