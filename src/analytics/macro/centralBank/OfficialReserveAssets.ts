/*
 * Draws official reserve assets by month: one chart with six lines together, then one chart for
 * each of the five kinds. The charts come from createChart and read the same loaded records, so
 * they differ only in the codes they pick. The gold chart is the special case, with its value in
 * USD and its weight in ounces on two axes.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartTooltipItem } from '@/charts/core/types';
import { DISPLAY_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroChart } from '../MacroPage';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { MONTH, YEAR } = GRANULARITY;
const { NUMBER_LARGE } = DISPLAY_TYPE;
const type = MACRO_DATA_TYPE.OFFICIAL_RESERVE_ASSETS;

/**
 * The settings in which the six charts differ; type, granularity and currency are fixed in
 * createChart.
 */
interface ReserveChart {
  /**
   * Becomes part of the canvas id, 'gold' giving 'macro-asset-gold-chart', so it has to differ
   * between the charts.
   */
  name: string;
  title: MessageKey;
  /**
   * Drawn in USD on the left axis. The first code is the one whose line carries data labels, so
   * the main figure belongs in front.
   */
  codes: string[];
  height?: number;
  /** Counted in ounces, on an axis of its own. */
  gold?: string;
}

/**
 * Without gold, the conditional spreads add nothing, and the chart has neither a right axis nor an
 * ounce line. With gold, axis and line appear together; the line names yAxisRight and could not be
 * placed without it.
 */
const createChart = ({ name, title, codes, height, gold }: ReserveChart): MacroChart<object> => ({
  canvasId: `macro-asset-${name}-chart`,
  title,
  landscapeTitle: 'official reserve assets',
  height,
  // The ounce line uses style index 1, which follows the single USD line at index 0. A gold chart
  // with two or more codes would use that style twice.
  build: (records) => ({
    period: { ticks: MONTH, grid: YEAR, tooltip: MONTH },
    labels: AT_ENDS_AND_YEARS,
    axes: {
      yAxisLeft: { displayType: NUMBER_LARGE },
      ...(gold && { yAxisRight: { position: 'right', displayType: NUMBER_LARGE } }),
    },
    datasets: [
      ...codes.map((code, index) => ({
        ...DATASET_TYPE.LINE_SM_POINTS(index),
        ...macroSeries(records, { type, code, granularity: MONTH, currency: 'USD' }),
        disableDataLabels: index > 0,
      })),
      ...(gold
        ? [
            {
              ...DATASET_TYPE.LINE_SM_POINTS(1),
              yAxisID: 'yAxisRight',
              ...macroSeries(records, { type, code: gold, granularity: MONTH }),
              // Ounces are no currency, so none is passed to macroSeries above, and the value gets
              // its unit here. It stands after that spread so that this formatter wins.
              getFormattedValue: ({ raw }: ChartTooltipItem) =>
                formatLocal(raw.y, { displayType: NUMBER_LARGE }) + $t('ounce'),
            },
          ]
        : []),
    ],
  }),
});

export default defineMacroPage('OfficialReserveAssets', {
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS_TO_ONE_YEAR,
  // MONTH is fixed, as it is in macroSeries and the period; the three have to change together.
  getFilter: () => ({ types: [type], metricsNames: [MONTH], dateFlag: MONTH }),
  charts: [
    createChart({
      name: 'all',
      title: 'Official Reserve Assets',
      codes: [
        M.OFFICIAL_RESERVE_ASSETS,
        M.OFFICIAL_RESERVE_ASSETS_FOREIGN_CURRENCY,
        M.OFFICIAL_RESERVE_ASSETS_GOLD_USD,
        M.OFFICIAL_RESERVE_ASSETS_IMF_RESERVE_POSITION,
        M.OFFICIAL_RESERVE_ASSETS_SDR_S,
        M.OFFICIAL_RESERVE_ASSETS_OTHER,
      ],
      height: 260,
    }),
    createChart({
      name: 'gold',
      title: 'official reserve assets of gold',
      codes: [M.OFFICIAL_RESERVE_ASSETS_GOLD_USD],
      gold: M.OFFICIAL_RESERVE_ASSETS_GOLD_OUNCE,
    }),
    createChart({
      name: 'foreign-currency',
      title: 'official reserve assets of foreign currency',
      codes: [M.OFFICIAL_RESERVE_ASSETS_FOREIGN_CURRENCY],
    }),
    createChart({
      name: 'imf-reserve-position',
      title: 'official reserve assets of imf reserve position',
      codes: [M.OFFICIAL_RESERVE_ASSETS_IMF_RESERVE_POSITION],
    }),
    createChart({
      name: 'sdrs',
      title: 'official reserve assets of sdrs',
      codes: [M.OFFICIAL_RESERVE_ASSETS_SDR_S],
    }),
    createChart({
      name: 'other',
      title: 'official reserve assets of other',
      codes: [M.OFFICIAL_RESERVE_ASSETS_OTHER],
    }),
  ],
});
