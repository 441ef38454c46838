import { Chart } from 'chart.js';
import type { ChartEvent } from 'chart.js';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { createApp, defineComponent, h, nextTick, ref, shallowRef, useTemplateRef } from 'vue';

import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataPoint, ChartDataset, ChartTooltipItem, DataLabelsType } from '@/charts/core/types';
import { valueLabels } from '@/charts/core/valueLabels';
import { AREA_CODE, DATA_LABELS_TYPE, DATE_FLAG, GRANULARITY, REPORT_TYPE, STATISTICS_ORDER } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import { createCanvas, withFixedSize } from './createCanvas';

const areaCode = AREA_CODE.CN;
const day = (text: string): Date => AreaTimeUtil.parseToAreaTime(text, areaCode).toDate();
const toPoints = (...values: (number | null)[]): ChartDataPoint[] =>
  values.map((y, index) => ({ x: new Date(2023, 0, index + 1), y }));

const getChartCount = (): number => Object.keys(Chart.instances).length;

afterEach(() => Object.values(Chart.instances).forEach((chart) => chart.destroy()));

describe('tooltip texts', () => {
  type Settings = Omit<Parameters<typeof MobileChartService.getTooltip>[0], 'areaCode'>;
  const getTitle = (date: string, settings: Settings, ...items: Partial<ChartTooltipItem>[]) => {
    const raw = { x: day(date), y: 1, reportType: REPORT_TYPE.ANNUAL_REPORT };
    const all = [{ raw, dataset: { data: [] } }, ...items] as ChartTooltipItem[];
    return MobileChartService.getTooltip({ areaCode, ...settings }).callbacks.title(all);
  };

  it.each<[string, Settings, string]>([
    ['2023-06-30', { dateFlag: DATE_FLAG.WEEK }, '2023-06-30 (Fri)'],
    ['2023-06-30', { dateFlag: DATE_FLAG.MONTH }, '2023-06-30'],
    ['2023-06-30', { dateFlag: DATE_FLAG.YEAR }, ''],
    ['2023-06-30', { granularity: GRANULARITY.MONTH }, '2023-06'],
    ['2023-06-30', { granularity: GRANULARITY.QUARTER }, '2023-Q2'],
    ['2023-06-30', { granularity: GRANULARITY.HALF_YEAR }, '2023-H1'],
    ['2023-12-31', { granularity: GRANULARITY.HALF_YEAR }, '2023-H2'],
    ['2023-03-31', { granularity: GRANULARITY.YEAR, notStandardFsDate: true }, '2023-03-31 [年报]'],
  ])('titles %s by %o', (date, settings, expected) => {
    expect(getTitle(date, settings)).toBe(expected);
  });

  it('takes exactly one of date flag and granularity', () => {
    expect(() => MobileChartService.getTooltip({ areaCode })).toThrow('must contains one');
    const both = { areaCode, dateFlag: DATE_FLAG.DAY, granularity: GRANULARITY.DAY };
    expect(() => MobileChartService.getTooltip(both)).toThrow('cannot exists at same time');
  });

  it('writes names as text and values as the dataset gives them', () => {
    const { label } = MobileChartService.getTooltip({ areaCode, dateFlag: DATE_FLAG.DAY }).callbacks;
    const write = (dataset: Partial<ChartDataset>) =>
      label({ dataset: { label: '<b>', ...dataset }, formattedValue: '1' } as ChartTooltipItem);
    expect(write({})).toBe('&lt;b&gt;: 1');
    expect(write({ displayLabel: 'A', getFormattedValue: () => ['<i>2</i>', 'more'] })).toEqual([
      'A: <i>2</i>',
      'more',
    ]);
    expect(write({ getCustomFormattedValue: () => 'all' })).toBe('all');
  });
});

