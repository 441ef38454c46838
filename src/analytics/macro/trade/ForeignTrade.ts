/*
 * Builds the foreign trade page: exports and imports with their growth in the upper chart, and
 * exports minus imports with its growth in the lower one. The request covers both currencies at
 * the chosen granularity, and the currency then selects the codes through CODES. For years,
 * prepare writes growth into the records before drawing, and the upper chart reads it from there
 * through totalsWithGrowth. The lower chart works out both its amounts and its growth while it is
 * built, because it starts from a difference of two figures.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataPoint } from '@/charts/core/types';
import type { Granularity } from '@/constants';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { labelMap } from '@/i18n/labels/labelMap';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { $t, I18nMarker } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { totalGranularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { getChangeRatio, getGrowth, mapWithPrevious, readMacroValue, setMacroValue } from '../macroSeries';
import { totalsWithGrowth } from './totalsWithGrowth';

const M = MACRO_METRICS_NAME;
const { YEAR, MONTH } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const type = MACRO_DATA_TYPE.FOREIGN_TRADE;

const CURRENCIES = ['CNY', 'USD'] as const;
type Currency = (typeof CURRENCIES)[number];

/**
 * The upper chart takes these through Object.values, so the order of the keys sets the order and
 * colours of its datasets: exports 0, imports 1.
 */
const CODES: Record<Currency, { exports: string; imports: string }> = {
  CNY: { exports: M.TOTAL_EXPORT_RMB, imports: M.TOTAL_IMPORT_RMB },
  USD: { exports: M.TOTAL_EXPORT_USD, imports: M.TOTAL_IMPORT_USD },
};

/**
 * Serves twice: as the labels of the growth lines, and through its keys as the list of codes for
 * which addYearlyGrowth computes growth. A code left out here gets neither.
 */
const GROWTH_LABELS = labelMap({
  [M.TOTAL_EXPORT_RMB]: I18nMarker('Total exports(rmb) growth rate'),
  [M.TOTAL_IMPORT_RMB]: I18nMarker('Total imports(rmb) growth rate'),
  [M.TOTAL_EXPORT_USD]: I18nMarker('Total exports(usd) growth rate'),
  [M.TOTAL_IMPORT_USD]: I18nMarker('Total imports(usd) growth rate'),
});

/** Years are compared here; the server's own growth stays with the first one and with months. */
const addYearlyGrowth = (records: readonly MacroRecord[]): MacroRecord[] =>
  mapWithPrevious(records, (record, previous) =>
    Object.keys(GROWTH_LABELS).reduce((changed, code) => {
      // Both amounts come from the untouched records, while the reduce carries the changed record
      // on, so the growth of one code is kept when the next is written.
      const [later, earlier] = [record, previous].map((item) => readMacroValue(item, { code, granularity: YEAR }));
      const growth = { code, granularity: YEAR, valueType: EXPRESSION_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH };
      // Where no growth can be computed, NaN is stored in its place, so the year doesn't keep a
      // figure from another source between computed ones.
      return setMacroValue(changed, growth, getGrowth(later, earlier) ?? NaN);
    }, record),
  );

/** Growth against the year before: the point before, or that of the same month. */
function getYearlyGrowth(points: readonly ChartDataPoint[], granularity: Granularity): ChartDataPoint[] {
  // Gives a key such as '2024-03' in Chinese time; with years = -1 the same point gives '2023-03'.
  // The month stays text, which keeps its leading zero and lets the keys match.
  const getMonth = ({ x }: ChartDataPoint, years = 0): string => {
    const [year, month] = formatAreaDate(x, { areaCode: 'cn', format: 'YYYY-MM' }).split('-');
    return `${Number(year) + years}-${month}`;
  };
  // Looking months up by key rather than by counting back twelve points keeps the comparison right
  // when months are missing. If a month occurs twice, the later point wins.
  const byMonth = new Map(points.map((point) => [getMonth(point), point]));
  // A point without an earlier one is dropped rather than drawn as zero. For years the earlier
  // point is simply the one before in the list, so the points must run from oldest to newest.
  return points.flatMap((point, index) => {
    const earlier = granularity === YEAR ? points[index - 1] : byMonth.get(getMonth(point, -1));
    return earlier ? [{ x: point.x, y: getChangeRatio(point.y ?? undefined, earlier.y ?? undefined) }] : [];
  });
}

export default defineMacroPage('ForeignTrade', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  spans: SPANS,
  choices: {
    currency: {
      values: CURRENCIES,
      defaultValue: 'USD' as Currency,
      labels: labelMap({ CNY: I18nMarker('RMB'), USD: I18nMarker('USD') }),
      loads: true,
      // Choosing CNY also sets the granularity to YEAR, because the granularity buttons are hidden
      // for that currency and the user could not leave MONTH by hand. Both values are assigned
      // before the request is made.
      sets: (currency) => (currency === 'CNY' ? { granularity: YEAR } : {}),
    },
    granularity: {
      ...totalGranularityChoice([YEAR, MONTH]),
      // Amounts in renminbi are known by the year alone.
      isShown: ({ currency }) => currency === 'USD',
    },
  },
  getFilter: ({ granularity }) => ({
    types: [type],
    metricsNames: [
      M.TOTAL_IMPORT_AND_EXPORT_RMB,
      M.TOTAL_EXPORT_RMB,
      M.TOTAL_IMPORT_RMB,
      M.IMPORT_AND_EXPORT_BALANCE_RMB,
      M.TOTAL_IMPORT_AND_EXPORT_USD,
      M.TOTAL_EXPORT_USD,
      M.TOTAL_IMPORT_USD,
      M.IMPORT_AND_EXPORT_BALANCE_USD,
    ].map((code) => `${granularity}.${code}`),
    dateFlag: granularity,
  }),
  // Only yearly records are changed; monthly ones pass through with the growth they came with.
  prepare: (records, { granularity }) => (granularity === YEAR ? addYearlyGrowth(records) : records),
  charts: [
    {
      canvasId: 'macro-foreign-trade-top-chart',
      title: 'Exports and imports',
      landscapeTitle: 'foreign trade',
      build: (records, { granularity, currency }) =>
        totalsWithGrowth(
          records,
          { type, granularity, currency },
          Object.values(CODES[currency]).map((code) => ({
            code,
            label: $t(MACRO_METRICS_NAME_LABELS[code]),
            growthLabel: $t(GROWTH_LABELS[code]),
          })),
        ),
    },
    {
      canvasId: 'macro-foreign-trade-bottom-chart',
      title: 'net export',
      landscapeTitle: 'foreign trade',
      build(records, { granularity, currency }) {
        const { exports, imports } = CODES[currency];
        // If either side is missing, NaN makes the whole difference NaN, so a lone export figure
        // is not shown as net export.
        const points = records.map((record) => {
          const [sold, bought] = [exports, imports].map((code) => readMacroValue(record, { code, granularity }));
          return { x: record.date, y: (sold ?? NaN) - (bought ?? NaN), currency };
        });
        return {
          period: granularity,
          labels: AT_ENDS_AND_YEARS,
          axes: {
            yAixs: { displayType: NUMBER_LARGE },
            yAxisGrowth: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
          },
          datasets: [
            {
              ...DATASET_TYPE.BAR(0),
              label: `${$t('net export')}(${$t(currency)})`,
              data: points,
              disableDataLabels: true,
            },
            {
              ...DATASET_TYPE.LINE_SM_POINTS(1),
              yAxisID: 'yAxisGrowth',
              label: $t('net export growth rate'),
              data: getYearlyGrowth(points, granularity),
            },
          ],
        };
      },
    },
  ],
});
