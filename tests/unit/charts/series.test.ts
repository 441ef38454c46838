import { describe, expect, it } from 'vitest';

import { MobileChartService } from '@/charts/core/MobileChartService';
import type { AnyChartDataset, ChartConfig } from '@/charts/core/types';
import { AREA_CODE, DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, LOCALE } from '@/constants';
import { langSetting } from '@/platform/langSetting';

const { parsePriceMetricsData, parseFsMetricsData, getMacroDatasetData, getDataSourceExplainText } = MobileChartService;

describe('dataset styles', () => {
  const { DATASET_TYPE, CHART_COLORS } = MobileChartService.getConfig();

  it('colours a style by palette index or colour text, each time anew', () => {
    expect(DATASET_TYPE.BAR(4)).toMatchObject({
      borderColor: 'rgba(255, 39, 40, 0.8)',
      backgroundColor: 'rgba(255, 39, 40, 0.64)',
    });
    expect(DATASET_TYPE.AREA_LINE_SM_POINTS('#2ca02c').backgroundColor).toBe('rgba(44, 160, 44, 0.5)');
    expect(DATASET_TYPE.LINE_NO_POINTS(53)).toEqual(DATASET_TYPE.LINE_NO_POINTS(CHART_COLORS[3]));
    expect(DATASET_TYPE.BAR()).not.toHaveProperty('borderColor');
    expect(DATASET_TYPE.BAR(0)).not.toBe(DATASET_TYPE.BAR(0));
  });
});

describe('clamped series', () => {
  it('draws losses above the dearest regular ratio and leaves its input alone', () => {
    const values = Object.freeze([10, 11, 12, 13, 14, 15, 16, 200, -5]);
    const result = parsePriceMetricsData(values);
    expect(result).toMatchObject({ maxIndexes: [7], negativeIndexes: [8], maxDisplayVal: 16.32 });
    expect(result.displayData[7]).toBe(16.32);
    expect(result.displayData[8]).toBeCloseTo(17.136);
  });

  it.each([
    ['losses only', [-5, -3, -400]],
    ['nothing', []],
    ['gaps', [null, undefined]],
  ])('leaves a ratio series of %s as it is', (_name, values) => {
    expect(parsePriceMetricsData(values).displayData).toEqual(values);
  });

  it('draws a far outlier of a statement series at the edge, and eight values as they are', () => {
    const usual = Array.from({ length: 19 }, (_, index) => 1 + index);
    const { displayData, minDisplayVal, maxDisplayVal } = parseFsMetricsData([...usual, 5000]);
    expect(minDisplayVal).toBe(0);
    expect(displayData[19]).toBe(maxDisplayVal);
    expect(maxDisplayVal).toBeLessThan(30);
    expect(parseFsMetricsData([1, 2, 3, 4, 5, 6, 7, 9000]).displayData[7]).toBe(9000);
  });
});

describe('macro series', () => {
  const records = [
    { date: '2023', type: 'a', gdp: 1, q: { gdp: { t: 10 } } },
    { date: '2024', type: 'b', gdp: 2, q: { other: { t: 20 } } },
    { date: '2025', type: 'a' },
  ];
  const getValues = (...args: [string | null, string, object?]) =>
    getMacroDatasetData(records, ...args).map(({ y }) => y);

  it('reads records by type, metric and kind of value', () => {
    const byKind = { granularity: GRANULARITY.QUARTER, expressionCaculateType: EXPRESSION_CALCULATE_TYPE.TOTAL };
    expect(getValues(null, 'gdp')).toEqual([1, 2]);
    expect(getValues('a', 'gdp')).toEqual([1]);
    expect(getValues(null, 'gdp', byKind)).toEqual([10]);
    expect(getValues('a', 'gdp', { granularity: GRANULARITY.QUARTER })).toEqual([1, undefined]);
  });
});

describe('series compared from a common start', () => {
  type Item = { date: Date; value: number };
  const list = [1, 2, 4].map((value, index) => ({ date: new Date(2024, 0, index + 1), value }));
  const settings = {
    xIteratee: ({ date }: Item) => date,
    yIteratee: ({ value }: Item) => value,
  };

  it('measures growth against the first value at or after a date', () => {
    const getGrowth = (relativeX: Date | undefined) =>
      MobileChartService.getRelativeData(list, { relativeX, ...settings }).map(({ y }) => y);
    expect(getGrowth(new Date(2024, 0, 2))).toEqual([-0.5, 0, 1]);
    expect(getGrowth(new Date(2025, 0, 1))).toEqual([NaN, NaN, NaN]);
    expect(getGrowth(undefined)).toEqual([NaN, NaN, NaN]);
  });

  it('finds the first date that all lists share', () => {
    const { getCommonStartDate } = MobileChartService;
    expect(getCommonStartDate([list, [], list.slice(1)])).toEqual(new Date(2024, 0, 2));
    expect(getCommonStartDate([list.slice(0, 1), list.slice(1), list])).toBeUndefined();
  });
});

