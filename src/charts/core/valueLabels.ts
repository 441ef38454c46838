import type { Chart, ChartArea, Plugin } from 'chart.js';
import DataLabels from 'chartjs-plugin-datalabels';
import type { Context } from 'chartjs-plugin-datalabels';
import type { Options as DataLabelsOptions } from 'chartjs-plugin-datalabels/types/options';
import { clamp } from 'es-toolkit';

import { ColorUtil } from '@/utils/ColorUtil';

export interface ValueLabelsOptions extends DataLabelsOptions {
  /** Of two labels that would touch, the one with the lower rank keeps its place. */
  getRank?(context: Context): number;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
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
  model(): { offset: number; backgroundColor: string; positioner: (...args: unknown[]) => Anchor } | null;
  /** Its edges, seen from its centre. */
  geometry(): Box;
}

const getLabels = (chart: Chart): Label[] =>
  (chart as unknown as { $datalabels: { _datasets: Label[][] } }).$datalabels._datasets.flat();

/** From the foot of the chart to the dates below it, in pixels. */
const GAP_ABOVE_DATES = 9;

/** What stays free around a label, in pixels. */
const MARGIN = 2;

/** Makes any alpha one or more. */
const OPAQUE = 10;

/** Moves a label that would cover an axis, and keeps others away from it. */
function placeLabel(label: Label, { left, right, bottom }: ChartArea): void {
  const model = label.model();
  if (!model) return;
  const { offset, positioner } = model;
  const { x: edgeX, y: edgeY, w, h } = label.geometry();
  model.positioner = (...args) => {
    const { x, y, vx, vy } = positioner(...args);
    const reach = Math.max(Math.abs(vx), Math.abs(vy)) || 1;
    return {
      x: clamp(x + vx * (w / 2 / reach + offset), left + w / 2, right - w / 2),
      y: clamp(y + vy * (h / 2 / reach + offset), h / 2, bottom + GAP_ABOVE_DATES - h / 2),
      // This is the centre already.
      vx: 0,
      vy: 0,
    };
  };
  label.geometry = () => ({ x: edgeX - MARGIN, y: edgeY - MARGIN, w: w + 2 * MARGIN, h: h + 2 * MARGIN });
  // Lines that show through would cross out the figure, and those of its own colour would hide its edge.
  Object.assign(model, {
    backgroundColor: ColorUtil.rgbaAlphaMultiply(model.backgroundColor, OPAQUE),
    borderColor: 'white',
    borderWidth: 1,
  });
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
      label._index = getRank(label.$context);
      placeLabel(label, chart.chartArea);
    }
    void afterUpdate?.call(this, chart, args, options);
  },
};
