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
styleCharts(defaults);
