/*
 * Tests single controls for cases at the edge of their use: a choice confirmed twice, a list that
 * shrinks while it is sorted, a search for a blank, a chart that failed, and a page that no longer
 * exists. Each test mounts its component, or calls the search composable, and shares no state with
 * the others.
 */
import { mount } from '@vue/test-utils';
import { expect, it } from 'vitest';
import { nextTick, shallowReactive } from 'vue';

import PriceMetricsChart from '@/charts/PriceMetricsChart.vue';
import { useStockSearch } from '@/components/useStockSearch';
import { company } from '@/dev/gallery/chartSamples';
import DateRange from '@/ui/DateRange.vue';
import EditAndSortTable from '@/ui/EditAndSortTable.vue';
import NumberInput from '@/ui/NumberInput.vue';
import OptionsSheet from '@/ui/OptionsSheet.vue';
import Pagination from '@/ui/Pagination.vue';
import SortListModal from '@/ui/SortListModal.vue';
import { getToday } from '@/utils/chinaTime';

import { ModalStub } from '../../support/ModalStub';
import { serveRequests } from '../../support/serveRequests';

it('a span that is confirmed again moves the range on to today', () => {
  const today = getToday();
  const props = { initialStartDate: today.subtract(3, 'year').toDate(), initialEndDate: today.toDate() };
  const wrapper = mount(DateRange, { props, global: { stubs: { IonModal: ModalStub } } });
  const sheet = wrapper.getComponent(OptionsSheet);
  sheet.vm.$emit('confirm', '3y');
  // Confirming without a value emits nothing, so just one change is expected, with the same three
  // years up to today.
  sheet.vm.$emit('confirm', undefined);
  expect(wrapper.emitted('change')).toEqual([[props.initialStartDate, props.initialEndDate]]);
});

it('what has left a list is gone from its sort list, and a confirmed order doesn’t bring it back', async () => {
  // Reactive, so that the splice below reaches the mounted component without new props.
  const list = shallowReactive(['甲', '乙', '丙']);
  const getText = (item: string) => item;
  const wrapper = mount(EditAndSortTable, {
    props: { list, orderId: getText, orderName: getText, editItem: '甲' } as never,
    global: {
      stubs: {
        ModalHeader: true,
        IonReorder: true,
        ...Object.fromEntries(
          ['Modal', 'Content', 'Footer', 'Toolbar', 'Buttons', 'Button', 'Checkbox', 'ReorderGroup'].map((name) => [
            `Ion${name}`,
            ModalStub,
          ]),
        ),
      },
    },
  });
  const sortList = wrapper.getComponent(SortListModal);
  const getItems = () => sortList.findAll('.zov-sort-row:not(.zov-sort-head)').map((row) => row.text());
  list.splice(1, 1);
  await nextTick();
  // The removal alone must not look like a changed order, so there is nothing to confirm yet.
  expect([getItems(), sortList.text()]).toEqual([['甲', '丙'], expect.not.stringContaining('确认')]);
  await sortList.findAll('.zov-sort-row button')[2]?.trigger('click');
  // The two items left have changed places, and 乙 has not come back.
  expect(getItems()).toEqual(['丙', '甲']);
});

it('a blank stays in the search field, where another word may follow, but is not searched for', async () => {
  const requests = serveRequests({ 'POST search': [] });
  const { keyword, search } = useStockSearch(['company']);
  // The blank at the end is cut from the request but not from the field.
  await search('Bank ');
  await search(' ');
  expect(keyword.value).toBe(' ');
  // One request in all: the search for a lone blank sends none.
  expect(requests).toEqual([expect.stringContaining('"keyword":"Bank"')]);
});

it('the choices of a valuation chart stay within reach when it could not be loaded', () => {
  const wrapper = mount(PriceMetricsChart, {
    global: { stubs: { ExpandLandscapeButton: true } },
    props: {
      stock: company,
      priceMetricsList: [],
      yAxisLeftMetricsName: 'pe_ttm',
      yAxisRightMetricsName: 'zov_fc_rights',
      granularity: 'y10',
      granularities: ['y3', 'y10'],
      status: 'fail',
    },
  });
  // Radios inside the status block are left out, so the spans must be found outside the message of
  // failure.
  const spans = wrapper.findAll('[role=radio]').filter((radio) => !radio.element.closest('.zov-status'));
  expect(spans.map((radio) => radio.text())).toEqual(['3年', '10年']);
});

// With 50 to a page, 50 entries need no turning and 51 make two pages. With 30 entries left,
// someone on the second page still sees '2 / 2' and can go back.
it.each([
  ['the only page', 0, 50, undefined],
  ['the first of two pages', 0, 51, '1 / 2'],
  ['a page that the list no longer has', 1, 30, '2 / 2'],
])('%s: the pages are turned where there is another one', (_, pageIndex, total, place) => {
  const wrapper = mount(Pagination, { props: { pageIndex, total, pageSize: 50 } });
  expect(wrapper.find('input').exists() ? wrapper.get('input').attributes('placeholder') : undefined).toBe(place);
});

it('what stands beside a number names its field', () => {
  const wrapper = mount(NumberInput, { props: { displayType: 'number_percentage' }, slots: { prepend: '权重' } });
  // Looks at the labels tied to the input, so text that merely stands next to it would not pass.
  expect((wrapper.get('input').element as HTMLInputElement).labels?.[0]?.textContent).toContain('权重');
});
