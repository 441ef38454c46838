import type { ActiveElement, Chart, ChartEvent, Plugin, Scale, Tick, TooltipModel } from 'chart.js';
import type { AnnotationPluginOptions } from 'chartjs-plugin-annotation';
import type { Options as DataLabelsOptions } from 'chartjs-plugin-datalabels/types/options';

import type { DATA_LABELS_TYPE, DisplayType, Granularity, ReportType, STATISTICS_ORDER, ValueOf } from '@/constants';

export type DateInput = Date | string | number;
export type DataLabelsType = ValueOf<typeof DATA_LABELS_TYPE>;

/** One point of a dated series. Pages add fields of their own and read them back in tooltips. */
export interface ChartDataPoint {
  x: DateInput;
  /** The value drawn; none leaves a gap. */
  y: number | null | undefined;
  /** The true value when `y` was clamped or rebased. */
  displayValue?: number | null;
  currency?: string;
  displayCurrency?: string;
  unit?: string;
  decimalPlaces?: number;
  reportType?: ReportType;
  value?: number | null;
  fsMetrics?: object;
  originalDate?: DateInput;
  exchangeRate?: number;
}

export type ChartValue = ChartDataPoint | number | null | undefined;

/** What a tooltip line is about. */
export interface ChartTooltipItem<P extends ChartValue = ChartDataPoint> {
  chart: Chart;
  raw: P;
  dataset: ChartDataset<P>;
  datasetIndex: number;
  dataIndex: number;
  /** The date or label on the x axis and the value, as the library writes them. */
  label: string;
  formattedValue: string;
  parsed: { x: number; y: number };
}

/** An extra sentence below a chart. */
export interface ChartAdditionalInfo {
  date: DateInput;
  label: string;
  value: unknown;
  displayType?: DisplayType;
  unit?: string;
  currency?: string;
  decimalPlaces?: number;
  formatter?: string;
}

type Colors = string | string[];

/** A dataset of the chart library with the fields that this app adds. */
export interface ChartDataset<P extends ChartValue = ChartDataPoint> {
  label?: string;
  /** Shown instead of `label` in tooltips and summary lines. */
  displayLabel?: string;
  type?: 'line' | 'bar' | 'scatter';
  data: P[];

  fill?: boolean | string | number | object;
  tension?: number;
  cubicInterpolationMode?: 'default' | 'monotone';
  stepped?: boolean | 'before' | 'after' | 'middle';
  spanGaps?: boolean | number;
  showLine?: boolean;
  clip?:
    number | false | { left?: number | false; top?: number | false; right?: number | false; bottom?: number | false };
  borderColor?: Colors;
  backgroundColor?: Colors;
  hoverBorderColor?: Colors;
  hoverBackgroundColor?: Colors;
  /** For a series whose bars have colours of their own. */
  legendColor?: string;
  borderWidth?: number;
  borderDash?: number[];
  borderRadius?: number | number[];
  hoverBorderRadius?: number;
  pointRadius?: number | number[];
  pointHoverRadius?: number;
  pointHitRadius?: number;
  pointStyle?: string | false;
  pointBorderColor?: Colors;
  pointBackgroundColor?: Colors;
  pointHoverBorderColor?: Colors;
  pointHoverBackgroundColor?: Colors;
  segment?: object;
  /** Asked anew for each size of the chart when it is a function. */
  barThickness?: number | 'flex' | ((context: { chart: Chart; dataset: AnyChartDataset }) => number | undefined);
  maxBarThickness?: number;
  minBarLength?: number;
  barPercentage?: number;
  categoryPercentage?: number;

  xAxisID?: string;
  yAxisID?: string;
  hidden?: boolean;
  order?: number;
  stack?: string;

  displayType?: DisplayType;
  decimalPlaces?: number;
  currency?: string;
  unit?: string;
  /** Data labels lose decimals that are all zero unless this is false, tooltips of dated charts only if it is true. */
  trimZeroPoints?: boolean;
  /** Names the tooltip's title when the tooltip shows this dataset alone. */
  granularity?: Granularity;
  /** Unclamped values by index, for datasets of plain numbers. */
  originalData?: (number | null | undefined)[];
  /** Searched instead of `data` for the lowest and the highest point. */
  minMaxData?: (number | null | undefined)[];
  disableDataLabels?: boolean;
  dataLabelDisplayTypes?: DataLabelsType[];
  numberType?: ValueOf<typeof STATISTICS_ORDER>;
  showUpDownColor?: boolean;
  showUpDownColorOfMinMax?: boolean;
  /** The value of a tooltip line as markup; a list gives further lines. */
  getFormattedValue?(item: ChartTooltipItem<P>): string | string[];
  /** The whole tooltip line as markup, its label included. */
  getCustomFormattedValue?(item: ChartTooltipItem<P>): string | string[];

