import type { Defaults, LegendElement } from 'chart.js';
import { Legend } from 'chart.js';

import type { AnyChartDataset } from './types';

/** Half the width of a fingertip, so that a touch beside a lone point finds it. */
const HIT_RADIUS = 16;
/** Room for the value label of a point at the edge of the chart. */
const LABEL_HEIGHT = 12;

/** The legend has no margin of its own. */
function addLegendGap(): void {
  const { prototype } = (Legend as unknown as { _element: { prototype: LegendElement<'line'> & { fit(): void } } })
    ._element;
  const { fit } = prototype;
  prototype.fit = function () {
    fit.call(this);
    if (this.height && this.options.position === 'top') this.height += LABEL_HEIGHT;
  };
}

/** The look that all charts share. */
export function styleCharts(defaults: Defaults): void {
  defaults.font.size = 11;
  defaults.font.family =
    getComputedStyle(document.documentElement).getPropertyValue('--ion-font-family') || defaults.font.family;
  defaults.elements.point.hitRadius = HIT_RADIUS;
  defaults.elements.line.borderJoinStyle = 'round';
  defaults.layout.padding = { top: 2, right: 4 };

  // Series are listed as the page names them, however they overlap.
  const { legend, tooltip } = defaults.plugins;
  tooltip.itemSort = (a, b) => a.datasetIndex - b.datasetIndex;
  const { labels } = legend;
  labels.sort = (a, b) => (a.datasetIndex ?? 0) - (b.datasetIndex ?? 0);
  const { generateLabels } = labels;
  Object.assign(labels, { usePointStyle: true, pointStyle: 'line', pointStyleWidth: 10, boxHeight: 6, padding: 5 });
  labels.font = { size: 10 };
  labels.generateLabels = (chart) =>
    generateLabels(chart).map((item) => {
      // The points of a series may have colours of their own.
      const { legendColor, borderColor } = chart.data.datasets[item.datasetIndex ?? 0] as unknown as AnyChartDataset;
      const color = legendColor ?? borderColor;
      return { ...item, lineWidth: 2, ...(typeof color === 'string' && { strokeStyle: color }) };
    });
  addLegendGap();
}
