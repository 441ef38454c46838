import { flushPromises, mount } from '@vue/test-utils';
import { Chart } from 'chart.js';
import { beforeEach, describe, expect, it, vi } from 'vitest';

import { showUnknownError } from '@/api/toasts';
import ChartDataInfo from '@/charts/ChartDataInfo.vue';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { ImageSaveUtil } from '@/charts/ImageSaveUtil';
import PriceMetricsChart from '@/charts/PriceMetricsChart.vue';
import { GRANULARITY, PRICE_METRICS_NAME } from '@/constants';
import { company, getValuation } from '@/dev/gallery/chartSamples';
import { savePicture } from '@/platform/savePicture';

vi.mock('@/platform/savePicture');
vi.mock('@/api/toasts');

beforeEach(() => vi.clearAllMocks());

describe('summary lines', () => {
  const day = (date: number) => new Date(2024, 0, date);
  const getLines = (...datasets: Partial<ChartDataset>[]) =>
    mount(ChartDataInfo, { props: { datasets: datasets.map((dataset) => ({ data: [], ...dataset })) } })
      .findAll('p')
      .map((line) => line.text().replace(/\s+/g, ' '));
  const data = [
    { x: day(2), y: 5, currency: 'CNY' },
    { x: day(3), y: null },
  ];

  it('name the newest value of each series, grouped by day, oldest first', () => {
    const noon = { label: 'D', decimalPlaces: 3, data: [{ x: new Date('2024-01-02T12:00+08:00'), y: 0.1235 }] };
    const later = { label: 'C', data: [{ x: day(3), y: 7 }, ...data] };
    expect(getLines(later, { label: 'A', data }, { label: 'B', displayLabel: 'b<i>', data }, noon)).toEqual([
      '2024-01-02日 A为5元，b<i>为5元，D为0.124。',
      '2024-01-03日 C为7。',
    ]);
  });

  it('leave out what a series hides and what has no value', () => {
    const additionalInfos = [{ date: day(2), label: 'Extra', value: 1 }];
    expect(getLines({ label: 'A', data, hideShowTip: true, additionalInfos })).toEqual(['2024-01-02日 Extra为1。']);
    expect(getLines({ label: 'A', data: data.slice(1), additionalInfos })).toEqual([]);
  });
});

describe('saved pictures', () => {
  it('get a suffix before the first point of their name', async () => {
    await ImageSaveUtil.saveImageBySrc('a', 'chart.final.png', true);
    expect(savePicture).toHaveBeenCalledWith('a', expect.stringMatching(/^chart_[a-z0-9]+\.final\.png$/));
  });

  it('tell the user about a failure and go on', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.mocked(savePicture).mockRejectedValueOnce(new Error('full'));
    await ImageSaveUtil.saveImageBySrc('a', 'b');
    await ImageSaveUtil.saveImageByCanvas(undefined, 'b');
    expect(showUnknownError).toHaveBeenCalledTimes(2);
  });
});

describe('valuation chart', () => {
  const { PE_TTM, ZOV_FORWARD_ADJUSTED_STOCK_PRICE, INDUSTRY_MEDIAN_VALUE } = PRICE_METRICS_NAME;

  async function draw(rows: ReturnType<typeof getValuation>, props = {}): Promise<ChartConfig | undefined> {
    const wrapper = mount(PriceMetricsChart, {
      attachTo: document.body,
      global: { stubs: { ExpandLandscapeButton: true } },
      props: {
        stock: company,
        priceMetricsList: rows,
        yAxisLeftMetricsName: PE_TTM,
        yAxisRightMetricsName: ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
        granularity: GRANULARITY.YEARS10,
        ...props,
      },
    });
    await flushPromises();
    const config = wrapper.emitted('before-chart-update')?.[0]?.[0] as ChartConfig | undefined;
    expect(Boolean(Chart.getChart(wrapper.find('canvas').element))).toBe(Boolean(config));
    wrapper.unmount();
    return config;
  }

  it('draws losses above the top and quantile lines below them', async () => {
    const rows = getValuation(60, (value, index) => (index === 5 ? -value : value));
    const config = await draw(rows);
    const [valuation, upper] = config?.data.datasets ?? [];
    const data = valuation?.data as number[];
    expect(data[5]).toBe(Math.max(...data));
    expect(valuation?.pointBorderColor?.[5]).toBe('rgba(232, 14, 247, 0.95)');
    expect(Math.max(...(upper?.data as number[]))).toBeLessThan(data[5] as number);
    expect(config?.data.datasets.map(({ label }) => label).slice(1, 4)).toEqual(['80%', '50%', '20%']);
  });

  it('seeks extremes since the last change of the reported period', async () => {
    const rows = getValuation(60);
    const event = { dataSourceName: 'period', date: rows[30]?.date };
    const [valuation] = (await draw(rows, { xAxisAnnotations: [event] }))?.data.datasets ?? [];
    expect(valuation?.minMaxData?.findIndex((value) => !Number.isNaN(value))).toBe(30);
  });

  it('draws the industry on the same axis, and nothing without a value', async () => {
    const config = await draw(getValuation(20), { yAxisRightMetricsName: INDUSTRY_MEDIAN_VALUE });
    expect(config?.data.datasets.every(({ yAxisID }) => yAxisID === 'yAxisLeft')).toBe(true);
    expect(await draw(getValuation(20, () => null))).toBeUndefined();
  });
});
