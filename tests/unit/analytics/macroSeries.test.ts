import { describe, expect, it } from 'vitest';

import { creditPage } from '@/analytics/macro/credit/creditPage';
import { marketCapChart } from '@/analytics/macro/gdp/marketCapChart';
import { industryPage } from '@/analytics/macro/industrialization/industryPage';
import type { MacroRecord } from '@/analytics/macro/MacroPage';
import { getChangeRatio, getGrowth, macroParts, readMacroValue } from '@/analytics/macro/macroSeries';
import {
  absoluteRatesChart,
  fitQuotes,
  getQuoteCurrencies,
  relativeRatesChart,
} from '@/analytics/macro/markets/exchangeRates';
import { futuresChart, shortenName } from '@/analytics/macro/markets/futuresChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataPoint, ChartTooltipItem } from '@/charts/core/types';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

const day = (text: string) => AreaTimeUtil.parseToAreaTime(text, 'cn').toDate();
const getValues = ({ data }: { data: readonly unknown[] }) => (data as ChartDataPoint[]).map(({ y }) => y);
const record = (date: string, granularity: string, values: object): MacroRecord =>
  ({ date: day(date), type: 'x', [granularity]: values }) as MacroRecord;

describe('macro records', () => {
  it('give no value where a part of its path is missing', () => {
    const month = record('2025-01-31', 'm', { a: { t: 1 }, b: null });
    const read = (code: string) => readMacroValue(month, { code, granularity: 'm' });
    expect([read('a'), read('b'), read('c'), readMacroValue(month, { code: 'a' })]).toEqual([
      1,
      undefined,
      undefined,
      undefined,
    ]);
  });

  it.each([
    [50, 100, -0.5],
    [-50, -100, 0.5],
    [50, -100, 1.5],
    [5, 0, undefined],
    [undefined, 5, undefined],
    [0, 5, undefined, -1],
  ])('grow to %s from %s by %s', (later, earlier, growth, change = growth) => {
    expect([getGrowth(later, earlier), getChangeRatio(later, earlier)]).toEqual([growth, change]);
  });

  it('label parts on one another with their sum, to which a missing part adds nothing', () => {
    const records = [
      record('2025-01-31', 'm', { a: { t: 1 }, b: { t: 2 } }),
      record('2025-02-28', 'm', { a: { t: 3 } }),
    ];
    const [first, top] = macroParts(records, { codes: ['a', 'b'], granularity: 'm' }, DATASET_TYPE.BAR);
    expect(first).toMatchObject({ disableDataLabels: true, stack: top?.stack });
    expect(top?.data).toMatchObject([
      { y: 2, displayValue: 3 },
      { y: undefined, displayValue: 3 },
    ]);
  });
});

describe('figures worked out from the record before', () => {
  const range = { startDate: day('2025-01-01'), endDate: day('2025-12-31') };

  it('span a missing month in the increment of a credit total, and feed the first one from outside the range', () => {
    const page = creditPage({ type: 'x', total: 'a', charts: [] });
    const records = ['2024-12-31', '2025-01-31', '2025-03-31'].map((date, index) =>
      record(date, 'm', { a: { t: 100 + 10.4 * index ** 2, c: 1 } }),
    );
    const prepared = page.prepare?.(records, { ...range, granularity: 'm' }) ?? [];
    expect(prepared.map((item) => readMacroValue(item, { code: 'a', granularity: 'm', valueType: 'c' }))).toEqual([
      10, 31,
    ]);
    expect(page.getFilter({ ...range, granularity: 'm' }).startDate).toEqual(day('2024-01-01'));
  });

  it('leave the growth of an industry alone where the page says so, and cut the years beside the range', () => {
    const page = industryPage({
      code: 'a',
      canvasId: 'a',
      title: 'GDP',
      granularity: 'y',
      followsOn: (later, earlier) => later.date.getFullYear() === earlier.date.getFullYear() + 1,
    });
    const records = ['2021-12-31', '2022-12-31', '2024-12-31', '2026-12-31'].map((date, index) =>
      record(date, 'y', { a: { t: 2 ** index, t_y2y: 9 } }),
    );
    const wide = { startDate: day('2022-06-30'), endDate: day('2025-06-30') };
    const prepared = page.prepare?.(records, wide) ?? [];
    expect(prepared.map((item) => readMacroValue(item, { code: 'a', granularity: 'y', valueType: 't_y2y' }))).toEqual([
      1, 9,
    ]);
  });
});

