import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { createShareholdersChart } from '@/analytics/ii/createShareholdersChart';
import { createFundFlowChart } from '@/analytics/ii/funds/createFundFlowChart';
import type { StockRecord } from '@/api/types';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';

const stock = { areaCode: 'cn', currency: 'CNY', fsTableType: 'non_financial', stockType: 'index' } as StockRecord;
const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
const getSeries = (config: ChartConfig, index: number) => config.data.datasets[index] as ChartDataset;
const getValues = (config: ChartConfig, index: number) => getSeries(config, index).data.map(({ y }) => y);

beforeEach(() => void vi.useFakeTimers({ now: day('2026-03-02') }));
afterEach(() => void vi.useRealTimers());

it('each day divides by the shareholders of the latest report; days before the first one have no value', () => {
  const toReport = (date: string, shn: number) => ({
    date: day(date),
    reportType: 'interim_report' as const,
    metrics: { mcw: { q: { bs: { shn: { t: shn } } } } },
  });
  const days = ['2025-06-29', '2025-06-30', '2025-09-29', '2025-09-30'];
  const config = createShareholdersChart(
    stock,
    [toReport('2025-06-30', 100), toReport('2025-09-30', 200)],
    days.map((date) => ({ date: day(date), mc: 9e4, cmc: 4e4 })),
    { startDate: day('2025-06-29'), endDate: day('2025-09-30') },
  );
  expect(getValues(config, 2)).toEqual([400, 400, 200]);
});

it('days without money leave no bar, and the sum of the year is told only when all of its days are there', () => {
  const rows = [
    { date: day('2025-12-30'), cp: 10, fet_snif_ma: 5 },
    { date: day('2026-01-05'), cp: 11, fet_snif_ma: 0 },
    { date: day('2026-01-06'), cp: 12, fet_snif_ma: -2 },
    { date: day('2026-01-07'), cp: 13, fet_snif_ma: null },
  ];
  const config = createFundFlowChart(stock, rows, day('2025-12-30'));
  expect([0, 1, 2].map((index) => getValues(config, index))).toEqual([
    [10, 11, 12, 13],
    [5, -2],
    [5, 3],
  ]);
  const getSums = (startDate: Date) =>
    getSeries(createFundFlowChart(stock, rows, startDate), 2).additionalInfos?.map(({ value }) => value);
  expect(getSums(day('2025-12-30'))).toEqual([-2, -2, 3]);
  expect(getSums(day('2026-01-05'))).toEqual([-2, 3]);
  expect(getSeries(createFundFlowChart(stock, [], day('2026-01-05')), 2).additionalInfos).toEqual([]);
});
