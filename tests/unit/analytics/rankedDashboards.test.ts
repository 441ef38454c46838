/*
 * Mounts ranked dashboard pages by their component name and checks the request bodies they send
 * and the props they hand to their table. `open` does the shared work: it sets the served answers,
 * loads and mounts the page, activates it and returns handles to it. The tests then emit events
 * from the stubbed table or the filter and read the outcome through `takeRequests`, which empties
 * the log, so an expectation covers what was sent since the last call. The routes have to be
 * registered before a page can be looked up.
 */
import { flushPromises, mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { beforeAll, expect, it, vi } from 'vitest';
import type { Component } from 'vue';
import { defineComponent, h } from 'vue';

import { companyRouteTree } from '@/analytics/company/companyRouteTree';
import { indexRouteTree } from '@/analytics/ii/indexRouteTree';
import { loadPageComponent } from '@/pages/pageComponent';
import { mobileRouteMap } from '@/router/mobileRouteMap';
import DateRange from '@/ui/DateRange.vue';
import StockFollowedFilter from '@/user/StockFollowedFilter.vue';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

const VOLATILITY = 'POST company/hot-metrics/volatility-dashboard';

/**
 * Declares the props and events that the tests use, since an undeclared prop would be missing from
 * `table.props()`. The page is driven by emitting from here, without rendering any rows.
 */
const Table = defineComponent({
  name: 'TableHotMetrics',
  props: { status: String, dataList: Array },
  emits: ['sort', 'change-page-index', 'retry'],
  setup(_, { expose }) {
    expose({ getTableElement: () => undefined });
    return () => h('table');
  },
});

// `getViewRoute` finds a page by its dotted name, so both trees hang below a route called
// `analytics`, the first part of each name that `open` builds.
beforeAll(() => {
  mobileRouteMap.initViewRoutes([{ name: 'analytics', children: [companyRouteTree, indexRouteTree] }]);
});

interface Page {
  onActive: () => Promise<void>;
  onEnter: () => void;
}

async function open(place: string, answers: Record<string, unknown> = {}, area = 'company') {
  const requests = serveRequests(answers);
  // With the default area, `volatility.b` becomes `analytics.company.dashboard.volatility.b`.
  const componentName = `analytics.${area}.dashboard.${place}`;
  const component = (await loadPageComponent(
    mobileRouteMap.getViewRoute(componentName)?.component as Component,
  )) as Component;
  const wrapper = mount(component, {
    props: { componentName } as never,
    global: {
      plugins: [createPinia()],
      stubs: { TableHotMetrics: Table, ExpandLandscapeButton: true, IonModal: true },
    },
  });
  const page = wrapper.vm as unknown as Page;
  // Not awaited, because one test holds its answers back and a load that waits for them would
  // block `open`. Flushing is enough for the first request to go out.
  void page.onActive();
  await flushPromises();
  return {
    page,
    wrapper,
    table: wrapper.getComponent(Table),
    filter: () => wrapper.getComponent(StockFollowedFilter),
    /** The bodies of the requests since the last call. */
    takeRequests: async () => {
      await flushPromises();
      // `splice(0)` empties the very array that `serveRequests` returned, so the next call starts
      // from nothing. The JSON body begins at the first brace of the logged text.
      return requests.splice(0).map((request) => JSON.parse(request.slice(request.indexOf('{'))) as object);
    },
  };
}

const PAGING = { sortName: 'v_5d', sortOrder: 'desc', pageIndex: 0, pageSize: 50 };

it('goes back to the first page on a new order or choice of groups, and keeps the order for the launch', async () => {
  const { table, filter, takeRequests } = await open('volatility.b');
  expect(await takeRequests()).toEqual([{ groupIds: 'all', market: 'b', priceMetricsNames: [], ...PAGING }]);

  table.vm.$emit('change-page-index', 2);
  expect(await takeRequests()).toMatchObject([{ ...PAGING, pageIndex: 2 }]);
  table.vm.$emit('sort', 'v_20d', 'asc');
  expect(await takeRequests()).toMatchObject([{ sortName: 'v_20d', sortOrder: 'asc', pageIndex: 0 }]);
  table.vm.$emit('change-page-index', 1);
  // The page was moved to index 1 just before, so the index 0 in the second request proves the
  // reset. The first of the two requests is that page change.
  filter().vm.$emit('option-changed', { groupIds: ['g1'] });
  expect((await takeRequests())[1]).toMatchObject({ groupIds: ['g1'], sortName: 'v_20d', pageIndex: 0 });

  // Each `open` makes a new pinia, so the order has to outlive the first store. It belongs to one
  // dashboard: `volatility.a` still starts with the default order.
  expect(await (await open('volatility.b')).takeRequests()).toMatchObject([{ sortName: 'v_20d', sortOrder: 'asc' }]);
  expect(await (await open('volatility.a')).takeRequests()).toMatchObject([PAGING]);
});

it('shown again, takes groups that were chosen on another page', async () => {
  const { page, takeRequests } = await open('volatility.a');
  await takeRequests();
  page.onEnter();
  expect(await takeRequests()).toEqual([]);
  // The stored value is JSON, hence the inner quotes. Entering again without a changed choice sent
  // nothing; now the page has to read the choice anew and ask once.
  localStorage.setItem('zov-app.StockFollowedFilter.fo_co.groupIds', '"my_followed"');
  page.onEnter();
  expect(await takeRequests()).toMatchObject([{ groupIds: 'my_followed' }]);
});

it('shows the newest answer, and after a failure the old rows again', async () => {
  // Holds the resolvers in the order of the requests: 0 is the opening load, 1 the sort and 2 the
  // page change.
  const answers: ((answer: unknown) => void)[] = [];
  const { table, takeRequests } = await open('volatility.a', {
    [VOLATILITY]: () => new Promise((resolve) => answers.push(resolve)),
  });
  table.vm.$emit('sort', 'v_20d', 'desc');
  await takeRequests();
  answers[1]?.({ list: [{ v_20d: 2 }], total: 1 });
  await flushPromises();
  expect(table.props()).toMatchObject({ status: 'success' });
  // The answer to the first request arrives last and must not replace the row with 2 by the row
  // with 1.
  answers[0]?.({ list: [{ v_20d: 1 }], total: 1 });
  await flushPromises();
  expect(table.props()).toMatchObject({ status: 'success', dataList: [{ v_20d: 2 }] });

  table.vm.$emit('change-page-index', 1);
  await flushPromises();
  answers[2]?.(new Refusal(500));
  await flushPromises();
  expect(table.props()).toMatchObject({ status: 'fail', dataList: [{ v_20d: 2 }] });
  table.vm.$emit('retry');
  // The two are the failed page change and the retry; the opening load and the sort were taken
  // from the log earlier.
  expect(await takeRequests()).toHaveLength(2);
});

it('sends the least dividend once it is entered, and none when the entry was emptied', async () => {
  const { wrapper, takeRequests } = await open('dividendFinancing.dividendFinancingRatioRank.a');
  expect(await takeRequests()).toMatchObject([{ minDividend: 1e9 }]);
  // The field counts in units of 1e8: 10 is sent as 1e9 and 5 as 5e8. An emptied field is sent as
  // null, not as zero.
  const input = wrapper.get('input');
  expect(input.element.value).toBe('10');
  for (const [entry, minDividend] of [
    ['5', 5e8],
    ['', null],
  ] as const) {
    await input.setValue(entry);
    expect(await takeRequests()).toMatchObject([{ minDividend, pageIndex: 0 }]);
  }
});

it('sends a date range and the board only where the page has them', async () => {
  const recently = await open('shareholdersNumChangeRank.recently.a');
  const [first] = await recently.takeRequests();
  expect(Object.keys(first as object)).toEqual(expect.arrayContaining(['startDate', 'endDate', 'stockBourseType']));
  // Months count from zero, so this is 1 to 8 January 2026 in local time. Both dates must be sent
  // as exactly these instants.
  const [start, end] = [new Date(2026, 0, 1), new Date(2026, 0, 8)];
  recently.wrapper.getComponent(DateRange).vm.$emit('change', start, end);
  expect(await recently.takeRequests()).toMatchObject([{ startDate: start.toJSON(), endDate: end.toJSON() }]);

  const [quarterly] = await (await open('shareholdersNumChangeRank.quarterly.a')).takeRequests();
  expect(quarterly).toMatchObject({ stockBourseType: 'all' });
  expect(quarterly).not.toHaveProperty('startDate');
  const [pledge] = await (await open('pledge.a')).takeRequests();
  // Compares the whole body, so a date range or a board would fail here. `sortName` stands after
  // the spread to replace the one in `PAGING`.
  expect(pledge).toEqual({ groupIds: 'all', market: 'a', ...PAGING, sortName: 'ps_sc_r' });
});

it('another kind of yield is asked for by the same column of its own', async () => {
  const { wrapper, table, takeRequests } = await open('yieldRanking', {}, 'index');
  expect(await takeRequests()).toMatchObject([{ stockHotMetricsType: 'cp', sortName: 'cpc_fys' }]);
  table.vm.$emit('sort', 'cpc_m3', 'asc');
  await takeRequests();
  await wrapper
    .findAll('button')
    .find((button) => button.text() === '全收益点位')
    ?.trigger('click');
  // The column follows the kind: `cpc_m3` turns into `tr_cpc_m3` and keeps its direction, rather
  // than falling back to a default. Opening the page again must bring back both the kind and the
  // order.
  const sort = { stockHotMetricsType: 'tr_cp', sortName: 'tr_cpc_m3', sortOrder: 'asc' };
  expect(await takeRequests()).toMatchObject([sort]);
  expect(await (await open('yieldRanking', {}, 'index')).takeRequests()).toMatchObject([sort]);
});
