import type { Chart, Plugin } from 'chart.js';

import { getChartColorConfig } from './chartTheme';

interface CrosshairOptions {
  enabled: boolean;
  lineWidth: number;
}

let pointer: { chart: Chart; x: number; y: number } | undefined;

/** A line at the finger, over the height of the chart. */
export const zovCrosshair: Plugin<'line', CrosshairOptions> = {
  id: 'zovCrosshair',
  defaults: { enabled: true, lineWidth: 1 },
  afterEvent(chart, args, { enabled }) {
    const { type, x, y } = args.event;
    if (!enabled || (type !== 'mousemove' && type !== 'mousedown') || !x || !y) return;
    pointer = { chart, x, y };
    // The line follows the finger between two points, too.
    if (args.inChartArea) args.changed = true;
  },
  afterDraw(chart, _args, { enabled, lineWidth }) {
    if (!enabled || pointer?.chart !== chart) return;
    const { x } = pointer;
    const isInside = chart.isPointInArea(pointer);
    // Not cleared at once: other plug-ins make the chart draw again within the same event.
    queueMicrotask(() => (pointer = undefined));
    if (!isInside) return;
    const { ctx, chartArea } = chart;
    ctx.save();
    ctx.beginPath();
    ctx.lineWidth = lineWidth;
    ctx.strokeStyle = getChartColorConfig().crosshairColor;
    ctx.moveTo(x, chartArea.bottom);
    ctx.lineTo(x, chartArea.top);
    ctx.stroke();
    ctx.restore();
  },
};
