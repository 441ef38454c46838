/*
 * Checks how series and axis settings turn into the configuration of a dated chart, and what a
 * chart box writes around it. `build` completes a small line chart from the parts a test cares
 * about, and `getAxis` picks the value axis out of the result. Other cases check the names given
 * to index and price lines. The last test passes a built configuration to a mounted `ChartBox` and
 * reads its text.
 */
import { mount } from '@vue/test-utils';
import { describe, expect, it } from 'vitest';

import '@/analytics/macro/macroTexts';
import ChartBox from '@/analytics/shared/ChartBox.vue';
import { getPublicIndexName, indexLine } from '@/analytics/shared/indexLine';
import { priceLine } from '@/analytics/shared/priceLine';
import type { TimeChartSettings, ValueAxis } from '@/analytics/shared/timeChart';
import { timeChart } from '@/analytics/shared/timeChart';
import type { ChartDataPoint, ChartDataset, ChartScaleOptions, ChartTooltipItem } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';

/**
 * One point a day from 1 January 2024, with the index as its value. Day numbers beyond the month
 * roll over, so any count gives valid dates.
 */
const getPoints = (count: number): ChartDataPoint[] =>
  Array.from({ length: count }, (_, index) => ({ x: new Date(2024, 0, index + 1), y: index }));

/**
 * The given dataset overrides the defaults field by field, but `settings` is spread last and
 * replaces whole entries such as `datasets`.
 */
const build = (dataset: Partial<ChartDataset>, axis: ValueAxis = {}, settings: Partial<TimeChartSettings> = {}) =>
  timeChart({
    areaCode: 'cn',
    labels: [DATA_LABELS_TYPE.MIN_MAX],
    axes: { yAxis: axis },
    datasets: [{ data: getPoints(2), type: 'line', borderColor: '#123456', ...dataset }],
    ...settings,
  });

const getAxis = (...[dataset, axis]: Parameters<typeof build>) =>
  build(dataset, axis).options?.scales?.['yAxis'] as ChartScaleOptions;

