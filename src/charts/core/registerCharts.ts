import { Chart, Interaction, registerables } from 'chart.js';
import annotationPlugin from 'chartjs-plugin-annotation';

import { registerDateAdapter } from './dateAdapter';
import { zovCrosshair } from './zovCrosshair';
import { ZovLinearScale } from './ZovLinearScale';
import { watchTouches, zovRemoveTooltip } from './zovRemoveTooltip';
import { zovTimeX } from './zovTimeX';
import { loadWaterMark } from './zovWaterMark';
import { zovYAxisController } from './zovYAxisController';

/** Half the width of a fingertip, so that a touch beside a lone point finds it. */
const HIT_RADIUS = 16;

registerDateAdapter();
Chart.register(...registerables, annotationPlugin, zovCrosshair, ZovLinearScale, zovRemoveTooltip, zovYAxisController);
Interaction.modes.zovTimeX = zovTimeX;
watchTouches();
loadWaterMark();

const { defaults } = Chart;
defaults.responsive = true;
defaults.maintainAspectRatio = false;
defaults.elements.point.hitRadius = HIT_RADIUS;
defaults.font.size = 11;
defaults.font.family =
  getComputedStyle(document.documentElement).getPropertyValue('--ion-font-family') || defaults.font.family;
Object.assign(defaults.plugins.legend.labels, { boxWidth: 12, boxHeight: 2, padding: 8 });
