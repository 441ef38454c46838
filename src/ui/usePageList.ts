import type { Ref } from 'vue';
import { computed, isRef, ref } from 'vue';

import type { PagedList } from '@/api/types';

import { useListRequests } from './listRequests';

export type FetchPage<T> = (pageIndex: number) => Promise<PagedList<T> | undefined>;

interface PageListOptions<T> {
  /** The first page to show, or a reference that the caller shares with the list. */
  pageIndex?: number | Ref<number>;
  afterRequest?: (pageIndex: number, page: PagedList<T>) => void;
}

/** Numbered pages, one shown at a time. */
export function usePageList<T>(fetchPage: FetchPage<T>, options: PageListOptions<T> = {}) {
  const requests = useListRequests();
  const list = ref([]) as Ref<T[]>;
  const total = ref(0);
  const finished = ref(false);
  const pageIndex = isRef(options.pageIndex) ? options.pageIndex : ref(options.pageIndex ?? 0);

  async function loadPage(): Promise<PagedList<T> | undefined> {
    requests.supersede();
    const index = pageIndex.value;
    const page = await requests.request(() => fetchPage(index));
    if (!page) return undefined;
    list.value = page.list;
    total.value = page.total;
    options.afterRequest?.(index, page);
    return page;
  }

  async function onChangePageIndex(index: number): Promise<void> {
    pageIndex.value = index;
    if (finished.value) return;
    const page = await loadPage();
    // An empty page further on only says that the list has become shorter: the earlier pages stay.
    if (page) finished.value = index === 0 && page.list.length >= page.total;
  }

  function resetList(): void {
    requests.restart();
    finished.value = false;
    total.value = 0;
    pageIndex.value = 0;
  }

  return {
    list,
    total,
    pageIndex,
    finished,
    loading: requests.loading,
    refreshing: requests.refreshing,
    refreshId: requests.refreshId,
    inited: requests.inited,
    hasNoData: computed(() => requests.inited.value && !requests.loading.value && total.value === 0),
    resetList,
    onChangePageIndex,
    fetchList: (index?: unknown) => onChangePageIndex(Math.trunc(Number(index ?? pageIndex.value)) || 0),
    onRefresh: () =>
      requests.refresh(() => {
        finished.value = false;
        pageIndex.value = 0;
        return loadPage();
      }),
  };
}
