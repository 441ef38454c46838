import { describe, expect, it, vi } from 'vitest';

import type {
  ChartMakerConfigBuilder as Builder,
  CompareChartSettings,
} from '@/charts/compare/ChartMakerConfigBuilder';
import { ChartMakerConfigBuilder } from '@/charts/compare/ChartMakerConfigBuilder';
import type { CompareDataset } from '@/charts/compare/CompareDataset';
import type { CompareSeries } from '@/charts/compare/compareSeries';
import { applyCoefficient } from '@/charts/compare/compareSeries';
import { getStatisticsInfo } from '@/charts/compare/compareStatistics';
import { CustomCompareItem } from '@/charts/compare/items/CustomCompareItem';
import type { StockCompareItemRecord } from '@/charts/compare/items/StockCompareItem';
import { DisplayUnitUtil } from '@/charts/compare/items/DisplayUnitUtil';
import { ChartMakerUtil, CustomFormulaUtil, validateFormula } from '@/charts/compare/formulas';
import type { MetricsCompareTemplateRecord } from '@/charts/compare/MetricsCompareTemplate';
import { MetricsCompareTemplate } from '@/charts/compare/MetricsCompareTemplate';
import { createCompany, createStock } from '@/dev/sampleStocks';
import { roundDecimal } from '@/utils/seriesStatistics';

const COMPANY = createCompany(0);
const OTHER = createCompany(1);
const INDEX = createStock('index', '中盘300');
const FUND = createStock('fund', '中盘300交易型开放式指数基金', { shortName: '中盘300ETF' });
const STOCKS = [COMPANY, OTHER, INDEX, FUND];

const PE = 'cn.non_financial.pm.pe_ttm';
const REVENUE = 'cn.non_financial.ps.toi';

async function createTemplate(record: Partial<MetricsCompareTemplateRecord>): Promise<MetricsCompareTemplate> {
  const template = new MetricsCompareTemplate();
  await template.init({ _id: 't', name: 'T', ...record }, (ids) =>
    Promise.resolve(STOCKS.filter(({ _id }) => ids.includes(_id))),
  );
  return template;
}

