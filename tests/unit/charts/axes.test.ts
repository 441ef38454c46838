import { Chart } from 'chart.js';
import { describe, expect, it } from 'vitest';

import { ChartTicksUtil } from '@/charts/core/ChartTicksUtil';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartFsRecord, ChartScaleOptions, ChartTick } from '@/charts/core/types';
import { markLine } from '@/charts/markLine';
import type { AreaCode, Granularity, ReportType } from '@/constants';
import { GRANULARITY, REPORT_TYPE } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { FsDateUtil } from '@/utils/FsDateUtil';

import { createCanvas, withFixedSize } from './createCanvas';

const DAY_MS = 86_400_000;

const day = (text: string, areaCode: AreaCode = 'cn'): Date => AreaTimeUtil.parseToAreaTime(text, areaCode).toDate();

function getDays(start: string, end: string, step = 1): Date[] {
  const [first, last] = [day(start).getTime(), day(end).getTime()];
  const count = Math.floor((last - first) / (step * DAY_MS)) + 1;
  return Array.from({ length: count }, (_, index) => new Date(first + index * step * DAY_MS));
}

function getValueTicks(values: (number | null)[], options: ChartScaleOptions = {}, stacks?: string[]): number[] {
  const canvas = createCanvas();
  const series = stacks ? values.map((value) => [value]) : [values];
  MobileChartService.refresh(
    canvas,
    withFixedSize({
      type: stacks ? 'bar' : 'line',
      data: {
        labels: series[0]?.map((_, index) => index),
        datasets: series.map((data, index) => ({ data, yAxisID: 'y', ...(stacks && { stack: stacks[index] }) })),
      },
      options: { scales: { y: { type: 'zovLinear', ...options } } },
    }),
  );
  return Chart.getChart(canvas)?.scales['y']?.ticks.map(({ value }) => value) ?? [];
}

describe('value axis', () => {
  it.each<[string, (number | null)[], ChartScaleOptions, number[]]>([
    ['starts at zero rather than below', [3, 97], {}, [0, 30, 60, 90, 120]],
    ['gives a zero series a range', [0, 0], {}, [-1, -0.5, 0, 0.5, 1]],
    ['starts at zero also where all is zero', [0, 0], { beginAtZero: true }, [0, 0.3, 0.6, 0.9, 1.2]],
    ['widens a constant series', [10, 10], {}, [9, 9.5, 10, 10.5, 11]],
    ['widens a constant negative series', [-10, -10], {}, [-11, -10.5, -10, -9.5, -9]],
    ['never rises above zero for negative values', [-40, -2], {}, [-41, -31, -21, -11, -1]],
    ['lets negative bars hang from zero', [-40, -2], { beginAtZero: true }, [-40, -30, -20, -10, 0]],
    ['keeps to hard limits', [80, 118], { ticks: { limitMin: 0, limitMax: 100 } }, [60, 70, 80, 90, 100]],
    ['counts in whole numbers', [3, 6], { ticks: { isWhole: true } }, [2, 3, 4, 5, 6]],
    ['takes gaps and non-finite values for nothing', [null, Infinity, NaN], {}, [0, 0.3, 0.6, 0.9, 1.2]],
  ])('%s', (_name, values, options, expected) => {
    expect(getValueTicks(values, options)).toEqual(expected);
  });

  it('keeps even steps when a mark lies beyond the series, and its dates when a marked day does', () => {
    const canvas = createCanvas();
    const dates = getDays('2024-01-01', '2024-01-20');
    const annotations = {
      level: markLine({ scaleID: 'y', value: 0.5, text: 'half' }),
      day: markLine({ scaleID: 'x', value: day('2020-01-01'), text: 'start' }),
    };
    MobileChartService.refresh(
      canvas,
      withFixedSize({
        data: { datasets: [{ data: dates.map((x, index) => ({ x, y: 0.505 + index / 1000 })), yAxisID: 'y' }] },
        options: {
          scales: { x: { type: 'time' }, y: { type: 'zovLinear' } },
          plugins: { annotation: { annotations } },
        },
      }),
    );
    const { x, y } = Chart.getChart(canvas)?.scales ?? {};
    const ticks = y?.ticks.map(({ value }) => value) ?? [];
    const steps = ticks.slice(1).map((value, index) => Number((value - (ticks[index] ?? 0)).toFixed(6)));
    expect(new Set(steps).size).toBe(1);
    expect(ticks[0]).toBeLessThanOrEqual(0.5);
    expect(x?.min).toBe(dates[0]?.getTime());
  });

  it('spans the sums of datasets with a common stack although the axis is not declared stacked', () => {
    const ticks = getValueTicks([60, 50, -40], {}, ['a', 'a', 'a']);
    expect(ticks[0]).toBeLessThanOrEqual(-40);
    expect(ticks[4]).toBeGreaterThanOrEqual(110);
    expect(Math.max(...getValueTicks([60, 50], {}, ['a', 'b']))).toBeLessThan(110);
  });
});

interface Axis {
  dates: Date[];
  width?: number;
  type?: 'time' | 'category';
  areaCode?: AreaCode;
  granularity?: Granularity;
  fsList?: ChartFsRecord[];
  ignoreFsEndDate?: boolean;
}