describe('value labels', () => {
  function getLabelled(dataset: Partial<ChartDataset>, ...modes: DataLabelsType[]): number[] {
    const data = dataset.data ?? [];
    const { display } = MobileChartService.getDataLabelsPlugin(modes, { areaCode });
    const context = { chart: {}, dataset: { data, ...dataset } };
    return data.flatMap((_, dataIndex) =>
      (display as (context: object) => unknown)({ ...context, dataIndex }) === 'auto' ? [dataIndex] : [],
    );
  }
  const { MIN_MAX, START_END, ANNUAL, ALL, HIDE } = DATA_LABELS_TYPE;
  const numberType = STATISTICS_ORDER.NEGATIVE_LARGER;
  const total = { x: new Date(2023, 0, 9), y: null, displayValue: 99 };

  it.each<[string, Partial<ChartDataset>, DataLabelsType, number[]]>([
    ['the first of equal extremes', { data: toPoints(2, 1, 5, 1, 5) }, MIN_MAX, [1, 2]],
    ['positive ratios before losses', { data: toPoints(-3, 5, 2), numberType }, MIN_MAX, [1, 2]],
    ['losses when there is nothing else', { data: toPoints(-3, -1), numberType }, MIN_MAX, [0, 1]],
    ['extremes of other values when given', { data: toPoints(9, 1, 1), minMaxData: [1, 2, NaN] }, MIN_MAX, [0, 1]],
    ['drawn extremes, not at a gap that knows a total', { data: toPoints(2, 3).concat(total) }, MIN_MAX, [0, 1]],
    ['the ends that have a value', { data: toPoints(null, 1, 2, 3, null) }, START_END, [1, 3]],
    ['every point', { data: toPoints(1, 2) }, ALL, [0, 1]],
    ['no point of a dataset without labels', { data: toPoints(1, 2), disableDataLabels: true }, ALL, []],
    ['no point of an empty dataset', { data: [] }, ANNUAL, []],
  ])('stand at %s', (_name, dataset, mode, expected) => {
    expect(getLabelled(dataset, mode)).toEqual(expected);
  });

  it('stand at the first point of each new year, in any order of the points', () => {
    const data = ['2021-12-30', '2022-01-04', '2022-06-01', '2023-01-03'].map((text) => ({ x: day(text), y: 1 }));
    expect(getLabelled({ data: structuredClone(data) }, ANNUAL)).toEqual([1, 3]);
    expect(getLabelled({ data: structuredClone(data).reverse() }, ANNUAL)).toEqual([0, 2]);
  });

  it('need the area for annual points, and can be hidden', () => {
    const { display } = MobileChartService.getDataLabelsPlugin([ANNUAL]);
    const context = { chart: {}, dataset: { data: toPoints(1) }, dataIndex: 0 };
    expect(() => (display as (context: object) => unknown)(context)).toThrow('Argument areaCode is required.');
    expect(MobileChartService.getDataLabelsPlugin([HIDE]).display).toBe(false);
  });
});

it('draws a chart once for each move of the finger, and works out shown labels alone', () => {
  const canvas = createCanvas();
  const data = toPoints(...Array.from({ length: 50 }, (_, index) => index));
  MobileChartService.refresh(canvas, createConfig({ data }));
  const chart = Chart.getChart(canvas) as Chart & { $datalabels: { _labels: unknown[] } };
  expect(chart.$datalabels._labels).toHaveLength(2);
  const render = vi.spyOn(chart, 'render');
  point(canvas, 1);
  expect(render).toHaveBeenCalledTimes(1);
});

