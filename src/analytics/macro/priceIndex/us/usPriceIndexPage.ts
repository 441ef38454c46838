import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ExpressionCalculateType, Granularity } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import type { SpanCode } from '@/ui/spans';

import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import type { MacroPage } from '../../MacroPage';
import { getMacroPoints } from '../../macroSeries';
import { priceGranularity } from '../priceGranularity';

const { MONTH, QUARTER, YEAR } = GRANULARITY;
const { TOTAL, TOTAL_C2C_GROWTH, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;
const { BAR, LINE_SM_POINTS } = DATASET_TYPE;

interface UsPriceIndex {
  code: string;
  canvasId: string;
  title: MessageKey;
  spans: readonly SpanCode[];
  note: MessageKey;
}

/** The level of one American price index with its growth. */
export const usPriceIndexPage = ({
  code,
  canvasId,
  title,
  spans,
  note,
}: UsPriceIndex): MacroPage<{ granularity: Granularity }> => ({
  sources: [MACRO_SOURCES.US_ECONOMIC_ANALYSIS],
  spans,
  choices: { granularity: priceGranularity([YEAR, QUARTER, MONTH]) },
  getFilter: ({ granularity }) => ({
    types: [MACRO_DATA_TYPE.PRICE_INDEX],
    metricsNames: [`${granularity}.${code}`],
  }),
  charts: [
    {
      canvasId,
      title,
      choices: ['granularity'],
      build(records, { granularity }) {
        const label = $t(MACRO_METRICS_NAME_LABELS[code]);
        const getPoints = (valueType: ExpressionCalculateType) =>
          getMacroPoints(records, { type: MACRO_DATA_TYPE.PRICE_INDEX, code, granularity, valueType });
        const growthLine = (color: number, name: string, valueType: ExpressionCalculateType) => ({
          ...LINE_SM_POINTS(color),
          yAxisID: 'yAixsRight',
          label: $t(name) + $t('growth rate'),
          data: getPoints(valueType),
          disableDataLabels: true,
        });
        return {
          period: granularity,
          labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
          axes: {
            yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL, title: label },
            yAixsRight: {
              position: 'right',
              displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
              title: $t('growth rate'),
              hasGrid: false,
            },
          },
          datasets: [
            { ...BAR(0), label, data: getPoints(TOTAL), showUpDownColorOfMinMax: true },
            growthLine(1, 'YoY', TOTAL_Y2Y_GROWTH),
            ...(granularity === YEAR ? [] : [growthLine(2, 'CoC', TOTAL_C2C_GROWTH)]),
          ],
        };
      },
    },
  ],
  notes: [{ key: note }],
});
