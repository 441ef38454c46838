import type { ChartConfiguration } from 'chart.js';
import { Chart } from 'chart.js';

import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig } from '@/charts/core/types';
import { getPriceMetricsChartConfig } from '@/charts/getPriceMetricsChartConfig';
import { createPriceMetricsReader } from '@/charts/priceMetricsTexts';
import { GRANULARITY, PRICE_METRICS_NAME } from '@/constants';

import { company, getValuation } from './gallery/chartSamples';
import { createTimeChart, getDailyDatasets } from './gallery/createTimeChart';

const CHARTS = 4;
const ROUNDS = 25;
const OFF = { legend: { display: false }, tooltip: { enabled: false } };

const getMedian = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

function measure(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

function createCanvases(): HTMLCanvasElement[] {
  return Array.from({ length: CHARTS }, () => {
    const box = document.createElement('div');
    box.style.cssText = 'position: relative; height: 240px';
    document.body.append(box);
    return box.appendChild(document.createElement('canvas'));
  });
}

const { PE_TTM: leftName, ZOV_FORWARD_ADJUSTED_STOCK_PRICE: rightName } = PRICE_METRICS_NAME;

function getConfig(): ChartConfig {
  const read = createPriceMetricsReader(company);
  const config = getPriceMetricsChartConfig({
    stock: company,
    priceMetricsList: rows,
    leftName,
    rightName,
    left: read(leftName),
    right: read(rightName),
    granularity: GRANULARITY.YEARS10,
    granularities: [GRANULARITY.YEARS10],
  });
  if (!config) throw new Error('The sample has no values.');
  return config;
}

const rows = getValuation();

/** Time to build and draw valuation charts, and to draw the same series with the library's own means. */
export function compareWithLibrary(): { bare: number; own: number } {
  const [ownCanvases, bareCanvases] = [createCanvases(), createCanvases()];
  const { data } = getConfig();
  const datasets = data.datasets.map(({ label, data: points, borderColor }) => ({
    label,
    data: points,
    borderColor,
    borderWidth: 1,
    pointRadius: 0,
  }));
  const withoutOwnParts = Object.fromEntries(
    ['zovCrosshair', 'zovRemoveTooltip', 'zovYAxisController', 'zovWaterMark', 'annotation'].map((id) => [id, false]),
  );
  const drawBare = (canvas: HTMLCanvasElement) => {
    Chart.getChart(canvas)?.destroy();
    new Chart(canvas, {
      type: 'line',
      data: { labels: data.labels, datasets: datasets.map((dataset) => ({ ...dataset })) },
      options: { animation: false, plugins: { ...OFF, ...withoutOwnParts } },
    } as ChartConfiguration);
  };
  const [own, bare]: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    own?.push(measure(() => ownCanvases.forEach((canvas) => MobileChartService.refresh(canvas, getConfig()))));
    bare?.push(measure(() => bareCanvases.forEach(drawBare)));
  }
  return { own: getMedian(own ?? []), bare: getMedian(bare ?? []) };
}

/** Time that a chart of 20 years of days takes for each step of a finger that slides over it. */
export async function followFinger(): Promise<number> {
  const [canvas] = createCanvases() as [HTMLCanvasElement];
  MobileChartService.refresh(canvas, createTimeChart(getDailyDatasets()));
  canvas.scrollIntoView();
  const { top, left } = canvas.getBoundingClientRect();
  const times: number[] = [];
  for (let x = 80; x < 320; x += 4) {
    // The library answers in the next frame: between these two callbacks.
    let start = 0;
    requestAnimationFrame(() => (start = performance.now()));
    canvas.dispatchEvent(new MouseEvent('mousemove', { clientX: left + x, clientY: top + 100, bubbles: true }));
    await new Promise(requestAnimationFrame);
    times.push(performance.now() - start);
  }
  if (!canvas.parentElement?.querySelector('.zov-chart-tooltip')) throw new Error('The chart did not answer.');
  return getMedian(times);
}
