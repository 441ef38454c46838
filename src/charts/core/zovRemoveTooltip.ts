import type { Plugin } from 'chart.js';
import { Chart } from 'chart.js';

import { removeTooltipElement } from './tooltipElement';

const shown = new Set<HTMLCanvasElement>();

function removeTooltip(canvas: HTMLCanvasElement): void {
  shown.delete(canvas);
  const chart = Chart.getChart(canvas);
  if (chart) {
    // Else a touch at the same place would find nothing new to show.
    chart.setActiveElements([]);
    chart.tooltip?.setActiveElements([], { x: 0, y: 0 });
    chart.draw();
  }
  removeTooltipElement(canvas);
}

/** A touch anywhere else takes a chart's tooltip away. */
export function watchTouches(): void {
  document.addEventListener(
    'touchstart',
    ({ target }) => [...shown].filter((canvas) => canvas !== target).forEach(removeTooltip),
    { passive: true, capture: true },
  );
}

export const zovRemoveTooltip: Plugin = {
  id: 'zovRemoveTooltip',
  afterTooltipDraw: ({ canvas }) => void shown.add(canvas),
  beforeDestroy({ canvas }) {
    shown.delete(canvas);
    removeTooltipElement(canvas);
  },
};
