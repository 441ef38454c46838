import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { buildDividendChartConfig } from '@/analytics/company/dividendFinancing/buildDividendChartConfig';
import { buildDividendModel } from '@/analytics/company/dividendFinancing/buildDividendModel';
import { buildDividendToFinancingChartConfig } from '@/analytics/company/dividendFinancing/buildDividendToFinancingChartConfig';
import { buildFinancingModel } from '@/analytics/company/dividendFinancing/buildFinancingModel';
import { computeDividendCostRecovery } from '@/analytics/company/dividendFinancing/costRecovery';
import type { DividendRecord, FsReportRecord } from '@/analytics/company/dividendFinancing/dividendRecords';
import { DividendUtil } from '@/analytics/company/dividendFinancing/DividendUtil';
import type { StockRecord } from '@/api/types';

const A_SHARE = 600001;
const B_SHARE_SZ = 200012;
const H_SHARE = 1_000_000_000_000_700;
const US_SHARE = 100_000_000_000_100;

const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
const report = (date: string, firstReportDate: string, fields: Partial<FsReportRecord> = {}): FsReportRecord => ({
  stockId: A_SHARE,
  date: day(date),
  firstReportDate: day(firstReportDate),
  reportDate: day(firstReportDate),
  reportType: date.endsWith('12-31')
    ? 'annual_report'
    : date.endsWith('06-30')
      ? 'interim_report'
      : 'third_quarterly_report',
  currency: 'CNY',
  q: { ps: { npatoshopc: { t: 1000, t_o: 1000 } } },
  ...fields,
});
const plan = (date: string, fsEndDate: string | undefined, fields: Partial<DividendRecord> = {}): DividendRecord => ({
  stockId: A_SHARE,
  date: day(date),
  fsEndDate: fsEndDate ? day(fsEndDate) : undefined,
  dividend: 1,
  exchangeRate: 1,
  currency: 'CNY',
  ...fields,
});
const stock = { _id: A_SHARE, areaCode: 'cn', market: 'a', currency: 'CNY' } as StockRecord;

beforeEach(() => void vi.setSystemTime(day('2026-12-01')));
afterEach(() => void vi.useRealTimers());

describe('the amount of a plan', () => {
  const oneClass = { capitalization: 100, outstandingSharesA: 60, limitedSharesA: 40 };
  const twoClasses = { capitalization: 100, outstandingSharesA: 60, outstandingSharesB: 10, capitalizationH: 30 };
  it.each<[string, Partial<DividendRecord>, object, 'a' | 'b' | 'h' | undefined, number | undefined]>([
    ['as disclosed', { dividendAmount: 90, exchangeRate: 2 }, oneClass, undefined, 180],
    ['by the shares that it names', { benchmarkSharesFromBorad: 95, benchmarkShares: 80 }, oneClass, undefined, 95],
    ['by all shares', {}, oneClass, undefined, 100],
    ['by the shares of a market', {}, twoClasses, 'a', 60],
    ['by those of another', {}, twoClasses, 'b', 10],
    ['as disclosed when the sum is near it', { dividendAmount: 91 }, twoClasses, undefined, 91],
    ['by the sum when it is far from it', { dividendAmount: 90 }, twoClasses, undefined, 100],
    [
      'in Hong Kong dollars for a B share of Shenzhen',
      { stockId: B_SHARE_SZ, totalShareCapitalBeforeTransfer: 100, dividendAmount: 100, dividendHKD: 1.1 },
      twoClasses,
      undefined,
      110.00000000000001,
    ],
    [
      'unknown before the first capital',
      { fsEndDate: day('2019-12-31'), date: day('2019-12-31') },
      oneClass,
      undefined,
      undefined,
    ],
  ])('counts %s', (_, fields, capital, market, value) => {
    const dividend = plan('2026-04-20', '2025-12-31', fields);
    const states = [{ stockId: dividend.stockId, date: day('2020-01-01'), ...capital }];
    DividendUtil.setValueFromCapitalStructures([dividend], states as never, { market });
    expect(dividend.value).toBe(value);
  });
});

it.each<[string, DividendRecord, FsReportRecord[], string | undefined, string]>([
  ['its own', plan('2026-04-20', '2025-12-31'), [report('2025-12-31', '2026-04-18')], '2025-12-31', '2026-04-18'],
  [
    'one that came out near the plan',
    plan('2026-04-20', '2025-06-30'),
    [report('2025-12-31', '2026-04-18')],
    '2025-12-31',
    '2026-04-18',
  ],
  [
    'none, and forgets the period',
    plan('2026-07-20', '2025-12-31'),
    [report('2025-12-31', '2026-04-18')],
    undefined,
    '2026-07-20',
  ],
  [
    'the annual one first in Hong Kong',
    plan('2026-03-20', undefined, { stockId: H_SHARE }),
    [report('2025-12-31', '2026-03-20'), report('2026-06-30', '2026-03-18')]
      .reverse()
      .map((item) => ({ ...item, stockId: H_SHARE })),
    '2025-12-31',
    '2026-03-20',
  ],
  [
    'the newest one before the ex date in the United States',
    plan('2026-08-10', undefined, { stockId: US_SHARE, exDate: day('2026-08-10') }),
    [report('2026-06-30', '2026-08-01', { stockId: US_SHARE })],
    '2026-06-30',
    '2026-08-01',
  ],
])('places a plan at the report: %s', (_, dividend, reports, fsEndDate, accurateDate) => {
  DividendUtil.mergeFsInfoToDividend([dividend], reports);
  expect([dividend.fsEndDate, dividend.accurateDate]).toEqual([fsEndDate && day(fsEndDate), day(accurateDate)]);
});

