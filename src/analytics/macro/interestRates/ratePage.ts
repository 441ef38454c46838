import type { Note } from '@/analytics/shared/Notes.vue';
import type { TimeChartSettings } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import type { MessageKey } from '@/i18n/MessageKey';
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
}

/** Rates of one kind on one axis. */
export function rateLines(
  records: readonly MacroRecord[],
  { type, codes, isDecided, beginAtZero }: RateLines,
): Omit<TimeChartSettings, 'areaCode'> {
  const { LINE_NO_POINTS, LINE_SM_POINTS } = DATASET_TYPE;
  return {
    labels: AT_ENDS_AND_YEARS,
    axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, beginAtZero } },
    datasets: codes.map((code, index) => ({
      ...(isDecided ? { ...LINE_SM_POINTS(index), stepped: 'before' } : LINE_NO_POINTS(index)),
      ...macroSeries(records, { type, code }),
    })),
  };
}

/** All pages of interest rates keep one date range between them. */
export const rateRange = { spans: SPANS_TO_ONE_YEAR, rangeNamespace: 'analytics.macro.interestRates' };

/** Rates of which each day is known. */
export const dailyRates = (type: string, codes: readonly string[]) => ({
  ...rateRange,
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

interface RateTerms extends DailyRate {
  terms: readonly string[];
  defaultTerm?: string;
  beginAtZero?: boolean;
}

/** A page of daily rates that shows one of its terms at a time. */
export const rateTermsPage = (settings: RateTerms): MacroPage<{ metricsName: string }> => {
  const { type, canvasId, title, terms, defaultTerm = terms[0], beginAtZero, ...notes } = settings;
  return {
    ...notes,
    ...dailyRates(type, terms),
    choices: {
      metricsName: { values: terms, defaultValue: defaultTerm, labels: MACRO_METRICS_NAME_LABELS, isList: true },
    },
    charts: [
      {
        canvasId,
        title,
        choices: ['metricsName'],
        build: (records, { metricsName }) => rateLines(records, { type, codes: [metricsName], beginAtZero }),
      },
    ],
  };
};