it.each<[string, number[], DataLabelsType[], number[]]>([
  ['of the extremes', [...Array.from({ length: 30 }, () => 1), 4.9, 5, 4.9], ['all', 'min_max'], [0, 18, 29, 31]],
  ['of the newest points', [1, 1, 1, 1], ['all'], [1, 3]],
])('keeps the value labels %s, and leaves out what would touch them', (_name, values, modes, expected) => {
  interface Label {
    $layout: { _visible: boolean };
    $context: { dataIndex: number };
  }
  const canvas = createCanvas(100);
  MobileChartService.refresh(canvas, createConfig({ data: toPoints(...values), dataLabelDisplayTypes: modes }));
  const chart = Chart.getChart(canvas) as Chart & { $datalabels: { _labels: Label[] } };
  const shown = chart.$datalabels._labels.filter(({ $layout }) => $layout._visible);
  expect(shown.map(({ $context }) => $context.dataIndex).sort((a, b) => a - b)).toEqual(expected);
});

const createConfig = (...datasets: Partial<ChartDataset>[]): ChartConfig =>
  withFixedSize({
    data: { datasets: datasets.map((dataset) => ({ data: toPoints(1, 2, 3), yAxisID: 'y', ...dataset })) },
    options: {
      hover: { mode: 'zovTimeX', intersect: false },
      scales: { x: { type: 'time' }, y: { type: 'zovLinear' }, y2: { type: 'zovLinear', position: 'right' } },
      plugins: {
        tooltip: MobileChartService.getTooltip({ areaCode, mode: 'zovTimeX', dateFlag: DATE_FLAG.DAY }),
        datalabels: MobileChartService.getDataLabelsPlugin([DATA_LABELS_TYPE.MIN_MAX]),
      },
    },
    plugins: [valueLabels],
  });

/** Lets a pointer move to a point of the first dataset. */
function point(canvas: HTMLCanvasElement, index: number, offset = 0): void {
  const chart = Chart.getChart(canvas) as Chart;
  const { x, y } = chart.getDatasetMeta(0).data[index] as { x: number; y: number };
  const event = { type: 'mousemove', native: { type: 'mousemove' }, x: x + offset, y } as ChartEvent;
  (chart as unknown as { _eventHandler(event: ChartEvent): void })._eventHandler(event);
}

