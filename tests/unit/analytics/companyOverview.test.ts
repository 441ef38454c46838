import { describe, expect, it } from 'vitest';

import { getChangeReason, withChangeRatios } from '@/analytics/company/capital/capitalChanges';
import { toCnStaffCard } from '@/analytics/company/employee/cnStaffCards';
import { toHkStaffCard } from '@/analytics/company/employee/hkStaffCards';
import { createRepurchaseChart } from '@/analytics/company/repurchase/createRepurchaseChart';
import type { Repurchase } from '@/analytics/company/repurchase/repurchases';
import { sumPurchasedRatioAcrossPlans } from '@/analytics/company/repurchase/sumPurchasedRatioAcrossPlans';
import type { StockRecord } from '@/api/types';

const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
const hongKong = { areaCode: 'hk', market: 'h', currency: 'HKD' } as StockRecord;

describe('repurchases', () => {
  it.each([
    ['no day to compare with', [0.004], 0],
    ['one plan', [0.001, 0.003], 0.004],
    ['a new plan within the period', [0.001, 0.004, 0.006, 0.002, 0.005], 0.013],
    ['a plan that ends on the first day', [0.006, 0.002, 0.005], 0.005],
    ['three plans', [0.001, 0.002, 0.001, 0.004, 0.003], 0.009],
  ])('add up over %s', (_, ratios, sum) => {
    const days = ratios.map((ratioPurchasedSinceResolution) => ({ num: 500, ratioPurchasedSinceResolution }));
    expect(sumPurchasedRatioAcrossPlans(days)).toBeCloseTo(sum, 10);
  });

  it('have no sum when the first day tells no shares', () => {
    const days = [0.001, 0.003].map((ratioPurchasedSinceResolution) => ({ ratioPurchasedSinceResolution }));
    expect(sumPurchasedRatioAcrossPlans(days)).toBeNaN();
  });

  it('leave a gap between two plans', () => {
    const repurchases = [
      ['2026-10-09', 8, 0.002],
      ['2026-10-20', 3, 0.001],
    ].map(([date, amount, ratio]) => ({
      date: day(date as string),
      amountPurchasedInYearSinceResolution: amount,
      ratioPurchasedSinceResolution: ratio,
    })) as Repurchase[];
    const { data } = createRepurchaseChart(hongKong, [], repurchases, 'day').data.datasets[2]!;
    expect(data).toEqual([
      { x: day('2026-10-09'), y: 0.002 },
      { x: day('2026-10-10'), y: undefined },
      { x: day('2026-10-20'), y: 0.001 },
    ]);
  });
});

it('compares each state of the capital with the one before', () => {
  const changes = withChangeRatios([
    { date: day('2026-05-08'), capitalization: 150, changeReason: 'IPO' },
    { date: day('2025-05-08'), capitalization: 100 },
  ]);
  expect(changes.map(({ changeRatio }) => changeRatio)).toEqual([0.5, undefined]);
  // The server's own text stays, and codes are for American companies only.
  expect(getChangeReason(hongKong, changes[0])).toBe('IPO');
  expect(getChangeReason(hongKong, changes[1])).toBe('--');
});

describe('employees', () => {
  it('join the two headings of one grouping, and read rates as percentages', () => {
    const card = toHkStaffCard({
      date: day('2025-12-31'),
      dataList: [
        null,
        { itemName: '流失率', key: '总流失率', value: 8.3 },
        { itemName: '按性别', isParent: true },
        { itemName: '女性', value: 40, parentItemName: '按性别' },
        { itemName: '流失率按性别', isParent: true },
        { itemName: '女性', value: 12.5, parentItemName: '流失率按性别' },
      ],
    });
    expect(card.lines.map(({ label, value }) => [label, value])).toEqual([
      ['员工总数', undefined],
      ['流失率', 0.083],
    ]);
    expect(card.groups.map(({ title, lists }) => [title, lists.map(({ lines }) => lines[0]?.value)])).toEqual([
      ['按性别', [40, 0.125]],
    ]);
  });

  it('leave out what a mainland report does not tell', () => {
    const bank = { areaCode: 'cn', fsTableType: 'bank' } as StockRecord;
    const { lines, groups } = toCnStaffCard(bank, {
      date: day('2025-12-31'),
      currency: 'CNY',
      y: {
        m: { oi_pc: { t: 200 }, np_pc: { t: 50 }, s_pc: { t: 40 } },
        bs: { ep_stn: { t: 10 }, ep_mn: { t: 4 }, ep_pn: { t: 0 } },
      },
    } as never);
    expect(lines[2]?.shares?.map(({ ratio }) => ratio)).toEqual([0.2, 0.8]);
    expect(groups).toHaveLength(1);
    expect(groups[0]?.lists[0]?.lines).toMatchObject([{ value: 4, shares: [{ ratio: 0.4 }] }]);
  });
});
