import { flushPromises, mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { describe, expect, it } from 'vitest';

import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import TableHotMetricsCell from '@/tables/TableHotMetricsCell.ce.vue';
import TableMixedMetrics from '@/tables/TableMixedMetrics.vue';

import { ModalStub } from '../../support/ModalStub';
import { Refusal, serveRequests } from '../../support/serveRequests';

it.each([
  ['number_medium', '-3.34亿元'],
  ['number_large', '-3.34亿元'],
] as const)('an amount of type %s reads %s', (displayType, text) => {
  const stock = { _id: 1, areaCode: 'cn', stockType: 'company' } as HotMetricsRow['stock'];
  const field = { name: 'amount', label: '', displayType, hasCurrency: true };
  const hotMetrics = { stock, currency: 'CNY', amount: -334_191_800 };
  expect(mount(TableHotMetricsCell, { props: { field, stock, hotMetrics } }).text()).toBe(text);
});

describe('a mixed table', () => {
  const memo = { _id: 'm', content: 'https://example.com', shareType: 'public' };
  const stock = { _id: 1, name: '华岭重工', areaCode: 'cn', stockType: 'company', currency: 'CNY', memo };

  async function open() {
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
    await flushPromises();
    return wrapper;
  }

  it("keeps the catalogue's columns when the user's own metrics can't be loaded", async () => {
    expect((await open()).find('tbody .price-metrics, tbody td:nth-child(3)').text()).toBe('10.00亿元');
  });
});
