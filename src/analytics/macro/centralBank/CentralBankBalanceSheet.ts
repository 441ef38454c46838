/*
 * Shows a central bank balance sheet as one line of total assets and two stacked charts, one for
 * each side. The chosen granularity runs through the whole page: it goes into the filter, picks
 * the values that macroSeries and macroParts read, and sets the time axis through getPeriod. The
 * area code of the page decides the currency.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { Granularity } from '@/constants';
import { AREA_CURRENCY, DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';

import { AT_ENDS_AND_YEARS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroChart } from '../MacroPage';
import { macroParts, macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { YEAR, MONTH } = GRANULARITY;
const { NUMBER_LARGE } = DISPLAY_TYPE;
const type = MACRO_DATA_TYPE.AUTHORITY_BALANCE_SHEET;

/**
 * Order matters here and in LIABILITIES: macroParts hands out an index that picks the style of
 * each area.
 */
const ASSETS = [
  M.FOREIGN_ASSETS,
  M.CLAIMS_ON_GOVERNMENT,
  M.CLAIMS_ON_OTHER_DEPOSITORY_CORPORATIONS,
  M.CLAIMS_ON_OTHER_FINANCIAL_CORPORATIONS,
  M.OTHER_ASSETS,
];
const LIABILITIES = [
  M.RESERVE_MONEY,
  M.DEPOSITS_OF_FINANCIAL_CORPORATIONS_EXCLUDED_FROM_RESERVE_MONEY,
  M.BOND_ISSUE,
  M.FOREIGN_LIABILITIES,
  M.DEPOSITS_OF_GOVERNMENT,
  M.OWN_CAPITAL,
  M.OTHER_LIABILITIES,
];

/**
 * Shared by the three charts so that their time axes agree. Only YEAR sets isGridBetween; MONTH
 * leaves it false.
 */
const getPeriod = (granularity: Granularity) => ({
  ticks: granularity,
  grid: granularity,
  tooltip: granularity,
  isGridBetween: granularity === YEAR,
});

/** One side of the balance sheet as areas on one another. */
const createSide = (
  canvasId: string,
  title: MessageKey,
  codes: readonly string[],
  color: number,
): MacroChart<{ granularity: Granularity }> => ({
  canvasId,
  title,
  landscapeTitle: 'central bank balance sheet',
  height: 260,
  // The callback supplies the look of each part. The fill value 'stack' fills an area down to the
  // one below it instead of to the axis, so the areas do not cover one another.
  build: (records, { granularity }, areaCode) => ({
    period: getPeriod(granularity),
    labels: AT_ENDS_AND_YEARS,
    axes: { yAixsTotal: { displayType: NUMBER_LARGE, color } },
    datasets: macroParts(records, { type, codes, granularity, currency: AREA_CURRENCY[areaCode] }, (index) => ({
      ...DATASET_TYPE.AREA_LINE_NO_POINTS(index),
      fill: 'stack',
    })),
  }),
});

export default defineMacroPage('CentralBankBalanceSheet', {
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS_TO_ONE_YEAR,
  choices: { granularity: granularityChoice([YEAR, MONTH]) },
  // The granularity stands in metricsNames, not the single codes. The codes are picked out of the
  // loaded records later, in build.
  getFilter: ({ granularity }) => ({ types: [type], metricsNames: [granularity], dateFlag: granularity }),
  charts: [
    {
      canvasId: 'macro-balance-sheet-chart',
      title: 'total assets',
      landscapeTitle: 'central bank balance sheet',
      // TOTAL_ASSETS is read as a figure of its own, not added up from ASSETS.
      build: (records, { granularity }, areaCode) => ({
        period: getPeriod(granularity),
        labels: AT_ENDS_AND_YEARS,
        axes: { yAixsTotal: { displayType: NUMBER_LARGE } },
        datasets: [
          {
            ...DATASET_TYPE.LINE_SM_POINTS(0),
            ...macroSeries(records, { type, code: M.TOTAL_ASSETS, granularity, currency: AREA_CURRENCY[areaCode] }),
          },
        ],
      }),
    },
    createSide('macro-asset-chart', 'asset', ASSETS, 1),
    createSide('macro-liability-chart', 'liability', LIABILITIES, 2),
  ],
});