describe('years of dividends', () => {
  const annuals = [
    report('2025-12-31', '2026-04-18'),
    report('2024-12-31', '2025-04-18'),
    report('2023-12-31', '2024-04-18'),
  ];
  const build = (dividendList: DividendRecord[], fsList: FsReportRecord[]) =>
    buildDividendModel({
      stock,
      startDate: day('2022-01-01'),
      fsList,
      dividendList,
      capitalStructureList: [
        { stockId: A_SHARE, date: day('2000-01-01'), capitalization: 100, outstandingSharesA: 100 },
      ],
    });
  const getCounts = ({ dividendsAnnualFsList }: ReturnType<typeof build>) =>
    dividendsAnnualFsList.map(({ annualFs, dividendYearList }) => [
      annualFs.isMocked ? 'next' : annualFs.date.getFullYear(),
      dividendYearList.length,
    ]);

  it('keep years without one, and leave out what was withdrawn or paid in kind', () => {
    const model = build(
      [
        plan('2026-04-18', '2025-12-31'),
        plan('2025-08-28', '2025-06-30', { dividend: 0.5 }),
        plan('2025-05-10', '2025-12-31', { abortedDate: day('2025-06-01') }),
        plan('2024-04-18', '2023-12-31', { type: 'physical' }),
      ],
      [annuals[0]!, report('2025-06-30', '2025-08-28'), ...annuals.slice(1)],
    );
    expect(getCounts(model)).toEqual([
      [2025, 3],
      [2024, 0],
      [2023, 1],
    ]);
    expect([model.totalDividend, model.totalProfit, model.totalCurrency]).toEqual([150, 3000, 'CNY']);
  });

  it('put what came after the newest annual report first, and count it in neither sum', () => {
    const paid = [plan('2026-08-28', '2026-06-30'), plan('2026-04-18', '2025-12-31')];
    const interim = report('2026-06-30', '2026-08-28');
    const withInterim = build(structuredClone(paid), [interim, ...annuals]);
    expect(getCounts(withInterim)[0]).toEqual([2026, 1]);
    const withNext = build([plan('2026-08-28', undefined), paid[1]!], annuals);
    expect(getCounts(withNext)[0]).toEqual(['next', 1]);
    for (const model of [withInterim, withNext]) expect([model.totalDividend, model.totalProfit]).toEqual([100, 3000]);
    expect(getCounts(build([paid[1]!], annuals))[0]).toEqual([2025, 1]);
  });

  it('sum up in the currency of the share price when there are several', () => {
    const model = build(
      [plan('2026-04-18', '2025-12-31', { currency: 'USD', exchangeRate: 7 })],
      [{ ...annuals[0]!, q: { ps: { npatoshopc: { t: 7000, t_o: 1000 } } } }],
    );
    expect([model.totalDividend, model.totalProfit, model.totalCurrency]).toEqual([700, 7000, 'CNY']);
  });
});

const pay = (exDate: string, fields: Partial<DividendRecord> = {}) =>
  plan(exDate, undefined, { exDate: day(exDate), ...fields });

it('pays back one share: bonus shares earn from the next payment on, an allotment on the ex date too', () => {
  const input = {
    prices: [{ date: day('2025-01-02'), sp: 10 }],
    dividends: [
      pay('2025-06-01', { bonusSharesFromProfit: 1 }),
      pay('2026-06-01'),
      pay('2026-07-01', { abortedDate: day('2026-06-20') }),
      pay('2027-06-01'),
    ],
    allotments: [{ date: day('2025-06-01'), exDate: day('2025-06-01'), allotmentRatio: 0.5, allotmentPrice: 5 }],
    splits: [],
    endDate: day('2026-12-01'),
  };
  // One yuan for one share, then one for each of three; the allotment cost 5 for half of two shares.
  expect(computeDividendCostRecovery(input)).toMatchObject({ startPrice: 10, received: 4, ratio: 4 / 15 });
  expect(computeDividendCostRecovery({ ...input, dividends: [] })).toBeUndefined();
  expect(computeDividendCostRecovery({ ...input, prices: [] })).toBeUndefined();
});

