import type { ChartConfiguration } from 'chart.js';
import { Chart } from 'chart.js';

import { timeChart } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig } from '@/charts/core/types';
import { getPriceMetricsChartConfig } from '@/charts/getPriceMetricsChartConfig';
import { createPriceMetricsReader } from '@/charts/priceMetricsTexts';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, PRICE_METRICS_NAME } from '@/constants';

import { company, getPoints, getValuation } from './gallery/chartSamples';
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

const rows = getValuation();

function getValuationConfig(): ChartConfig {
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

const series = [1, 2, 3].map((seed) => getPoints(520, 7, 1e8 * seed, seed));

const getTimeConfig = (): ChartConfig =>
  timeChart({
    areaCode: 'cn',
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: { yAxis: { displayType: DISPLAY_TYPE.NUMBER_LARGE } },
    datasets: series.map((data, index) => ({
      ...DATASET_TYPE.LINE_NO_POINTS(index),
      label: `${index}`,
      data,
    })),
  });

/** The same series, as little as the library can draw of them. */
function getBareConfig({ data }: ChartConfig): ChartConfiguration {
  const readValue = (point: unknown) => (typeof point === 'object' && point ? (point as { y?: number }).y : point);
  return {
    type: 'line',
    data: {
      labels: data.labels?.map((date) => new Date(date as Date).toISOString().slice(0, 10)),
      datasets: data.datasets.map(({ label, data: points, borderColor }) => ({
        label,
        data: points.map(readValue),
        borderColor,
        borderWidth: 1,
        pointRadius: 0,
      })),
    },
    options: { animation: false, plugins: { ...OFF, ...withoutOwnParts } },
  } as ChartConfiguration;
}

const withoutOwnParts = Object.fromEntries(
  ['zovCrosshair', 'zovRemoveTooltip', 'zovYAxisController', 'zovWaterMark', 'annotation'].map((id) => [id, false]),
);

const KINDS = { valuation: getValuationConfig, time: getTimeConfig };

/** Time to build and draw four charts of a kind, and to draw the same series with the library's own means. */
export function compareWithLibrary(kind: keyof typeof KINDS): { bare: number; own: number } {
  const getConfig = KINDS[kind];
  const [ownCanvases, bareCanvases] = [createCanvases(), createCanvases()];
  const bareConfig = getBareConfig(getConfig());
  const drawBare = (canvas: HTMLCanvasElement) => {
    Chart.getChart(canvas)?.destroy();
    const { data } = bareConfig;
    new Chart(canvas, {
      ...bareConfig,
      data: { ...data, datasets: data.datasets.map((dataset) => ({ ...dataset })) },
    });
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
