import { flushPromises, shallowMount } from '@vue/test-utils';
import type { Component } from 'vue';
import { beforeEach, describe, expect, it } from 'vitest';

import NetValues from '@/analytics/fund/NetValues.vue';
import { createFeesChart } from '@/analytics/fund/reports/createFeesChart';
import { createHoldersChart } from '@/analytics/fund/reports/createHoldersChart';
import ShareholdingsTurnoverRate from '@/analytics/fund/reports/ShareholdingsTurnoverRate.vue';
import { createDiscountChart } from '@/analytics/fund/valuation/createDiscountChart';
import ChartBox from '@/analytics/shared/ChartBox.vue';
import type { StockRecord } from '@/api/types';
import type { ChartConfig, ChartDataset, ChartTooltipItem, ChartTooltipOptions } from '@/charts/core/types';
import { createStorage } from '@/platform/storage';

import { serveRequests } from '../../support/serveRequests';

const createFund = (exchange = 'sh'): StockRecord =>
  ({ _id: 7, stockType: 'fund', areaCode: 'cn', exchange, currency: 'CNY', name: 'F' }) as never;
const at = (day: string) => `${day}T00:00:00+08:00`;
const getValues = (config: ChartConfig | undefined) =>
  config?.data.datasets.map(({ data }) => (data as ChartDataset['data']).map(({ y }) => y));

/** The chart that a tab draws of these answers. */
async function draw(tab: Component, stock: StockRecord, answers: Record<string, unknown>) {
  serveRequests(answers);
  const wrapper = shallowMount(tab, {
    props: { componentName: 'tab', stock },
    global: { stubs: { DetailPullRefresh: { template: '<div><slot /></div>' } } },
  });
  void (wrapper.vm as unknown as { onActive: () => unknown }).onActive();
  await flushPromises();
  return wrapper.getComponent(ChartBox).props('config');
}

beforeEach(() => localStorage.clear());

describe('net values', () => {
  const storage = createStorage('local', 'tab');
  const price = { date: at('2024-01-02'), fp: 2 };

  it.each([
    ['an unlisted fund has no price, whatever was looked at before', 'jj', 'fp', [{ ...price, nv: 3 }], [3], 'nv'],
    ['a listed fund without net values shows its price', 'sh', 'tnv', [price, { ...price, nv: 0 }], [2, 2], 'fp'],
    ['days without a value are left out', 'sh', 'nv', [{ ...price, nv: 3 }, price], [3], 'nv'],
  ])('%s', async (_, exchange, chosen, rows, drawn, kept) => {
    storage.set('selectedMetrics', chosen);
    const config = await draw(NetValues, createFund(exchange), { 'POST fund/price-metrics/list': rows });
    expect([getValues(config), storage.get('selectedMetrics')]).toEqual([[drawn], kept]);
  });
});

it('a report without turnover is left out; the size of a fund is that of the very day', async () => {
  const toReport = (day: string, sh_t_t: number) => ({ date: at(day), bs: { sh_t_t, sh_b_a: 1, sh_s_a: 2, ei_c: 3 } });
  const config = await draw(ShareholdingsTurnoverRate, createFund(), {
    'POST fund/fs-metrics/list/date-range': [
      toReport('2024-12-31', 0.5),
      toReport('2024-06-30', 0),
      toReport('2023-12-31', 0.4),
    ],
    'POST fund/asset-scale/list': [
      { date: at('2024-12-31'), assetScale: 9 },
      { date: at('2023-12-29'), assetScale: 8 },
    ],
  });
  expect(getValues(config)).toEqual([
    [0.4, 0.5],
    [1, 1],
    [2, 2],
    [3, 3],
    [undefined, 9],
  ]);
});

it('one report off the end of a quarter has all titles name the day; rates stand without amounts', () => {
  const getTitle = (...days: string[]) => {
    const reports = days.map((day, index) => ({ date: new Date(at(day)), m_f_r: 0.01, ...(index && { m_f: 5 }) }));
    const config = createFeesChart(createFund(), reports);
    expect(getValues(config)?.map(({ length }) => length)).toEqual([days.length - 1, 0, days.length, days.length]);
    const items = [{ raw: { x: reports[0]?.date }, dataset: {} }] as ChartTooltipItem[];
    return (config.options?.plugins?.tooltip as ChartTooltipOptions).callbacks?.title?.(items);
  };
  expect(getTitle('2023-12-31', '2024-06-30')).toBe('2023-Q4');
  expect(getTitle('2023-12-31', '2024-06-14')).toContain('2023-12-31');
});

it('one report with feeders brings their bars for the whole chart', () => {
  const report = { date: new Date(at('2023-12-31')), h_a: 10, ins_h_s_r: 0.4, ind_h_s_r: 0.6 };
  const count = (feeders: number) =>
    createHoldersChart(createFund(), [report, { ...report, f_f_s_r: feeders }]).data.datasets.length;
  expect([count(0), count(0.1)]).toEqual([3, 4]);
});

it('a price is told with its change since the point before', () => {
  const rows = [
    { date: new Date(at('2024-01-02')), fp: 2, nv: 4 },
    { date: new Date(at('2024-01-03')), fp: 2.1, nv: 4 },
  ];
  const price = createDiscountChart(createFund(), rows, []).data.datasets[1] as ChartDataset;
  const getText = (dataIndex: number) =>
    price.getFormattedValue?.({ raw: price.data[dataIndex], dataIndex } as ChartTooltipItem);
  expect([getText(0), getText(1)]).toEqual(['2.0000元', '2.1000元 ( 5.00%)']);
});
