import type { Chart, Plugin } from 'chart.js';

import { getAxis } from './chartAxes';
import type { AnyChartDataset, ChartScaleOptions } from './types';

interface ControllerOptions {
  enabled: boolean;
}

type ScaleEntry = [id: string, options: ChartScaleOptions];

const getYScales = (chart: Chart): ScaleEntry[] =>
  Object.entries((chart.config.options?.scales ?? {}) as Record<string, ChartScaleOptions>).filter(
    ([id, scale]) => getAxis(id, scale) === 'y',
  );

/** Shows the axes that have a visible series; whether that changed anything. */
function showUsedScales(
  scales: readonly ScaleEntry[],
  datasets: readonly AnyChartDataset[],
  isHidden: (index: number) => boolean,
): boolean {
  const isAllShown =
    !datasets.some((_, index) => isHidden(index)) && scales.every(([, { display }]) => display !== false);
  if (isAllShown) return false;
  const used = new Set(datasets.flatMap(({ yAxisID }, index) => (isHidden(index) ? [] : [yAxisID])));
  const changed = scales.filter(([id, { display }]) => (display !== false) !== used.has(id));
  for (const [id, options] of changed) options.display = used.has(id);
  return changed.length > 0;
}

const drawsGrid = ([, { grid }]: ScaleEntry): boolean => grid?.drawOnChartArea !== false;

/** One of the shown axes keeps the lines over the chart. */
function keepOneGrid(scales: readonly ScaleEntry[], isScaleChanged: boolean): boolean {
  const shown = scales.filter(([, { display }]) => display !== false);
  const [first, ...others] = shown;
  const setGrid = ([, options]: ScaleEntry, drawOnChartArea: boolean) =>
    (options.grid = { ...options.grid, drawOnChartArea });
  const drawing = shown.filter(drawsGrid);
  if (first && isScaleChanged && !drawing.length) setGrid(first, true);
  if (!first || drawing.length < 2) return false;
  setGrid(first, true);
  others.forEach((scale) => setGrid(scale, false));
  return true;
}

/** Hides value axes whose series are all hidden. */
export const zovYAxisController: Plugin<'line', ControllerOptions> = {
  id: 'zovYAxisController',
  defaults: { enabled: true },
  beforeInit(chart, _args, { enabled }) {
    const datasets = chart.data.datasets as unknown as AnyChartDataset[];
    if (enabled) showUsedScales(getYScales(chart), datasets, (index) => Boolean(datasets[index]?.hidden));
  },
  afterDraw(chart, _args, { enabled }) {
    const datasets = chart.data.datasets as unknown as AnyChartDataset[];
    // Unset until a series is hidden or shown by hand.
    const isTouched = datasets.some((_, index) => typeof chart.getDatasetMeta(index).hidden === 'boolean');
    if (!enabled || !isTouched) return;
    const scales = getYScales(chart);
    const isScaleChanged = showUsedScales(scales, datasets, (index) => !chart.isDatasetVisible(index));
    const isGridChanged = keepOneGrid(scales, isScaleChanged);
    // Settles: the next drawing finds nothing to change.
    if (isScaleChanged || isGridChanged) chart.update();
  },
};