  tableName?: string;
  isAllFsMetrics?: boolean;
  isAllPriceMetrics?: boolean;

  /** Number pattern of the summary lines. */
  formatter?: string;
  hideShowTip?: boolean;
  additionalInfos?: ChartAdditionalInfo[];
}

/** Datasets of dated points and of plain numbers side by side. */
export type AnyChartDataset = ChartDataset<ChartValue>;

export type ChartInteractionMode = 'index' | 'zovTimeX' | 'x' | 'y' | 'nearest' | 'point' | 'dataset';

/** Texts of `label` are inserted as markup, titles as text. Pages may replace or wrap both. */
export interface ChartTooltipCallbacks {
  title(this: void, items: ChartTooltipItem[]): string | string[];
  label(this: void, item: ChartTooltipItem): string | string[];
}

export interface ChartTooltipOptions {
  mode: ChartInteractionMode;
  intersect: boolean;
  enabled: boolean;
  external?: (args: { chart: Chart; tooltip: TooltipModel<'line'> }) => void;
  callbacks: ChartTooltipCallbacks;
  itemSort?(a: ChartTooltipItem, b: ChartTooltipItem): number;
  filter?(item: ChartTooltipItem): boolean;
}

/** A tick of the time axis with what the tick builder adds to it. */
export interface ChartTick extends Tick {
  date?: Date;
  reportType?: ReportType;
  /** The report date that this tick stands for. */
  fsEndDate?: DateInput;
  isLatest?: boolean;
  /** Offset from the start of the axis in pixels. */
  x?: number;
}

type GridColor = string | undefined | ((context: { tick?: ChartTick; chart: Chart; scale: Scale }) => string);

export interface ChartScaleOptions {
  type?: 'time' | 'category' | 'zovLinear' | 'linear';
  axis?: 'x' | 'y';
  position?: 'left' | 'right' | 'top' | 'bottom';
  display?: boolean | 'auto';
  /** Unset: datasets that name a common `stack` are stacked. "single" adds up what is above zero and what is below it. */
  stacked?: boolean | 'single';
  beginAtZero?: boolean;
  offset?: boolean;
  reverse?: boolean;
  min?: number | string;
  max?: number | string;
  title?: { display?: boolean; text?: string; color?: string; font?: { size?: number } };
  grid?: { color?: GridColor; display?: boolean; drawOnChartArea?: boolean; drawTicks?: boolean; offset?: boolean };
  border?: { display?: boolean; color?: string };
  ticks?: {
    display?: boolean;
    source?: 'auto' | 'data' | 'labels';
    autoSkip?: boolean;
    maxRotation?: number;
    minRotation?: number;
    maxTicksLimit?: number;
    color?: string;
    font?: { size?: number; weight?: 'normal' | 'bold' | number };
    padding?: number;
    /** The four below belong to "zovLinear". */
    marginPercent?: number;
    /** Of counts: no tick stands between two whole numbers. */
    isWhole?: boolean;
    limitMin?: number;
    limitMax?: number;
    callback?(value: number | string, index: number, ticks: ChartTick[]): string | null | undefined;
  };
  displayType?: DisplayType;
  afterBuildTicks?(scale: Scale): void;
}

export interface ChartPluginOptions {
  tooltip?: Partial<ChartTooltipOptions> | object;
  datalabels?: DataLabelsOptions;
  annotation?: AnnotationPluginOptions;
  legend?: object;
  zovCrosshair?: { enabled?: boolean; lineWidth?: number };
  zovYAxisController?: { enabled?: boolean };
  zovWaterMark?: {
    full?: { backgroundColor?: string };
    chartArea?: { backgroundColor?: string };
    paddingBottom?: number;
  };
  [id: string]: unknown;
}

export interface ChartConfigOptions {
  animation?: false | object;
  clip?: boolean | number | object;
  responsive?: boolean;
  devicePixelRatio?: number;
  layout?: object;
  elements?: object;
  hover?: { mode: ChartInteractionMode; intersect: boolean };
  onHover?(event: ChartEvent, elements: ActiveElement[], chart: Chart): void;
  onClick?(event: ChartEvent, elements: ActiveElement[], chart: Chart): void;
  scales?: Record<string, ChartScaleOptions>;
  plugins?: ChartPluginOptions;
}

export interface ChartConfig {
  /** "line" when absent. */
  type?: 'line' | 'bar' | 'scatter';
  data: { labels?: unknown[]; datasets: AnyChartDataset[] };
  options?: ChartConfigOptions;
  plugins?: Plugin[];
  /** Set where the series of a compare chart can be stacked. */
  showStackTypeSelect?: boolean;
}

/** A report whose date is marked on the time axis. */
export interface ChartFsRecord {
  date: DateInput;
  reportType?: ReportType;
  isLatest?: boolean;
  stockId?: number;
}