it('compares the market value of each day with the output known by then', () => {
  const quarters = ['2025-03-31', '2025-06-30'].map((date, index) =>
    record(date, 'q', { gdp: { ttm: 100 * (index + 1) } }),
  );
  const rows = ['2025-03-28', '2025-03-31', '2025-06-27', '2025-07-01'].map((date) => ({ date: day(date), mc: 100 }));
  const config = marketCapChart('cn', quarters, rows);
  const [, marketCap, ratio] = config.data.datasets;
  expect(ratio && getValues(ratio)).toEqual([undefined, 1, 1, 0.5]);

  const { callbacks } = config.options?.plugins?.tooltip as { callbacks: { label: (item: unknown) => unknown } };
  const write = (items: number) =>
    callbacks.label({
      dataset: marketCap,
      raw: marketCap?.data[1],
      chart: { tooltip: { dataPoints: Array(items) } },
    });
  expect(write(2)).toEqual(['GDP(滚动四季度):100.00元', '总市值: 100.00元']);
  expect(write(3)).toBe('总市值: 100.00元');
});

describe('futures', () => {
  it.each([
    ['大商所豆粕', '豆粕'],
    ['大商所易盛温度', '易盛温度'],
    ['豆粕上期', '豆粕上期'],
  ])('are named without their exchange: %s', (name, expected) => {
    expect(shortenName(name)).toBe(expected);
  });

  it('keep the colour of their place in the list', () => {
    const contracts = ['a', 'b', 'c'].map((_id) => ({ _id, name: _id }));
    const candles = [
      { stockId: 'c', date: day('2025-01-02'), close: 1 },
      { stockId: 'z', date: day('2025-01-02'), close: 1 },
    ];
    const { datasets } = futuresChart('cn', contracts, candles).data;
    expect(datasets).toMatchObject([{ label: 'c', borderColor: DATASET_TYPE.LINE_NO_POINTS(2).borderColor }]);
  });
});

describe('exchange rates', () => {
  it('offer what the server knows of each currency', () => {
    expect(getQuoteCurrencies('CNY')).toEqual(['HKD', 'USD', 'EUR', 'JPY']);
    expect(getQuoteCurrencies('HKD')).toEqual([
      'CNY',
      'USD',
      'JPY',
      'EUR',
      'GBP',
      'SGD',
      'CAD',
      'MYR',
      'MOP',
      'TWD',
      'AUD',
    ]);
    expect(getQuoteCurrencies('USD')).toEqual([
      'CNY',
      'HKD',
      'JPY',
      'EUR',
      'GBP',
      'RUB',
      'CAD',
      'AUD',
      'MOP',
      'TWD',
      'INR',
      'MYR',
    ]);
  });

  it.each([
    ['HKD', ['HKD'], ['CNY']],
    ['CNY', ['USD'], ['USD']],
    ['CNY', ['TWD', 'JPY'], ['JPY']],
  ] as const)('keep what suits %s of %s', (base, quotes, expected) => {
    expect(fitQuotes(base, quotes)).toEqual(expected);
  });

  const rates = {
    areaCode: 'cn',
    from: 'CNY',
    to: ['USD'],
    rates: ['2025-01-02', '2025-01-03'].map((date, index) => ({
      date: day(date),
      toCurrency: 'USD',
      close: 0.1234567 * (index + 1),
    })),
    index: { label: 'usdx', rows: [{ date: day('2025-01-03'), value: 100 }] },
  } as const;
  const write = ({ data }: ChartConfig, point: number) =>
    data.datasets[0]?.getFormattedValue?.({ raw: data.datasets[0].data[point] } as ChartTooltipItem);

  it('compare all lines from their first common day, or show each on its own scale', () => {
    const relative = relativeRatesChart(rates);
    expect(relative.data.datasets.map(getValues)).toMatchObject([[expect.closeTo(-0.5), 0], [0]]);
    expect(write(relative, 0)).toBe('-50.00% (汇率: 0.123)');
    expect(relative.options?.plugins?.annotation).toMatchObject({
      annotations: { start: { label: { content: '比较起点: 2025-01-03' } } },
    });

    const absolute = absoluteRatesChart(rates);
    expect(absolute.data.datasets.map(getValues)).toEqual([[0.12346, 0.24691], [100]]);
    expect(write(absolute, 0)).toBe('0.123');
  });
});
