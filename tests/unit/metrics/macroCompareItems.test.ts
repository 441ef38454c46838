import { expect, it } from 'vitest';

import { DISPLAY_TYPE } from '@/constants';
import { findMessage } from '@/i18n/catalogue';
import { FUTURES_COMPARE_CATALOGUE, MACRO_COMPARE_CATALOGUE } from '@/metrics/data/MACRO_COMPARE_CATALOGUE';
import { findMacroCompareEntry, MACRO_COMPARE_ITEMS } from '@/metrics/macroCompareItems';

const { NUMBER_LARGE, NUMBER_MEDIUM, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

it.each([
  ['cn.mi.nni', { label: 'New Natural Investors', displayType: NUMBER_MEDIUM, unit: 'Persons', granularity: 'm' }],
  ['cn.ms.m.m2.t', { label: 'CN M2(gross)', displayType: NUMBER_LARGE, currency: 'CNY', hasCurrency: true }],
  ['hk.ms.m.m1.t', { label: 'HK M1(gross)', currency: 'HKD' }],
  ['cn.ms.m.m2.t_y2y', { displayType: NUMBER_PERCENTAGE, currency: undefined, hasCurrency: false }],
  ['cn.pi.y.hci.t_y2y', { label: 'CN Household consumption level', displayType: NUMBER_PERCENTAGE }],
  ['us.nd.tcm_y10', { label: 'us bound national debt-interest rate(10y)', granularity: 'd' }],
  ['cn.cd.cdnaaa_m1', { label: 'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) One Month' }],
  ['cn.sf.m.sf_rmbl.t_y2y', { label: 'Total Monthly RMB Loans(YoY)' }],
  ['cn.wsd.sdsha', { granularity: 'w', currency: 'CNY' }],
  ['cn.g.q.gdp.c_c2c', { label: 'GDP', displayType: NUMBER_PERCENTAGE }],
  ['cn.futures.SCCI.XSGE', { label: 'SCCI.XSGE', metricsName: 'SCCI.XSGE' }],
])('a saved chart finds the series %s', (id, entry) => {
  expect(findMacroCompareEntry(id)).toMatchObject({ id, ...entry });
});

it('each series has an id of its own and a Chinese name', () => {
  const countSeries = (groups: typeof MACRO_COMPARE_CATALOGUE) =>
    groups.flatMap(({ items }) => items.filter((row) => 'metricsName' in row)).length;
  expect([countSeries(MACRO_COMPARE_CATALOGUE), countSeries([FUTURES_COMPARE_CATALOGUE])]).toEqual([169, 101]);

  const items = MACRO_COMPARE_ITEMS.flatMap((group) => group.items);
  const ids = items.flatMap((item) => ('id' in item ? [item.id] : []));
  expect(new Set(ids).size).toBe(ids.length);
  const isFuture = (label: string) => /\.X\w{3}$/.test(label);
  expect(items.filter(({ label }) => !isFuture(label) && !findMessage(label))).toEqual([]);
  expect(['', 'CN', 'cn.ms.m2', undefined].map(findMacroCompareEntry)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
