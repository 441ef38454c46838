/*
 * Decides which points of a chart get a value label, and how each label is coloured, ranked and
 * placed. The display modes are turned into point indexes once for each dataset, and the callbacks
 * in the returned options then look up the index being drawn. Those indexes are cached by chart
 * and dataset object, so data changed in place keeps its old labels until new options or a new
 * dataset object are used. Finding annual points may write a report type on the points, which the
 * colours read later.
 */
import type { Chart } from 'chart.js';
import type { Context } from 'chartjs-plugin-datalabels';

import type { AreaCode, ReportType } from '@/constants';
import { DATA_LABELS_TYPE, REPORT_TYPE, STATISTICS_ORDER } from '@/constants';
import { ColorUtil } from '@/utils/ColorUtil';

import { isNumber } from './isNumber';
import type { AnyChartDataset, ChartDataPoint, ChartValue, DataLabelsType } from './types';
import type { ValueLabelsOptions } from './valueLabels';
import { getYearEnds } from './yearEnds';

export interface DataLabelsSettings {
  /** Needed for annual labels of points without a report type. */
  areaCode?: AreaCode;
  /** Labels of this report's points stand out. */
  activeReportType?: ReportType;
}

/** Indexes of the points that get a label. */
interface LabelledPoints {
  /**
   * These four stay undefined when their mode is off or no point is drawn, and undefined never
   * equals an index.
   */
  min?: number;
  max?: number;
  start?: number;
  end?: number;
  auto: Set<number>;
}

type LabelContext = Omit<Context, 'dataset'> & { dataset: AnyChartDataset };

const { ANNUAL_REPORT } = REPORT_TYPE;
/**
 * The label colours are hex because they are faded through hexToRgb; the minMax ones are used as
 * they stand.
 */
const RISING = { minMax: 'rgba(255, 0, 0, 0.75)', label: '#ff0000' };
const FALLING = { minMax: 'rgba(0, 232, 0, 0.75)', label: '#00bb00' };
const FADED_ALPHA = 0.45;

/**
 * An object point is returned itself, not a copy, and markAnnualPoints relies on that to leave its
 * mark on the data. A bare number is wrapped in a new object.
 */
const getPoint = (value: ChartValue): Partial<ChartDataPoint> =>
  typeof value === 'object' && value ? value : { y: value as number | undefined };

const getShownValue = (value: ChartValue): number | null | undefined => {
  const { displayValue, y } = getPoint(value);
  return displayValue || y;
};

const isDrawn = (value: ChartValue): boolean => isNumber(getPoint(value).y);

function findMinMax({ minMaxData, data, numberType }: AnyChartDataset): Pick<LabelledPoints, 'min' | 'max'> {
  // minMaxData is matched to the points by index, so it must be as long as data and in the same
  // order.
  const shown = minMaxData ?? data.map(getShownValue);
  // A gap has no place for a label, though it may know a total.
  const values = shown.map((value, index) => (isDrawn(data[index]) ? value : undefined));
  // For this number type, values of zero or less are passed over as soon as one is positive: of
  // -5, 8 and 20, the minimum is 8. Without a positive value all of them count.
  const isPositiveOnly =
    numberType === STATISTICS_ORDER.NEGATIVE_LARGER && values.some((value) => isNumber(value) && value > 0);
  let min: number | undefined;
  let max: number | undefined;
  values.forEach((value, index) => {
    if (!isNumber(value) || (isPositiveOnly && value <= 0)) return;
    // Strict comparison keeps the first of equal values. A lone value becomes both minimum and
    // maximum.
    if (min === undefined || value < (values[min] as number)) min = index;
    if (max === undefined || value > (values[max] as number)) max = index;
  });
  return { min, max };
}

function findStartEnd({ data }: AnyChartDataset): Pick<LabelledPoints, 'start' | 'end'> {
  // Gaps at the edges are skipped: a gap, 4, 6 and a gap give start 1 and end 2.
  const indexes = data.flatMap((value, index) => (isDrawn(value) ? [index] : []));
  return { start: indexes[0], end: indexes[indexes.length - 1] };
}

