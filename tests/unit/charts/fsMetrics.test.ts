import { describe, expect, it } from 'vitest';

import type { StockRecord } from '@/api/types';
import { createFsMetricsDatasets } from '@/charts/createFsMetricsDatasets';
import type { FsMetricsRow } from '@/charts/fsMetricsRows';
import type { FsMetricsChartInput } from '@/charts/getFsMetricsChartConfig';
import { getFsMetricsChartConfig } from '@/charts/getFsMetricsChartConfig';
import { CONSOLIDATION_TYPE, EXPRESSION_CALCULATE_TYPE, EXPRESSION_TYPE, GRANULARITY } from '@/constants';
import { company, getReports, industry } from '@/dev/gallery/chartSamples';

const T = EXPRESSION_CALCULATE_TYPE;

const input: FsMetricsChartInput & { stocks: StockRecord[] } = {
  stocks: [company],
  fsMetricsList: getReports(),
  granularity: GRANULARITY.QUARTER,
  fsMetricsType: 'ew',
  fsOwnerType: CONSOLIDATION_TYPE.CONSOLIDATED,
  metricsData: {
    fsTableName: 'ps',
    fieldName: 'toi',
    metrics: { name: 'Revenue', hasCurrency: true, expressionType: EXPRESSION_TYPE.NUMBER_ABY },
  },
};

const withType = (expressionType: (typeof EXPRESSION_TYPE)[keyof typeof EXPRESSION_TYPE]) => ({
  metricsData: { ...input.metricsData, metrics: { ...input.metricsData.metrics, expressionType } },
});

const getInfo = (change: Partial<FsMetricsChartInput> = {}) => getFsMetricsChartConfig({ ...input, ...change });

describe('kinds of value and growth', () => {
  it.each<[string, Partial<FsMetricsChartInput>, string, string]>([
    [
      'annual data knows totals only',
      { granularity: GRANULARITY.YEAR, valueExpressionCalculateType: T.TTM },
      't',
      't_y2y',
    ],
    [
      'a state has no single quarter',
      { ...withType(EXPRESSION_TYPE.NUMBER_STATUS), valueExpressionCalculateType: T.CHAIN },
      't',
      't_y2y',
    ],
    [
      'the kind of growth survives another value',
      { valueExpressionCalculateType: T.CHAIN, ratioExpressionCalculateType: T.TOTAL_C2C_GROWTH },
      'c',
      'c_c2c',
    ],
  ])('%s', (_name, change, valueType, ratioType) => {
    expect(getInfo({ ...change, showRatioExpressionCalculateType: true })).toMatchObject({
      valueExpressionCalculateType: valueType,
      ratioExpressionCalculateType: ratioType,
    });
  });
});

describe('statistics of a statement metric', () => {
  const totals = input.fsMetricsList.map((row) => (row as unknown as { q: { ps: { toi: { t: number } } } }).q.ps.toi.t);
  const annual = totals.filter((_, index) => index % 4 === 3);

  it('compares year-to-date sums between annual reports, but shows the latest report', () => {
    const fsMetricsList = input.fsMetricsList.slice(0, -1);
    const info = getInfo({ fsMetricsList });
    expect(info?.statisticData.cv).toBeCloseTo(totals[totals.length - 2] as number);
    expect(info?.statisticData.maxv).toBeCloseTo(Math.max(...annual.slice(0, -1)));
    expect(getInfo()?.accumulatedValue).toBeCloseTo(annual.reduce((sum, value) => sum + value, 0));
  });

  it('converts reports in another currency', () => {
    const switched = getReports({ getCurrency: (year) => (year < 2022 ? 'HKD' : 'CNY') });
    const info = getInfo({ fsMetricsList: switched });
    expect(info).toMatchObject({ isSingleCurrency: false, statisticDataCurrency: 'CNY' });
    expect(info?.statisticData.minv).toBeCloseTo(
      Math.min(...annual.map((value, index) => (index < 3 ? value * 0.9 : value))),
    );
  });

  it('shows the average of whole things without decimals', () => {
    const withStaff = (...numbers: number[]) =>
      numbers.map((t_o, index) => ({ ...input.fsMetricsList[index], q: { ps: { toi: { t_o } } } }) as FsMetricsRow);
    const getPlaces = (...numbers: number[]) =>
      getInfo({ fsMetricsList: withStaff(...numbers) })?.statisticDataDecimalPlaces;
    expect(getPlaces(7, 8, 8)).toBe(0);
    expect(getPlaces(7, 8.5, 8)).toBeUndefined();
  });

  it('stands one report and none', () => {
    expect(getInfo({ fsMetricsList: input.fsMetricsList.slice(-1) })?.leftCagrInfo[0]?.cagr).toBe(0);
    expect(getInfo({ fsMetricsList: [] })).toBeUndefined();
  });
});

describe('series of a statement metric', () => {
  function getDatasets(change: Partial<typeof input> = {}) {
    const settings = { ...input, ...change };
    const info = getFsMetricsChartConfig(settings);
    return info ? createFsMetricsDatasets({ ...settings, info }) : [];
  }

  it('draws values as bars below the growth', () => {
    const [values, growth] = getDatasets({ showRatioExpressionCalculateType: true });
    expect([values?.type, values?.yAxisID, growth?.type, growth?.yAxisID]).toEqual([
      'bar',
      'yAxisLeft',
      'line',
      'yAxisRight',
    ]);
    const signs = growth?.data.map(({ y }) => ((y ?? 0) > 0 ? 'red' : '#198754'));
    expect(growth?.pointBackgroundColor).toEqual(signs);
  });

  it('draws each scope of one security', () => {
    const parent = getReports({ ownerType: CONSOLIDATION_TYPE.PARENT_COMPANY });
    const datasets = getDatasets({ fsOwnerType: 'all', fsMetricsList: [...input.fsMetricsList, ...parent] });
    expect(datasets.map(({ label }) => label)).toEqual(['合并报表 - Revenue', '母公司报表 - Revenue']);
  });

  it('compares an industry at the report dates of the company', () => {
    const own = input.fsMetricsList.slice(-8);
    const fsMetricsList = [...own, ...getReports({ stock: industry })];
    const [, other] = getDatasets({ stocks: [company, industry], fsMetricsList });
    expect(other?.label).toBe('机械(申万2021版) - Revenue');
    expect(other?.data.map(({ x }) => x)).toEqual(own.map(({ date }) => date));
  });

  it('shows amounts of one company in the latest currency beside the reported one', () => {
    const fsMetricsList = getReports({ getCurrency: (year) => (year < 2022 ? 'HKD' : 'CNY') });
    const point = getDatasets({ fsMetricsList })[0]?.data[0];
    expect(point).toMatchObject({ currency: 'CNY', displayCurrency: 'HKD' });
    expect((point?.y ?? 0) / (point?.displayValue ?? 1)).toBeCloseTo(0.9);
  });
});
