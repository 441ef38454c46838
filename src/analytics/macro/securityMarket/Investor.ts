import { macroDataApi } from '@/api/macroDataApi';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartTooltipItem } from '@/charts/core/types';
import { markLine } from '@/charts/markLine';
import { DISPLAY_TYPE, INDEX_ID, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { labelMap } from '@/i18n/labels/labelMap';
import { $t, I18nMarker } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import { AT_ENDS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { indexOverlay } from '../indexOverlay';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { readMacroValue } from '../macroSeries';

const { NATURAL_INVESTORS, NON_NATURAL_INVESTORS, NEW_NATURAL_INVESTORS, NEW_NON_NATURAL_INVESTORS } =
  MACRO_METRICS_NAME;
const CODES = [NATURAL_INVESTORS, NON_NATURAL_INVESTORS, NEW_NATURAL_INVESTORS, NEW_NON_NATURAL_INVESTORS];
const NEW_CODES: readonly string[] = [NEW_NATURAL_INVESTORS, NEW_NON_NATURAL_INVESTORS];

const LABELS = labelMap({
  [NATURAL_INVESTORS]: I18nMarker('Natural Investors'),
  [NON_NATURAL_INVESTORS]: I18nMarker('Non-natural Investors'),
  [NEW_NATURAL_INVESTORS]: I18nMarker('New Natural Investors'),
  [NEW_NON_NATURAL_INVESTORS]: I18nMarker('New Non-natural Investors'),
});

const PERIOD_TEXTS: Partial<Record<string, string>> = {
  [MACRO_DATA_TYPE.WEEKLY_INVESTOR]: I18nMarker('by weekly'),
  [MACRO_DATA_TYPE.MONTHLY_INVESTOR]: I18nMarker('by monthly'),
};

/** New investors were counted by the week before this day. */
const MONTHLY_SINCE = AreaTimeUtil.parseToAreaTime('2019-02-22', 'cn').toDate();

export default defineMacroPage('Investor', {
  sources: ({ metricsType }) => [
    ...(metricsType === 'all'
      ? [
          { key: I18nMarker('The statistical data before 2015-06-05 is account number, not natural investors.') },
          {
            key: I18nMarker('Data before 2019-02-22 is calculated weekly, and data after that is calculated monthly.'),
          },
        ]
      : []),
    MACRO_SOURCES.CSDS,
    {
      key: I18nMarker(
        'Zhongdeng Company will no longer disclose this data after August 2023, and the new data comes from the Shanghai SSE.',
      ),
      isWarning: true,
    },
  ],
  spans: SPANS,
  choices: {
    investorMetricsName: {
      values: CODES,
      defaultValue: NEW_NATURAL_INVESTORS as string,
      labels: LABELS,
      isList: true,
      storage: 'session',
    },
    metricsType: {
      values: ['all', 'monthly'],
      labels: labelMap({ all: I18nMarker('all'), monthly: I18nMarker('month') }),
      storage: 'session',
    },
  },
  index: { defaultId: INDEX_ID.HS300 },
  request: macroDataApi.getInvestorList,
  getFilter: ({ metricsType }) => ({
    metricsNames: [NEW_NATURAL_INVESTORS, NEW_NON_NATURAL_INVESTORS, NATURAL_INVESTORS, NON_NATURAL_INVESTORS],
    metricsType,
  }),
  prepare: (records) => records.filter((record) => readMacroValue(record, { code: NEW_NATURAL_INVESTORS })),
  charts: [
    {
      canvasId: 'macro-investror-chart',
      title: 'investor',
      choices: ['investorMetricsName', 'metricsType'],
      hasIndex: true,
      build(records, { investorMetricsName: code, metricsType }, _areaCode, index) {
        const { axes, datasets } = indexOverlay(index, {}, DISPLAY_TYPE.NUMBER_SMALL);
        const data = records.flatMap((record) => {
          const y = readMacroValue(record, { code });
          return y === undefined ? [] : [{ x: record.date, y, unit: 'Persons', type: record.type }];
        });
        const isNew = NEW_CODES.includes(code);
        const days = [...(index?.rows ?? []), ...records].map(({ date }) => date.getTime());
        const isDivided = MONTHLY_SINCE.getTime() > Math.min(...days) && MONTHLY_SINCE.getTime() < Math.max(...days);
        return {
          labels: AT_ENDS,
          axes: { ...axes, yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_MEDIUM } },
          datasets: [
            ...datasets,
            {
              ...DATASET_TYPE.AREA_LINE_SM_POINTS(1),
              yAxisID: 'yAxisRight',
              label: $t(LABELS[code]),
              displayLabel: $t(LABELS[code]) + $t('investor'),
              showUpDownColorOfMinMax: true,
              data,
              getFormattedValue({ raw }: ChartTooltipItem) {
                const period = isNew && PERIOD_TEXTS[(raw as unknown as (typeof data)[number]).type];
                const value = formatLocal(raw.y, { displayType: DISPLAY_TYPE.NUMBER_MEDIUM });
                return `${value}${period ? `(${$t(period)})` : ''} ${$t('Persons')}`;
              },
            },
          ],
          ...(isNew &&
            metricsType === 'all' &&
            isDivided && {
              annotation: {
                annotations: {
                  annotations1: markLine({
                    scaleID: 'xAxis',
                    value: MONTHLY_SINCE,
                    text: $t('Monthly Counted Divider'),
                    color: 'green',
                  }),
                },
              },
            }),
        };
      },
    },
  ],
});
