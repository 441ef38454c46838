import { describe, expect, it } from 'vitest';

import type { ExecutiveChangeRecord } from '@/analytics/company/seniorExecutive/executiveChanges';
import { aggregateExecutiveSharesChangeByDay } from '@/analytics/company/seniorExecutive/executiveChanges';
import { buildExecutiveSharesChangeChartConfig } from '@/analytics/company/seniorExecutive/createExecutiveChangesChart';
import { mergeResumes } from '@/analytics/company/seniorExecutive/resumes';
import { createMajorChangesChart } from '@/analytics/company/shareholders/createMajorChangesChart';
import type { EquityChangeRecord } from '@/analytics/company/shareholders/equityChanges';
import { sumEquityChanges } from '@/analytics/company/shareholders/equityChanges';
import { measureHolders } from '@/analytics/company/shareholders/holderReports';
import type { MajorChangeRecord } from '@/analytics/company/shareholders/majorChanges';
import { getChangeYield, sumMajorChanges } from '@/analytics/company/shareholders/majorChanges';
import type { StockRecord } from '@/api/types';
import type { AnyChartDataset, ChartConfig } from '@/charts/core/types';

const day = (date: number) => new Date(Date.UTC(2026, 5, date, -8));
const stock = { areaCode: 'cn', currency: 'CNY' } as StockRecord;

const getValues = ({ data }: ChartConfig, series: number) =>
  data.datasets[series]!.data.map((point) => (point as { y: number }).y);
const read = ({ data }: ChartConfig, series: number, index: number) => {
  const dataset = data.datasets[series] as AnyChartDataset;
  return [dataset.getFormattedValue?.({ raw: dataset.data[index], dataIndex: index } as never)].flat();
};

describe('major holders', () => {
  const change = (date: number, changeQuantity: number, fields: Partial<MajorChangeRecord> = {}) =>
    ({
      stock,
      date: day(date),
      changeQuantity,
      shareholderName: '<b>周</b>',
      averagePrice: 10,
      ...fields,
    }) as MajorChangeRecord;

  it.each([
    ['earned since', change(1, 100), 0.2],
    ['spared by selling', change(1, -100), -0.2],
    [
      'by the price of the day where none was declared',
      change(1, 100, { averagePrice: 0, candlestickAveragePrice: 8 }),
      0.5,
    ],
    ['unknown without a price of the day', change(2, 100), undefined],
  ])('tells what a change has %s', (_, record, ratio) => {
    // The share was split since: half of what it cost is today's price.
    const prices = [
      { date: day(9), sp: 6, zov_fc_rights: 6 },
      { date: day(1), sp: 10, zov_fc_rights: 5 },
    ];
    const profitRatio = getChangeYield(record, prices)?.profitRatio;
    expect(profitRatio === undefined ? undefined : Math.round(profitRatio * 100) / 100).toBe(ratio);
  });

  it('counts changes without a price as shares alone', () => {
    const unpriced = change(2, 300, { averagePrice: undefined });
    expect(sumMajorChanges([change(1, -100), unpriced])).toEqual({ shares: 200, amount: -1000, averagePrice: 10 });
  });

  it.each([
    ['one price, though sums round', '100@0.1 200@0.1 -7@0.1', 0.1],
    ['sold alone', '-100@10 -200@13', 12],
    ['sold at about what was paid', '300@10 300@14 -100@12', 12],
    ['sold dearer', '300@10 -200@20', undefined],
    ['sold cheaper', '300@10 -200@5', undefined],
    ['sold as many as bought', '300@10 -300@11', undefined],
    ['nothing with a price', '300@0', undefined],
  ])('have an average price only within those of their trades: %s', (_, trades, average) => {
    const rows = trades.split(' ').map((trade) => {
      const [shares = 0, averagePrice] = trade.split('@').map(Number);
      return change(1, shares, { averagePrice });
    });
    const { averagePrice } = sumMajorChanges(rows);
    expect(averagePrice && Number(averagePrice.toFixed(9))).toBe(average);
  });

  it('draws one bar a day and the sum of all ratios, whose sign is that of the change', () => {
    const changes = [
      change(3, -300, { sharesChangeRatio: 0.75 }),
      change(1, 100, { sharesChangeRatio: 0.25 }),
      change(3, 200, { sharesChangeRatio: -0.5 }),
    ];
    const config = createMajorChangesChart(stock, changes, [], 'day');
    expect([getValues(config, 1), getValues(config, 2)]).toEqual([
      [100, -100],
      [0.25, 0],
    ]);
    expect(read(config, 1, 1)).toEqual([
      '合计减持: -100股',
      '增持: 200股 均价: 10元 (&lt;b&gt;周&lt;/b&gt;)',
      '减持: -300股 均价: 10元 (&lt;b&gt;周&lt;/b&gt;)',
    ]);
  });
});

