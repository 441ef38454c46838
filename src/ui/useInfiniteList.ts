import type { Ref } from 'vue';
import { computed, ref } from 'vue';

import type { PagedList } from '@/api/types';

import type { InfiniteState } from './InfiniteLoader.vue';
import { useListRequests } from './listRequests';
import type { FetchPage } from './usePageList';

interface InfiniteListOptions<T> {
  afterRequest?: (pageIndex: number, page: PagedList<T>) => void;
}

/** Numbered pages, appended one after the other. */
export function useInfiniteList<T>(fetchPage: FetchPage<T>, { afterRequest }: InfiniteListOptions<T> = {}) {
  const requests = useListRequests();
  const list = ref([]) as Ref<T[]>;
  const total = ref(0);
  const pageIndex = ref(0);
  const finished = ref(false);

  async function loadPage(index: number): Promise<PagedList<T> | undefined> {
    const page = await requests.request(() => fetchPage(index));
    if (!page) return undefined;
    total.value = page.total;
    list.value = index === 0 ? page.list : [...list.value, ...page.list];
    pageIndex.value = index + 1;
    afterRequest?.(index, page);
    return page;
  }

  async function onInfinite(state?: InfiniteState): Promise<void> {
    if (!(await requests.waitForIdle())) return;
    if (finished.value) {
      state?.complete();
      return;
    }
    try {
      const page = await loadPage(pageIndex.value);
      if (!page) return;
      finished.value = !page.list.length || list.value.length >= total.value;
      if (finished.value) state?.complete();
      else state?.loaded();
    } catch (error) {
      if (!state) throw error;
      state.error();
    }
  }

  function resetList(): void {
    requests.restart();
    finished.value = false;
    total.value = 0;
    pageIndex.value = 0;
    list.value = [];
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
    onInfinite,
    fetchList: onInfinite,
    onRefresh: () =>
      requests.refresh(() => {
        finished.value = false;
        pageIndex.value = 0;
        return loadPage(0);
      }),
  };
}
