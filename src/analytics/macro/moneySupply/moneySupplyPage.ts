import type { Note } from '@/analytics/shared/Notes.vue';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { Granularity } from '@/constants';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import type { TotalOrGrowth } from '../dataTypeChoice';
import { dataTypeChoice } from '../dataTypeChoice';
import { totalGranularityChoice } from '../granularityChoice';
import { indexOverlay } from '../indexOverlay';
import type { MacroPage } from '../MacroPage';
import { getMacroPoints } from '../macroSeries';
import { statisticsDivider } from './statisticsDivider';

const { M0, M1, M2 } = MACRO_METRICS_NAME;
const { MONEY_SUPPLY } = MACRO_DATA_TYPE;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

const GROWTH_LABELS: Partial<Record<string, string>> = {
  [M0]: I18nMarker('M0 Growth Rate'),
  [M1]: I18nMarker('M1 Growth Rate'),
  [M2]: I18nMarker('M2 Growth Rate'),
};

interface MoneySupply {
  codes: string[];
  canvasId: string;
  sources: Note[];
  notes: Note[];
  indexId: number;
  /** Whether its totals were compiled in another way before. */
  isDivided?: boolean;
}

interface Choices {
  metricsName: string;
  granularity: Granularity;
  dataType: TotalOrGrowth;
}

/** The money of one area against an index. */
export const moneySupplyPage = ({
  codes,
  canvasId,
  indexId,
  isDivided = false,
  ...texts
}: MoneySupply): MacroPage<Choices> => ({
  ...texts,
  spans: SPANS,
  choices: {
    metricsName: { values: codes, defaultValue: M2, labels: MACRO_METRICS_NAME_LABELS },
    granularity: totalGranularityChoice([GRANULARITY.YEAR, GRANULARITY.MONTH]),
    dataType: dataTypeChoice,
  },
  index: { defaultId: indexId },
  getFilter: ({ granularity }) => ({
    types: [MONEY_SUPPLY],
    metricsNames: codes.map((code) => `${granularity}.${code}`),
    dateFlag: granularity,
  }),
  charts: [
    {
      canvasId,
      title: 'money supply',
      choices: ['metricsName', 'granularity', 'dataType'],
      hasIndex: true,
      build(records, { metricsName: code, granularity, dataType }, areaCode, index) {
        const isTotal = dataType === EXPRESSION_CALCULATE_TYPE.TOTAL;
        const { axes, datasets } = indexOverlay(index, {
          ...DATASET_TYPE.AREA_LINE_NO_POINTS(0),
          disableDataLabels: false,
        });
        return {
          period: granularity,
          labels: AT_ENDS_AND_YEARS,
          axes: {
            ...axes,
            yAixsMoneySupply: {
              position: 'right',
              displayType: isTotal ? NUMBER_LARGE : NUMBER_PERCENTAGE,
              hasGrid: isDivided,
            },
          },
          datasets: [
            ...datasets,
            {
              ...DATASET_TYPE.LINE_SM_POINTS(1),
              pointRadius: 1,
              pointHoverRadius: 2,
              yAxisID: 'yAixsMoneySupply',
              label: $t((isTotal ? MACRO_METRICS_NAME_LABELS : GROWTH_LABELS)[code]),
              data: getMacroPoints(records, {
                type: MONEY_SUPPLY,
                code,
                granularity,
                valueType: dataType,
                currency: isTotal ? AREA_CURRENCY[areaCode] : undefined,
              }),
            },
          ],
          annotation: isDivided && isTotal ? statisticsDivider(index) : undefined,
        };
      },
    },
  ],
});
