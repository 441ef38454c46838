/*
 * Checks which valuation metrics a market offers and how their charts load, change and fail.
 * `setUp` connects the composable to served answers and a reactive query, and gives access to the
 * request bodies and the metric each chart shows. Tests load all charts first, since changing or
 * reloading works on a chart taken from `charts`. What they compare is mostly the sequence of
 * bodies and the charts that remain.
 */
import { flushPromises } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';
import { reactive } from 'vue';

import { useValuationCharts } from '@/analytics/company/fundamental/useValuationCharts';
import { getRightMetricsNames, getValuationGroups } from '@/analytics/company/fundamental/valuationMetrics';
import type { StockRecord } from '@/api/types';
import type { AreaCode, FsTableType, Granularity } from '@/constants';
import { createStorage } from '@/platform/storage';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

const REQUEST = 'POST company/price-metrics/get-price-metrics-chart-info';

// A slash joins the candidates within one group and a space separates the groups, so
// `d_pe_ttm/pe_ttm` is one group with two choices.
it.each<[AreaCode, FsTableType, string, string]>([
  ['cn', 'non_financial', 'primary', 'd_pe_ttm/pe_ttm pb_wo_gw/pb ps_ttm dyr'],
  ['cn', 'insurance', 'primary', 'pev d_pe_ttm/pe_ttm pb_wo_gw/pb ps_ttm dyr'],
  ['us', 'non_financial', 'primary', 'pe_ttm pb ps_ttm dyr'],
  ['us', 'non_financial', 'other', 'pcf_ttm'],
])('the valuation metrics of %s %s, %s', (areaCode, fsTableType, type, groups) => {
  const candidates = getValuationGroups(areaCode, fsTableType, type).map((group) => group.candidates.join('/'));
  expect(candidates.join(' ')).toBe(groups);
});

it('compares with the industry only where that is offered', () => {
  const counts = [getRightMetricsNames('cn', 'primary'), getRightMetricsNames('cn', 'other')].map(
    ({ length }) => length,
  );
  // The offer depends on both the market and the type of metrics, so the counts differ in both
  // directions.
  expect([...counts, getRightMetricsNames('hk', 'primary').length]).toEqual([8, 7, 5]);
});

/**
 * Where no valid choice is stored, the first candidate of a group is shown.
 */
const GROUPS = [
  { key: 'pe_ttm', candidates: ['d_pe_ttm', 'pe_ttm'] },
  { key: 'dyr', candidates: ['dyr'] },
];

/**
 * The rows come newest first and the newest lacks its `dyr`. `fields` is spread last, so a test
 * can replace any part of the answer.
 */
function answer(fields: object = {}) {
  return {
    granularity: 'y10',
    granularities: ['fs', 'y10'],
    priceMetricsList: [
      { date: '2024-02-01T00:00:00+08:00', d_pe_ttm: 12, pe_ttm: 11, dyr: null },
      { date: '2024-01-01T00:00:00+08:00', d_pe_ttm: 10, pe_ttm: 9, dyr: 0.02 },
    ],
    allStatisticsData: {},
    priceMetricsInfluencesList: [],
    fsMetricsList: [],
    ...fields,
  };
}

function setUp(getAnswer: () => unknown) {
  const requests = serveRequests({ [REQUEST]: getAnswer });
  const query = reactive({ granularity: 'y10' as Granularity, yAxisRightMetricsName: 'sp' });
  const page = useValuationCharts({ _id: 7 } as StockRecord, GROUPS, query, 'valuation.cn');
  // Unlike a log that is emptied on reading, this returns every body since `setUp`, in order.
  const getBodies = () => requests.map((request) => JSON.parse(request.slice(REQUEST.length)) as object);
  return { ...page, query, getBodies, getCodes: () => page.charts.value.map((chart) => chart.yAxisLeftMetricsName) };
}

it('loads all charts together and a changed chart alone; what was chosen is kept', async () => {
  // `gone` is not a candidate of the group, so the stored choice has to be passed over in favour
  // of `dyr`.
  createStorage('local', 'valuation.cn').set('dyr', 'gone');
  const { load, charts, changeGranularity, changeLeftMetrics, query, getBodies, getCodes } = setUp(() => answer());
  await load();
  expect(getCodes()).toEqual(['d_pe_ttm', 'dyr']);
  // The answer had 12 before 10; the chart needs its rows from old to new.
  expect(charts.value[0]?.priceMetricsList.map((row) => row['d_pe_ttm'])).toEqual([10, 12]);
  const [pe, dividend] = charts.value;
  changeLeftMetrics(pe as never, 'pe_ttm');
  await flushPromises();
  changeGranularity(charts.value[0] as never, 'fs');
  await flushPromises();
  expect(getCodes()).toEqual(['pe_ttm', 'dyr']);
  // Compared by identity: reloading one chart must leave its neighbour untouched, not rebuild it.
  expect(charts.value[1]).toBe(dividend);
  expect(query.granularity).toBe('fs');
  await load();
  const common = { stockIds: [7], rightMetricsNames: ['sp'] };
  // The first and last loads ask for both metrics at once, the two changes in between for one
  // each. The final body shows that the new metric and the period `fs` of a single chart carry
  // over to the next full load.
  expect(getBodies()).toEqual([
    { ...common, granularity: 'y10', leftMetricsNames: ['d_pe_ttm', 'dyr'] },
    { ...common, granularity: 'y10', leftMetricsNames: ['pe_ttm'] },
    { ...common, granularity: 'fs', leftMetricsNames: ['pe_ttm'] },
    { ...common, granularity: 'fs', leftMetricsNames: ['pe_ttm', 'dyr'] },
  ]);
});

it('shows the answer to the last of two quick changes, and no chart without values', async () => {
  const answers: ((value: unknown) => void)[] = [];
  const { load, charts, changeGranularity, getCodes } = setUp(() => new Promise((resolve) => answers.push(resolve)));
  // Awaiting this here would never end, as its answer is given by hand two lines below.
  const loaded = load();
  await flushPromises();
  answers[0]?.(answer());
  await loaded;
  const chart = charts.value[1] as never;
  changeGranularity(chart, 'fs');
  changeGranularity(chart, 'y5');
  await flushPromises();
  // Request 2, the later choice, is answered first and holds no value, so the chart goes. The late
  // answer to request 1 has values but must not bring it back.
  answers[2]?.(answer({ granularity: 'y5', priceMetricsList: [{ date: '2024-01-01T00:00:00+08:00', dyr: null }] }));
  answers[1]?.(answer({ granularity: 'fs' }));
  await flushPromises();
  expect(getCodes()).toEqual(['d_pe_ttm']);
});

it('keeps the charts when a chart fails, and loads it again', async () => {
  // Read afresh at each request, so assigning to it changes the next answer.
  let reply: unknown = answer();
  const { load, reload, charts, changeGranularity } = setUp(() => reply);
  await load();
  reply = new Refusal(500);
  const [chart] = charts.value;
  changeGranularity(chart as never, 'fs');
  await flushPromises();
  expect(charts.value[0]?.status.value).toBe('fail');
  reply = answer({ granularity: 'fs' });
  await reload(charts.value[0] as never);
  // Both charts are still there, and the one that failed has recovered with the period chosen
  // before the failure.
  expect([charts.value.length, charts.value[0]?.granularity, charts.value[0]?.status.value]).toEqual([
    2,
    'fs',
    'success',
  ]);
});
