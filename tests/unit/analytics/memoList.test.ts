import { mount } from '@vue/test-utils';
import { afterEach, expect, it } from 'vitest';
import { defineComponent, h } from 'vue';

import { useMemoList } from '@/analytics/shared/useMemoList';
import type { StockMemo } from '@/api/types';
import { globalEvents } from '@/ui/GlobalEvents';

import { serveRequests } from '../../support/serveRequests';

const memo = (id: number, fields: Partial<StockMemo> = {}): StockMemo => ({
  _id: `m${id}`,
  stockId: 1,
  userId: `u${id}`,
  content: `text ${id}`,
  ...fields,
});

async function open(answer: (pageIndex: number) => { list: StockMemo[]; total: number }) {
  const requests = serveRequests({
    'POST ugd/stock/memo/list': () =>
      answer(Number(/"pageIndex":(\d+)/.exec(requests[requests.length - 1] ?? '')?.[1])),
  });
  let memos: ReturnType<typeof useMemoList> | undefined;
  const wrapper = mount(
    defineComponent({
      setup() {
        memos = useMemoList(
          () => ({ stockIds: [1] }),
          ({ stockId }) => stockId === 1,
        );
        return () => h('i');
      },
    }),
  );
  await memos?.onInfinite();
  return { wrapper, memos: memos as ReturnType<typeof useMemoList> };
}

const getContents = ({ list }: ReturnType<typeof useMemoList>) => list.value.map(({ content }) => content);

afterEach(() => globalEvents.eventListeners.clear());

it.each<[string, StockMemo, string[]]>([
  ['unshift-memo', memo(3), ['text 3', 'text 1', 'text 2']],
  ['unshift-memo', memo(3, { stockId: 2 }), ['text 1', 'text 2']],
  ['update-memo-from-container', memo(9, { userId: 'u2', content: 'new' }), ['text 1', 'new']],
  ['update-memo-from-container', memo(9), ['text 1', 'text 2']],
  ['update-memo-from-list', memo(9, { userId: 'u2', content: 'new' }), ['text 1', 'new']],
  ['delete-memo-from-container', memo(1, { stockId: 2 }), ['text 2']],
])('hears "%s"', async (event, changed, contents) => {
  const { wrapper, memos } = await open(() => ({ list: [memo(1), memo(2)], total: 2 }));
  await globalEvents.emits(event, changed);
  expect(getContents(memos)).toEqual(contents);
  expect(memos.total.value).toBe(contents.length);
  wrapper.unmount();
});

it('goes on to the last memo after several of the loaded ones were deleted', async () => {
  let stored = Array.from({ length: 170 }, (_, id) => memo(id));
  const { wrapper, memos } = await open((pageIndex) => ({
    list: stored.slice(pageIndex * 50, (pageIndex + 1) * 50),
    total: stored.length,
  }));
  for (let page = 1; page < 3; page++) await memos.onInfinite();
  for (const id of [1, 2]) memos.onDelete(memo(id));
  stored = stored.filter(({ _id }) => !['m1', 'm2'].includes(_id));
  while (!memos.finished.value) await memos.onInfinite();
  expect(memos.list.value.map(({ _id }) => _id)).toEqual(stored.map(({ _id }) => _id));
  wrapper.unmount();
});

it('misses no memo and repeats none when some came or went between two pages', async () => {
  let stored = [memo(1), memo(2), memo(3), memo(4)];
  let start = 0;
  const { wrapper, memos } = await open(() => ({ list: stored.slice(start, start + 2), total: stored.length }));
  memos.onDelete(memo(1));
  stored = stored.slice(1);
  await memos.onInfinite();
  expect(getContents(memos)).toEqual(['text 2', 'text 3']);
  stored.unshift(memo(0));
  await globalEvents.emits('unshift-memo', memo(0));
  start = 2;
  await memos.onInfinite();
  expect(getContents(memos)).toEqual(['text 0', 'text 2', 'text 3', 'text 4']);
  wrapper.unmount();
});
