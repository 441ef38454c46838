/*
 * Charts the medium-term lending facility: a stepped rate line for each of three terms, and the
 * outstanding total as an area on a second axis. Rates and amounts come as separate codes in the
 * same records, and createRate joins them so that a point of a rate line can also tell how much
 * was lent. The values stand directly under their codes, so they are read without a granularity.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import { AREA_CURRENCY, DISPLAY_TYPE, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS } from '../../chartPresets';
import { defineMacroPage } from '../../defineMacroPage';
import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import type { MacroRecord } from '../../MacroPage';
import { readMacroValue } from '../../macroSeries';
import { rateRange } from '../ratePage';

const M = MACRO_METRICS_NAME;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/**
 * Pairs the rate code of a term with its amount code. The position is also the colour, 0 to 2,
 * which is why the total below takes 3; a fourth term would collide with it.
 */
const TERMS = [
  { rate: M.MLF_Y1_RATE, amount: M.MLF_Y1_VALUE },
  { rate: M.MLF_M6_RATE, amount: M.MLF_M6_VALUE },
  { rate: M.MLF_M3_RATE, amount: M.MLF_M3_VALUE },
];

/** The rate of one term; its points also carry the amount that was lent. */
function createRate(
  records: readonly MacroRecord[],
  { rate, amount }: (typeof TERMS)[number],
  color: number,
  currency: string,
): ChartDataset {
  // The step holds a rate level until the next operation of that term, instead of sloping between
  // two dates.
  return {
    ...DATASET_TYPE.LINE_SM_POINTS(color),
    stepped: 'before',
    label: $t(MACRO_METRICS_NAME_LABELS[rate]),
    data: records.flatMap((record) => {
      // Both codes are read from one record, so rate and amount belong to the same date.
      const [y, value] = [rate, amount].map((code) => readMacroValue(record, { code }));
      // Drops a record in which both are missing or zero, that is, a date without an operation in
      // this term. One of the two is enough to keep the point: an amount without a rate stays,
      // with y undefined.
      return y || value ? [{ x: record.date, y, value }] : [];
    }),
    // Here raw is the point built above. The line is drawn from y alone; value appears just in
    // this text, after the rate.
    getFormattedValue: ({ raw }) => {
      const operation = formatLocal(raw.value, { displayType: NUMBER_LARGE, unit: $t(currency) });
      return `${formatLocal(raw.y, { displayType: NUMBER_PERCENTAGE })}(${$t('operation')}: ${operation})`;
    },
  };
}

export default defineMacroPage('MLF', {
  ...rateRange,
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  // Every code that the datasets read has to be listed here, the amounts as well as the rates.
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.MLF],
    metricsNames: [
      M.MLF_TOTAL,
      M.MLF_M3_RATE,
      M.MLF_M6_RATE,
      M.MLF_Y1_RATE,
      M.MLF_M3_VALUE,
      M.MLF_M6_VALUE,
      M.MLF_Y1_VALUE,
    ],
  }),
  charts: [
    {
      canvasId: 'macro-cn-mlf-chart',
      title: 'medium-term lending facility',
      build(records, _query, areaCode) {
        // The currency follows the area of the page; it becomes the unit of the amounts in the
        // rate texts and goes with the points of the total.
        const currency = AREA_CURRENCY[areaCode];
        return {
          labels: AT_ENDS_AND_YEARS,
          axes: {
            yAxisMlfRate: { displayType: NUMBER_PERCENTAGE },
            yAxisMlfTotal: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
          },
          datasets: [
            ...TERMS.map((term, index) => createRate(records, term, index, currency)),
            {
              ...DATASET_TYPE.AREA_LINE_SM_POINTS(3),
              yAxisID: 'yAxisMlfTotal',
              label: $t(MACRO_METRICS_NAME_LABELS[M.MLF_TOTAL]),
              data: records.flatMap((record) => {
                const y = readMacroValue(record, { code: M.MLF_TOTAL });
                // A zero is skipped like a missing total, so the area does not plunge to the axis
                // on such a date.
                return y ? [{ x: record.date, y, currency }] : [];
              }),
            },
          ],
        };
      },
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'Medium-term lending facility (MLF): A tool with which the central bank supplies medium-term base money to commercial and policy banks by bidding, against pledged high-grade bonds. Its rate acts as the medium-term policy rate.',
      ),
    },
  ],
});
