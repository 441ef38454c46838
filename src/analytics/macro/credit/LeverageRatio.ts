/*
 * Shows one leverage ratio at a time and explains in notes how some of them add up. All ratios are
 * loaded together, so the choice of metricsName only decides which one build draws. The sums in
 * the notes are text; nothing is calculated from the records.
 */
import type { Note } from '@/analytics/shared/Notes.vue';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { DAY, MONTH } = GRANULARITY;
const type = MACRO_DATA_TYPE.LEVERAGE_RATIO;

/**
 * Serves as both the list of choices and the filter, so a ratio that can be chosen is also loaded.
 * Each code needs an entry in MACRO_METRICS_NAME_LABELS.
 */
const RATIOS: string[] = [
  M.LEVERAGE_RATIO_NON_FINANCIAL_SECTOR,
  M.LEVERAGE_RATIO_NON_FINANCIAL_CORPORATIONS,
  M.LEVERAGE_RATIO_FINANCIAL_SECTOR_ASSET_SIDE,
  M.LEVERAGE_RATIO_FINANCIAL_SECTOR_LIABILITY_SIDE,
  M.LEVERAGE_RATIO_HOUSEHOLD,
  M.LEVERAGE_RATIO_GENERAL_GOVERNMENT,
  M.LEVERAGE_RATIO_CENTRAL_GOVERNMENT,
  M.LEVERAGE_RATIO_LOCAL_GOVERNMENT,
];

/** Says what a ratio is the sum of. */
const createSum = (total: string, ...parts: string[]): Note => ({
  key: I18nMarker('{total} = {parts}'),
  args: {
    total: $t(MACRO_METRICS_NAME_LABELS[total]),
    parts: parts.map((part) => $t(MACRO_METRICS_NAME_LABELS[part])).join(' + '),
  },
});

export default defineMacroPage('LeverageRatio', {
  sources: [MACRO_SOURCES.NIFD],
  spans: SPANS,
  choices: { metricsName: { values: RATIOS, labels: MACRO_METRICS_NAME_LABELS, isList: true } },
  // Does not look at the query, because the records already hold every ratio on offer.
  getFilter: () => ({ types: [type], metricsNames: RATIOS }),
  charts: [
    {
      canvasId: 'macro-leverage-ratio-chart',
      title: 'leverage ratio',
      choices: ['metricsName'],
      // The chosen code is the only thing that varies; the one line keeps style index 0 whichever
      // ratio it shows.
      build: (records, { metricsName: code }) => ({
        period: { ticks: DAY, grid: MONTH, tooltip: MONTH },
        labels: AT_ENDS_AND_YEARS,
        axes: { yAxisLeverage: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE } },
        datasets: [{ ...DATASET_TYPE.LINE_SM_POINTS(0), ...macroSeries(records, { type, code }) }],
      }),
    },
  ],
  // A function, so the labels are translated when the notes are asked for and not when the module
  // loads. General government is the total of the first sum and a part of the second, which is why
  // it comes first. The two ratios of the financial sector are in neither sum.
  notes: () => [
    createSum(
      M.LEVERAGE_RATIO_GENERAL_GOVERNMENT,
      M.LEVERAGE_RATIO_CENTRAL_GOVERNMENT,
      M.LEVERAGE_RATIO_LOCAL_GOVERNMENT,
    ),
    createSum(
      M.LEVERAGE_RATIO_NON_FINANCIAL_SECTOR,
      M.LEVERAGE_RATIO_GENERAL_GOVERNMENT,
      M.LEVERAGE_RATIO_NON_FINANCIAL_CORPORATIONS,
      M.LEVERAGE_RATIO_HOUSEHOLD,
    ),
  ],
});
