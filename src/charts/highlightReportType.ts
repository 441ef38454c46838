/*
 * Builds a throttled Chart.js hover callback that finds the report type of the touched point and
 * restyles every dataset so that the points of that type stand out. The first highlight stores a
 * shallow copy of each dataset, and getHighlight works from that copy, so one highlight never
 * builds on another. The resulting fields are assigned to the live datasets, the data labels are
 * set for the type, and the chart is redrawn.
 */
import type { ActiveElement, Chart, ChartEvent } from 'chart.js';
import { throttle } from 'es-toolkit';

import type { ReportType } from '@/constants';
import { DATA_LABELS_TYPE } from '@/constants';
import { ColorUtil } from '@/utils/ColorUtil';

import { MobileChartService } from './core/MobileChartService';
import type { ChartDataset } from './core/types';

const INTERVAL_MS = 50;
const OUTLINE = 'black';

/**
 * A single value holds for every point; an array is read by index.
 */
const readAt = <T>(value: T | T[] | undefined, index: number): T | undefined =>
  Array.isArray(value) ? value[index] : value;

/** The look of a dataset while the points of one report type stand out. */
function getHighlight(start: ChartDataset, type: ReportType, hasOneStock: boolean): Partial<ChartDataset> {
  // Gives one entry per point: with types A, B, A and A chosen, the result is active(0),
  // others(1), active(2).
  const pick = <T>(active: (index: number) => T, others: (index: number) => T): T[] =>
    start.data.map(({ reportType }, index) => (reportType === type ? active(index) : others(index)));
  const read =
    (field: 'borderColor' | 'backgroundColor' | 'hoverBorderColor' | 'hoverBackgroundColor') => (index: number) =>
      readAt(start[field], index) ?? '';

  // For a given dataset and flag the same keys come back whatever the type, so assigning the next
  // highlight overwrites the last one completely.
  if (start.type === 'bar') {
    const invert = (field: Parameters<typeof read>[0]) =>
      pick((index) => ColorUtil.revert(read(field)(index)), read(field));
    const borderRadius = pick(
      () => start.hoverBorderRadius ?? 0,
      (index) => readAt(start.borderRadius, index) ?? 0,
    );
    if (hasOneStock) {
      return {
        borderRadius,
        borderColor: invert('borderColor'),
        backgroundColor: invert('backgroundColor'),
        hoverBorderColor: invert('hoverBorderColor'),
        hoverBackgroundColor: invert('hoverBackgroundColor'),
      };
    }
    // With several stocks the matching bars take their own hover fill and a black outline; no
    // colour is inverted.
    return {
      borderRadius,
      borderColor: pick(() => OUTLINE, read('borderColor')),
      hoverBorderColor: pick(() => OUTLINE, read('hoverBorderColor')),
      backgroundColor: pick(read('hoverBackgroundColor'), read('backgroundColor')),
    };
  }

  const readPoint = (field: 'pointBackgroundColor' | 'pointHoverBackgroundColor', base: ReturnType<typeof read>) => {
    return (index: number) => readAt(start[field], index) ?? base(index);
  };
  return {
    pointRadius: pick(
      () => start.pointHoverRadius ?? 0,
      (index) => readAt(start.pointRadius, index) ?? 0,
    ),
    pointBackgroundColor: pick(
      readPoint('pointHoverBackgroundColor', read('hoverBackgroundColor')),
      readPoint('pointBackgroundColor', read('backgroundColor')),
    ),
    pointBorderColor: pick(() => OUTLINE, read('hoverBorderColor')),
    pointHoverBorderColor: pick(() => OUTLINE, read('hoverBorderColor')),
  };
}

/** A hover callback that lets every report of the touched one's type stand out, such as all third quarters. */
export function createReportTypeHighlighter(hasOneStock: boolean) {
  const starts = new WeakMap<object, ChartDataset>();
  // Spares the redraw while the pointer stays on points of one type.
  let shown: ReportType | undefined;

  return throttle((_event: ChartEvent, elements: ActiveElement[], chart: Chart): void => {
    const datasets = chart.data.datasets as unknown as ChartDataset[];
    const [element] = elements;
    // Touching no point gives undefined, which leaves the last highlight in place.
    const type = element && datasets[element.datasetIndex]?.data[element.index]?.reportType;
    // The chart may be gone by the time of a delayed call.
    if (!type || type === shown || !chart.canvas) return;
    shown = type;
    for (const dataset of datasets) {
      const start = starts.get(dataset) ?? { ...dataset };
      starts.set(dataset, start);
      const legendColor = readAt(start.borderColor, 0);
      Object.assign(dataset, getHighlight(start, type, hasOneStock), { legendColor });
    }
    const settings = { activeReportType: type };
    const { plugins } = chart.options;
    if (plugins) plugins.datalabels = MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX], settings);
    // The mode 'none' redraws without animation.
    chart.update('none');
  }, INTERVAL_MS);
}
