/*
 * Supplies the building blocks for pages of interest rates. dailyRates makes the request and the
 * shared date range, rateLines turns the records into lines, and singleRatePage and rateTermsPage
 * join the two into whole pages. Pages with special needs take the parts alone. The codes that a
 * page requests must include those that it draws, which the two page builders ensure by using the
 * same list for both.
 */
import type { Note } from '@/analytics/shared/Notes.vue';
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import type { LabelMap } from '@/i18n/labels/labelMap';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import { getGranularityBySpan } from '@/utils/reportPeriods';

import { AT_ENDS_AND_YEARS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import type { MacroPage, MacroQuery, MacroRecord } from '../MacroPage';
import { macroSeries } from '../macroSeries';

interface RateLines {
  type: string;
  codes: readonly string[];
  /** Rates that hold until somebody decides otherwise. */
  isDecided?: boolean;
  beginAtZero?: boolean;
  labels?: LabelMap;
}

/** Rates of one kind on one axis. */
export function rateLines(
  records: readonly MacroRecord[],
  { type, codes, isDecided, beginAtZero, labels = MACRO_METRICS_NAME_LABELS }: RateLines,
): Omit<TimeChartSettings, 'areaCode'> {
  const { LINE_NO_POINTS, LINE_SM_POINTS } = DATASET_TYPE;
  // Decided rates are drawn as steps with points, so a change from 3% to 2.5% drops at its date
  // instead of sloping towards it; daily rates become plain lines. The label comes after
  // macroSeries so that the caller's names win over the default ones.
  return {
    labels: AT_ENDS_AND_YEARS,
    axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, beginAtZero } },
    datasets: codes.map((code, index) => ({
      ...(isDecided ? { ...LINE_SM_POINTS(index), stepped: 'before' } : LINE_NO_POINTS(index)),
      ...macroSeries(records, { type, code }),
      label: $t(labels[code]),
    })),
  };
}

/** All pages of interest rates keep one date range between them. */
export const rateRange = { spans: SPANS_TO_ONE_YEAR, rangeNamespace: 'analytics.macro.interestRates' };

/** Rates of which each day is known. */
export const dailyRates = (type: string, codes: readonly string[]) => ({
  ...rateRange,
  // The granularity follows the length of the chosen range, so the request has to be made anew
  // when the range changes. The codes are copied because the parameter is read-only.
  getFilter: ({ startDate, endDate }: MacroQuery<object>) => ({
    types: [type],
    metricsNames: [...codes],
    dateFlag: getGranularityBySpan(startDate, endDate),
  }),
});

interface DailyRate {
  type: string;
  canvasId: string;
  title: MessageKey;
  sources?: Note[];
  notes?: Note[];
}

/** A page of one daily rate. */
export const singleRatePage = ({ type, canvasId, title, ...notes }: DailyRate, code: string): MacroPage<object> => ({
  ...notes,
  ...dailyRates(type, [code]),
  charts: [{ canvasId, title, build: (records) => rateLines(records, { type, codes: [code] }) }],
});

export interface RateTerms extends DailyRate {
  terms: readonly string[];
  /** Names of the terms. */
  labels?: LabelMap;
  /**
   * Should be one of the terms, since no other code is requested; the first term stands in when it
   * is left out.
   */
  defaultTerm?: string;
  beginAtZero?: boolean;
}

/** A page of daily rates that shows one of its terms at a time. */
export const rateTermsPage = (settings: RateTerms): MacroPage<{ metricsName: string }> => {
  // The rest keeps sources and notes, which pass to the page unchanged.
  const { type, canvasId, title, terms, defaultTerm = terms[0], beginAtZero, ...notes } = settings;
  const { labels = MACRO_METRICS_NAME_LABELS } = settings;
  return {
    ...notes,
    ...dailyRates(type, terms),
    choices: {
      metricsName: { values: terms, defaultValue: defaultTerm, labels, isList: true },
    },
    charts: [
      {
        canvasId,
        title,
        choices: ['metricsName'],
        // The request covers all terms, and the chosen one is picked here. Its line gets the same
        // labels as the choice, so both show one name.
        build: (records, { metricsName }) => rateLines(records, { type, codes: [metricsName], beginAtZero, labels }),
      },
    ],
  };
};
