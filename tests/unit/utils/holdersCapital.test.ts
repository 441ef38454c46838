/*
 * Checks how ShareholdersUtil relates holders to the share capital of a company. It covers who
 * counts as a substantial holder, how shares of other markets are subtracted, and which capital
 * record a report is measured against. Records are passed newest first, and the result is looked
 * up by stock and then by the time of the report.
 */
import { expect, it, vi } from 'vitest';

import { ShareholdersUtil } from '@/analytics/company/shareholders/ShareholdersUtil';

const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
const holder = (date: string, holdings: number) => ({ stockId: 600001, date: day(date), holdings });
const capital = (date: string, capitalization: number, outstandingSharesA = capitalization / 2) => ({
  stockId: 600001,
  date: day(date),
  capitalization,
  outstandingSharesA,
});

it('counts those with 5 % of a company as substantial, but no nominee', () => {
  // The threshold is 50 of 1000. 丙 holds only 10 but passes through the 60 of its majority.
  const holders = [
    { name: '甲', holdings: 50 },
    { name: '乙', holdings: 49 },
    { name: '丙', holdings: 10, majority: { holdings: 60 } },
    { name: '香港中央结算有限公司', holdings: 300 },
    { name: '丁', holdings: 90, notInMarket: true },
  ];
  const substantial = ShareholdersUtil.getMarketANotEffectiveShareholders(holders, { capitalization: 1000 });
  expect(substantial.map(({ name }) => name)).toEqual(['甲', '丙']);
});

it('takes shares of other markets out of the holdings, equal ones once', () => {
  const holders = [
    { holdings: 100, shareholdingsH: 30, otherShareholdings: 30 },
    { holdings: 100, shareholdingsH: 60, otherShareholdings: 40 },
    { holdings: 100, marketTypes: ['a' as const] },
    { holdings: 100, marketTypes: ['h' as const] },
  ];
  // Changes the holders in place. Equal amounts of 30 and 30 are subtracted once, leaving 70, but
  // 60 and 40 are both taken off and leave nothing in this market.
  ShareholdersUtil.correctHoldingsOfNolimitShareholders(holders, 'a');
  expect(holders).toMatchObject([
    { holdings: 70 },
    { notInMarket: true },
    { holdings: 100, notInMarket: false },
    { notInMarket: true },
  ]);
});

// The record in force is used unless the holdings don't fit it. Then a later one may serve, such
// as 04-10, ten days after the report, but not 04-20.
it.each([
  ['the state in force', '2026-03-31', 100, ['2026-04-10', '2026-01-01'], '2026-01-01'],
  ['a later one that can hold them all', '2026-03-31', 1000, ['2026-04-10', '2026-01-01'], '2026-04-10'],
  ['none within 15 days', '2026-03-31', 1000, ['2026-04-20', '2026-01-01'], undefined],
  ['the first one, shortly before the listing', '2025-12-31', 100, ['2026-01-05'], '2026-01-05'],
  ['none long before it', '2025-12-01', 100, ['2026-01-05'], undefined],
])('measures holders against %s', (_, date, holdings, days, expected) => {
  vi.spyOn(console, 'error').mockReturnValue();
  // The oldest record has 1000 shares and a newer one 1500, so holdings of 1000 call for the
  // newer.
  const records = days.map((text, index) => capital(text, index === days.length - 1 ? 1000 : 1500));
  const map = ShareholdersUtil.getMajorityShareholdersStockIdTimeCapitalStructureMap(
    [holder(date, holdings)],
    records,
    [{ _id: 600001, ipoDate: day('2026-01-05') }],
  );
  expect(map.get(600001)?.get(day(date).getTime())?.date).toEqual(expected && day(expected));
});

it('prefers the capital that keeps the ratio of the report before', () => {
  const records = [capital('2026-07-05', 1400), capital('2026-01-01', 1000)];
  const getCapital = (holdings: number) =>
    ShareholdersUtil.getMajorityShareholdersStockIdTimeCapitalStructureMap(
      [holder('2026-06-30', holdings), holder('2026-03-31', 500)],
      records,
      [],
    )
      .get(600001)
      ?.get(day('2026-06-30').getTime())?.capitalization;
  // The earlier report held 500 of 1000. For 700 the later capital keeps that half, 700 / 1400;
  // for 500 the old one does.
  expect([getCapital(700), getCapital(500)]).toEqual([1400, 1000]);
});