describe('stacked layout', () => {
  const create = (types: string[], fields: Partial<AnyChartDataset> = {}): ChartConfig => ({
    data: { datasets: types.map((type) => ({ type: type as 'bar', data: [], yAxisID: 'y', ...fields })) },
    options: { scales: { x: {}, y: { displayType: DISPLAY_TYPE.NUMBER_LARGE, ticks: { limitMin: 0, limitMax: 1 } } } },
  });
  const getStacks = (config: ChartConfig) => config.data.datasets.map(({ stack }) => stack);

  it('stacks series of one type on an axis, in a compare chart only those of one kind', () => {
    const plain = create(['bar', 'bar']);
    MobileChartService.handleStackType(plain, 'parallel');
    expect(getStacks(plain)).toEqual([undefined, undefined]);
    MobileChartService.handleStackType(plain, 'stack');
    expect(getStacks(plain)).toEqual(['y', 'y']);

    const mixed = create(['bar', 'line']);
    MobileChartService.handleStackType(mixed, 'stack');
    expect(getStacks(mixed)).toEqual([undefined, undefined]);

    const others = create(['bar', 'bar'], { tableName: 'macro' });
    MobileChartService.handleStackType(others, 'stack', { isChartMaker: true });
    expect(others.showStackTypeSelect).toBeUndefined();
    expect(getStacks(others)).toEqual([undefined, undefined]);

    const statements = create(['bar', 'bar'], { tableName: 'ps' });
    MobileChartService.handleStackType(statements, 'stack', { isChartMaker: true });
    expect(statements).toMatchObject({ showStackTypeSelect: true, options: { scales: { y: { stacked: true } } } });
    expect(statements.options?.scales?.['y']?.ticks).toEqual({});
  });
});

describe('texts of values', () => {
  const { getFsMetricsTooltipLabel: getLabel } = MobileChartService;
  const { NUMBER_SMALL } = DISPLAY_TYPE;

  it.each<[string, Parameters<typeof getLabel>, string]>([
    ['an amount', [NUMBER_SMALL, 200, 200, 'CNY', 'CNY'], '200元'],
    ['a converted amount', [NUMBER_SMALL, 100, 200, 'HKD', 'CNY'], '200元 = 100港币 * 2.00(汇率)'],
    ['two zero amounts', [NUMBER_SMALL, 0, 0, 'CNY', 'CNY'], '0'],
    ['a clamped value', [NUMBER_SMALL, 900, 100], '900 (<i>置顶显示</i>)'],
    ['a plain value', [NUMBER_SMALL, 1.234, 1.234, undefined, undefined, 3], '1.234'],
  ])('writes %s', (_name, args, expected) => {
    expect(getLabel(...args)).toBe(expected);
  });

  it('labels points with their true value and unit', () => {
    const { formatter } = MobileChartService.getDataLabelsPlugin(['all']);
    const write = (point: object, dataset: Partial<AnyChartDataset> = {}) =>
      formatter?.(0, {
        dataset: { data: [point], displayType: DISPLAY_TYPE.NUMBER_SMALL, ...dataset },
        dataIndex: 0,
      } as never);
    expect(write({ x: 0, y: 80, displayValue: 120 })).toBe('120');
    expect(write({ x: 0, y: null })).toBeNull();
    expect(write(5 as never, { originalData: [7] })).toBe('7');
    expect(write({ x: 0, y: 5, unit: 'day' })).toBe('5日');
    langSetting.set(LOCALE.EN);
    expect(write({ x: 0, y: 5, unit: 'day' })).toBe('5 日');
  });
});

describe('texts of events', () => {
  const explain = (event: object) => getDataSourceExplainText(event as never, AREA_CODE.CN);

  it('adds the converted sentence to an issue in another currency', () => {
    const spo = { dataSourceName: 'spo', sharePrice: 10, sharesOffered: 1e8, value: 1e9, stockPriceCurrency: 'CNY' };
    expect(explain(spo)).not.toContain('<br>');
    const [first, second] = explain({ ...spo, currency: 'HKD', exchangeRate: 0.9 })?.split('<br>') ?? [];
    expect(first).toContain('10.00港币');
    expect(second).toMatch(/text-muted.*9\.00元/);
  });

  it('lists changed constituents as links and writes their names as text', () => {
    const stock = { name: '<b>A</b>', stockCode: '600001', exchange: 'sh', stockType: 'company', tickerId: 600001 };
    const text = explain({ dataSourceName: 'index_constituent_change', addedCount: 30, addedStocks: [stock] });
    expect(text).toContain('调入(30): <a class="text-primary"');
    expect(text).toContain('&lt;b&gt;A&lt;/b&gt;(600001)');
    expect(text?.endsWith(' ...')).toBe(true);
  });

  it('notes data that earlier reports already hold, and knows events without words', () => {
    const correction = { dataCorrectionType: 'not_working_after_fs_published' };
    expect(explain({ dataSourceName: 'dividend', type: 'physical', content: 'x', ...correction })).toMatch(
      /^x<br>\*<span/,
    );
    expect(explain({ dataSourceName: 'candlestick' })).toBeUndefined();
  });
});
