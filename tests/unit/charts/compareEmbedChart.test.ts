import { flushPromises, mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';

import { metricsCompareApi } from '@/api/metricsCompareApi';
import { stockApi } from '@/api/stockApi';
import { ugdMetricsCompareApi } from '@/api/ugdMetricsCompareApi';
import MetricsCompareEmbedChart from '@/charts/compare/MetricsCompareEmbedChart.vue';
import { createCompany } from '@/dev/sampleStocks';

const company = createCompany(0);
const id = `${company._id}.ps.toi.t`;
const record = {
  _id: 't',
  name: '营业收入',
  granularity: 'q',
  fsReportTypeFilter: 'q1',
  stockCompareList: [{ stockId: company._id, selectedMetricsIds: ['cn.non_financial.ps.toi'], calculateType: 't' }],
};
const points = [{ date: new Date('2025-03-31'), value: 5, reportType: 'first_quarterly_report' }];
const answer = (data: unknown) => Promise.resolve({ status: 200, data }) as never;

const load = vi.spyOn(ugdMetricsCompareApi, 'getMetricsCompareTemplate');
const save = vi.spyOn(ugdMetricsCompareApi, 'updateMetricsCompareTemplate');
const ask = vi.spyOn(metricsCompareApi, 'getCompareInfo');

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(stockApi, 'getStockByIds').mockReturnValue(answer([company]));
  ask.mockReturnValue(answer({ targetInfo: { currency: 'CNY', areaCode: 'cn' }, metricsData: { [id]: points } }));
  save.mockReturnValue(answer({}));
});

async function open() {
  const props = { templateId: 't', startDate: new Date('2021-01-01'), endDate: new Date('2026-01-01') };
  const chart = mount(MetricsCompareEmbedChart, { props, attachTo: document.body });
  await flushPromises();
  return chart;
}

it.each([true, false])(
  'keeps the choices of the owner alone, and draws anew for everybody (owner: %s)',
  async (isMine) => {
    load.mockReturnValue(answer({ ...record, isMine }));
    const chart = await open();
    expect(chart.text()).toContain('一季报');

    await chart
      .findAll('[role="radio"]')
      .find((option) => option.text() === '半年')
      ?.trigger('click');
    await flushPromises();
    const choices = { granularity: 'hy', stackType: 'parallel', fsReportTypeFilter: 'all' };
    expect(save.mock.calls).toEqual(isMine ? [['t', choices]] : []);
    expect(ask).toHaveBeenCalledTimes(2);
    expect(ask).toHaveBeenLastCalledWith(expect.objectContaining({ stockCompareList: [{ id, hide: false }] }));
  },
);

it('offers to load a chart again that failed to come', async () => {
  load.mockRejectedValueOnce(new Error('no network')).mockReturnValue(answer(record));
  const chart = await open();
  expect(ask).not.toHaveBeenCalled();
  await chart.get('button').trigger('click');
  await flushPromises();
  expect(chart.get('h3').text()).toBe('营业收入');
  expect(ask).toHaveBeenCalledTimes(1);
});
