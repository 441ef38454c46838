import type { Ref } from 'vue';
import { shallowRef } from 'vue';

import type { SortOrder } from '@/utils/SortedListUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { ApiResponse } from './httpClient';

export type RequestStatus = 'loading' | 'success' | 'fail';

type ListSort = readonly [string, SortOrder] | readonly [readonly string[], readonly SortOrder[]];
type Sort = ListSort | Record<string, ListSort>;
type Call = Promise<ApiResponse<unknown>> | unknown;

interface RequestSettings {
  initStatus?: 'success' | true;
  /** The status leaves "loading" only when the caller says that its last call is done. */
  changeStatusAfterAllSettled?: boolean;
}

interface DoRequest {
  <T = unknown>(calls: readonly Call[], sorts?: readonly (Sort | null)[]): Promise<T>;
  <T = unknown>(call: Promise<ApiResponse<unknown>>, sort?: Sort): Promise<T>;
}

const INSTANT = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})$/;

/** Full instants become date values, at any depth; plain days and keys stay texts. */
function reviveDates(value: unknown): unknown {
  if (typeof value === 'string') return INSTANT.test(value) ? new Date(value) : value;
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) record[key] = reviveDates(record[key]);
  return record;
}

const isListSort = (sort: Sort): sort is ListSort => Array.isArray(sort);

function sortData(data: unknown, sort: Sort | null | undefined): unknown {
  if (!sort || data == null) return data;
  if (!isListSort(sort)) {
    const record = data as Record<string, unknown>;
    for (const [field, fieldSort] of Object.entries(sort)) record[field] = sortData(record[field], fieldSort);
    return record;
  }
  if (!Array.isArray(data)) return data;
  const [iteratees, orders] = sort.map((part) => [part].flat());
  return SortedListUtil.sort(data, { iteratees: iteratees as string[], orders: orders as SortOrder[] });
}

async function readCall(call: Call, sort: Sort | null | undefined): Promise<unknown> {
  // A plain value in the list stands for a call that was not needed.
  if (!(call instanceof Promise)) return call;
  const response = (await call) as ApiResponse<unknown>;
  return sortData(reviveDates(response.data), sort);
}

/** Sends requests and keeps their common status: busy until none is pending, then as the newest one ended. */
export function useRequest({ initStatus, changeStatusAfterAllSettled }: RequestSettings = {}): {
  status: Ref<RequestStatus>;
  doRequest: DoRequest;
  allDone: () => void;
} {
  const status = shallowRef<RequestStatus>(initStatus ? 'success' : 'loading');
  let pending = 0;
  let newest = 0;
  let outcome: RequestStatus = 'success';

  function settle(id: number, result: RequestStatus): void {
    pending--;
    if (changeStatusAfterAllSettled) {
      // One step's failure is the whole load's: its caller never gets to say that all is done.
      if (result === 'fail') status.value = 'fail';
      return;
    }
    if (id === newest) outcome = result;
    if (!pending) status.value = outcome;
  }

  const doRequest = async (calls: Call, sorts?: unknown): Promise<unknown> => {
    const id = ++newest;
    pending++;
    status.value = 'loading';
    try {
      const data = Array.isArray(calls)
        ? await Promise.all(calls.map((call, index) => readCall(call, (sorts as (Sort | null)[] | undefined)?.[index])))
        : await readCall(calls, sorts as Sort | undefined);
      settle(id, 'success');
      return data;
    } catch (error) {
      settle(id, 'fail');
      throw error;
    }
  };

  function allDone(): void {
    if (!pending) status.value = 'success';
  }

  return { status, doRequest: doRequest as DoRequest, allDone };
}
