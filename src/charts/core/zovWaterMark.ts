import type { Plugin } from 'chart.js';
import { Chart } from 'chart.js';

import { getStaticAssetUrl } from '@/utils/getStaticAssetUrl';

import { getChartColorConfig } from './chartTheme';

interface WaterMarkOptions {
  full?: { backgroundColor?: string };
  chartArea?: { backgroundColor?: string };
  paddingBottom?: number;
}

const SIZE = { width: 68, height: 38 };
const ABOVE_BOTTOM = 70;

const createPlugin = (picture: HTMLImageElement): Plugin<'line', WaterMarkOptions> => ({
  id: 'zovWaterMark',
  beforeDraw({ ctx, width, height, chartArea }, _args, options) {
    ctx.save();
    ctx.fillStyle = options.full?.backgroundColor ?? getChartColorConfig().backgroundColor;
    ctx.fillRect(0, 0, width, height);
    if (options.chartArea?.backgroundColor) {
      const { left, top, width: areaWidth, height: areaHeight } = chartArea;
      ctx.clearRect(left, top, areaWidth, areaHeight);
      ctx.fillStyle = options.chartArea.backgroundColor;
      ctx.fillRect(left, top, areaWidth, areaHeight);
    }
    const top = height - ABOVE_BOTTOM - (options.paddingBottom ?? 0);
    ctx.drawImage(picture, (width - SIZE.width) / 2, top, SIZE.width, SIZE.height);
    ctx.restore();
  },
});

/** Charts get their background and the water mark, also in saved images, once the picture is there. */
export function loadWaterMark(): void {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.onload = () => Chart.register(createPlugin(picture));
  picture.src = getStaticAssetUrl('/static/img/watermark.png');
}
