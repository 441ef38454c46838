import type { Ref } from 'vue';
import { shallowRef } from 'vue';

import { parseInstant } from '@/utils/parseInstant';
import type { SortOrder } from '@/utils/SortedListUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { ApiResponse } from './httpClient';
import { isCancelled } from './httpClient';

export type RequestStatus = 'loading' | 'success' | 'fail';

type ListSort = readonly [string, SortOrder] | readonly [readonly string[], readonly SortOrder[]];
type Sort = ListSort | Record<string, ListSort>;
type Call = Promise<ApiResponse<unknown>> | unknown;

interface RequestSettings {
  initStatus?: 'success' | true;
  /** Stays busy from the first of several calls until `allDone`; a failure of any ends it. */
  changeStatusAfterAllSettled?: boolean;
}

interface DoRequest {
  <T = unknown>(calls: readonly Call[], sorts?: readonly (Sort | null)[]): Promise<T>;
  <T = unknown>(call: Promise<ApiResponse<unknown>>, sort?: Sort): Promise<T>;
}

/** What people write stays a text, also where somebody has written nothing but a date. */
const WRITTEN_FIELD =
  /(?:brief|content|description|html|keyword|memo|message|name|reason|remark|tags|text|title|user)$/i;
/** Sheets that people upload: the types of their columns say what their cells are. */
const SHEETS = 'datas';

/** Full instants become date values, at any depth; plain days and keys stay texts. */
function reviveDates(value: unknown, field = ''): unknown {
  if (typeof value === 'string') {
    const date = parseInstant(value);
    return date && !WRITTEN_FIELD.test(field) ? date : value;
  }
  if (typeof value !== 'object' || value === null || value instanceof Date || field === SHEETS) return value;
  const record = value as Record<string, unknown>;
  const isList = Array.isArray(value);
  for (const [key, part] of Object.entries(record)) record[key] = reviveDates(part, isList ? field : key);
  return record;
}

const isListSort = (sort: Sort): sort is ListSort => Array.isArray(sort);

/** What is asked for in an order is a list, also when the server has left it out. */
function sortData(data: unknown, sort: Sort | null | undefined): unknown {
  if (!sort) return data;
  if (!isListSort(sort)) {
    const record = { ...(data as Record<string, unknown> | null | undefined) };
    for (const [field, fieldSort] of Object.entries(sort)) record[field] = sortData(record[field], fieldSort);
    return record;
  }
  if (!Array.isArray(data)) return data ?? [];
  const [iteratees, orders] = sort.map((part) => [part].flat());
  return SortedListUtil.sort(data, { iteratees: iteratees as string[], orders: orders as SortOrder[] });
}

async function readCall(call: Call, sort: Sort | null | undefined): Promise<unknown> {
  // A plain value in the list stands for a call that was not needed.
  if (!(call instanceof Promise)) return call;
  const response = (await call) as ApiResponse<unknown>;
  return isCancelled(response) ? undefined : sortData(reviveDates(response.data), sort);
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
    if (changeStatusAfterAllSettled ? result === 'fail' : id === newest) outcome = result;
    const isLast = outcome === 'fail' || !changeStatusAfterAllSettled;
    if (!pending && isLast) status.value = outcome;
  }

  const doRequest = async (calls: Call, sorts?: unknown): Promise<unknown> => {
    const id = ++newest;
    if (!pending++) outcome = 'success';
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

  return { status, doRequest: doRequest as DoRequest, allDone: () => void (status.value = 'success') };
}
