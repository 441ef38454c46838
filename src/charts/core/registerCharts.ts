import { Chart, Interaction, registerables } from 'chart.js';
import annotationPlugin from 'chartjs-plugin-annotation';

import { styleCharts } from './chartStyle';
import { registerDateAdapter } from './dateAdapter';
import { zovCrosshair } from './zovCrosshair';
import { ZovLinearScale } from './ZovLinearScale';
import { watchTouches, zovRemoveTooltip } from './zovRemoveTooltip';
import { zovTimeX } from './zovTimeX';
import { loadWaterMark } from './zovWaterMark';
import { zovYAxisController } from './zovYAxisController';

registerDateAdapter();
Chart.register(...registerables, annotationPlugin, zovCrosshair, ZovLinearScale, zovRemoveTooltip, zovYAxisController);
Interaction.modes.zovTimeX = zovTimeX;
watchTouches();
loadWaterMark();

const { defaults } = Chart;
defaults.responsive = true;
defaults.maintainAspectRatio = false;
// A new size arrives one frame late, also when the chart has left the document by then. Kept, it would be no change on
// the chart's return, and only a change makes it draw again.
defaults.onResize = (chart) => {
  if (!chart.canvas.isConnected) chart.resize(0, 0);
};
styleCharts(defaults);