function getLabels({ dates, width = 600, type = 'time', areaCode = 'cn', ...settings }: Axis): string[] {
  const canvas = createCanvas(width);
  MobileChartService.refresh(
    canvas,
    withFixedSize({
      data: {
        labels: dates,
        datasets: [{ data: type === 'time' ? dates.map((x) => ({ x, y: 1 })) : dates.map(() => 1), yAxisID: 'y' }],
      },
      options: {
        scales: {
          x: {
            type,
            ticks: {
              source: 'data',
              autoSkip: false,
              maxRotation: 0,
              font: { size: 10 },
              callback: MobileChartService.xAxisTicksCallback(),
            },
            afterBuildTicks: MobileChartService.xAxisAfterBuildTicks(areaCode, type, settings),
          },
          y: { type: 'zovLinear' },
        },
      },
    }),
  );
  return Chart.getChart(canvas)?.scales['x']?.ticks.map(({ label }) => String(label)) ?? [];
}

const getReports = (start: string, end: string, types: readonly ReportType[] = Object.values(REPORT_TYPE)) =>
  FsDateUtil.getMockFsList(day(start), day(end), types) as ChartFsRecord[];

describe('dates on the time axis', () => {
  it.each(['time', 'category'] as const)('names each new year of a daily series between its ends (%s)', (type) => {
    const labels = getLabels({ dates: getDays('2015-06-01', '2024-05-31'), type });
    const years = ['2016', '2017', '2018', '2019', '2020', '2021', '2022', '2023', '2024'];
    expect(labels[0]).toBe('2015-06-01');
    expect(labels[labels.length - 1]).toBe('2024-05-31');
    expect(years).toEqual(expect.arrayContaining(labels.slice(1, -1)));
    expect(labels.length).toBeGreaterThan(7);
  });

  it('drops quarterly, then interim, then annual labels as the axis gets narrower', () => {
    const fsList = getReports('2014-03-31', '2023-12-31');
    const dates = fsList.map(({ date }) => new Date(date));
    const getAt = (width: number) => getLabels({ dates, fsList, width, granularity: GRANULARITY.QUARTER });
    expect(getAt(4000)).toHaveLength(dates.length);
    const [wide, narrow] = [getAt(1100), getAt(440)];
    expect(wide).toContain('16-Q2');
    expect(wide.slice(1, -1).some((label) => /Q[13]$/.test(label))).toBe(false);
    expect(narrow.slice(1, -1).every((label) => label.endsWith('Q4'))).toBe(true);
    expect(narrow.length).toBeGreaterThan(3);
  });

  it('writes the month where a company closes its year at another date', () => {
    const fsList = [
      { stockId: 1, date: day('2022-09-30'), reportType: REPORT_TYPE.INTERIM_REPORT },
      { stockId: 1, date: day('2023-03-31'), reportType: REPORT_TYPE.ANNUAL_REPORT },
    ];
    const dates = fsList.map(({ date }) => date);
    expect(getLabels({ dates, fsList, granularity: GRANULARITY.HALF_YEAR })).toEqual(['22-09', '23-03(年报)']);
  });

  it.each<[string, Axis, number]>([
    ['no point', { dates: [] }, 0],
    ['one point', { dates: getDays('2024-01-01', '2024-01-01') }, 1],
    [
      'reports without a type',
      { dates: getDays('2023-01-01', '2024-01-01'), fsList: [{ date: day('2023-06-30') }] },
      3,
    ],
    ['a report without a date', { dates: getDays('2024-01-01', '2024-02-01'), fsList: [{} as ChartFsRecord] }, 2],
    ['newest first', { dates: getDays('2022-05-01', '2024-02-01').reverse() }, 3],
  ])('stands %s', (_name, axis, count) => {
    expect(getLabels(axis)).toHaveLength(count);
  });

  it('lets annual lines stand out among others only', () => {
    const getColor = ChartTicksUtil.getXAxisGridLinesColors({
      gridLinesColor: 'grey',
      annualLineColor: 'blue',
      granularity: GRANULARITY.QUARTER,
    }) as (context: { tick?: ChartTick; scale: object }) => string;
    const annual: ChartTick = { value: 1, reportType: REPORT_TYPE.ANNUAL_REPORT };
    const interim: ChartTick = { value: 2, reportType: REPORT_TYPE.INTERIM_REPORT };
    expect(getColor({ tick: annual, scale: { ticks: [annual, interim] } })).toBe('blue');
    expect(getColor({ tick: interim, scale: { ticks: [annual, interim] } })).toBe('grey');
    expect(getColor({ tick: annual, scale: { ticks: [annual] } })).toBe('grey');
    expect(MobileChartService.getXAxisGridLinesColors({ granularity: GRANULARITY.WEEK })).toBeUndefined();
  });

  it('reads the title of an axis without its currency', () => {
    const getLabel = (text: string) => MobileChartService.getYAxisLabel({ scales: { y: { title: { text } } } }, 'y');
    expect([getLabel('市值(元)'), getLabel('Price(HKD)'), getLabel('(CNY) a')]).toEqual(['市值', 'Price', '(CNY) a']);
  });
});
