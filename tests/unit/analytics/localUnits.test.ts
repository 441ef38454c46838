import { mount } from '@vue/test-utils';
import { afterEach, expect, it } from 'vitest';

import RepurchaseTable from '@/analytics/company/repurchase/RepurchaseTable.ce.vue';
import InfoLineCe from '@/analytics/shared/InfoLine.ce.vue';
import { timeChart } from '@/analytics/shared/timeChart';
import ChartDataInfo from '@/charts/ChartDataInfo.vue';
import type { ChartDataset, ChartTooltipItem } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';

const AMOUNT = 8e9;
const displayType = DISPLAY_TYPE.NUMBER_LARGE;

/** What a chart writes at its axis, in its tooltip, beside a point and below itself. */
function readChart(): unknown[] {
  const raw = { x: new Date(2024, 0), y: AMOUNT };
  const { data, options } = timeChart({
    areaCode: 'cn',
    labels: [DATA_LABELS_TYPE.START_END],
    axes: { yAxis: { displayType } },
    datasets: [{ data: [raw], type: 'line', label: 'a' }],
  });
  const [dataset] = data.datasets as [ChartDataset];
  return [
    options?.scales?.['yAxis']?.ticks?.callback?.(AMOUNT, 0, []),
    dataset.getFormattedValue?.({ raw } as ChartTooltipItem),
    options?.plugins?.datalabels?.formatter?.(AMOUNT, { dataset, dataIndex: 0 } as never),
    mount(ChartDataInfo, { props: { datasets: [dataset] } })
      .get('.text-danger')
      .text(),
  ];
}

/** The amounts of a card, some in a line of their own and some beside other words. */
function readCard(): string[] {
  const row = { _id: 'a', date: new Date(2024, 0), methodOfPurchase: 'exchange', num: AMOUNT, totalPaid: AMOUNT };
  const card = mount(RepurchaseTable, { props: { stock: { areaCode: 'hk' }, list: [row] } as never });
  return card.findAll('.color').map((amount) => amount.text());
}

afterEach(() => localStorage.clear());

it.each([
  ['cmn_hans_cn', '80亿', '80.00亿'],
  ['cmn_hant_hk', '80億', '80.00億'],
  ['en', '8B', '8.00B'],
])('charts and cards keep to the units of %s', (lang, short, long) => {
  localStorage.setItem('lang', lang);
  expect(readChart()).toEqual([short, long, short, short]);
  expect(readCard()).toEqual([long, long]);
  // Lists of market events have one kind of units for everybody.
  expect(mount(InfoLineCe, { props: { label: 'total paid' }, attrs: { value: AMOUNT, displayType } }).text()).toContain(
    '80.00亿',
  );
});
