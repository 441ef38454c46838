import type { StockRecord } from '@/api/types';
import type { DateFlag, Granularity } from '@/constants';
import {
  DATA_LABELS_TYPE,
  DATA_SOURCE_NAME,
  DATE_FLAG,
  DISPLAY_TYPE,
  GRANULARITY,
  PRICE_METRICS_NAME,
  STATISTICS_DATA_TYPE,
  STATISTICS_ORDER,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { createStorage } from '@/platform/storage';
import { ColorUtil } from '@/utils/ColorUtil';

import { createDateAxis, createValueAxis } from './chartAxisPresets';
import { isNumber } from './core/isNumber';
import { CHART_CONFIG, DATASET_TYPE } from './core/CHART_CONFIG';
import { MobileChartService } from './core/MobileChartService';
import type { AnyChartDataset, ChartConfig, ChartConfigOptions, ChartFsRecord, DateInput } from './core/types';
import { valueLabels } from './core/valueLabels';
import type { LabelledMetrics } from './priceMetricsTexts';

type Value = number | null | undefined;
type Fields = Partial<Record<string, unknown>>;

/** Values by metric code; of an index or an industry by kind of weighting below it. */
export type PriceMetricsRow = { date: Date } & object;

export interface PriceMetricsEvent {
  metricsName?: string;
  dataSourceName?: string;
  date: DateInput;
}

export interface PriceMetricsChartSettings {
  stock: Pick<StockRecord, 'areaCode' | 'currency' | 'stockType'>;
  priceMetricsList: readonly PriceMetricsRow[];
  leftName: string;
  rightName: string;
  left: LabelledMetrics;
  right: LabelledMetrics;
  granularity: Granularity;
  granularities: readonly Granularity[];
  annualFsList?: readonly ChartFsRecord[];
  xAxisAnnotations?: readonly PriceMetricsEvent[];
  metricsType?: string;
}

const M = PRICE_METRICS_NAME;
const CLAMPED: readonly string[] = [
  M.PE_TTM,
  M.DEDUTION_PE_TTM,
  M.PB,
  M.PB_WITHOUT_GOODWILL,
  M.PEV,
  M.PS_TTM,
  M.PCF_TTM,
  M.EV_EBIT_RATIO,
  M.PEG,
  M.DEDUCTION_PEG,
];
const WITH_QUANTILES: readonly string[] = CLAMPED.slice(0, 6);
const WITHOUT_CURRENCY: readonly string[] = [M.CLOSE_POINT, M.R_CLOSE_POINT, M.INDUSTRY_MEDIAN_VALUE];

const { QUANTILE80_VAL, QUANTILE50_VAL, QUANTILE20_VAL, CURRENT_VAL_POSITION } = STATISTICS_DATA_TYPE;
export const QUANTILE_LINES = [
  { key: QUANTILE80_VAL, label: '80%', factor: 1.03, color: '#ff0000' },
  { key: QUANTILE50_VAL, label: '50%', factor: 1.02, color: '#666666' },
  { key: QUANTILE20_VAL, label: '20%', factor: 1.01, color: '#009900' },
] as const;
const QUANTILE_CAP = 0.965;

const CLAMPED_COLOR = '#ff0000';
const LOSS_COLOR = '#e80ef7';

const read = (source: unknown, key: string | undefined): unknown =>
  key === undefined ? source : (source as Fields | null | undefined)?.[key];

function getDateFlag(granularity: Granularity, granularities: readonly Granularity[]): DateFlag {
  const { YEARS5, YEARS10, YEARS20, FROM_START } = GRANULARITY;
  if (granularity === YEARS10 || granularity === YEARS20) return DATE_FLAG.WEEK;
  if (granularity !== FROM_START) return DATE_FLAG.DAY;
  if (granularities.includes(YEARS20)) return DATE_FLAG.MONTH;
  return granularities.includes(YEARS5) ? DATE_FLAG.WEEK : DATE_FLAG.DAY;
}

function readSeries({ priceMetricsList, leftName, rightName, metricsType }: PriceMetricsChartSettings) {
  const map = (getValue: (row: Fields) => unknown) => priceMetricsList.map((row) => getValue(row as Fields) as Value);
  const readStatistics = (key: string) => map((row) => read(read(read(row['statistics'], leftName), metricsType), key));
  return {
    left: map((row) => read(row[leftName], metricsType)),
    right: map((row) => (rightName === M.INDUSTRY_MEDIAN_VALUE ? read(row[rightName], leftName) : row[rightName])),
    positions: readStatistics(CURRENT_VAL_POSITION),
    quantiles: QUANTILE_LINES.map(({ key }) => readStatistics(key)),
  };
}

/** The lowest and the highest value are those since the latest change of the reported period. */
function getMinMaxData(
  values: readonly Value[],
  { priceMetricsList, xAxisAnnotations = [] }: PriceMetricsChartSettings,
): Value[] {
  const times = xAxisAnnotations
    .filter(({ dataSourceName }) => dataSourceName === DATA_SOURCE_NAME.PERIOD)
    .map(({ date }) => new Date(date).getTime());
  const start = Math.max(...times);
  return values.map((value, index) =>
    (priceMetricsList[index] as PriceMetricsRow).date.getTime() < start ? NaN : value,
  );
}

/** Marks losses and clamped values; a plain line needs no colour for each of its points. */
function getPointColors(
  length: number,
  maxIndexes: readonly number[],
  negativeIndexes: readonly number[],
  plain: string,
) {
  if (!maxIndexes.length && !negativeIndexes.length) return {};
  const colors = Array<string>(length).fill(plain);
  for (const index of maxIndexes) colors[index] = CLAMPED_COLOR;
  for (const index of negativeIndexes) colors[index] = LOSS_COLOR;
  const withAlpha = (alpha: number): string[] => {
    const known = new Map([plain, CLAMPED_COLOR, LOSS_COLOR].map((color) => [color, ColorUtil.hexToRgb(color, alpha)]));
    return colors.map((color) => known.get(color) as string);
  };
  const pointBorderColor = withAlpha(0.95);
  return {
    pointBorderColor,
    pointBackgroundColor: withAlpha(0.75),
    pointHoverBorderColor: withAlpha(1),
    pointHoverBackgroundColor: withAlpha(0.8),
    segment: { borderColor: ({ p0DataIndex }: { p0DataIndex: number }) => pointBorderColor[p0DataIndex] },
  };
}

function getOptions(settings: PriceMetricsChartSettings): ChartConfigOptions {
  const { stock, rightName, left, right, granularity, granularities, annualFsList } = settings;
  const { areaCode, currency } = stock;
  const unit = WITHOUT_CURRENCY.includes(rightName) || !currency ? '' : `(${$t(currency)})`;
  return {
    hover: { mode: 'index', intersect: false },
    clip: false,
    scales: {
      xAxis: createDateAxis(areaCode, { type: 'category', fsList: annualFsList }),
      yAxisLeft: createValueAxis({ displayType: left.displayType }),
      yAxisRight: {
        ...createValueAxis({ position: 'right', displayType: right.displayType }),
        display: rightName !== M.INDUSTRY_MEDIAN_VALUE,
        title: { display: false, text: right.displayLabel + unit },
      },
    },
    plugins: {
      tooltip: MobileChartService.getTooltip({ areaCode, dateFlag: getDateFlag(granularity, granularities) }),
      datalabels: MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX]),
    },
  };
}