describe('a saved chart', () => {
  it.each([
    [{ granularity: 'm', fsReportTypeFilter: 'q1' }, 'q', 'q1'],
    [{ granularity: 'hy', fsReportTypeFilter: 'q1' }, 'hy', 'all'],
    [{ granularity: 'q', fsReportTypeFilter: 'with_latest' }, 'q', 'all'],
  ] as const)('reads %o', async (record, granularity, filter) => {
    expect(await createTemplate(record)).toMatchObject({ granularity, fsReportTypeFilter: filter, isInited: true });
  });

  it('a period without the chosen report shows all', async () => {
    const template = await createTemplate({ fsReportTypeFilter: 'q2' });
    template.granularity = 'hy';
    expect(template.fsReportTypeFilter).toBe('q2');
    template.granularity = 'y';
    expect(template.fsReportTypeFilter).toBe('all');
  });

  it('names each series, saves and copies it as it is, and leaves out what is gone', async () => {
    const stockRecords = [
      { stockId: COMPANY._id, selectedMetricsIds: [PE] },
      { stockId: COMPANY._id, selectedMetricsIds: [REVENUE], calculateType: 'ttm_y2y' },
      { stockId: COMPANY._id, selectedMetricsIds: ['cn.non_financial.ps.unknown'] },
      { stockId: INDEX._id, selectedMetricsIds: [PE], metricsType: 'ew' },
      { stockId: INDEX._id, selectedMetricsIds: ['cn.non_financial.pm.d_pe_ttm'] },
      { stockId: FUND._id, selectedMetricsIds: ['cn.fake.pm.nv'] },
    ] as const;
    const macroRecord = { metricsId: 'cn.ms.m.m2.t' };
    const formula = { id: 'f', metricsFormula: '[a]/2', displayType: 'percentage', unit: 'percentage' } as const;
    const { stockCompareList, macroCompareList, customCompareList } = await createTemplate({
      stockCompareList: [...stockRecords, { stockId: 12345, selectedMetricsIds: [PE] }] as StockCompareItemRecord[],
      macroCompareList: [macroRecord, { metricsId: 'cn.gone' }],
      customCompareList: [formula],
    });
    expect([...stockCompareList, ...macroCompareList].map(({ id }) => id)).toEqual([
      `${COMPANY._id}.pm.pe_ttm`,
      `${COMPANY._id}.ps.toi.ttm_y2y`,
      undefined,
      `${INDEX._id}.pm.pe_ttm.ew`,
      `${INDEX._id}.pm.d_pe_ttm`,
      `${FUND._id}.pm.nv`,
      'macro.cn.ms.m.m2.t',
    ]);
    expect(stockCompareList[5]?.idDisplayText).toMatch(/^中盘300ETF\./);
    const items = [...stockCompareList, ...macroCompareList, ...customCompareList];
    expect(items.map((item) => item.serialize())).toMatchObject([...stockRecords, macroRecord, formula]);
    for (const item of [...stockCompareList, ...customCompareList]) expect(item.duplicate().id).toBe(item.id);
    expect([ChartMakerUtil.canSwitchStock(stockCompareList), ChartMakerUtil.canSwitchStockMetricsId([])]).toEqual([
      false,
      undefined,
    ]);
  });

  it.each([
    [{ displayType: 'number_large' }, 'number', 'hundred_million'],
    [{ displayType: 'money', tradingDisplayType: 'percentage', unit: 'one' }, 'percentage', 'percentage'],
    [{ displayType: 'text', unit: 'million' }, 'money', 'hundred_million'],
  ] as const)('a formula gives %o', (record, displayType, unit) => {
    expect(CustomCompareItem.deserialize(record)).toMatchObject({ displayType, unit });
  });

  it('finds kind and unit of a display type', () => {
    expect(DisplayUnitUtil.parseDisplayType('number_large', true)).toEqual({
      abstractDisplayType: 'money',
      unit: 'hundred_million',
    });
    expect(DisplayUnitUtil.parseDisplayType('string', false)).toEqual({});
  });
});

describe('formulas', () => {
  it.each([
    ['', 'is_empty', undefined],
    ['[a]/[b]', undefined, ['a', 'b']],
    ['[a]/[c]', 'no_found_id', ['a']],
    ['[c]/[a]', 'no_found_id', []],
    ['1+2', 'no_dependent', []],
    ['2[a]', 'formula_illegal', ['a']],
    ['[a][b]', 'formula_illegal', ['a', 'b']],
    ['[a]*（1+[b]）', undefined, ['a', 'b']],
    ['log([a]-1)', 'formula_illegal', ['a']],
    ['log([a]-0.5)', undefined, ['a']],
    ['log([a]-[b])', undefined, ['a', 'b']],
    ['[a]/0', undefined, ['a']],
    ['min([a], 1/0)', undefined, ['a']],
    [`MAVG([a], "20td")`, undefined, ['a']],
    [`mavg([a], '3M')`, 'formula_illegal', ['a']],
    ['[a]+$0', 'formula_illegal', ['a']],
    ['constructor([a])', 'formula_illegal', ['a']],
  ])('%s', (formula, illegalType, legalIds) => {
    vi.spyOn(console, 'info').mockReturnValue();
    expect(validateFormula(formula, ['a', 'b'])).toMatchObject({ ...(legalIds && { legalIds }) });
    expect(validateFormula(formula, ['a', 'b']).illegalType).toBe(illegalType);
  });

  it('count distinct series', () => {
    expect(validateFormula('[a]+[b]+[a]', ['a', 'b'], { maxIds: 1 }).illegalType).toBe('ids_length_limited');
    expect(validateFormula('[a]+[a]', ['a', 'b'], { maxIds: 1 }).illegalType).toBeUndefined();
  });

  it.each([
    ['[C]+1', /一层/],
    ['[A]+1', /不能包含/],
    ['[s1]+1', undefined],
  ])('may read a formula such as %s', (metricsFormula, message) => {
    const items = [{ id: 'A', metricsFormula: '[B]*2' }, { id: 'B', metricsFormula }, { id: 'C' }].map(
      CustomCompareItem.deserialize,
    );
    const text = CustomFormulaUtil.check(items[0] as CustomCompareItem, items);
    if (message) expect(text).toMatch(message);
    else expect(text).toBeUndefined();
  });
});