it('pays back one share: a split counts once in whatever order payments were announced, a dropped allotment never', () => {
  const during = { date: day('2025-07-01'), exDate: day('2025-07-01') };
  const recovery = computeDividendCostRecovery({
    prices: [{ date: day('2025-01-02'), sp: 10 }],
    dividends: [pay('2025-12-01'), pay('2025-09-01', { date: day('2025-03-01') }), pay('2025-06-01')],
    allotments: [{ ...during, status: 'terminated', allotmentRatio: 0.5, allotmentPrice: 5 }],
    splits: [{ ...during, splitRatio: 2 }],
    endDate: day('2026-12-01'),
  });
  expect(recovery).toMatchObject({ received: 5, ratio: 0.5 });
});

describe('what a company raised', () => {
  const model = buildFinancingModel({
    stock: { ...stock, ipoDate: day('2024-03-01') },
    zovForwardAdjustedList: [
      { date: day('2026-06-01'), sp: 40, zov_fc_rights: 40 },
      { date: day('2025-06-01'), sp: 20, zov_fc_rights: 10 },
      { date: day('2024-03-01'), sp: 12, zov_fc_rights: 12 },
    ],
    capitalStructureList: [
      { stockId: A_SHARE, date: day('2024-03-01'), capitalization: 125, outstandingSharesA: 125 },
      { stockId: A_SHARE, date: day('2023-01-01'), capitalization: 100, limitedSharesA: 100 },
    ],
    fsList: [report('2022-12-31', '2023-04-18'), report('2024-12-31', '2025-04-18')],
    dividendList: [
      plan('2025-04-18', '2024-12-31'),
      plan('2025-04-18', '2024-12-31', { dividend: 0 }),
      plan('2025-04-18', '2024-12-31', { abortedDate: day('2025-05-20') }),
    ],
    spoList: [
      {
        date: day('2025-06-01'),
        sharePrice: 20,
        sharesOffered: 50,
        offerAmount: 1000,
        offerAmountFromCash: 600,
        beforeSpoCapitalStructure: 125,
      },
    ],
    ipoList: [{ date: day('2024-03-01'), sharePrice: 12, sharesOffered: 25, offerAmount: 300 }],
    allotmentList: [
      {
        date: day('2025-06-01'),
        status: 'implemented',
        allotmentRatio: 0.3,
        allotmentPrice: 8,
        allotmentShares: 10,
        fundRasingAmount: 80,
        predictFundRasingAmount: 100,
      },
      { date: day('2025-06-01'), status: 'terminated', allotmentPrice: 8, allotmentShares: 10 },
    ],
    bondConvertYearlyList: [{ date: day('2025-06-01'), convertAmount: 70 }],
  });

  it('stands newest first, each offering with its amount, its size and its price in terms of today', () => {
    const rows = model.financingList.map((row) => [
      row.dataSourceName,
      row.value,
      row.ratioToCapitalization,
      row.zov_fc_rights,
    ]);
    expect(rows).toEqual([
      ['bond_convert_info', 70, undefined, undefined],
      ['allotment', 80, 0.24, 4],
      ['spo', 600, 0.4, 10],
      ['ipo', 300, 0.25, 6],
    ]);
  });

  it('comes with the annual reports since the listing and one for the time after the last', () => {
    expect(model.fsList.map(({ date }) => date)).toEqual([day('2024-12-31'), day('2025-12-31')]);
    expect([model.dividendList.length, model.latestZovForwardAdjustedStockPrice]).toEqual([1, 40]);
  });
});

it.each([
  ['their own currency where reports and dividends share one', 'CNY', '分红金额 (元)'],
  ["the share's currency where they differ", 'USD', '分红金额 (港币)'],
])('bars of dividends name %s', (_, currency, label) => {
  const share = { ...stock, areaCode: 'hk', market: 'h', currency: 'HKD' } as StockRecord;
  const dividends = [plan('2026-03-20', '2025-12-31', { currency, value: 110, originalValue: 100 })];
  const group = { annualFs: report('2025-12-31', '2026-03-20'), dividendYearList: dividends };
  expect(buildDividendChartConfig(share, [group]).data.datasets[0]?.label).toBe(label);
});

it('bars of all dividends of a B share are in its currency, each dividend is in its own', () => {
  const share = { ...stock, market: 'b', currency: 'USD' } as StockRecord;
  const accurateDate = day('2026-04-18');
  const dividend = { accurateDate, dataSourceName: 'dividend', value: 1e8, exchangeRate: 0.125 };
  const dividends = [plan('2026-04-18', '2025-12-31', dividend)];
  const reports = [report('2025-12-31', '2026-04-18')];
  const [bars] = buildDividendToFinancingChartConfig(share, reports, dividends, []).data.datasets;
  const lines = bars?.getFormattedValue?.({ raw: bars.data[0], dataIndex: 0 } as never);
  expect(lines).toEqual(['1.00亿美元', ' 2026-04-18 每股分红1.0000元，分红总额：8.00亿元']);
});
