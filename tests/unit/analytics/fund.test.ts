import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, describe, expect, it, vi } from 'vitest';

import InfoFund from '@/analytics/detail/InfoFund.vue';
import { groupDividends } from '@/analytics/fund/dividends/groupDividends';
import { createSharesCharts } from '@/analytics/fund/shares/createSharesCharts';
import BenchmarkFields from '@/analytics/fund/valuation/BenchmarkFields.vue';
import { getFittingSeries } from '@/analytics/fund/valuation/fittingSeries';
import { getFittingReport } from '@/analytics/fund/valuation/fittingYears';
import { useBenchmark } from '@/analytics/fund/valuation/useBenchmark';
import type { StockRecord } from '@/api/types';
import { useRequest } from '@/api/useRequest';
import { useUserStore } from '@/user/useUserStore';

import { ModalStub } from '../../support/ModalStub';
import { serveRequests } from '../../support/serveRequests';

const USER = { _id: 'u', name: '林知远', phoneNumber: '13800000000' };

/** Midnight in China, whatever the clock of the device says. */
const day = (text: string) => new Date(`${text}T00:00:00+08:00`);

const createFund = (fields: Record<string, unknown> = {}): StockRecord =>
  ({ _id: 7, stockType: 'fund', areaCode: 'cn', exchange: 'sh', currency: 'CNY', name: 'F', ...fields }) as never;

describe('the fitting of a fund to its index', () => {
  const fund = (...records: [date: string, value: number][]) =>
    records.map(([date, zov_nv_fc]) => ({ date: day(date), zov_nv_fc }));
  const index = (...records: [date: string, cp: number, r_cp?: number][]) =>
    records.map(([date, cp, r_cp]) => ({ date: day(date), cp, r_cp }));
  const PLAIN = { indexWeight: 1, indexFloatingRatio: 0 };

  it('starts at the first common day; the benchmark grows by its yearly rate', () => {
    const funds = fund(['2023-01-02', 1], ['2023-01-03', 2], ['2024-01-03', 3]);
    const indices = index(['2023-01-03', 100], ['2024-01-03', 100]);
    const { start, benchmark, difference } = getFittingSeries(
      funds,
      indices,
      'cp',
      { indexWeight: 0.95, indexFloatingRatio: 0.02 },
      'cn',
    );
    expect(start).toEqual(day('2023-01-03'));
    expect(benchmark.map(({ y }) => y)).toEqual([0, 0.02]);
    expect(difference.map(({ y }) => y)).toEqual([0, expect.closeTo(1.5 / 1.02 - 1)]);
  });

  it('leaves out days without the series shown, and has no lines without a common day', () => {
    const funds = fund(['2023-01-03', 1], ['2023-01-04', 2], ['2023-01-05', 3], ['2023-01-06', 3]);
    const indices = index(['2023-01-03', 90], ['2023-01-04', 100, 200], ['2023-01-05', 100], ['2023-01-06', 150, 300]);
    const { start, benchmark, difference } = getFittingSeries(funds, indices, 'r_cp', PLAIN, 'cn');
    expect([start, benchmark.map(({ y }) => y), difference.map(({ y }) => y)]).toEqual([
      day('2023-01-04'),
      [0, 0.5],
      [0, 0],
    ]);
    const apart = getFittingSeries(funds, index(['2022-01-03', 100]), 'cp', PLAIN, 'cn');
    expect([apart.fund, apart.benchmark, apart.difference]).toEqual([[], [], []]);
  });

  it('compares each year with the one before, and takes the yield where there is no total return', () => {
    const funds = fund(['2021-12-31', 1], ['2022-12-30', 1.1], ['2023-01-03', 1.1], ['2023-06-30', 1.21]);
    const indices = index(['2021-12-31', 100, 100], ['2022-12-30', 105, 108], ['2023-06-30', 115.5]);
    const { years, annualYieldReturnDifference, annualTotalReturnDifference } = getFittingReport(
      funds,
      indices,
      day('2022-01-01'),
      'cn',
    );
    const near = (value: number) => expect.closeTo(value, 6) as number;
    expect(years).toMatchObject([
      { year: 2023, priceChange: near(0.1), yieldRate: near(0.1), trackingDifference: near(0) },
      { year: 2022, priceChange: near(0.1), totalReturn: near(0.08), trackingDifference: near(0.02) },
    ]);
    // One common day: its difference.
    expect(years[1]?.trackingError).toBeCloseTo(1.1 - 1.08);
    expect(annualYieldReturnDifference).toBeCloseTo((1.21 - 1.155 + 1) ** (1 / (1 + 180 / 365)) - 1, 4);
    expect(annualTotalReturnDifference).toBeNaN();
    expect(getFittingReport(funds.slice(2), indices, day('2023-01-01'), 'cn').years).toEqual([]);
  });

  it('takes all digits of a benchmark, and an emptied field', async () => {
    const wrapper = mount(BenchmarkFields, { props: { entry: { indexWeight: 0.95, indexFloatingRatio: 0 } } });
    const [weight, ratio] = wrapper.findAll('input');
    expect([weight, ratio].map((field) => field?.element.value)).toEqual(['95', '0']);
    await ratio?.setValue('0.0175');
    await weight?.setValue('');
    expect(wrapper.emitted('change')).toEqual([
      [{ indexFloatingRatio: expect.closeTo(0.000175, 9) as number }],
      [{ indexWeight: undefined }],
    ]);
  });

  it("keeps a user's benchmark, the last entry of a fast typist too; asks nothing for a visitor", async () => {
    setActivePinia(createPinia());
    const { doRequest } = useRequest();
    const visitor = useBenchmark(7);
    useUserStore().isKnown = true;
    const requests = serveRequests();
    visitor.change({ indexWeight: 0 }, 300);
    (await visitor.load(doRequest, 300))();
    expect([requests, visitor.benchmark.value.indexWeight]).toEqual([[], 0]);

    useUserStore().$patch({ user: USER, isKnown: true });
    const arrivals: (() => void)[] = [];
    const log = serveRequests({
      'PUT ugd/param': () => new Promise<object>((resolve) => arrivals.push(() => resolve({}))),
      'GET ugd/param': { params: { indexId: 300, indexWeight: 0.09 } },
    });
    const user = useBenchmark(7);
    user.change({ indexWeight: 0.09 }, 300);
    user.change({ indexWeight: 0 }, 300);
    const loading = user.load(doRequest, 300);
    for (const count of [1, 2]) {
      await vi.waitFor(() => expect(arrivals).toHaveLength(count));
      arrivals[count - 1]?.();
    }
    (await loading)();
    const saves = log.filter((request) => request.startsWith('PUT'));
    expect([saves.length, saves[1]]).toEqual([2, expect.stringContaining('"indexWeight":0,')]);
    expect(user.benchmark.value).toEqual({ indexWeight: 0, indexFloatingRatio: 0 });
  });
});

