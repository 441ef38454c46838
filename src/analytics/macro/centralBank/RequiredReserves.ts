/*
 * Draws the required reserve ratio of two groups of institutions as stepped lines. INSTITUTIONS
 * ties the page together: its codes make up the filter, and its codes and labels make up the
 * datasets, so a further group needs only an entry there.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { readMacroValue } from '../macroSeries';

/**
 * The first entry is the one that gets data labels and the colours of highest and lowest value.
 * The labels stay untranslated here and go through $t in build.
 */
const INSTITUTIONS = [
  {
    code: MACRO_METRICS_NAME.LARGE_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO,
    label: I18nMarker('large financial institutions'),
  },
  {
    code: MACRO_METRICS_NAME.MEDIUM_AND_SMALL_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO,
    label: I18nMarker('medium and small financial institutions'),
  },
];

export default defineMacroPage('RequiredReserves', {
  sources: [
    {
      key: I18nMarker(
        'The reserve requirement ratio refers to the ratio of the statutory reserve required by the central bank for financial institutions to their total deposits.',
      ),
    },
    MACRO_SOURCES.CENTRAL_BANK_OF_CHINA,
  ],
  spans: SPANS_TO_ONE_YEAR,
  // Both codes are asked for at once, since the two lines share one chart.
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.REQUIRED_RESERVES],
    metricsNames: INSTITUTIONS.map(({ code }) => code),
  }),
  charts: [
    {
      canvasId: 'macro-rrr-chart',
      title: 'required reserve ratio',
      // A ratio holds until the next one takes over, hence the steps: with 10 on one record and
      // 9.5 on the next, the line stays at 10 up to the second date and drops there. A slope would
      // show ratios that never applied. Index 0 is falsy, so the second line takes the branch that
      // turns its labels off.
      build: (records) => ({
        labels: AT_ENDS,
        axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE } },
        datasets: INSTITUTIONS.map(({ code, label }, index) => ({
          ...DATASET_TYPE.LINE_SM_POINTS(index),
          stepped: 'before',
          label: $t(label),
          displayLabel: $t(label) + $t('required reserve ratio'),
          data: records.map((record) => ({ x: record.date, y: readMacroValue(record, { code }) })),
          ...(index ? { disableDataLabels: true } : { showUpDownColorOfMinMax: true }),
        })),
      }),
    },
  ],
});
