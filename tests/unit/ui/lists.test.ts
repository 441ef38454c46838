import { describe, expect, it, vi } from 'vitest';

import { useInfiniteList } from '@/ui/useInfiniteList';
import { usePageList } from '@/ui/usePageList';
import { useTrailingInfiniteList } from '@/ui/useTrailingInfiniteList';

const createState = () => ({ loaded: vi.fn(), complete: vi.fn(), error: vi.fn() });

describe('numbered pages, appended', () => {
  it('drops the late answer of a list that was reset, and starts with the first page again', async () => {
    const answers: ((page: { list: string[]; total: number }) => void)[] = [];
    const asked: number[] = [];
    const list = useInfiniteList<string>((index) => {
      asked.push(index);
      return new Promise((resolve) => answers.push(resolve));
    });
    const outdated = list.onInfinite(createState());
    await vi.waitFor(() => expect(asked).toHaveLength(1));
    list.resetList();
    const current = list.onInfinite(createState());
    await vi.waitFor(() => expect(asked).toHaveLength(2));
    answers[1]?.({ list: ['new'], total: 2 });
    answers[0]?.({ list: ['old'], total: 9 });
    await Promise.all([outdated, current]);
    expect(asked).toEqual([0, 0]);
    expect([list.list.value, list.total.value]).toEqual([['new'], 2]);
  });

  it.each([
    ['a failure', () => Promise.reject(new Error('offline'))],
    ['a cancelled request', () => Promise.resolve(undefined)],
  ])('takes %s for an error, not for the end of the list', async (_, fetchPage) => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const state = createState();
    const list = useInfiniteList<string>(fetchPage);
    await list.onInfinite(state);
    expect([state.error.mock.calls.length, state.complete.mock.calls.length]).toEqual([1, 0]);
    expect(list.finished.value).toBe(false);
  });
});

it('a refresh ends with its answer, or at once when the list is reset', async () => {
  const page = { list: ['a'], total: 2 };
  const numbered = usePageList<string>(() => Promise.resolve(page));
  await numbered.onRefresh();
  expect([numbered.refreshing.value, numbered.list.value]).toEqual([false, ['a']]);

  const appended = useInfiniteList<string>(() => new Promise(() => undefined));
  void appended.onRefresh();
  expect(appended.refreshing.value).toBe(true);
  appended.resetList();
  expect(appended.refreshing.value).toBe(false);
});

it('continues a feed after all shown items of the last date', async () => {
  const fetchPage = vi.fn().mockResolvedValue({ list: [], hasMore: false });
  const [older, newer] = [new Date('2025-01-01'), new Date('2025-01-02')];
  const feed = useTrailingInfiniteList<{ _id: number; date: Date }>(fetchPage);
  // The page has put an item of the last date on top.
  feed.list.value = [
    { _id: 9, date: new Date(older) },
    { _id: 1, date: newer },
    { _id: 2, date: older },
  ];
  await feed.onInfinite();
  expect(fetchPage).toHaveBeenCalledWith({ lastDate: older, lastIds: [9, 2] });
});

it('leads back from an empty page beyond the end; a list of one page asks once', async () => {
  const pages = [['a'], []];
  const fetchPage = vi.fn((index: number) => Promise.resolve({ list: pages[index] ?? [], total: 2 }));
  const list = usePageList<string>(fetchPage);
  for (const index of [0, 1, 0]) await list.onChangePageIndex(index);
  expect(list.list.value).toEqual(['a']);

  const fetchAll = vi.fn().mockResolvedValue({ list: ['a'], total: 1 });
  const single = usePageList<string>(fetchAll);
  for (const index of [0, 0]) await single.onChangePageIndex(index);
  expect(fetchAll).toHaveBeenCalledOnce();
});
