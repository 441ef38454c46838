import type { Chart } from 'chart.js';

import { createDateAxis, createTickText, createValueAxis } from '@/charts/chartAxisPresets';
import type { ChartColor } from '@/charts/core/CHART_CONFIG';
import { getChartColor } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type {
  AnyChartDataset,
  ChartConfig,
  ChartDataPoint,
  ChartDataset,
  ChartFsRecord,
  ChartPluginOptions,
  ChartScaleOptions,
  ChartTooltipOptions,
  DataLabelsType,
} from '@/charts/core/types';
import { valueLabels } from '@/charts/core/valueLabels';
import { getUnitText } from '@/charts/core/valueTexts';
import type { AreaCode, DateFlag, DisplayType, Granularity } from '@/constants';
import { GRANULARITY } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';

export interface ValueAxis {
  position?: 'left' | 'right';
  /** Of its ticks, and of its series unless they have their own. */
  displayType?: DisplayType;
  /** A currency or another unit after each tick, which leaves a long one to the names of the series. */
  unit?: string;
  /** Ticks lose decimals that are all zero unless this is set. */
  keepsDecimals?: boolean;
  /** Of its ticks; that of its first series unless given. */
  color?: ChartColor;
  /** Of counts: no tick stands between two whole numbers. */
  isWhole?: boolean;
  title?: string;
  isTitleShown?: boolean;
  hasGrid?: boolean;
  /** Bars and stacked areas measure from zero without it. */
  beginAtZero?: boolean;
  /** The ticks never leave these, whatever the values. */
  limits?: readonly [min: number, max: number];
}

/** Where the periods of a chart's dates, grid lines and tooltip differ; each is a day unless given. */
interface ChartPeriods {
  ticks?: Granularity;
  grid?: Granularity;
  tooltip?: Granularity;
  /** Whether the lines stand between the bars. */
  isGridBetween?: boolean;
}

export interface TimeChartSettings {
  areaCode: AreaCode;
  /** Places every value label beside its bar. */
  type?: 'bar';
  /** What one point stands for: a day unless given. */
  period?: Granularity | ChartPeriods;
  /** How daily figures were sampled; it names the tooltip's date in place of the period. */
  dateFlag?: DateFlag;
  /** Reports that the time axis names in place of the year ends. */
  fsList?: readonly ChartFsRecord[];
  labels: readonly DataLabelsType[];
  /** By id. Series that name no axis belong to the first one. */
  axes: Record<string, ValueAxis>;
  /** Those with `fill: 'stack'` stand on one another; bars do so with a common `stack`. */
  datasets: readonly AnyChartDataset[];
  annotation?: ChartPluginOptions['annotation'];
  /** The parts of the tooltip that differ, made of the usual ones. */
  getTooltip?(usual: ChartTooltipOptions): Partial<ChartTooltipOptions>;
  /** Options of further plug-ins. */
  plugins?: ChartPluginOptions;
}

function formatPoint(dataset: AnyChartDataset, point: ChartDataPoint): string {
  const { displayType, trimZeroPoints } = dataset;
  return escapeHtml(
    formatLocal(point.y, {
      displayType,
      decimalPlaces: point.decimalPlaces ?? dataset.decimalPlaces,
      unit: getUnitText(point),
      trimZeroPoints,
    }),
  );
}

/** More points than this would run into one another at the width of a phone. */
const MAX_VISIBLE_POINTS = 100;
/** What the radii of a line's points may come to together, in pixels. */
const ROOM_FOR_POINTS = 75;

/** The points of a line shrink as they close up. */
function fitPoints({ type, showLine, data, pointRadius }: AnyChartDataset): Partial<AnyChartDataset> {
  const { length } = data;
  if (type === 'scatter' || showLine === false || typeof pointRadius !== 'number') return {};
  return { pointRadius: length > MAX_VISIBLE_POINTS ? 0 : Math.min(pointRadius, ROOM_FOR_POINTS / length) };
}

/** The part of the room between two dates that the bars of one date fill, side by side. */
const BAR_SHARE = 0.72;

/** Bars of many dates stay visible: none is thinner than a pixel. */
function fitBar({ chart, dataset }: { chart: Chart; dataset: AnyChartDataset }): number | undefined {
  const places = dataset.data.map((point) => chart.scales['xAxis']?.getPixelForValue(+(point as ChartDataPoint).x));
  const gaps = places.map((place = NaN, index) => place - (places[index - 1] ?? NaN)).filter((gap) => gap > 0);
  const bars = chart.data.datasets.filter(({ type }) => type === 'bar') as ChartDataset[];
  const columns = new Set(bars.map(({ stack }, index) => stack ?? index)).size;
  return Math.min(...gaps) * BAR_SHARE < columns ? 1 : undefined;
}