/** A valuation over time with its quantile lines and a second metric; none without any value. */
export function getPriceMetricsChartConfig(settings: PriceMetricsChartSettings): ChartConfig | undefined {
  const { leftName, rightName, left, right, priceMetricsList } = settings;
  const series = readSeries(settings);
  if (!series.left.some(isNumber)) return undefined;

  const { BLUE_COLOR_INDEX, YELLOW_COLOR_INDEX, CHART_COLORS } = CHART_CONFIG;
  const options = getOptions(settings);
  const hasMedian = rightName === M.INDUSTRY_MEDIAN_VALUE;
  const sample = hasMedian ? [...series.left, ...series.right] : series.left;
  const clamp = MobileChartService.parsePriceMetricsData(series.left, sample);
  const isClamped = CLAMPED.includes(leftName) && sample.some((value) => isNumber(value) && value > 0);
  const { maxDisplayVal, maxNegativeDisplayVal } = clamp;
  const { displayType, decimalPlaces } = left;
  const formatLeft = (value: unknown) => formatLocal(value, { displayType, decimalPlaces });

  const valuation: AnyChartDataset = {
    ...DATASET_TYPE.LINE_NO_POINTS(BLUE_COLOR_INDEX),
    ...(isClamped &&
      getPointColors(
        series.left.length,
        clamp.maxIndexes,
        clamp.negativeIndexes,
        CHART_COLORS[BLUE_COLOR_INDEX] as string,
      )),
    label: left.displayLabel,
    yAxisID: 'yAxisLeft',
    data: isClamped ? clamp.displayData : series.left,
    originalData: series.left,
    minMaxData: getMinMaxData(series.left, settings),
    numberType: STATISTICS_ORDER.NEGATIVE_LARGER,
    showUpDownColorOfMinMax: true,
    trimZeroPoints: false,
    displayType,
    decimalPlaces,
    getFormattedValue: ({ dataIndex }) => {
      const value = formatLeft(series.left[dataIndex]);
      const position = series.positions[dataIndex];
      if (!isNumber(position)) return value;
      return [
        value,
        `${$t('latest position')}: ${formatLocal(position, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE })}`,
      ];
    },
  };

  const hiddenKeys = createStorage('local', 'vYbPriceMetricsChart').get<string[]>('positionHiddenMetrics') ?? [];
  const quantileLines = QUANTILE_LINES.map(({ key, label, factor, color }, line): AnyChartDataset => {
    const values = series.quantiles[line] as Value[];
    const cap = QUANTILE_CAP * maxDisplayVal * factor;
    const lossLevel = ((maxDisplayVal + maxNegativeDisplayVal) / 2) * factor;
    const getDrawn = (value: Value) => (!isNumber(value) ? value : value < 0 ? lossLevel : Math.min(value, cap));
    return {
      ...DATASET_TYPE.LINE_NO_POINTS(),
      borderColor: color,
      backgroundColor: color,
      pointHoverBorderColor: color,
      pointHoverBackgroundColor: color,
      borderDash: [2, 2],
      label,
      yAxisID: 'yAxisLeft',
      hidden: hiddenKeys.includes(key),
      disableDataLabels: true,
      data: isClamped ? values.map(getDrawn) : values,
      originalData: values,
      displayType,
      decimalPlaces,
      getFormattedValue: ({ dataIndex }) => formatLeft(values[dataIndex]),
    };
  });

  const second: AnyChartDataset = {
    ...DATASET_TYPE.LINE_NO_POINTS(YELLOW_COLOR_INDEX),
    label: MobileChartService.getYAxisLabel(options, 'yAxisRight'),
    yAxisID: hasMedian ? 'yAxisLeft' : 'yAxisRight',
    disableDataLabels: true,
    data: hasMedian ? MobileChartService.parsePriceMetricsData(series.right, sample).displayData : series.right,
    displayType: right.displayType,
    decimalPlaces: right.decimalPlaces,
    getFormattedValue: ({ dataIndex }) =>
      formatLocal(series.right[dataIndex], {
        displayType: right.displayType,
        decimalPlaces: right.decimalPlaces,
        useDefaultMaxDisplayValue: right.displayType !== DISPLAY_TYPE.NUMBER_LARGE,
      }),
  };

  return {
    type: 'line',
    data: {
      labels: priceMetricsList.map(({ date }) => date),
      datasets: [valuation, ...(WITH_QUANTILES.includes(leftName) ? quantileLines : []), second],
    },
    options,
    plugins: [valueLabels],
  };
}