it("groups dividends by the years of the fund's area", () => {
  const dividends = [
    { date: day('2023-12-31'), dividendRate: 0.1 },
    { date: day('2024-01-01'), dividendRate: 0.2 },
    { date: day('2024-06-01') },
  ];
  expect(groupDividends(dividends, 'cn')).toEqual([
    { yearTime: 2024, yearDividendRate: 0.2, dataList: [dividends[2], dividends[1]] },
    { yearTime: 2023, yearDividendRate: 0.1, dataList: [dividends[0]] },
  ]);
});

describe('the shares of a fund', () => {
  const date = day('2024-01-02');
  const traded = { date, fp: 2, nv: 3, nv_forward: 1, et_shares: 10, et_shares_forward: 30, et_as: 0 };
  const data = {
    exchangeTradedList: [traded],
    netInflowList: [1, undefined, 2].map((subscriptionNetInflow) => ({ date, et_snif: -5, subscriptionNetInflow })),
    sharesList: [{ date, s: 5, s_forward: 50 }],
    assetScaleList: [],
    netValueList: [],
    dateFlag: 'day' as const,
  };
  const getValues = (config: ReturnType<typeof createSharesCharts>['shares']) =>
    config?.data.datasets.map(({ data: points }) => points.map((point) => (point as { y: unknown }).y));

  it('are worth their own price, adjusted or not', () => {
    const lof = createSharesCharts(createFund({ lofFundFlag: true }), 'forward', data);
    expect(getValues(lof.exchangeTraded)).toEqual([[2], [30], [20]]);
    expect(getValues(lof.shares)?.[0]).toEqual([50]);
    const etf = createSharesCharts(createFund(), 'normal', data);
    expect([getValues(etf.exchangeTraded), etf.shares]).toEqual([[[3], [10], [undefined]], undefined]);
    expect(getValues(etf.netInflow)?.slice(1)).toEqual([
      [-5, -5, -5],
      [1, NaN, NaN],
    ]);
  });

  it('have no chart when nothing is known of them', () => {
    const empty = { ...data, exchangeTradedList: [], sharesList: [] };
    expect(createSharesCharts(createFund({ exchange: 'jj' }), 'normal', empty)).toEqual({ hasBoth: false });
  });
});

describe('the header of a fund', () => {
  beforeEach(() => setActivePinia(createPinia()));

  const getText = (fields: Record<string, unknown>) =>
    mount(InfoFund, { props: { stock: createFund(fields) }, global: { stubs: { IonModal: ModalStub } } })
      .text()
      .replace(/\s+/g, ' ');

  it.each([
    [-0.015, '折价率: 1.50%'],
    [0, '溢价率: 0%'],
    [0.015, '溢价率: 1.50%'],
  ])('says of a premium of %s "%s"', (f_pnv_pr, text) => {
    expect(getText({ hotMetrics: { f_nlacan: { f_c_c: 1, f_nv: 1, f_pnv_pr } } })).toContain(text);
  });

  it('names its type with its flags, and nobody who manages it when there is none', async () => {
    const text = getText({ exchange: 'jj', indexFundFlag: true, etfFundFlag: true, lofFundFlag: true, managers: [] });
    await flushPromises();
    expect(text).toContain('指数基金(ETF,LOF)');
    expect(text).not.toMatch(/溢价率|基金经理|退市日期/);
  });
});
