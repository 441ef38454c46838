import type { Chart, ChartArea, Plugin } from 'chart.js';
import DataLabels from 'chartjs-plugin-datalabels';
import type { Context } from 'chartjs-plugin-datalabels';
import type { Options as DataLabelsOptions } from 'chartjs-plugin-datalabels/types/options';
import { clamp } from 'es-toolkit';

/** Of two labels that would overlap, the one with the lower rank keeps its place. */
export interface ValueLabelsOptions extends DataLabelsOptions {
  getRank?(context: Context): number;
}

/** Where a label is fixed, and the way that it stands from there. */
interface Anchor {
  x: number;
  y: number;
  vx: number;
  vy: number;
}

/** A label as the library's plug-in keeps it with the chart. */
interface Label {
  /** Labels with a low one find their place first. */
  _index: number;
  $context: Context;
  model(): { offset: number; positioner: (...args: unknown[]) => Anchor } | null;
  geometry(): { w: number };
}

const getLabels = (chart: Chart): Label[] =>
  (chart as unknown as { $datalabels: { _datasets: Label[][] } }).$datalabels._datasets.flat();

/** More than any series has. */
const MAX_POINTS = 1e6;

/** Moves a label that would cover the axis beside it. */
function keepInside(label: Label, { left, right }: ChartArea): void {
  const model = label.model();
  if (!model) return;
  const { offset, positioner } = model;
  const half = label.geometry().w / 2;
  model.positioner = (...args) => {
    const anchor = positioner(...args);
    const { x, vx, vy } = anchor;
    const center = x + vx * (half / (Math.max(Math.abs(vx), Math.abs(vy)) || 1) + offset);
    return { ...anchor, x: x + clamp(center, left + half, right - half) - center };
  };
}

/** Stands for a point that shows no label, so that the others keep their places. */
const UNLABELLED = { skip: true };

const {
  afterDatasetUpdate,
  afterUpdate,
  afterEvent: _drawsAgain,
  ...labels
} = DataLabels as Plugin<'line', DataLabelsOptions>;

/**
 * The values beside the points of a chart. The library's plug-in works out a label for each point, shown or not, and
 * draws the chart a second time at each move of the finger; here it hears of the shown ones alone, and of no move.
 */
export const valueLabels: Plugin<'line', DataLabelsOptions> = {
  ...labels,
  afterDatasetUpdate(chart, args, options) {
    const { index: datasetIndex, meta } = args;
    const dataset = chart.data.datasets[datasetIndex];
    const { display = true } = options;
    const isShown = (dataIndex: number): boolean =>
      Boolean(
        typeof display === 'function'
          ? display({ active: false, chart, dataset, datasetIndex, dataIndex } as Context)
          : display,
      );
    const data = meta.data.map((element, index) => (isShown(index) ? element : UNLABELLED));
    void afterDatasetUpdate?.call(this, chart, { ...args, meta: { data } as unknown as typeof meta }, options);
  },
  afterUpdate(chart, args, options: ValueLabelsOptions) {
    const { getRank = () => 0 } = options;
    for (const label of getLabels(chart)) {
      label._index += getRank(label.$context) * MAX_POINTS;
      keepInside(label, chart.chartArea);
    }
    void afterUpdate?.call(this, chart, args, options);
  },
};