/** Each series with its axis and the text of its values. */
function completeDatasets({ axes, datasets }: TimeChartSettings): AnyChartDataset[] {
  const [firstId] = Object.keys(axes);
  return datasets.map((dataset) => {
    const { yAxisID = firstId } = dataset;
    const complete = {
      yAxisID,
      displayType: yAxisID ? axes[yAxisID]?.displayType : undefined,
      ...(dataset.type === 'bar' && { barThickness: fitBar }),
      ...dataset,
      ...fitPoints(dataset),
    };
    // A line of its own in the tooltip takes the place of name and value.
    if (dataset.getCustomFormattedValue) return complete;
    return { getFormattedValue: ({ raw }) => formatPoint(complete, raw as ChartDataPoint), ...complete };
  });
}

/** Bars that are coloured one by one name the colour of their series. */
function findColor(datasets: readonly AnyChartDataset[]): string | undefined {
  return datasets
    .map(({ legendColor, borderColor }) => legendColor ?? borderColor)
    .find((color) => typeof color === 'string');
}

/** With longer words behind them, numbers lose their first digits beside a second axis. */
const MAX_UNIT_LENGTH = 4;

function completeAxis(settings: ValueAxis, datasets: readonly AnyChartDataset[]): ChartScaleOptions {
  const { position = 'left', displayType, unit, keepsDecimals, title, isTitleShown = false, hasGrid = true } = settings;
  const color = settings.color === undefined ? findColor(datasets) : getChartColor(settings.color);
  const isStacked = datasets.some(({ fill }) => fill === 'stack');
  const [limitMin, limitMax] = settings.limits ?? [];
  const unitText = unit ? $t(unit) : '';
  const format = {
    displayType,
    unit: unitText.length > MAX_UNIT_LENGTH ? undefined : unitText,
    trimZeroPoints: !keepsDecimals,
  };
  return {
    ...createValueAxis({ position }),
    // Each area stands on the one before it, whatever their signs.
    ...(isStacked && { stacked: 'single' }),
    beginAtZero: settings.beginAtZero ?? (isStacked || datasets.some(({ type }) => type === 'bar')),
    title: { display: isTitleShown, text: title, color },
    grid: hasGrid ? { color: MobileChartService.getYAxisGridLinesColors() } : { drawOnChartArea: false },
    ticks: {
      color,
      font: { size: 10 },
      isWhole: settings.isWhole,
      limitMin,
      limitMax,
      callback: createTickText(format),
    },
  };
}

/** A chart of dated series: time below, up to three value axes beside it. */
export function timeChart(settings: TimeChartSettings): ChartConfig {
  const { areaCode, type, period, dateFlag, fsList, labels, axes, annotation, getTooltip, plugins } = settings;
  const { DAY } = GRANULARITY;
  const {
    ticks = DAY,
    grid = DAY,
    tooltip = DAY,
    isGridBetween = false,
  }: ChartPeriods = typeof period === 'string' ? { ticks: period, grid: period, tooltip: period } : (period ?? {});
  const datasets = completeDatasets(settings);
  const getDatasets = (id: string) => datasets.filter(({ yAxisID }) => yAxisID === id);
  const usualTooltip = MobileChartService.getTooltip({
    mode: 'zovTimeX',
    areaCode,
    ...(dateFlag ? { dateFlag } : { granularity: tooltip }),
  });

  return {
    type,
    data: { labels: MobileChartService.getTimeXAxisLabels(datasets), datasets },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      clip: false,
      scales: {
        xAxis: {
          ...createDateAxis(areaCode, { granularity: ticks, fsList }),
          grid: { offset: isGridBetween, color: MobileChartService.getXAxisGridLinesColors({ granularity: grid }) },
        },
        ...Object.fromEntries(Object.entries(axes).map(([id, axis]) => [id, completeAxis(axis, getDatasets(id))])),
      },
      plugins: {
        tooltip: { ...usualTooltip, ...getTooltip?.(usualTooltip) },
        datalabels: MobileChartService.getDataLabelsPlugin(labels, { areaCode }),
        annotation,
        ...plugins,
      },
    },
    plugins: [valueLabels],
  };
}