it.each([
  ['fisrt', [0, 10, 12, 8], [0, 0, 0.2, -0.2]],
  ['last', [10, 12, 8, 0], [0.25, 0.5, 0, 0]],
  ['first_cv', [1, 2, 3], [1, 3, 6]],
  ['first_cv', [1, NaN, 3], [1, NaN, 3]],
] as const)('values in the mode "%s"', (type, values, expected) => {
  expect(applyCoefficient(values, type).map((value) => roundDecimal(value, 10))).toEqual(expected);
});

it('statistics leave out the totals of parts of a year', () => {
  const settings = { numberType: 'normal' } as const;
  const getInfo = (points: Parameters<typeof getStatisticsInfo>[0], type?: string) =>
    getStatisticsInfo(points, { ...settings, calculateType: type });
  expect(getInfo([10, 11, 9.9].map((y) => ({ y }))).historicalVolatility).toBeCloseTo(2 * Math.sqrt(0.02));
  const reports = [
    { y: 1, reportType: 'interim_report' },
    { y: 4, reportType: 'annual_report' },
  ] as const;
  expect([getInfo(reports, 't').total, getInfo(reports, 'c').total]).toEqual([4, 5]);
  expect(getInfo([])).toMatchObject({ total: 0, latestValue: undefined, minValue: Infinity });
});