describe('dated chart', () => {
  it('shrinks and hides the points of long lines, not those of a scatter series', () => {
    const data = getPoints(101);
    // `dataset` is spread last, so a case can bring its own data; the others use 101 points.
    const getRadius = (dataset: Partial<ChartDataset>) => build({ data, pointRadius: 2, ...dataset }).data.datasets[0];
    // A radius of 2 is kept with 30 points, shrinks to 1.5 with 50 and becomes 0 with 101. Without
    // a connecting line the points are all there is to see, so they keep their size.
    expect(getRadius({ data: getPoints(30) })).toMatchObject({ pointRadius: 2 });
    expect(getRadius({ data: getPoints(50) })).toMatchObject({ pointRadius: 1.5 });
    expect(getRadius({})).toMatchObject({ pointRadius: 0 });
    expect(getRadius({ type: 'scatter' })).toMatchObject({ pointRadius: 2 });
    expect(getRadius({ showLine: false })).toMatchObject({ pointRadius: 2 });
  });

  // Each row holds the series, the axis settings and the part of the resulting axis that must
  // match; other options are not compared. An array as `borderColor` offers no single colour for
  // the ticks, so `legendColor` steps in. A number as `color` selects from a palette.
  it.each<[string, Partial<ChartDataset>, ValueAxis, object]>([
    ['measures lines from their own values', {}, {}, { beginAtZero: false }],
    ['measures lines from zero where the page asks for it', {}, { beginAtZero: true }, { beginAtZero: true }],
    ['measures bars from zero', { type: 'bar' }, {}, { beginAtZero: true }],
    ['stacks areas from zero', { fill: 'stack' }, {}, { beginAtZero: true, stacked: 'single' }],
    ['keeps to the limits of the page', {}, { limits: [0, 1] }, { ticks: { limitMin: 0, limitMax: 1 } }],
    ['takes the colour of its series', {}, {}, { ticks: { color: '#123456' } }],
    [
      'takes the legend colour of bars by sign',
      { borderColor: ['a'], legendColor: 'b' },
      {},
      { ticks: { color: 'b' } },
    ],
    ['takes the colour that the page names', {}, { color: 1 }, { ticks: { color: '#ff7f0e' } }],
    ['shows its title', {}, { title: 'GDP', isTitleShown: true }, { title: { display: true, text: 'GDP' } }],
  ])('%s', (_name, dataset, axis, expected) => {
    expect(getAxis(dataset, axis)).toMatchObject(expected);
  });

  it('writes units and decimals at its axis and in its tooltip, whose parts a page may change', () => {
    const displayType = DISPLAY_TYPE.NUMBER_SMALL;
    // The empty list gives the callback no neighbouring ticks to tell apart, so only the unit and
    // the decimals matter.
    const write = (axis: ValueAxis) => getAxis({}, { displayType, ...axis }).ticks?.callback?.(2, 0, []);
    const texts = [write({}), write({ unit: 'CNY' }), write({ unit: 'MYR' }), write({ keepsDecimals: true })];
    // `CNY` gets its sign, while `MYR` adds nothing to the number.
    expect(texts).toEqual(['2', '2元', '2', '2.00']);

    // The ticks are only 25 apart. In units of 万 (10,000) with two decimals, 12,100 and 12,125
    // would both read 1.21, so the labels need a third.
    const ticks = [12_100, 12_125, 12_150].map((value) => ({ value }));
    const crowded = getAxis({}, { displayType: DISPLAY_TYPE.NUMBER_LARGE }).ticks?.callback;
    expect(ticks.map(({ value }, index) => crowded?.(value, index, ticks))).toEqual(['1.210万', '1.213万', '1.215万']);

    const { data, options } = build(
      { decimalPlaces: 4 },
      { displayType },
      { getTooltip: () => ({ filter: () => true }) },
    );
    const [dataset] = data.datasets as [ChartDataset];
    // The number of decimals comes from the series, but the unit comes from the point itself.
    expect(dataset.getFormattedValue?.({ raw: { x: 0, y: 1.5, unit: 'CNY' } } as ChartTooltipItem)).toBe('1.5000元');
    // What the page returns is merged into the tooltip, so its filter is added and the mode
    // remains.
    expect(options?.plugins?.tooltip).toMatchObject({ mode: 'zovTimeX', filter: expect.any(Function) as unknown });
  });

  it('names the index or the price behind its figures', () => {
    const simulate = { name: '沪深300', stockCode: '000300', exchange: 'sh' as const };
    const rows = [{ date: new Date(0), cp: 4000, sp: 10 }];
    // The name of the simulated index goes before the record's own, which is used when there is
    // none.
    expect(getPublicIndexName({ name: '全指', simulate })).toBe('沪深300');
    expect(indexLine(getPublicIndexName({ name: '全指' }), rows)).toMatchObject({
      label: '全指-收盘点位',
      data: [{ y: 4000 }],
    });
    expect(priceLine({}, rows, 'sp', 'Close Point').label).toBe('收盘点位');
    expect(priceLine({ currency: 'CNY' }, rows, 'sp', 'Close Point').label).toBe('收盘点位 (元)');
  });
});

it('leaves the summary out, or says in its own words that there is nothing to draw', () => {
  // Returns all the text in the box, title and slot included, which is why the case without a
  // summary can compare the whole string.
  const show = (count: number, props: object) =>
    mount(ChartBox, {
      global: { stubs: { ExpandLandscapeButton: true } },
      props: {
        title: 'A',
        canvasId: 'a',
        areaCode: 'cn',
        status: 'success',
        config: build({ label: 'B', data: getPoints(count) }),
        ...props,
      },
      slots: { default: 'own words' },
    }).text();
  // The value 1 is that of the second and last point.
  expect(show(2, {})).toContain('B为1');
  expect(show(2, { hasSummary: false })).toBe('Aown words');
  expect(show(0, { emptyText: 'None' })).toContain('None');
});