/** Names the first point on or after each year end an annual one, unless the points know their reports. */
function markAnnualPoints(points: readonly Partial<ChartDataPoint>[], areaCode: AreaCode | undefined): void {
  if (points.some(({ reportType }) => reportType)) return;
  // The area is needed only here, to find its year ends, so points that carry report types do
  // without it.
  if (!areaCode) throw new Error('Argument areaCode is required.');
  const getTime = ({ x }: Partial<ChartDataPoint>) => new Date(x as Date).getTime();
  const sorted = points.filter(({ x }) => x !== undefined).sort((a, b) => getTime(a) - getTime(b));
  const [first, last] = [sorted[0], sorted[sorted.length - 1]];
  if (!first || !last) return;
  const yearEnds = getYearEnds(getTime(first), getTime(last), areaCode);
  let index = 0;
  for (const { date } of yearEnds) {
    const time = new Date(date).getTime();
    // The index never goes back, so the year ends must come in ascending order. For a year end on
    // 31 December with points on 29 December and 2 January, the latter is marked.
    while (index < sorted.length && getTime(sorted[index] as ChartDataPoint) < time) index += 1;
    const point = sorted[index];
    // A year end after the last point marks nothing.
    if (point) point.reportType = ANNUAL_REPORT;
  }
}

function findLabelledPoints(
  dataset: AnyChartDataset,
  chartModes: readonly DataLabelsType[],
  areaCode: AreaCode | undefined,
): LabelledPoints {
  // A dataset's own modes replace those of the chart; they are not added to them.
  const modes = dataset.dataLabelDisplayTypes?.length ? dataset.dataLabelDisplayTypes : chartModes;
  const auto = new Set<number>();
  if (modes.includes(DATA_LABELS_TYPE.ANNUAL)) {
    const points = dataset.data.map(getPoint);
    markAnnualPoints(points, areaCode);
    points.forEach(({ reportType }, index) => reportType === ANNUAL_REPORT && auto.add(index));
  }
  if (modes.includes(DATA_LABELS_TYPE.ALL)) dataset.data.forEach((_, index) => auto.add(index));
  return {
    ...(modes.includes(DATA_LABELS_TYPE.MIN_MAX) && findMinMax(dataset)),
    ...(modes.includes(DATA_LABELS_TYPE.START_END) && findStartEnd(dataset)),
    auto,
  };
}

const readColor = (color: string | string[] | undefined, index: number): string =>
  (Array.isArray(color) ? color[index] : color) ?? '';

