/*
 * Mounts the page of followed companies over served requests and watches the props of the stubbed
 * table, the visible text and the requests that follow a change. One half switches the selected
 * follow group through the shared settings cache, the other sends follow events through the global
 * event bus. Cache and store outlive a single mount, so they are reset before each test.
 */
import { flushPromises, mount } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import MyCompanies from '@/followed/MyCompanies.vue';
import TableMixedMetrics from '@/tables/TableMixedMetrics.vue';
import { globalEvents } from '@/ui/GlobalEvents';
import { loadCurrentUser } from '@/user/currentUser';
import { settingsGroupCache } from '@/user/settingsGroupCache';
import StockFollowToggler from '@/user/StockFollowToggler.vue';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

const createGroup = (_id: string) => ({ _id, name: _id });
const ROWS = [{ stock: { _id: 1, name: '华岭重工' } }];

beforeEach(() => {
  // One test leaves 'second' selected in this cache; without the reset, the next mount could start
  // on that group.
  settingsGroupCache.clear();
  setActivePinia(createPinia());
});

/** The page on the first of two follow groups; the second one has the given metrics groups. */
async function open(secondMetrics: unknown) {
  const requests = serveRequests({
    'GET user/users/current': { _id: 'u', phoneNumber: '1' },
    'GET ugd/settings-groups': () => {
      // The last entry in the list is taken as the request being answered, so this relies on
      // requests being recorded before their handler runs. 'fo_co' asks for the follow groups,
      // 'second' for the metrics groups of the second one, and the remaining calls get one metrics
      // group.
      const request = requests[requests.length - 1] ?? '';
      if (request.includes('fo_co')) return [createGroup('first'), createGroup('second')];
      return request.includes('second') ? secondMetrics : [createGroup('metrics')];
    },
    'POST ugd/stock/followed/metrics': { metricsIds: [], rows: ROWS },
  });
  await loadCurrentUser();
  const wrapper = mount(MyCompanies, {
    attachTo: document.body,
    props: { componentName: 'companies' },
    global: {
      stubs: {
        TableMixedMetrics: true,
        EditAndSortTable: true,
        ExpandLandscapeButton: true,
        HiddenColumnsButton: true,
        IonSegment: true,
        IonSpinner: true,
      },
    },
  });
  await flushPromises();
  return { wrapper, table: wrapper.getComponent(TableMixedMetrics), requests };
}

// A promise that never settles keeps the page loading for the whole test, whereas the refusal and
// the empty list are both final answers.
it.each([
  ['there are none', [], false, '暂无数据'],
  ['they fail to load', new Refusal(500), false, '加载失败'],
  ['they are on their way', new Promise(() => undefined), true, ''],
])('metrics of a follow group: when %s, the rows of another one are no answer', async (_, metrics, isShown, text) => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const { wrapper, table, requests } = await open(metrics);
  expect([table.isVisible(), table.props('status'), table.props('initRows')]).toEqual([true, 'success', ROWS]);

  // The list keeps growing, so its length is noted here and only what the switch itself sends is
  // compared later: the metrics groups of the second group, and no rows.
  const sent = requests.length;
  settingsGroupCache.get('fo_co')!.selectedId = 'second';
  await flushPromises();
  // With no metrics group to show, the status stays 'success' and the table is hidden instead, so
  // the old rows can't pass for those of the new group.
  expect([table.isVisible(), table.props('status')]).toEqual([isShown, isShown ? 'loading' : 'success']);
  expect(wrapper.text()).toContain(text);
  expect(requests.slice(sent)).toEqual([expect.stringContaining('parentGroupId=second')]);
  // The page was attached to the document, so it has to be removed before the next test mounts its
  // own.
  wrapper.unmount();
});

it('what is followed or left on another page changes the list of that group, and a new group shows', async () => {
  const { wrapper, requests } = await open([]);
  const stock = { _id: 1, stockType: 'company', isFollowed: true, followedNum: 8 } as const;
  // The toggler starts at 7 and not followed, for the same stock id. Its later '8' and pressed
  // state can therefore only come from the event.
  const toggler = mount(StockFollowToggler, { props: { stock: { ...stock, isFollowed: false, followedNum: 7 } } });
  const tell = async (changed: object, groupId: string) => {
    const sent = requests.length;
    await globalEvents.emits('stock:follow-changed', changed, groupId);
    await flushPromises();
    // Splitting at a space or question mark leaves the bare path: 'POST ugd/stock/followed/metrics
    // {…}' becomes 'ugd/stock/followed/metrics'.
    return requests.slice(sent).map((request) => request.split(/[ ?]/)[1]);
  };
  expect(await tell(stock, 'first')).toEqual(['ugd/stock/followed/metrics']);
  expect([toggler.text(), toggler.get('button').attributes('aria-pressed')]).toEqual(['8', 'true']);
  // A known group that isn't on screen needs no request now. An unknown id makes the page fetch
  // the groups again, and a fund doesn't concern a list of companies.
  expect(await tell(stock, 'second')).toEqual([]);
  expect(await tell(stock, 'third')).toEqual(['ugd/settings-groups']);
  expect(await tell({ ...stock, stockType: 'fund' }, 'funds')).toEqual([]);
  wrapper.unmount();
  toggler.unmount();
});
