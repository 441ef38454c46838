import type { Plugin } from 'chart.js';
import DataLabels from 'chartjs-plugin-datalabels';
import type { Context } from 'chartjs-plugin-datalabels';
import type { Options as DataLabelsOptions } from 'chartjs-plugin-datalabels/types/options';

/** Stands for a point that shows no label, so that the others keep their places. */
const UNLABELLED = { skip: true };

const { afterDatasetUpdate, afterEvent: _drawsAgain, ...labels } = DataLabels as Plugin<'line', DataLabelsOptions>;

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
};