describe('chart on a canvas', () => {
  it('replaces the last chart, stands an empty reference, and is cleared without a config', () => {
    const canvas = createCanvas();
    MobileChartService.refresh(shallowRef(null), createConfig({}));
    expect(getChartCount()).toBe(0);
    MobileChartService.refresh(canvas, createConfig({}));
    MobileChartService.refresh(canvas, createConfig({}));
    expect(getChartCount()).toBe(1);
    MobileChartService.refresh(canvas, undefined);
    expect(getChartCount()).toBe(0);
  });

  it('ends with the component that holds its canvas, or when the template leaves the canvas out', async () => {
    const isShown = ref(true);
    const Page = defineComponent({
      setup() {
        const canvas = useTemplateRef<HTMLCanvasElement>('canvas');
        void nextTick(() => MobileChartService.refresh(canvas, createConfig({})));
        return () => (isShown.value ? h('div', h('canvas', { ref: 'canvas', width: 300, height: 150 })) : h('p'));
      },
    });
    for (const leave of [(app: ReturnType<typeof createApp>) => app.unmount(), () => void (isShown.value = false)]) {
      const app = createApp(Page);
      app.mount(document.body.appendChild(document.createElement('main')));
      await nextTick();
      expect(getChartCount()).toBe(1);
      leave(app);
      await nextTick();
      expect(getChartCount()).toBe(0);
    }
  });

  it('shows its tooltip beside its own canvas until another place is touched', () => {
    const [first, second] = [createCanvas(), createCanvas()];
    first.id = second.id = 'same';
    for (const canvas of [first, second]) MobileChartService.refresh(canvas, createConfig({ label: 'A&B' }));
    point(first, 0);
    const getTooltip = (canvas: HTMLCanvasElement) => canvas.parentElement?.querySelector('.zov-chart-tooltip');
    expect(getTooltip(first)?.textContent).toContain('A&B: 1');
    expect(getTooltip(second)).toBeNull();

    first.dispatchEvent(new Event('touchstart', { bubbles: true }));
    expect(getTooltip(first)).not.toBeNull();
    second.dispatchEvent(new Event('touchstart', { bubbles: true }));
    expect(getTooltip(first)).toBeNull();
    point(first, 0);
    expect(getTooltip(first)?.textContent).toContain('A&B: 1');
  });

  it('draws the crosshair in every drawing of a touch, and not later', async () => {
    const canvas = createCanvas();
    MobileChartService.refresh(canvas, createConfig({}));
    const chart = Chart.getChart(canvas) as Chart;
    const line = vi.spyOn(chart.ctx, 'strokeStyle', 'set');
    const wasDrawn = () => line.mock.calls.some(([color]) => color === 'rgba(0, 0, 0, 0.9)');
    point(canvas, 1);
    chart.draw();
    expect(wasDrawn()).toBe(true);
    await Promise.resolve();
    line.mockClear();
    chart.draw();
    expect(wasDrawn()).toBe(false);
  });

  it('finds the points and bars of one date, and a bar where no point is near', () => {
    const canvas = createCanvas();
    const bars = toPoints(1, 2, 3).map((item) => ({ ...item, x: new Date(+(item.x as Date) + 86_400_000 * 10) }));
    MobileChartService.refresh(canvas, createConfig({ type: 'bar', data: bars }, { type: 'line' }, { type: 'line' }));
    const chart = Chart.getChart(canvas) as Chart;
    const getActive = () => chart.getActiveElements().map(({ datasetIndex, index }) => [datasetIndex, index]);
    point(canvas, 1);
    expect(getActive()).toEqual([[0, 1]]);
    const { x } = chart.getDatasetMeta(1).data[2] as { x: number };
    point(canvas, 0, x - (chart.getDatasetMeta(0).data[0] as { x: number }).x);
    expect(getActive()).toEqual([
      [1, 2],
      [2, 2],
    ]);
  });

  it('finds the nearer year between two bars, with all that is known of it', () => {
    const canvas = createCanvas();
    MobileChartService.refresh(canvas, createConfig({ type: 'bar' }, { type: 'line' }));
    const chart = Chart.getChart(canvas) as Chart;
    const [first, second] = chart.getDatasetMeta(0).data as unknown as { x: number }[];
    point(canvas, 0, (Number(second?.x) - Number(first?.x)) * 0.45);
    expect(chart.getActiveElements().map(({ datasetIndex, index }) => [datasetIndex, index])).toEqual([
      [0, 0],
      [1, 0],
    ]);
  });

  it('hides an axis together with its series and keeps the lines of one axis', () => {
    const canvas = createCanvas();
    MobileChartService.refresh(canvas, createConfig({}, { yAxisID: 'y2' }));
    const getAxes = () => {
      const { scales } = Chart.getChart(canvas) as Chart;
      return ['y', 'y2'].map((id) => {
        const { display, grid } = scales[id]?.options as unknown as { display: boolean; grid: Record<string, boolean> };
        return [display, grid['drawOnChartArea']];
      });
    };
    expect(getAxes()).toEqual([
      [true, true],
      [true, true],
    ]);
    MobileChartService.toggleLegendStatus(canvas, 1);
    expect(getAxes()[1]?.[0]).toBe(false);
    MobileChartService.toggleLegendStatus(canvas, 1);
    expect(getAxes()).toEqual([
      [true, true],
      [true, false],
    ]);
  });

  it('starts without the axis of a hidden series unless the controller is off', () => {
    const isAxisShown = (enabled: boolean) => {
      const canvas = createCanvas();
      const config = createConfig({}, { yAxisID: 'y2', hidden: true });
      if (config.options?.plugins) config.options.plugins.zovYAxisController = { enabled };
      MobileChartService.refresh(canvas, config);
      return Chart.getChart(canvas)?.scales['y2']?.options.display;
    };
    expect([isAxisShown(true), isAxisShown(false)]).toEqual([false, true]);
  });
});
