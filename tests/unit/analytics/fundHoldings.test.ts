import { afterEach, describe, expect, it, vi } from 'vitest';

import type { ReportGranularity } from '@/analytics/company/shareholders/compareHolders';
import type { FundHolding, HoldingClassification } from '@/analytics/company/shareholders/fundHoldings';
import { ShareholderChangeUtil } from '@/analytics/company/shareholders/ShareholderChangeUtil';
import { ShareholdersUtil } from '@/analytics/company/shareholders/ShareholdersUtil';
import type { StockSummary } from '@/api/types';

const [MAOTAI, LIQUOR] = [600519, 30] as const;
const stocks = [
  { _id: MAOTAI, name: '贵州茅台', stockCode: '600519', exchange: 'sh' },
  { _id: LIQUOR, name: '白酒', stockCode: '340500', exchange: 'sw' },
] as StockSummary[];

const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
const MARCH = day('2026-03-31');
const JUNE = day('2026-06-30');
const SEPTEMBER = day('2026-09-30');
const DECEMBER = day('2026-12-31');

const compare = (
  holdings: FundHolding[],
  classification: HoldingClassification = 'company',
  granularity: ReportGranularity = 'q',
) =>
  ShareholderChangeUtil.getFundIdShareholdersTableColumnListMap(
    [1, 2],
    'fund',
    [MARCH, JUNE, SEPTEMBER, DECEMBER].map((date) => ({
      fundId: 1,
      date,
      assetScale: 1000,
      ei_c: 900,
      top10ShareholdingsMarketCap: 0,
      marketShareholdingsMarketCapMap: { a: 800 },
    })),
    holdings,
    stocks,
    granularity,
    classification,
  );

afterEach(() => void vi.useRealTimers());

describe('the holdings of funds', () => {
  it('are compared with the last full list, fund by fund, without unknown companies', () => {
    const hold = (date: Date, holdings: number, fundId = 1, stockId: number = MAOTAI) => ({
      fundId,
      date,
      stockId,
      holdings,
    });
    const reports = compare([hold(JUNE, 500), hold(JUNE, 5, 1, 7), hold(SEPTEMBER, 9, 2), hold(DECEMBER, 900)]);
    const getMarks = (id: number) =>
      reports.get(id)?.map(({ shareholders }) => shareholders.map(({ stock, oldStatus }) => [stock?.name, oldStatus]));
    expect(getMarks(1)).toEqual([[], [['贵州茅台', 'new']], [], [['贵州茅台', 'increase']]]);
    expect(getMarks(2)).toEqual([[], [], [['贵州茅台', 'new']], []]);
  });

  it.each<[ReportGranularity, Date[]]>([
    ['q', [MARCH, JUNE, SEPTEMBER, DECEMBER]],
    ['hy', [JUNE, DECEMBER]],
    ['y', [DECEMBER]],
  ])('by "%s" show the reports of %o', (granularity, dates) => {
    expect(
      compare([], 'company', granularity)
        .get(1)
        ?.map(({ date }) => date),
    ).toEqual(dates);
  });

  it('fill a spreadsheet, with the figures that are published', () => {
    vi.setSystemTime(day('2026-10-15'));
    const holdings = [MARCH, JUNE, SEPTEMBER].map((date, index) => ({
      fundId: 1,
      date,
      industryId: LIQUOR,
      stockId: MAOTAI,
      holdings: 100,
      marketCap: 250 * (index + 1),
    }));
    const write = (classification: HoldingClassification, month: number) => {
      const reports =
        compare(holdings, classification)
          .get(1)
          ?.slice(month, month + 1) ?? [];
      const content = ShareholdersUtil.getTableCsvContent({ reports, classification, market: 'a' });
      return content.replace('\uFEFF', '').split('\r\n');
    };
    expect(write('company', 1)).toEqual([
      '2026-Q2',
      '资产规模,1000',
      '权益投资(股票)占比,0.9',
      '所选市场股票占比,0.8',
      '前十大持仓占比,0',
      '贵州茅台(sh),"=""600519""",不变,0.5,500,100,',
    ]);
    expect(write('one', 0)[3]).toBe('所选市场股票占比,--');
    expect(write('one', 2)).toEqual([
      '2026-Q3',
      '资产规模,--',
      '权益投资(股票)占比,--',
      '所选市场股票占比,--',
      '前十大持仓占比,--',
      '白酒,"=""340500""",增持,0.75,750',
    ]);
  });
});
