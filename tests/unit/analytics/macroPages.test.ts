import { describe, expect, it } from 'vitest';

import type { MacroRecord } from '@/analytics/macro/MacroPage';
import { createPmiPage, MANUFACTURING_PMI } from '@/analytics/macro/priceIndex/pmi';
import { usPriceIndexPage } from '@/analytics/macro/priceIndex/us/usPriceIndexPage';
import { timeChart } from '@/analytics/shared/timeChart';
import type { ChartTooltipItem } from '@/charts/core/types';
import type { Granularity } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

const readDay = (day: string) => AreaTimeUtil.parseToAreaTime(day, 'us').toDate();

const range = { startDate: readDay('2024-01-01'), endDate: readDay('2025-01-01') };

const records = ['2024-09-30', '2024-12-31'].map((day, index) => {
  const cpiaucsl = { t: 310 + index, t_y2y: 0.031, ...(index && { t_c2c: 0.002 }) };
  return { date: readDay(day), type: 'pi', m: { cpiaucsl }, ...(index && { y: { cpiaucsl } }) } as MacroRecord;
});

const page = usPriceIndexPage({ code: 'cpiaucsl', canvasId: 'cpi', title: 'CPI', spans: ['5y'], note: 'CPI' });

const build = (granularity: Granularity) =>
  timeChart({ areaCode: 'us', ...page.charts[0]!.build(records, { ...range, granularity }, 'us') });

describe('price indices', () => {
  it('ask for the chosen period and draw it, period on period only within a year', () => {
    expect(page.getFilter({ ...range, granularity: 'q' }).metricsNames).toEqual(['q.cpiaucsl']);

    const getValues = (granularity: Granularity) =>
      build(granularity).data.datasets.map(({ data }) => data.map((point) => (point as { y?: number }).y));
    expect(getValues('m')).toEqual([
      [310, 311],
      [0.031, 0.031],
      [undefined, 0.002],
    ]);
    expect(getValues('y')).toEqual([[311], [0.031]]);
  });

  it('measure levels by bars from zero and growth by lines, each with its own scale', () => {
    const { data, options } = build('m');
    const { scales, plugins } = options!;
    expect(scales).toMatchObject({
      yAxisLeft: { beginAtZero: true, position: 'left' },
      yAixsRight: { beginAtZero: false, position: 'right', grid: { drawOnChartArea: false } },
    });

    const growth = data.datasets[1]!;
    const { callbacks } = plugins!.tooltip as { callbacks: Record<string, (item: unknown) => string> };
    const item = { dataset: growth, raw: growth.data[0] } as ChartTooltipItem;
    expect(callbacks['label']!(item)).toBe('同比增长率: 3.10%');
    expect(callbacks['title']!([item])).toBe('2024-09');
  });

  it('mark the value that parts growth from decline', () => {
    const { annotation } = createPmiPage('pmi', [MANUFACTURING_PMI]).charts[0]!.build([], range, 'us');
    expect(annotation).toMatchObject({
      annotations: { annotation1: { scaleID: 'yAixsLeft', value: 0.5, label: { content: '荣枯线=50.00%' } } },
    });
  });
});