describe('executives', () => {
  const change = (date: number, changedShares: number, avgPrice?: number) =>
    ({ stock, date: day(date), changedShares, avgPrice, shareholderName: '林' }) as ExecutiveChangeRecord;

  it('add up by day, and a change without a price adds nothing', () => {
    const days = aggregateExecutiveSharesChangeByDay([
      change(5, -10, 2),
      change(1, 100, 1),
      change(5, 5),
      change(5, 30, 2),
    ]);
    expect(days.map(({ changedValue, accumulatedValue }) => [changedValue, accumulatedValue])).toEqual([
      [100, 100],
      [40, 140],
    ]);
    expect(days[1]?.accumulatedDecreasedValue).toBe(-20);
  });

  it('name at most five of a day each way, and keep their total until the last price', () => {
    const days = aggregateExecutiveSharesChangeByDay(Array.from({ length: 7 }, (_, index) => change(1, index + 1, 1)));
    const config = buildExecutiveSharesChangeChartConfig(stock, [{ date: day(8) }], days, 'day');
    expect([getValues(config, 1), getValues(config, 2)]).toEqual([[28], [28, 28]]);
    expect(read(config, 1, 0)).toHaveLength(1 + 5 + 1);
  });

  it('are listed once for each appointment, as it was declared first', () => {
    const resume = (date: number, appointment: number) => ({
      date: day(date),
      name: '林',
      jobTitle: '董事',
      appointmentDate: day(appointment),
    });
    const merged = mergeResumes([resume(9, 1), resume(5, 1), resume(20, 15)]);
    expect(merged.map(({ date }) => date)).toEqual([day(20), day(5)]);
  });
});

it('sums up disclosures by the reason of each number', () => {
  const record = {
    disclosureReasons: [{ code: 1101 }, { code: 11031 }],
    numOfSharesInvolvedList: [{ value: 300 }, { value: 999 }],
    averagePricePerShare: { value: 2 },
  } as EquityChangeRecord;
  const unpriced = { ...record, averagePricePerShare: undefined };
  const sold = { ...record, disclosureReasons: [{ code: 1201 }] } as EquityChangeRecord;
  expect([sumEquityChanges([record, unpriced]), sumEquityChanges([record, unpriced, sold])]).toEqual([
    { totalShares: 600, totalAmount: 600, averagePrice: 2 },
    { totalShares: 300, totalAmount: 0, averagePrice: undefined },
  ]);
});

it('measures holders, those in concert together and those of another market not at all', () => {
  const report = {
    date: day(30),
    capitalization: 1000,
    totalCapitalization: 2000,
    totalHoldings: 600,
    shareholders: [
      { holdings: 200, concertPeopleRelationsGroup: 'c' },
      { concertPeopleRelationsGroup: 'c' },
      { holdings: 500, notInMarket: true },
    ],
  };
  measureHolders([report], [{ date: day(28), sp: 3 }]);
  expect(report).toMatchObject({
    totalHoldingsRatio: 0.6,
    shareholders: [{ holdingsRatio: 0.2, marketCap: 600 }, {}, { holdingsRatio: 0 }],
  });
  expect((report as { relationGroupDataMap?: Map<string, object> }).relationGroupDataMap?.get('c')).toEqual({
    holdings: 200,
    ratio: 0.1,
  });
});
