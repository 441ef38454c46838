import type { Ref } from 'vue';
import { computed, ref } from 'vue';

import type { InfiniteState } from './InfiniteLoader.vue';
import { useListRequests } from './listRequests';

/** The last item's date with the ids of all shown items of that date; both missing for the first piece. */
export interface ListCursor {
  lastDate?: unknown;
  lastIds?: unknown[];
}

export interface TrailingPage<T> {
  list: T[];
  hasMore: boolean;
}

interface TrailingListOptions<T> {
  idIteratee?: (item: T) => unknown;
  dateIteratee?: (item: T) => unknown;
  afterRequest?: (cursor: ListCursor, page: TrailingPage<T>) => void;
}

const isSameDate = (a: unknown, b: unknown): boolean =>
  a instanceof Date && b instanceof Date ? a.getTime() === b.getTime() : a === b;

/** Pieces addressed by the last item shown, for feeds ordered by date. */
export function useTrailingInfiniteList<T>(
  fetchPage: (cursor: ListCursor) => Promise<TrailingPage<T> | undefined>,
  {
    idIteratee = (item) => (item as { _id?: unknown })._id,
    dateIteratee = (item) => (item as { date?: unknown }).date,
    afterRequest,
  }: TrailingListOptions<T> = {},
) {
  const requests = useListRequests();
  const list = ref([]) as Ref<T[]>;
  const hasMore = ref(true);
  /** A refresh keeps the old items on screen until its answer, which may need a second try. */
  let isOutdated = false;

  function getCursor(): ListCursor {
    const last = list.value[list.value.length - 1];
    if (last === undefined) return {};
    const lastDate = dateIteratee(last);
    return { lastDate, lastIds: list.value.filter((item) => isSameDate(dateIteratee(item), lastDate)).map(idIteratee) };
  }

  async function loadPage(): Promise<TrailingPage<T> | undefined> {
    const cursor = isOutdated ? {} : getCursor();
    const page = await requests.request(() => fetchPage(cursor));
    if (!page) return undefined;
    list.value = isOutdated ? page.list : [...list.value, ...page.list];
    isOutdated = false;
    hasMore.value = page.hasMore && page.list.length > 0;
    afterRequest?.(cursor, page);
    return page;
  }

  async function onInfinite(state?: InfiniteState): Promise<void> {
    if (!(await requests.waitForIdle())) return;
    if (!hasMore.value) {
      state?.complete();
      return;
    }
    try {
      if (!(await loadPage())) return;
      if (hasMore.value) state?.loaded();
      else state?.complete();
    } catch (error) {
      if (!state) throw error;
      state.error();
    }
  }

  function resetList(): void {
    requests.restart();
    hasMore.value = true;
    list.value = [];
  }

  return {
    list,
    hasMore,
    finished: computed(() => !hasMore.value),
    refreshing: requests.refreshing,
    refreshId: requests.refreshId,
    inited: requests.inited,
    hasNoData: computed(() => requests.inited.value && !requests.loading.value && list.value.length === 0),
    resetList,
    onInfinite,
    fetchList: onInfinite,
    onRefresh: () =>
      requests.refresh(() => {
        hasMore.value = true;
        isOutdated = true;
        return loadPage();
      }),
  };
}