describe('the chart', () => {
  const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
  const series = (values: Record<string, number>, reports?: string[]) =>
    Object.entries(values).map(([date, value], index) => ({
      date: day(date),
      value,
      reportType: reports?.[index],
    })) as CompareSeries[string];

  async function build(
    record: Partial<MetricsCompareTemplateRecord>,
    data: CompareSeries,
    change: Partial<CompareChartSettings> = {},
  ): Promise<ReturnType<Builder['getChartConfig']>> {
    const { stockCompareList, macroCompareList, customCompareList, stackType } = await createTemplate(record);
    return new ChartMakerConfigBuilder().getChartConfig(data, {
      startDate: day('2020-01-01'),
      endDate: day('2025-12-31'),
      stackType,
      stockCompareList,
      macroCompareList,
      customCompareList,
      targetAreaCode: 'cn',
      targetCurrency: 'CNY',
      ...change,
    });
  }
  const getDatasets = (config: Awaited<ReturnType<typeof build>>) =>
    (config?.data.datasets ?? []) as unknown as CompareDataset[];
  const getY = (dataset: CompareDataset | undefined) => dataset?.data.map(({ y }) => y);

  const [A, B] = [`${COMPANY._id}.pm.pe_ttm`, `${OTHER._id}.pm.pe_ttm`];
  const TWO_RATIOS = [
    { stockId: COMPANY._id, selectedMetricsIds: [PE] },
    { stockId: OTHER._id, selectedMetricsIds: [PE] },
  ];
  const VALUES = { '2024-01-02': 10, '2024-01-03': 12, '2024-01-04': 8 };

  it('series of one kind share an axis that their labels name, and can be stacked', async () => {
    const config = await build({ stockCompareList: TWO_RATIOS }, { [A]: series(VALUES), [B]: series(VALUES) });
    const [first, second] = getDatasets(config);
    expect(first?.yAxisID).toBe(second?.yAxisID);
    expect([first?.label, second?.label].every((label) => label?.endsWith('(左1)'))).toBe(true);
    expect(config?.showStackTypeSelect).toBe(true);
  });

  it('a hidden series keeps its colour; formulas follow all others', async () => {
    const record = {
      stockCompareList: [{ ...TWO_RATIOS[0], hide: true }, TWO_RATIOS[1] as object],
      customCompareList: [{ id: 'x', metricsFormula: `[${A}]*2`, displayType: 'number' }],
    };
    const plain = await build({ stockCompareList: TWO_RATIOS }, {});
    const [second, custom] = getDatasets(await build(record, { [A]: series(VALUES), [B]: series(VALUES) }));
    expect(second?.color).toBe(getDatasets(plain)[1]?.color);
    expect(custom?.color).not.toBe(second?.color);
    expect(getY(custom)).toEqual([20, 24, 16]);
  });

  it('a formula reads a later, hidden one, and holds reported values between reports', async () => {
    const revenue = `${COMPANY._id}.ps.toi.t`;
    const record: Partial<MetricsCompareTemplateRecord> = {
      stockCompareList: [
        { ...TWO_RATIOS[0], hide: true },
        { stockId: COMPANY._id, selectedMetricsIds: [REVENUE], hide: true },
      ],
      customCompareList: [
        { id: 'ratio', metricsFormula: `[${A}]-[mean]`, displayType: 'number' },
        { id: 'held', metricsFormula: `[${A}]/[${revenue}]`, displayType: 'number' },
        { id: 'mean', metricsFormula: `mavg([${A}], '2td')`, displayType: 'number', hide: true },
      ],
    };
    const data = { [A]: series(VALUES), [revenue]: series({ '2024-01-03': 2 }, ['annual_report']) };
    const [ratio, held] = getDatasets(await build(record, data));
    expect(getY(ratio)).toEqual([0, 1, -2]);
    expect(getY(held)).toEqual([NaN, 6, 4]);
    expect(data[A]?.[0]?.value).toBe(10);
  });

  it('moves a series, cuts it at the span, and tells its own date', async () => {
    const shift = { type: 'forward', timeNum: 1, granularity: 'y' } as const;
    const record = { stockCompareList: [{ ...TWO_RATIOS[0], timeShiftConfig: shift }] };
    const config = await build(record, { [A]: series({ '2024-02-01': 5, '2025-02-01': 6 }) });
    const [dataset] = getDatasets(config);
    expect(dataset?.data.map(({ x }) => x)).toEqual([day('2025-02-01')]);
    const item = { raw: dataset?.data[0] } as Parameters<NonNullable<CompareDataset['getFormattedValue']>>[0];
    expect(dataset?.getFormattedValue?.(item)).toBe('5.00 (原日期: 2024-02-01)');
  });

  it('shows the reports of the chosen period alone', async () => {
    const id = `${COMPANY._id}.ps.toi.t`;
    const record = { stockCompareList: [{ stockId: COMPANY._id, selectedMetricsIds: [REVENUE] }] };
    const data = {
      [id]: series({ '2023-12-31': 4, '2024-03-31': 1, '2024-06-30': 2 }, [
        'annual_report',
        'first_quarterly_report',
        'interim_report',
      ]),
    };
    const getValues = async (change: Partial<CompareChartSettings>) =>
      getY(getDatasets(await build(record, data, change))[0]);
    expect(await getValues({ granularity: 'y' })).toEqual([4]);
    expect(await getValues({ granularity: 'hy' })).toEqual([4, 2]);
    expect(await getValues({ granularity: 'q', fsReportTypeFilter: 'q1' })).toEqual([1]);
  });

  it('is missing when nothing can be drawn', async () => {
    expect(await build({ customCompareList: [{ id: 'x', metricsFormula: '1+2' }] }, {})).toBeUndefined();
  });
});
