import type { SortOrder } from '@/utils/SortedListUtil';

export interface TableSort {
  sortName?: string;
  sortOrder?: SortOrder;
}

/** A tap on the sorted column turns the order round; another column takes over the present one. */
export function getNextSortOrder(name: string, { sortName, sortOrder }: TableSort): SortOrder | undefined {
  if (name !== sortName) return sortOrder;
  return sortOrder === 'desc' ? 'asc' : 'desc';
}