/** Which points get a value label, and its look and place. */
export function getBaseDataLabelsPlugin(
  modes: readonly DataLabelsType[],
  { areaCode, activeReportType }: DataLabelsSettings = {},
): ValueLabelsOptions {
  // This comes before any dataset is looked at, so it also wins over modes that a dataset names
  // for itself.
  if (modes.includes(DATA_LABELS_TYPE.HIDE)) return { display: false };

  // Found once for a chart and these options, not on every draw.
  const found = new WeakMap<Chart, Map<AnyChartDataset, LabelledPoints>>();
  // The weak outer map lets the entries of a chart go together with the chart.
  const getLabelledPoints = ({ chart, dataset }: LabelContext): LabelledPoints => {
    const known = found.get(chart) ?? new Map<AnyChartDataset, LabelledPoints>();
    found.set(chart, known);
    const labelled = known.get(dataset) ?? findLabelledPoints(dataset, modes, areaCode);
    known.set(dataset, labelled);
    return labelled;
  };

  const isShown = (context: LabelContext): boolean => {
    if (context.dataset.disableDataLabels) return false;
    const { min, max, start, end, auto } = getLabelledPoints(context);
    const { dataIndex } = context;
    return [min, max, start, end].includes(dataIndex) || auto.has(dataIndex);
  };

  /** The extremes say most, then where the series ends and begins, then what is new. */
  const getRank = (context: LabelContext): number => {
    const { min, max, start, end } = getLabelledPoints(context);
    const { dataset, dataIndex } = context;
    const rank = [[min, max], [end], [start]].findIndex((points) => points.includes(dataIndex));
    // Other points start at 3, behind the start's 2, and later points come first: of 10 points,
    // index 9 gets 3 and index 0 gets 12.
    return rank < 0 ? 2 + dataset.data.length - dataIndex : rank;
  };

  const getBackgroundColor = (context: LabelContext): string => {
    const { dataset, dataIndex } = context;
    const { min, max, start, end } = getLabelledPoints(context);
    const hover = readColor(dataset.hoverBackgroundColor ?? dataset.backgroundColor, dataIndex);
    // The extremes are settled first, so neither an active report nor the up and down colours
    // change them. A point that is both counts as the minimum.
    if (dataIndex === min || dataIndex === max) {
      if (!dataset.showUpDownColorOfMinMax) return ColorUtil.rgbaAlphaMultiply(hover, 2);
      return dataIndex === min ? FALLING.minMax : RISING.minMax;
    }
    const point = getPoint(dataset.data[dataIndex]);
    // This also holds when neither side has a report type, so such labels are not faded. The test
    // for filled and plain series below therefore asks for an active report as well.
    const isActive = point.reportType === activeReportType;
    if (dataset.showUpDownColor) {
      const color = (point.displayValue ?? point.y ?? 0) > 0 ? RISING.label : FALLING.label;
      return isActive ? color : ColorUtil.hexToRgb(color, FADED_ALPHA);
    }
    // A filled series takes its label colour from the border, a plain line from its background
    // colours.
    const isFilled = dataset.type === 'bar' || Boolean(dataset.fill);
    const border = readColor(dataset.borderColor, dataIndex);
    if (activeReportType && isActive) return ColorUtil.rgbaAlphaMultiply(isFilled ? border : hover, 2);
    const color = isFilled ? border : readColor(dataset.backgroundColor, dataIndex);
    return ColorUtil.rgbaAlphaMultiply(color, dataIndex === start || dataIndex === end ? 1 : 0.7);
  };

  const isUp = ({ dataset, dataIndex }: LabelContext): boolean => (getPoint(dataset.data[dataIndex]).y ?? 0) >= 0;

  // In the plugin, start is the lowest edge of an element and end the highest, so a bar below zero
  // is labelled at its tip.
  const getAnchor = (context: LabelContext): 'start' | 'end' => {
    const { dataset, dataIndex } = context;
    if (dataset.showUpDownColor || dataset.type === 'bar') return isUp(context) ? 'end' : 'start';
    return dataIndex === getLabelledPoints(context).min ? 'start' : 'end';
  };

  const getAlign = (context: LabelContext): 'top' | 'bottom' | number => {
    const { chart, dataset, dataIndex } = context;
    const bySign = isUp(context) ? 'top' : 'bottom';
    // In a bar chart, a line's labels follow the sign too, as the bars' labels do.
    if (dataset.type === 'bar' || (chart.config as { type?: string }).type === 'bar') return bySign;
    const { min, max, start, end } = getLabelledPoints(context);
    const { length } = dataset.data;
    if (dataIndex === min) return 'bottom';
    if (dataIndex === max) return 'top';
    // Angles run clockwise from the right, so 45 puts the label to the lower right, away from the
    // left edge. Of 50 points, a start at index 3 gets the angle and one at index 6 stands on top.
    if (dataIndex === start) return dataIndex > length / 10 ? 'top' : 45;
    // The mirror case: 225 points to the upper left, away from the right edge. Of 50 points, an
    // end at index 45 or later gets it.
    if (dataIndex === end) return dataIndex < (length * 9) / 10 ? 'top' : 225;
    return dataset.showUpDownColor ? bySign : 'top';
  };

  // Changes only the type of the context, so that the callbacks can read this app's own dataset
  // fields.
  const withDataset =
    <T>(read: (context: LabelContext) => T) =>
    (context: Context): T =>
      read(context as unknown as LabelContext);

  // With display set to auto, the plugin hides labels that overlap others, so a chosen point may
  // still go without one; false rules a label out.
  return {
    color: 'white',
    borderRadius: 5,
    clamp: true,
    font: { size: 12 },
    offset: 1,
    opacity: 0.9,
    padding: { left: 3, right: 3, top: 2, bottom: 1 },
    display: withDataset((context) => (isShown(context) ? 'auto' : false)),
    getRank: withDataset(getRank),
    backgroundColor: withDataset(getBackgroundColor),
    anchor: withDataset(getAnchor),
    align: withDataset(getAlign),
  };
}
