/*
 * Mounts table cells and a whole mixed table to check the text a user reads. Cells are given a
 * field, a stock and its metrics, while the mixed table is opened with a refused request for the
 * user's own metrics. Its memo column is then followed in both directions: events from other
 * places change the row, and edits in the row are announced through globalEvents.
 */
import { flushPromises, mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { describe, expect, it, vi } from 'vitest';

import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import TableHotMetricsCell from '@/tables/TableHotMetricsCell.ce.vue';
import TableMixedMetrics from '@/tables/TableMixedMetrics.vue';
import { globalEvents } from '@/ui/GlobalEvents';
import MemoEdit from '@/user/MemoEdit.vue';

import { ModalStub } from '../../support/ModalStub';
import { Refusal, serveRequests } from '../../support/serveRequests';

// The amount is divided by 1e8 and cut to two decimals: -334,191,800 reads -3.34亿.
it.each([
  ['number_medium', '-3.34亿元'],
  ['number_large', '-3.34亿元'],
] as const)('an amount of type %s reads %s', (displayType, text) => {
  const stock = { _id: 1, areaCode: 'cn', stockType: 'company' } as HotMetricsRow['stock'];
  const field = { name: 'amount', label: '', displayType, hasCurrency: true };
  const hotMetrics = { stock, currency: 'CNY', amount: -334_191_800 };
  expect(mount(TableHotMetricsCell, { props: { field, stock, hotMetrics } }).text()).toBe(text);
});

it.each([
  ['with its close and the day of it', { f_c_cr: 0.0125, f_c_c: 1.234 }, '1.25%(1.2340)2026-12-01'],
  ['without a day where no exchange trades the fund', { f_c_cr: null, f_c_c: null }, '--'],
])('the change of a fund stands %s', (_, figures, text) => {
  const stock = { _id: 1, areaCode: 'cn', stockType: 'fund' } as HotMetricsRow['stock'];
  const field = { name: 'f_c_cr', label: '', displayType: 'number_percentage' } as const;
  // The day is present in both cases, so the second one shows that it is left out when there is no
  // change to go with it.
  const hotMetrics = { stock, f_c_d: new Date('2026-12-01T00:00:00+08:00'), ...figures };
  expect(mount(TableHotMetricsCell, { props: { field, stock, hotMetrics } }).text()).toBe(text);
});

describe('a mixed table', () => {
  const memo = { _id: 'm', content: 'https://example.com', shareType: 'public' };
  // The memo hangs on the stock, and _id 1 is what the stockId of the events below must match.
  const stock = { _id: 1, name: '华岭重工', areaCode: 'cn', stockType: 'company', currency: 'CNY', memo };

  async function open() {
    // The refusal leaves '_id:own' without a definition, while the column from the catalogue must
    // survive.
    serveRequests({ 'POST ugd/custom-fs-metrics/list': new Refusal() });
    const wrapper = mount(TableMixedMetrics, {
      props: {
        status: 'success',
        initSelectedFsDate: 'latest',
        metricsIds: ['cn.non_financial.pm.mc', '_id:own'],
        initRows: [{ stock, pm: { mc: 1e9 } }] as never,
        hiddenColumns: [],
      },
      global: { plugins: [createPinia()], stubs: { IonModal: ModalStub } },
    });
    // Lets the refusal arrive before a test looks at the table.
    await flushPromises();
    return wrapper;
  }

  it("keeps the catalogue's columns when the user's own metrics can't be loaded", async () => {
    expect((await open()).find('tbody .price-metrics, tbody td:nth-child(3)').text()).toBe('10.00亿元');
  });

  it('shows what is written about its securities elsewhere, and tells other places what is written here', async () => {
    const table = await open();
    const getMemo = () => table.get('td.memo').text();
    // The steps build on one another: the memo left by one event is what the next one changes, and
    // the deletion comes last. The suffix 公开 stands for the share type 'public'.
    for (const [event, content, shown] of [
      ['unshift-memo', 'from a security', 'from a security (公开)'],
      ['update-memo-from-container', 'changed there', 'changed there (公开)'],
      ['update-memo-from-list', 'changed in a list', 'changed in a list (公开)'],
      ['delete-memo-from-list', '', '暂无备注'],
    ] as const) {
      await globalEvents.emits(event, { ...memo, stockId: 1, content });
      expect(getMemo()).toBe(shown);
    }

    // Spying starts only now, so the events emitted by the loop above are not counted.
    const told = vi.spyOn(globalEvents, 'emits');
    const editor = table.getComponent(MemoEdit);
    // The loop has left the row without a memo, so the first change is told as a new memo and the
    // second as an update of it.
    for (const event of ['change', 'change', 'delete'] as const) editor.vm.$emit(event, { ...memo, stockId: 1 });
    expect(told.mock.calls.map(([event]) => event)).toEqual([
      'unshift-memo',
      'update-memo-from-container',
      'delete-memo-from-container',
    ]);
  });
});
