import { computed, shallowReactive, shallowRef } from 'vue';

import type { ApiResponse } from '@/api/httpClient';
import { reportFailure } from '@/api/reportFailure';
import { showSuccessMessage } from '@/api/toasts';
import { ugdStockApi } from '@/api/ugdStockApi';
import type { DoRequest } from '@/api/useLoader';
import { useLoader } from '@/api/useLoader';
import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';
import { $t } from '@/i18n/translate';
import { useQueryState } from '@/pages/useQueryState';
import { getNextSortOrder } from '@/tables/getNextSortOrder';
import type { SortOrder } from '@/utils/SortedListUtil';

import './followedTexts';

export interface FollowedRows<T, I = undefined> {
  rows: T[];
  /** What the rows were asked for or what came with them; the table may not show them by later choices. */
  info: I;
}

export interface FollowedListSettings<T, I = undefined> {
  /** Where the sort is kept until the app is closed. */
  namespace: string;
  defaultSortOrder?: SortOrder;
  /** The securities of a follow group in the user's own order. */
  loadRows: (doRequest: DoRequest, groupId: string) => Promise<FollowedRows<T, I>>;
  getStockId: (row: T) => number;
  sortRows: (rows: readonly T[], sortName: string, sortOrder: SortOrder, info: I) => T[];
}

/** The selector of what else is chosen before the rows of a group can load. */
export interface RowsChoice {
  status: RequestStatus;
  refresh: () => Promise<void>;
}

/** What the user follows in one group: sorted on the device, in an order of his own that he can change. */
export function useFollowedList<T extends object, I = undefined>(settings: FollowedListSettings<T, I>) {
  const { namespace, defaultSortOrder = 'desc', loadRows, getStockId, sortRows } = settings;
  const storeConfig = { type: 'session', namespace } as const;
  const { query: sort } = useQueryState({
    sortName: { type: 'text', defaultValue: '' as string, storeConfig },
    sortOrder: { type: 'text', defaultValue: defaultSortOrder as SortOrder, allow: ['desc', 'asc'], storeConfig },
  });

  const groupId = shallowRef<string>();
  /** The group whose rows were asked for last. */
  const askedId = shallowRef<string>();
  /** In the order that the server holds. */
  const ownRows = shallowRef<T[]>([]);
  /** The same rows while the user moves them. */
  const editedRows = shallowReactive<T[]>([]);
  const { doRequest } = useRequest();

  const loader = useLoader(async (request) => {
    const id = groupId.value as string;
    return { groupId: id, ...(await loadRows(request, id)) };
  });
  const { answer, run } = loader;
  // Without a group there is nothing to wait for.
  const status = computed(() => (groupId.value ? loader.status.value : 'success'));

  function setRows(rows: T[]): void {
    ownRows.value = rows;
    editedRows.splice(0, editedRows.length, ...rows);
  }

  async function load(): Promise<void> {
    if (!groupId.value) return;
    askedId.value = groupId.value;
    const next = await run();
    if (next) setRows(next.rows);
  }

  /** Before, the list would tell of another group. */
  const isAsked = computed(() => Boolean(groupId.value) && groupId.value === askedId.value);
  const info = computed(() => answer.value?.info);
  const rows = computed(() =>
    sort.sortName && answer.value
      ? sortRows(ownRows.value, sort.sortName, sort.sortOrder, answer.value.info)
      : ownRows.value,
  );

  const resetSort = (): void => void (sort.sortName = '');

  let changes = Promise.resolve();

  /**
   * A change belongs to the group whose rows are on screen, though another one may be on its way. Each waits for the one
   * before.
   */
  function change(send: (id: string) => Promise<ApiResponse<unknown>>, apply: () => void): Promise<void> {
    const id = answer.value?.groupId;
    if (!id) return changes;
    changes = changes.then(async () => {
      try {
        await doRequest(send(id));
        if (answer.value?.groupId === id) apply();
      } catch (error) {
        editedRows.splice(0, editedRows.length, ...ownRows.value);
        reportFailure(error);
      }
    });
    return changes;
  }

  /** An order that was confirmed meanwhile can still hold them. */
  const unfollowed = new WeakSet<T>();

  const saveOrder = (): Promise<void> => {
    let ordered = [...editedRows];
    return change(
      (id) => {
        ordered = ordered.filter((row) => !unfollowed.has(row));
        const orders = ordered.map((row, index) => ({ stockId: getStockId(row), index }));
        return ugdStockApi.updateFollowedStocksOrders(id, orders);
      },
      () => {
        setRows(ordered);
        resetSort();
      },
    );
  };

  const unfollow = (removed: readonly T[]): Promise<void> => {
    const ids = new Set(removed.map(getStockId));
    const isRemoved = (row: T): boolean => ids.has(getStockId(row));
    const gone = ownRows.value.filter(isRemoved);
    return change(
      async (id) => {
        const response = await ugdStockApi.batchUnfollow([...ids], id);
        for (const row of gone) unfollowed.add(row);
        return response;
      },
      () => {
        setRows(ownRows.value.filter((row) => !isRemoved(row)));
        showSuccessMessage($t('Delete successfully'));
      },
    );
  };

  return {
    status,
    isAsked,
    groupId,
    rows,
    info,
    editedRows,
    sort,
    load,
    resetSort,
    saveOrder,
    unfollow,
    chooseGroup(id: string): Promise<void> {
      groupId.value = id;
      return load();
    },
    onSort(sortName: string, sortOrder: SortOrder = getNextSortOrder(sortName, sort) ?? 'desc'): void {
      Object.assign(sort, { sortName, sortOrder });
    },
  };
}
