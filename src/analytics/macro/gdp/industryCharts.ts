import { sumBy } from 'es-toolkit';

import type { ValueAxis } from '@/analytics/shared/timeChart';
import { timeChart } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { AreaCode, Granularity } from '@/constants';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS } from '../chartPresets';
import type { MacroRecord } from '../MacroPage';
import { getMacroPoints, macroParts, readMacroValue } from '../macroSeries';
import '../macroTexts';

const M = MACRO_METRICS_NAME;
const { YEAR } = GRANULARITY;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const type = MACRO_DATA_TYPE.GDP;

const INDUSTRIES = [
  {
    output: M.PRIMARY_INDUSTRY_GDP,
    label: I18nMarker('Primary industry GDP'),
    contribution: M.PRIMARY_INDUSTRY_GDP_CONTRIBUTION_RATIO,
    contributionLabel: I18nMarker('Primary industry GDP contribution'),
  },
  {
    output: M.SECONDARY_INDUSTRY_GDP,
    label: I18nMarker('Secondary industry GDP'),
    contribution: M.SECONDARY_INDUSTRY_GDP_CONTRIBUTION_RATIO,
    contributionLabel: I18nMarker('Secondary industry GDP contribution'),
  },
  {
    output: M.TERTIARY_INDUSTRY_GDP,
    label: I18nMarker('Tertiary industry GDP'),
    contribution: M.TERTIARY_INDUSTRY_GDP_CONTRIBUTION_RATIO,
    contributionLabel: I18nMarker('Tertiary industry GDP contribution'),
  },
];
const OUTPUTS = INDUSTRIES.map(({ output }) => output);

const createChart = (
  areaCode: AreaCode,
  granularity: Granularity,
  growth: Partial<ChartDataset>,
  records: readonly MacroRecord[],
  [axisId, axis]: [string, ValueAxis],
  bars: readonly ChartDataset[],
): ChartConfig =>
  timeChart({
    areaCode,
    period: { ticks: YEAR, grid: granularity, tooltip: granularity },
    labels: AT_ENDS_AND_YEARS,
    axes: {
      yAxisGdpGrowth: { displayType: NUMBER_PERCENTAGE },
      [axisId]: { position: 'right', hasGrid: false, ...axis },
    },
    datasets: [
      {
        ...DATASET_TYPE.LINE_SM_POINTS(0),
        label: $t('GDP') + $t('growth rate'),
        data: getMacroPoints(records, {
          type,
          code: M.GDP,
          granularity,
          valueType: EXPRESSION_CALCULATE_TYPE.TOTAL_Y2Y_GROWTH,
        }),
        trimZeroPoints: true,
        ...growth,
      },
      ...bars.map((bar) => ({ ...bar, yAxisID: axisId, trimZeroPoints: true })),
    ],
  });

/** What each industry produced, the whole above it, and how fast the whole grew. */
export function industryChart(
  areaCode: AreaCode,
  records: readonly MacroRecord[],
  granularity: Granularity,
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const totals = new Map(
    records.map((record) => [
      record.date.getTime(),
      sumBy(OUTPUTS, (code) => readMacroValue(record, { code, granularity }) ?? 0),
    ]),
  );
  const growth: Partial<ChartDataset> = {
    getFormattedValue({ raw }) {
      const total = totals.get(new Date(raw.x).getTime());
      const rate = formatLocal(raw.y, { displayType: NUMBER_PERCENTAGE });
      return `${rate}(${formatLocal(total, { displayType: NUMBER_LARGE, unit: $t(currency) })})`;
    },
  };
  const bars = macroParts(records, { type, codes: OUTPUTS, granularity, currency }, (index) =>
    DATASET_TYPE.BAR(index + 1),
  ).map((bar, index) => ({ ...bar, label: $t(INDUSTRIES[index]?.label) }));
  return createChart(areaCode, granularity, growth, records, ['yAxisGdpIndustry', { displayType: NUMBER_LARGE }], bars);
}

/** How much each industry added to that growth. */
export const contributionChart = (
  areaCode: AreaCode,
  records: readonly MacroRecord[],
  granularity: Granularity,
): ChartConfig =>
  createChart(
    areaCode,
    granularity,
    {},
    records,
    ['yAxisGdpContribution', { displayType: NUMBER_PERCENTAGE }],
    INDUSTRIES.map(({ contribution, contributionLabel }, index) => ({
      ...DATASET_TYPE.BAR(index + 1),
      label: $t(contributionLabel),
      data: getMacroPoints(records, { type, code: contribution, granularity }),
      stack: 'gdp',
      disableDataLabels: true,
    })),
  );
