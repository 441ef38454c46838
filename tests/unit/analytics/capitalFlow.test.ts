import { describe, expect, it } from 'vitest';

import { getConnectRows } from '@/analytics/company/capitalFlow/connectRows';
import { createBlockDealsChart } from '@/analytics/company/capitalFlow/createBlockDealsChart';
import type { BlockDealRecord } from '@/analytics/company/capitalFlow/tradingRecords';
import { accumulateByReport } from '@/analytics/company/dividendFinancing/buildDividendToFinancingChartConfig';
import type { StockRecord } from '@/api/types';

const day = (date: number) => new Date(Date.UTC(2026, 5, date, -8));
const stock = { areaCode: 'cn', currency: 'CNY' } as StockRecord;

describe('what the connect bought', () => {
  const recentDates = [12, 11, 10, 9, 8].map((date) => ({ date: day(date) }));
  const describeRows = (latest: object) =>
    getConnectRows({ recentDates, latest }).map(({ date, day: count, isWindow }) =>
      isWindow ? `${count}d` : date.getUTCDate() + 1,
    );

  it('stands behind the last day of each window, the longest first, and drops days before the last week', () => {
    const latest = {
      1: { date: day(12), latestDate: day(12), rank: 3 },
      5: { date: day(6), latestDate: day(10) },
      20: { date: day(1), latestDate: day(10) },
    };
    expect(describeRows(latest)).toEqual([12, 11, 10, '20d', '5d']);
    expect(getConnectRows({ recentDates, latest })[0]).toMatchObject({ rank: 3, day: 1 });
  });

  it('has the newest day as a window of its own where no daily row is that of it', () => {
    expect(describeRows({ 1: { date: day(13), latestDate: day(13) } })).toEqual([12, 11, 10, 9, 8, '1d']);
    expect(getConnectRows({})).toEqual([]);
  });
});

it('colours a day of block deals by the price before it, whatever the last digits of its mean', () => {
  const deal = (date: number, tradingPrice: number) =>
    ({ date: day(date), tradingPrice, tradingVolume: 10, tradingAmount: 10 * tradingPrice }) as BlockDealRecord;
  const deals = [deal(2, 1.35), deal(2, 1.35), deal(2, 1.35), deal(3, 1.4), deal(4, 1.2)];
  const prices = [{ date: day(1), sp: 1.35 }];
  const { data } = createBlockDealsChart(stock, deals, prices, day(2), 'day');
  expect(data.datasets[0]!.data).toEqual([]);
  expect(data.datasets[1]!.borderColor).toEqual([
    'rgba(255, 127, 14, 0.95)',
    'rgba(255, 39, 40, 0.95)',
    'rgba(44, 160, 44, 0.95)',
  ]);
});

it('adds up dividends and offerings until each report came out, from the first report with any', () => {
  const reports = [2, 10, 20].map((date) => ({ date: day(date - 1), firstReportDate: day(date), stockId: 1 }));
  const financing = [
    { dataSourceName: 'spo', date: day(10), value: 7 },
    { dataSourceName: 'bond_convert_info', date: day(19), value: 1 },
    { dataSourceName: 'bond_convert_info', date: day(18), value: 100 },
  ];
  const dividends = [{ stockId: 1, date: day(11), accurateDate: day(11), value: 5 }];
  const rows = accumulateByReport(reports as never, dividends, financing as never);
  expect(rows.map(({ totalDividend, totalFinancing }) => [totalDividend, totalFinancing])).toEqual([
    [0, 7],
    [5, 8],
  ]);
});
