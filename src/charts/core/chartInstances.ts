import type { ChartConfiguration } from 'chart.js';
import { Chart } from 'chart.js';
import { effectScope, isRef, toRaw, watch } from 'vue';
import type { Ref } from 'vue';

import { makePositioned, removeTooltipElement } from './tooltipElement';
import type { ChartConfig } from './types';

type MaybeCanvas = HTMLCanvasElement | null | undefined;

/** A canvas, or the template reference that holds it. */
export type CanvasHolder = MaybeCanvas | Readonly<Ref<MaybeCanvas>>;

const charts = new WeakMap<object, Chart>();

export const getCanvas = (holder: CanvasHolder): MaybeCanvas => (isRef(holder) ? holder.value : holder);

/** A finger that slides over a chart does not turn the page. */
const stopTouchMove = (event: TouchEvent): void => event.stopPropagation();

/** A reference loses its canvas when the component is unmounted or its template leaves the canvas out. */
function releaseWithCanvas(holder: Readonly<Ref<MaybeCanvas>>, canvas: HTMLCanvasElement, chart: Chart): void {
  // Detached, since a component stops its own watchers before it gives its elements up.
  const scope = effectScope(true);
  const stop = () => {
    scope.stop();
    if (charts.get(holder) === chart) charts.delete(holder);
    chart.destroy();
  };
  scope.run(() => watch(holder, (current) => current !== canvas && stop(), { flush: 'sync' }));
  releases.set(chart, stop);
}

const releases = new WeakMap<Chart, () => void>();

function release(chart: Chart | undefined): void {
  const stop = chart && releases.get(chart);
  if (stop) stop();
  else chart?.destroy();
}

export function replaceChart(holder: CanvasHolder, config: ChartConfig): void {
  const canvas = getCanvas(holder);
  if (!holder || !canvas) return;
  release(charts.get(holder));
  release(Chart.getChart(canvas));
  removeTooltipElement(canvas);

  // Series from a reactive source would be read through proxies, point by point.
  const { type = 'line', data, options, plugins } = toRaw(config);
  const datasets = toRaw(data.datasets);
  for (const dataset of datasets) toRaw(dataset).data = toRaw(dataset.data);

  const chart = new Chart(canvas, {
    type,
    data: { ...data, datasets: datasets.map(toRaw) },
    options: { ...options, animation: options?.animation ?? false },
    plugins,
  } as ChartConfiguration);
  charts.set(holder, chart);
  if (isRef(holder)) releaseWithCanvas(holder, canvas, chart);

  makePositioned(canvas.parentElement);
  canvas.style.touchAction = 'pan-y';
  canvas.addEventListener('touchmove', stopTouchMove, { passive: true });
}
