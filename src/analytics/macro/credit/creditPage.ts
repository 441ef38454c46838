import dayjs from 'dayjs';

import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { Granularity } from '@/constants';
import { AREA_CURRENCY, DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroChart, MacroPage, MacroRecord } from '../MacroPage';
import type { MacroSeries } from '../macroSeries';
import {
  getMacroPoints,
  macroParts,
  macroSeries,
  mapWithPrevious,
  readMacroValue,
  setMacroValue,
} from '../macroSeries';

const { YEAR, MONTH } = GRANULARITY;
const { CHAIN } = EXPRESSION_CALCULATE_TYPE;
const { NUMBER_LARGE } = DISPLAY_TYPE;
const { BAR, LINE_SM_POINTS } = DATASET_TYPE;

export interface CreditChart {
  canvasId: string;
  title: MessageKey;
  codes: readonly string[];
  height?: number;
  /** "lines": side by side; "parts": on one another; "sum": the same with the sum in the labels. */
  shows: 'lines' | 'parts' | 'sum';
  /** The name of what the first code gained in each period. */
  increment?: MessageKey;
}

interface Credit {
  type: string;
  total: string;
  charts: readonly CreditChart[];
}

type Choices = { granularity: Granularity };
type Series = Omit<MacroSeries, 'code'>;

const DRAW: Record<
  CreditChart['shows'],
  (records: readonly MacroRecord[], codes: readonly string[], series: Series) => ChartDataset[]
> = {
  lines: (records, codes, series) =>
    codes.map((code, index) => ({ ...LINE_SM_POINTS(index), ...macroSeries(records, { ...series, code }) })),
  parts: (records, codes, series) =>
    codes.map((code, index) => ({ ...BAR(index), ...macroSeries(records, { ...series, code }), stack: 'parts' })),
  sum: (records, codes, series) => macroParts(records, { ...series, codes }, BAR),
};

const createChart = (type: string, { codes, shows, increment, ...chart }: CreditChart): MacroChart<Choices> => ({
  ...chart,
  build(records, { granularity }, areaCode) {
    const series = { type, granularity, currency: AREA_CURRENCY[areaCode] };
    return {
      period: { ticks: granularity, grid: YEAR, tooltip: granularity },
      labels: AT_ENDS_AND_YEARS,
      axes: {
        yAxisLeft: { displayType: NUMBER_LARGE },
        ...(increment && {
          yAxisRight: { position: 'right', displayType: NUMBER_LARGE, unit: series.currency, keepsDecimals: true },
        }),
      },
      datasets: [
        ...DRAW[shows](records, codes, series),
        ...(increment
          ? [
              {
                ...BAR(codes.length),
                yAxisID: 'yAxisRight',
                label: $t(increment),
                data: getMacroPoints(records, { ...series, code: codes[0] ?? '', valueType: CHAIN }),
              },
            ]
          : []),
      ],
    };
  },
});

/** What the total gained since the record before, however long ago that was. */
const addIncrements = (records: readonly MacroRecord[], code: string, granularity: Granularity): MacroRecord[] =>
  mapWithPrevious(records, (record, previous) => {
    const [later, earlier] = [record, previous].map((item) => readMacroValue(item, { code, granularity }));
    const increment = later === undefined || earlier === undefined ? undefined : Math.round(later - earlier);
    return setMacroValue(record, { code, granularity, valueType: CHAIN }, increment);
  });

/** Loans or deposits in renminbi: the total, then its parts from the outside in. */
export const creditPage = ({ type, total, charts }: Credit): MacroPage<Choices> => ({
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS_TO_ONE_YEAR,
  choices: { granularity: granularityChoice([YEAR, MONTH]) },
  getFilter: ({ granularity, startDate }) => ({
    types: [type],
    metricsNames: [granularity],
    dateFlag: granularity,
    // The first increment needs the period before.
    startDate: dayjs(startDate).subtract(1, 'year').toDate(),
  }),
  prepare: (records, { granularity, startDate }) =>
    addIncrements(records, total, granularity).filter(({ date }) => date >= startDate),
  charts: charts.map((chart) => createChart(type, chart)),
});
