/*
 * Drives the list of followed securities without a component: choose a group, sort, edit the
 * order, save or unfollow, then compare the rows with the requests sent. Shown rows and edited
 * rows are separate, since sorting changes what is seen while moves apply to the group's own
 * order. The later tests hold an answer back to let two operations overlap.
 */
import { flushPromises } from '@vue/test-utils';
import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, expect, it, vi } from 'vitest';

import { useFollowedList } from '@/followed/useFollowedList';
import { SortedListUtil } from '@/utils/SortedListUtil';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

interface Row {
  id: number;
  size: number;
}

/**
 * The default loader hands out these very arrays, so a list that changed them in place would spoil
 * the rows that later tests start from.
 */
const GROUPS: Record<string, Row[]> = {
  a: [
    { id: 1, size: 5 },
    { id: 2, size: 9 },
    { id: 3, size: 7 },
  ],
  b: [{ id: 8, size: 1 }],
};

beforeEach(() => {
  sessionStorage.clear();
  setActivePinia(createPinia());
});

const open = (loadRows: (groupId: string) => Promise<Row[]> = async (groupId) => GROUPS[groupId] ?? []) =>
  useFollowedList<Row>({
    namespace: 'list',
    loadRows: async (_, groupId) => ({ rows: await loadRows(groupId), info: undefined }),
    getStockId: ({ id }) => id,
    sortRows: (rows, sortName, order) => SortedListUtil.sort(rows, { iteratees: [sortName], orders: [order] }),
  });

const getIds = (rows: readonly Row[]): number[] => rows.map(({ id }) => id);

it('sorts on the device, and a move works on the own order and shows it again', async () => {
  const requests = serveRequests();
  const list = open();
  // Before a group is chosen there is nothing to wait for, so the status is already 'success'.
  expect(list.status.value).toBe('success');
  await list.chooseGroup('a');
  // The first click on a column sorts downwards, sizes 9, 7, 5, and the second one upwards, 5, 7,
  // 9.
  list.onSort('size');
  expect(getIds(list.rows.value)).toEqual([2, 3, 1]);
  list.onSort('size');
  expect(getIds(list.rows.value)).toEqual([1, 3, 2]);

  // The edited rows are still in the own order 1, 2, 3, so position 2 holds id 3 and the result is
  // 3, 1, 2. In the sorted order on screen, 1, 3, 2, the same move would have taken id 2.
  list.editedRows.unshift(...list.editedRows.splice(2, 1));
  await list.saveOrder();
  const orders = [3, 1, 2].map((stockId, index) => ({ stockId, index }));
  expect(requests).toEqual([`PUT ugd/stock/followed/a/stock-orders ${JSON.stringify({ stockOrders: orders })}`]);
  // Saving also clears the sort, otherwise the new order would stay hidden behind it.
  expect([getIds(list.rows.value), list.sort.sortName]).toEqual([[3, 1, 2], '']);
});

it('a refused change leaves rows and order as they were', async () => {
  serveRequests({
    'PUT ugd/stock/followed/a/stock-orders': new Refusal(500),
    'POST ugd/stock/followed/a/batch-unfollow': new Refusal(500),
  });
  const list = open();
  await list.chooseGroup('a');
  list.editedRows.reverse();
  await list.saveOrder();
  // Both calls resolve although the server refuses; a rejection would end the test here.
  await list.unfollow([{ id: 1, size: 5 }]);
  expect([getIds(list.rows.value), getIds(list.editedRows)]).toEqual([
    [1, 2, 3],
    [1, 2, 3],
  ]);
});

it('an order that is confirmed while a security is being unfollowed doesn’t follow it again', async () => {
  let answer: (body: object) => void = () => undefined;
  const requests = serveRequests({
    'POST ugd/stock/followed/a/batch-unfollow': () => new Promise((resolve) => (answer = resolve)),
  });
  const list = open();
  await list.chooseGroup('a');
  void list.unfollow([{ id: 2, size: 9 }]);
  list.editedRows.reverse();
  const saved = list.saveOrder();
  // Until the handler has run, answer is the empty placeholder, and calling it would leave the
  // unfollow request open.
  await flushPromises();
  answer({});
  await saved;
  // The order was confirmed as 3, 2, 1 while id 2 was still listed. The request sent second leaves
  // it out and numbers the rest without a gap: 3 gets 0, 1 gets 1.
  expect(requests[1]).toContain(JSON.stringify({ stockOrders: [3, 1].map((stockId, index) => ({ stockId, index })) }));
  expect(getIds(list.rows.value)).toEqual([3, 1]);
});

it('a change belongs to the group on screen while another one is on its way', async () => {
  const requests = serveRequests();
  let answer: (rows: Row[]) => void = () => undefined;
  const list = open((groupId) =>
    groupId === 'a' ? Promise.resolve(GROUPS['a'] ?? []) : new Promise((resolve) => (answer = resolve)),
  );
  await list.chooseGroup('a');
  void list.chooseGroup('b');
  // Group b is chosen but not loaded, so the rows on screen are still those of a, and the request
  // must name a.
  await list.unfollow([{ id: 2, size: 9 }]);
  expect(requests).toEqual(['POST ugd/stock/followed/a/batch-unfollow {"stockIds":[2]}']);
  expect(getIds(list.rows.value)).toEqual([1, 3]);
  answer(GROUPS['b'] ?? []);
  await flushPromises();
  // The late answer replaces the rows of a completely.
  expect(getIds(list.rows.value)).toEqual([8]);
});
