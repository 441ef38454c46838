import type { ChartConfiguration } from 'chart.js';
import { Chart } from 'chart.js';
import { effectScope, isRef, toRaw, watch } from 'vue';
import type { Ref } from 'vue';

import { getFirstScaleIds } from './chartAxes';
import { makePositioned } from './tooltipElement';
import type { AnyChartDataset, ChartConfig } from './types';

type MaybeCanvas = HTMLCanvasElement | null | undefined;

/** A canvas, or the template reference that holds it. */
export type CanvasHolder = MaybeCanvas | Readonly<Ref<MaybeCanvas>>;

export const getCanvas = (holder: CanvasHolder): MaybeCanvas => (isRef(holder) ? holder.value : holder);

/** A finger that slides over a chart does not turn the page. */
const stopTouchMove = (event: TouchEvent): void => event.stopPropagation();

const LONE_POINT_RADIUS = 3;

/** What else ends with a chart. */
const releases = new WeakMap<Chart, () => void>();

export function releaseChart(chart: Chart | null | undefined): void {
  if (!chart) return;
  releases.get(chart)?.();
  chart.destroy();
}

/** A reference loses its canvas when its component is unmounted or the template leaves the canvas out. */
function releaseWithCanvas(holder: Readonly<Ref<MaybeCanvas>>, chart: Chart): void {
  const { canvas } = chart;
  // Detached, since a component stops its own watchers before it gives its elements up.
  const scope = effectScope(true);
  releases.set(chart, () => scope.stop());
  scope.run(() => watch(holder, (current) => current !== canvas && releaseChart(chart), { flush: 'sync' }));
}

/** Lines stand before areas, and these before bars. */
function getOrder({ type, fill }: AnyChartDataset, chartType: string | undefined): number {
  if ((type ?? chartType) === 'bar') return 1;
  return fill ? 0.5 : 0;
}

function completeDatasets({ type, data, options }: ChartConfig): AnyChartDataset[] {
  const { x: xAxisID, y: yAxisID } = getFirstScaleIds(options?.scales);
  return toRaw(data.datasets).map((dataset) => ({
    // The library would add an axis for a dataset that names none.
    ...(xAxisID && { xAxisID }),
    ...(yAxisID && { yAxisID }),
    order: getOrder(dataset, type),
    ...toRaw(dataset),
    // A lone point has no line to be seen by.
    ...(dataset.data.length === 1 && { pointRadius: LONE_POINT_RADIUS }),
    // Points from a reactive source would be read through proxies, one by one.
    data: toRaw(dataset.data),
  }));
}

export function replaceChart(holder: CanvasHolder, config: ChartConfig | undefined): void {
  const canvas = getCanvas(holder);
  if (!canvas) return;
  releaseChart(Chart.getChart(canvas));
  if (!config) return;

  const { type = 'line', data, options, plugins } = toRaw(config);

  const chart = new Chart(canvas, {
    type,
    data: { ...data, datasets: completeDatasets(config) },
    options: { ...options, animation: options?.animation ?? false },
    plugins,
  } as ChartConfiguration);
  if (isRef(holder)) releaseWithCanvas(holder, chart);

  makePositioned(canvas.parentElement);
  canvas.style.touchAction = 'pan-y';
  canvas.addEventListener('touchmove', stopTouchMove, { passive: true });
}
