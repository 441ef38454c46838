import { describe, expect, it } from 'vitest';

import { buildMarginTradingChartConfigs } from '@/analytics/shared/marginTradingCharts';
import { buildMutualMarketChartConfig } from '@/analytics/shared/buildMutualMarketChartConfig';
import type { AnyChartDataset, ChartConfig } from '@/charts/core/types';
import type { StockType } from '@/constants';

const day = (date: number) => new Date(Date.UTC(2026, 5, date, -8));
const createStock = (stockType: StockType) => ({ stockType, areaCode: 'cn', currency: 'CNY' }) as const;

/** What the tooltip says of a series at a point. */
const read = ({ data: { datasets } }: ChartConfig, series: number, index = 0) => {
  const dataset = datasets[series] as AnyChartDataset;
  return [dataset.getFormattedValue?.({ raw: dataset.data[index], dataIndex: index, dataset } as never)].flat();
};
const getValues = ({ data: { datasets } }: ChartConfig, series: number) =>
  datasets[series]!.data.map((point) => (point as { y?: number }).y);

describe('margin trading', () => {
  const prices = [{ date: day(1), zov_fc_rights: 10, cp: 3000, mc: 1e12 }];
  const margin = [
    {
      date: day(1),
      financingNetPurchaseAmount: -2e8,
      financingBalance: 4e9,
      financingRepaymentAmount: 5e8,
      cmc: 1e11,
      mc: 1e12,
    },
    { date: day(2), financingNetPurchaseAmount: 0, financingBalance: 4e9 },
  ];
  const build = (mode: 'numerical_value' | 'proportion', stockType: StockType = 'company') =>
    buildMarginTradingChartConfigs(createStock(stockType), mode, prices, margin, 'week');

  it('shows amounts, or their part of the market cap of the same day', () => {
    const amounts = build('numerical_value').balanceChartConfig;
    const ratios = build('proportion').balanceChartConfig;
    expect([getValues(amounts, 2), getValues(ratios, 2)]).toEqual([
      [4e9, 4e9],
      [0.04, undefined],
    ]);
    expect([read(amounts, 2), read(ratios, 2), read(ratios, 2, 1)]).toEqual([
      ['40亿元'],
      ['4% (融资余额: 40亿元)'],
      ['-- (融资余额: 40亿元)'],
    ]);
    const [falling, none] = amounts.data.datasets[1]!.backgroundColor as string[];
    expect([falling, none]).toEqual(['rgba(44, 160, 44, 0.75)', 'rgba(255, 39, 40, 0.75)']);
    expect(amounts.data.datasets[1]!.label).toBe('周增减(融资余额)');
  });

  it('draws what is paid back below zero, and says it as the amount that it is', () => {
    const { financingChartConfig } = build('proportion');
    expect([getValues(financingChartConfig, 3)[0], read(financingChartConfig, 3)]).toEqual([-5e8, ['5亿元']]);
    expect(financingChartConfig.data.datasets[3]!.additionalInfos?.[0]?.value).toBe(5e8);
  });

  it.each<[StockType, string, string[]]>([
    ['company', '佐维安前复权股价 (元)', ['10元']],
    ['index', '收盘点位', ['3,000']],
    ['industry', '市值 (元)', ['1万亿元']],
  ])('of a %s stands against its own measure', (stockType, label, text) => {
    const { balanceChartConfig } = build('numerical_value', stockType);
    expect([balanceChartConfig.data.datasets[0]!.label, read(balanceChartConfig, 0)]).toEqual([label, text]);
  });
});

it('compares an index with its record before, and tells what the connect holds of it', () => {
  const records = [
    { date: day(1), cp: 3000, mm_nba: 0, shareholdingsAmountToMarketCapRatio: 0.04, ha_shm: 2e12 },
    { date: day(2), cp: 3300, mm_nba: -1e9, shareholdingsAmountToMarketCapRatio: 0.05, ha_shm: 3e12 },
  ];
  const config = buildMutualMarketChartConfig(createStock('index'), records, 'ha', 'day');
  expect([read(config, 0), read(config, 0, 1), read(config, 2, 1)]).toEqual([
    ['3,000(涨跌幅: 0%)'],
    ['3,300(涨跌幅: 10%)'],
    ['5%', '持股市值 : 3万亿元'],
  ]);
});
