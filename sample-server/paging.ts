import { SortedListUtil } from '@/utils/SortedListUtil';

interface PagingQuery {
  pageIndex?: number;
  pageSize?: number;
  sortName?: string;
  sortOrder?: string;
}

/** One page of a list, sorted as asked with missing values last. */
export function getPage<T>(list: T[], query: PagingQuery): { list: T[]; total: number } {
  const { pageIndex = 0, pageSize = 20, sortName, sortOrder } = query;
  const order = sortOrder === 'asc' ? 'asc' : 'desc';
  const sorted = sortName ? SortedListUtil.sort(list, { iteratees: [sortName], orders: [order] }) : list;
  const start = Number(pageIndex) * Number(pageSize);
  return { list: sorted.slice(start, start + Number(pageSize)), total: list.length };
}

/** What follows the entries that the reader has; those may share a date with others. */
export function getNextPage<T>(
  list: T[],
  getId: (item: T) => string,
  lastIds: string[] | undefined,
  pageSize: number,
): { list: T[]; hasMore: boolean } {
  const start = list.findLastIndex((item) => lastIds?.includes(getId(item))) + 1;
  return { list: list.slice(start, start + pageSize), hasMore: list.length > start + pageSize };
}
