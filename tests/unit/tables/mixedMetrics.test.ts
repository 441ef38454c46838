/*
 * Tests the helpers behind the tables of mixed metrics: reading column ids, offering report dates,
 * sorting, ranking, and cutting memos. Most are called directly with small inputs, while the
 * industry filter is followed through mounted components, from the options up to the event that
 * the table emits. Fake timers are set up around each test because the report dates depend on the
 * current day, and the tests about those dates set their own.
 */
import { mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { defineComponent } from 'vue';

import { createCompany } from '@/dev/sampleStocks';
import { getMemoExcerpt } from '@/tables/getMemoExcerpt';
import { getNextSortOrder } from '@/tables/getNextSortOrder';
import { getRank } from '@/tables/getRank';
import { findReportDateOption, getReportDateOptions } from '@/tables/getReportDateOptions';
import type { HotMetricsRow } from '@/tables/HotMetricsRow';
import IndustryOptions from '@/tables/IndustryOptions.vue';
import { MixedMetricsColumnUtil } from '@/tables/MixedMetricsColumnUtil';
import { getStatisticRange, MixMetricsListUtil } from '@/tables/MixMetricsListUtil';
import TableMixedMetrics from '@/tables/TableMixedMetrics.vue';

import { serveRequests } from '../../support/serveRequests';

// The picker answers at once, so a tap on a button of the industry options amounts to choosing
// 'hsi' at level 'two'.
vi.mock('@/ui/pickFromWheels', () => ({ pickFromWheels: () => Promise.resolve(['hsi', 'two']) }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('columns', () => {
  const id = (name: string) => `cn.non_financial.${name}`;

  it('groups the metrics, drops unknown ones and shows one metric once', () => {
    // Only two of the first five ids and none of the last two add a column. 'pm.nothing' and the
    // 'mars' area are unknown, '_id:gone' matches no metric, and 'cn.bank.pm.mc' is the same
    // metric as the first id, whose sortName is kept.
    const ids = ['pm.mc', 'ps.toi', 'pm.nothing', 'fs_a.auditOpinionType'].map(id).concat('mars.bank.pm.mc');
    const { lm, fsm } = MixedMetricsColumnUtil.getColumnsInfo([...ids, 'cn.bank.pm.mc', '_id:gone']);
    expect(lm?.map((column) => column.sortName)).toEqual([id('pm.mc')]);
    // A statement metric gets its granularity and table in the column id, while the audit opinion
    // has neither.
    expect(fsm?.map((column) => column.id)).toEqual(['fsm.q.ps.toi', 'fsm.auditOpinionType']);
    expect(MixedMetricsColumnUtil.getColumnsInfo([])).toEqual({});
  });

  // The parts of an id differ by its prefix. A statement id may leave out granularity and table,
  // as with the audit opinion, whose table fs_a is found from the field. After 'hm' the rest is
  // the field, dot included, whereas after 'pm' the granularity and statistic behind the field are
  // cut off.
  it.each([
    ['fsm.q.ps.toi', { granularity: 'q', tableName: 'ps', fieldName: 'toi' }],
    ['fsm.auditOpinionType', { tableName: 'fs_a', fieldName: 'auditOpinionType' }],
    ['hm.o.e_n', { tableName: 'hm', fieldName: 'o.e_n' }],
    ['pm.pe_ttm.y10.cvpos', { tableName: 'pm', fieldName: 'pe_ttm' }],
  ])('reads the column id %s', (columnId, info) => expect(MixedMetricsColumnUtil._getInfo(columnId)).toEqual(info));

  it('names a statement metric with its period and calculate type', () => {
    // The calculate type comes last, behind the field, and the area and company type come first.
    expect(MixedMetricsColumnUtil.getFullSortName('cn', 'non_financial', 'ps', 'da', 'q', 't_o')).toBe(
      id('fsm.q.ps.da.t_o'),
    );
  });
});

describe('report dates', () => {
  it('offers 28 quarter ends at midnight in China, or those of single quarters without "latest"', () => {
    // This is noon in China, within the first quarter of 2025, so the newest quarter end offered
    // is that of December 2024.
    vi.setSystemTime('2025-03-15T04:00:00Z');
    const options = getReportDateOptions();
    expect(options).toHaveLength(29);
    // Midnight of 31 December in China is 16:00 UTC on the day before, hence the 30th.
    expect(options.slice(0, 2).map(({ value }) => value)).toEqual(['latest', '2024-12-30T16:00:00.000Z']);
    // One quarter out of four leaves 28 / 4 = 7 year ends, and "latest" is not among them. Cutting
    // four characters removes the year.
    expect(getReportDateOptions([4]).map(({ text }) => text.slice(4))).toEqual(Array(7).fill('-Q4'));
    // The same instant written with another offset still finds its option, so options are not
    // matched by their text form.
    expect(findReportDateOption(options, '2024-12-31T00:00:00+08:00')?.text).toBe('2024-Q4');
  });

  // The first date is the newest period taken as reported, which trails the calendar: in
  // mid-October it is still June. Then come the year end before it and the same period a year
  // earlier. With 'hsi' only June and December occur, and when the newest period is itself a year
  // end, the June before it stands second.
  it.each([
    ['2025-03-15', undefined, ['2024-09-30', '2023-12-31', '2023-09-30']],
    ['2025-05-15', undefined, ['2025-03-31', '2024-12-31', '2024-03-31']],
    ['2025-10-15', undefined, ['2025-06-30', '2024-12-31', '2024-06-30']],
    ['2025-12-15', undefined, ['2025-09-30', '2024-12-31', '2024-09-30']],
    ['2025-03-15', 'hsi', ['2024-06-30', '2023-12-31', '2023-06-30']],
    ['2025-07-01', 'hsi', ['2024-12-31', '2024-06-30', '2023-12-31']],
  ])('on %s with source %s shows %j', (today, source, dates) => {
    vi.setSystemTime(`${today}T04:00:00Z`);
    expect(MixMetricsListUtil.getFsMetricsDates(source)).toEqual(dates);
  });
});

it('sorts a valuation metric by its latest value or its position, missing ones last', () => {
  const stock = { _id: 1 } as HotMetricsRow['stock'];
  // The nesting follows the arguments given to the sort below: metric, then granularity 'y10',
  // then 'mcw'.
  const row = (cv?: number, cvpos?: number) => ({
    stock,
    pm: { statistics: { pb: { y10: { mcw: { cv: { value: cv }, cvpos: { value: cvpos } } } } } },
  });
  const rows = [row(3, 0.1), row(), row(1, 0.9)];
  const sort = (name: string) => MixMetricsListUtil.sortMixMetricsList(rows, name, 'asc', 'mcw', 'y10');
  // By value the order is 1, 3, then the row without one; by position it is 0.1, 0.9, then the
  // same row. indexOf compares identity, so the sort has to return the row objects it was given.
  expect(sort('pm.pb').map((item) => rows.indexOf(item))).toEqual([2, 0, 1]);
  expect(sort('pm.pb.cvpos').map((item) => rows.indexOf(item))).toEqual([0, 2, 1]);
});

it('keeps losses and outliers out of the range of a statistic', () => {
  const records = [12, -5, 300].map((value) => ({ cv: { value } }));
  // The loss of -5 brings the lower end to 0, not below it, and 300 is held at 150 for this
  // metric. Without records there are no bounds at all.
  expect(getStatisticRange(records, 'cv', 'pe_ttm')).toEqual({ min: 0, max: 150 });
  expect(getStatisticRange([], 'cv', 'pe_ttm')).toEqual({});
});

// A tap on the sorted column reverses it, or starts with 'desc' when no order is set. A tap on
// another column keeps the present order, even an undefined one.
it.each([
  ['spc', 'spc', 'desc', 'asc'],
  ['spc', 'spc', undefined, 'desc'],
  ['cpc', 'spc', 'asc', 'asc'],
  ['cpc', 'spc', undefined, undefined],
] as const)('a tap on %s while sorted by %s %s gives %s', (name, sortName, sortOrder, next) =>
  expect(getNextSortOrder(name, { sortName, sortOrder })).toBe(next),
);

// The places fit 1 + relative × (count − 1), rounded: 0.5 among 5 gives 3, and 0.125 among 5 gives
// 1.5, which becomes 2. A single fund is first, and without a relative rank there is no place.
it.each([
  [0.5, 5, 3],
  [0, 1, 1],
  [0.125, 5, 2],
  [undefined, 5, undefined],
])('the relative rank %s among %s is place %s', (relative, count, position) => {
  const stock = { stockType: 'fund' } as HotMetricsRow['stock'];
  const row = { stock, f_p_r_y1: 0.1, f_p_r_y1_ssc: count, f_p_r_y1_ssrp: relative };
  expect(getRank('f_p_r_y1', row, stock)?.position).toBe(position);
});

it('cuts a memo, but not the address behind its link', () => {
  const url = 'https://example.com/research/annual-report';
  const parts = getMemoExcerpt(`见 ${url}`);
  // The shown text ends after 32 characters, 2 of the first part and 30 of the link, but href
  // keeps the whole address.
  expect(parts).toEqual([{ text: '见 ' }, { text: url.slice(0, 30), href: url }, { text: '...' }]);
  // Exactly 32 characters fit uncut, and a tag stays plain text.
  expect(getMemoExcerpt('<b>'.padEnd(32, 'x'))).toEqual([{ text: '<b>'.padEnd(32, 'x') }]);
});

// The stub renders the slot that holds the industry options. Without it they are not mounted, so
// there is no filter to read.
it.each([
  ['a phone, which has no column of industries', {}, undefined],
  [
    'a wide layout',
    {
      TableMixedMetricsCe: defineComponent(
        (_, { slots }) =>
          () =>
            slots['industryOptions']?.(),
      ),
    },
    { h: { source: 'hsi', level: 'two' } },
  ],
])('offers the industries of the markets in sight on %s', (_, stubs, filter) => {
  serveRequests({ 'POST ugd/custom-fs-metrics/list': [] });
  const initRows = [{ stock: { ...createCompany(0), market: 'h' as const } }];
  const props = { status: 'success', initRows, initSelectedFsDate: 'latest', initIndustryLevel: 'two' } as const;
  const table = mount(TableMixedMetrics, { props, global: { plugins: [createPinia()], stubs } });
  expect(table.vm.getIndustryFilter()).toEqual(filter);
  // On the phone no options are found, so nothing is emitted and the last check expects undefined.
  table.findAllComponents(IndustryOptions).forEach(({ vm }) => vm.$emit('change-filter', filter ?? {}));
  expect(table.emitted('change-industry-filter')).toEqual(filter && [[filter]]);
});

it('a market that comes back to the table has its industries as they were chosen', async () => {
  const props = { markets: ['a', 'h'], initIndustryLevel: 'one' } as const;
  const options = mount(IndustryOptions, { props });
  // The second button belongs to market 'h'; the mocked picker answers its tap.
  await options.findAll('button')[1]?.trigger('click');
  await options.setProps({ markets: ['a'] });
  expect(options.vm.getFilter()).toEqual({ a: { source: 'sw_2021', level: 'one' } });
  await options.setProps({ markets: ['a', 'h'] });
  // The choice made before 'h' left is back, not the initial level 'one'.
  expect(options.vm.getFilter().h).toEqual({ source: 'hsi', level: 'two' });
});
