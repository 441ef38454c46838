import type { Chart } from 'chart.js';

import { AREA_CURRENCY } from '@/constants';
import { $t } from '@/i18n/translate';

import type { AnyChartDataset, ChartConfigOptions, ChartScaleOptions, DateInput } from './types';

/** Ids are free; they tell their axis by their first letter unless the scale names it. */
export const getAxis = (id: string, { axis }: ChartScaleOptions): string => axis ?? id.charAt(0);

/** The scale that datasets belong to when they name none. */
export function getFirstScaleIds(scales: Record<string, ChartScaleOptions> = {}): { x?: string; y?: string } {
  const find = (axis: string) => Object.entries(scales).find(([id, scale]) => getAxis(id, scale) === axis)?.[0];
  return { x: find('x'), y: find('y') };
}

/** The dates of all points, each once, in order. */
export function getTimeXAxisLabels(datasets: readonly AnyChartDataset[]): DateInput[] {
  const dates = new Map<number, DateInput>();
  for (const { data } of datasets) {
    for (const point of data) {
      if (typeof point !== 'object' || !point) continue;
      const time = point.x instanceof Date ? point.x.getTime() : new Date(point.x).getTime();
      if (!dates.has(time)) dates.set(time, point.x);
    }
  }
  return [...dates].sort(([a], [b]) => a - b).map(([, date]) => date);
}

/** The title of an axis without the currency at its end. */
export function getYAxisLabel(options: ChartConfigOptions | undefined, scaleId: string): string {
  const cutSuffix = (text: string, names: readonly string[]): string => {
    const suffix = names.map((name) => `(${name})`).find((end) => text.endsWith(end));
    return suffix ? text.slice(0, -suffix.length) : text;
  };
  const codes = Object.values(AREA_CURRENCY);
  const title = options?.scales?.[scaleId]?.title?.text ?? '';
  return cutSuffix(
    cutSuffix(title, codes),
    codes.map((code) => $t(code)),
  );
}

interface DatasetInfo {
  dataIndex?: number;
  datasetIndex?: number;
}

/** The point and the dataset that a position on the canvas falls on. */
export function getDatasetInfo(chart: Chart, x: number, y: number): DatasetInfo {
  const metas = chart.data.datasets
    .map((_, index) => chart.getDatasetMeta(index))
    .filter(({ index }) => chart.isDatasetVisible(index));
  const grid = metas[0]?.data ?? [];
  const [start] = grid;
  const left = start ? grid.slice(1).findIndex((element) => x >= start.x && x <= element.x) : -1;
  const [from, to] = [grid[left], grid[left + 1]];
  if (!from || !to) return {};
  const hit = metas.find(({ data }) => {
    const [before, after] = [data[left], data[left + 1]];
    if (!before || !after) return false;
    const share = (x - before.x) / (after.x - before.x || 1);
    return before.y + (after.y - before.y) * share <= y;
  });
  return { dataIndex: x - from.x < to.x - x ? left : left + 1, datasetIndex: hit?.index };
}
