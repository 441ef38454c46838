import { reportFailure } from '@/api/reportFailure';
import type { PagedList, StockMemo } from '@/api/types';
import { ugdStockApi } from '@/api/ugdStockApi';
import { useRequest } from '@/api/useRequest';
import { OWNER_FILTER } from '@/constants';
import { useGlobalEvents } from '@/ui/useGlobalEvents';
import { useInfiniteList } from '@/ui/useInfiniteList';

type MemoFilter = Omit<NonNullable<Parameters<typeof ugdStockApi.getMemoList>[0]>, 'view'>;

const PAGE_SIZE = 50;

/** The user's memos and the public ones of others, in step with what the memo editors of other screens change. */
export function useMemoList(getFilter: () => MemoFilter, isListed: (memo: StockMemo) => boolean) {
  const { doRequest, status } = useRequest();
  const { emitter, on } = useGlobalEvents();

  async function fetchPage(pageIndex: number): Promise<PagedList<StockMemo>> {
    const filter = { ...getFilter(), view: OWNER_FILTER.MINE_AND_OTHERS_PUBLIC };
    const page = await doRequest<PagedList<StockMemo>>(
      ugdStockApi.getMemoList(filter, { pageIndex, pageSize: PAGE_SIZE }),
    );
    if (!pageIndex) return page;
    // A memo written since has moved the others on by one.
    const known = new Set(list.value.map(({ _id }) => _id));
    return { ...page, list: page.list.filter(({ _id }) => !known.has(_id)) };
  }

  const memos = useInfiniteList<StockMemo>(fetchPage);
  const { list, total, pageIndex } = memos;

  function merge(memo: StockMemo): void {
    list.value = list.value.map((other) =>
      other.stockId === memo.stockId && other.userId === memo.userId ? { ...other, ...memo } : other,
    );
  }

  function remove({ _id }: StockMemo): void {
    const rest = list.value.filter((memo) => memo._id !== _id);
    if (rest.length === list.value.length) return;
    list.value = rest;
    total.value--;
    // The first memo of the next page belongs to the last one now, which is asked for again.
    pageIndex.value = Math.floor(rest.length / PAGE_SIZE);
  }

  on('unshift-memo', (memo: StockMemo) => {
    if (!isListed(memo)) return;
    list.value = [memo, ...list.value];
    total.value++;
  });
  for (const place of ['container', 'list']) {
    on(`update-memo-from-${place}`, merge);
    on(`delete-memo-from-${place}`, remove);
  }

  /** Other screens needn't be there to hear of it. */
  function tell(event: string, memo: StockMemo): void {
    if (emitter.eventListeners.has(event)) void emitter.emits(event, memo);
  }

  return {
    ...memos,
    status,
    refresh: () => memos.onRefresh().catch(reportFailure),
    onUpdate(memo: StockMemo): void {
      merge(memo);
      tell('update-memo-from-list', memo);
    },
    onDelete(memo: StockMemo): void {
      remove(memo);
      tell('delete-memo-from-list', memo);
    },
  };
}
