/*
 * Checks which reporting period a statement tab asks for, stores and shows, and how the cash-flow
 * summary adds up its flows. `open` mounts the tab with a request mock that answers by
 * granularity, then runs the first load. The tests and the tab share the `statements` storage, so
 * a test can set the starting period and read back what the tab kept. The summary is tested apart
 * from the tab, on rows passed straight to the chart function.
 */
import { flushPromises, shallowMount } from '@vue/test-utils';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { nextTick } from 'vue';

import { createCashFlowSummaryChart } from '@/analytics/company/fundamental/createCashFlowSummaryChart';
import StatementTab from '@/analytics/shared/StatementTab.vue';
import type { StockRecord } from '@/api/types';
import type { FsMetricsRow } from '@/charts/fsMetricsRows';
import FsMetricsChart from '@/charts/FsMetricsChart.vue';
import ReportPeriodChoice from '@/charts/ReportPeriodChoice.vue';
import { createStorage } from '@/platform/storage';
import { mobileRouteMap } from '@/router/mobileRouteMap';

const stock = { _id: 7, stockType: 'company', areaCode: 'cn', fsTableType: 'non_financial' } as StockRecord;

/**
 * `values` comes last, so a test can replace the default date. A row made from an empty object is
 * a report without any figures.
 */
const createRow = (values: object): object => ({
  stockId: 7,
  ownerType: 'consolidated',
  date: '2025-12-31T00:00:00+08:00',
  ...values,
});

/**
 * Registered as the module loads, so that the component name given in `open` can be resolved. An
 * empty component will do, because the tab is mounted directly.
 */
const detail = { name: 'detail', children: [{ name: 'fundamental', children: [{ name: 'profit', component: {} }] }] };
mobileRouteMap.initViewRoutes([{ name: 'analytics', children: [{ name: 'company', children: [detail] }] }]);

const storage = createStorage('local', 'statements');

async function open(answers: Record<string, unknown>, other: Partial<StockRecord> = {}) {
  // Each request gets its own copy of the answer, so nothing the tab does to one can show up in
  // the next.
  const request = vi.fn(async ({ granularities }: { granularities?: unknown }) => ({
    data: structuredClone(answers[String(granularities)]),
    status: 200,
    headers: {},
  }));
  const wrapper = shallowMount(StatementTab, {
    props: {
      componentName: 'analytics.company.detail.fundamental.profit',
      namespace: 'statements',
      stock: { ...stock, ...other },
      request: request as never,
      expressionTypes: ['t'],
    },
    global: {
      stubs: {
        DetailPullRefresh: { template: '<div><slot /></div>' },
        StatusWrapper: { template: '<div><slot /></div>' },
      },
    },
  });
  void wrapper.vm.load();
  await flushPromises();
  return { wrapper, getAsked: () => request.mock.calls.map(([filter]) => String(filter.granularities)) };
}

// Without this, the period stored by one test would decide what the next one asks for first.
beforeEach(() => localStorage.clear());

describe('statement tab', () => {
  // The columns are the periods on offer, those asked for and the one stored at the end. Each case
  // starts from a stored `q`. Where `y` and `hy` are offered the tab moves to `hy`, and where
  // nothing is offered it stays with `q`.
  it.each([
    ['switches to a period that the security has', ['y'], ['q', 'y'], 'y'],
    ['also without reports, or there is no way out', ['y', 'hy'], ['q', 'hy'], 'hy'],
    ['asks once when nothing is offered', [], ['q'], 'q'],
    ['never asks for ever', ['odd'], ['q', 'odd'], 'odd'],
  ])('%s', async (_, granularities, asked, stored) => {
    storage.set('granularity', 'q');
    // Every period gets the same answer without reports, so the offer alone decides on a switch.
    // Once the period asked for is itself on offer, the requests must stop.
    const info = { fsMetricsList: [], granularities };
    const tab = await open({ q: info, y: info, hy: info, odd: info });
    expect(tab.getAsked()).toEqual(asked);
    expect(storage.get('granularity')).toBe(stored);
  });

  it('leaves a period without figures by a choice of its own, or that of the empty charts', async () => {
    // The report exists but its `y` part is empty, which is not the same as having no reports.
    const answers = { y: { fsMetricsList: [createRow({ y: {} })], granularities: ['y', 'q'] } };
    const { wrapper: company } = await open(answers);
    expect(company.findAllComponents(FsMetricsChart)).toEqual([]);
    expect(company.getComponent(ReportPeriodChoice).props()).toEqual({ granularities: ['y', 'q'], granularity: 'y' });
    expect(company.text()).toContain('暂无数据');

    // The index keeps its empty charts, and with them a way to change the period, so neither the
    // separate choice nor the message may appear.
    const { wrapper: index } = await open(answers, { stockType: 'index' });
    expect(index.findAllComponents(FsMetricsChart).length).toBeGreaterThan(0);
    expect(index.findComponent(ReportPeriodChoice).exists()).toBe(false);
    expect(index.text()).not.toContain('暂无数据');
  });

  it('marks a chosen period at once, and the last choice holds, also while an earlier one loads', async () => {
    const rows = { fsMetricsList: [createRow({})], granularities: ['y', 'q'] };
    const { wrapper, getAsked } = await open({ y: rows, q: rows }, { stockType: 'index' });
    const chart = wrapper.getComponent(FsMetricsChart);
    // `chosenGranularity` follows the click at once, while `granularity` names the period of the
    // rows that are drawn. Until the answer for `q` is in, they read `q` and `y`.
    const getPeriods = () => [chart.props('chosenGranularity'), chart.props('granularity')];

    chart.vm.$emit('change-granularity', 'q');
    await nextTick();
    expect(getPeriods()).toEqual(['q', 'y']);
    // Chosen while `q` is still loading. The answer for `q` must not win, and going back to `y`
    // costs a third request.
    chart.vm.$emit('change-granularity', 'y');
    await flushPromises();
    expect(getPeriods()).toEqual(['y', 'y']);
    expect([getAsked(), storage.get('granularity')]).toEqual([['y', 'q', 'y'], 'y']);
  });
});

describe('cash-flow summary', () => {
  it('converts old currencies and has no total where a flow is missing', () => {
    const flows = (ncffoa: number, rest = {}) => ({ y: { cfs: { ncffoa: { t_o: ncffoa }, ...rest } } });
    const others = { ncffia: { t_o: -3 }, ncfffa: { t_o: -1 } };
    const rows = [
      createRow({ ...flows(10, others), date: new Date('2023-12-31'), currency: 'CNY', exchangeRate: 2 }),
      createRow({ ...flows(20), date: new Date('2024-12-31'), currency: 'HKD', exchangeRate: 1 }),
      createRow({ ...flows(30, others), date: new Date('2025-12-31'), currency: 'HKD', exchangeRate: 1 }),
    ] as FsMetricsRow[];
    const { datasets } = createCashFlowSummaryChart(stock, rows, 'y', 't').data;
    // A missing flow leaves its point out, so the series may differ in length.
    const getValues = (index: number) => datasets[index]?.data.map((point) => (point as { y?: number }).y);
    // The first row gives (10 - 3 - 1) × 2 = 12 after conversion, and the third 30 - 3 - 1 = 26.
    // The second row knows only one flow, so it appears in the second series but has no total.
    expect([getValues(0), getValues(1), getValues(2)]).toEqual([
      [12, 26],
      [20, 20, 30],
      [-6, -3],
    ]);
  });
});
