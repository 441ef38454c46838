import type { ChartConfig } from '@/charts/core/types';

/** A canvas in the document; without layout a chart needs its size from the canvas itself. */
export function createCanvas(width = 600, height = 300): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const box = document.createElement('div');
  box.append(canvas);
  document.body.append(box);
  return canvas;
}

export const withFixedSize = (config: ChartConfig): ChartConfig => ({
  ...config,
  options: { ...config.options, responsive: false },
});
