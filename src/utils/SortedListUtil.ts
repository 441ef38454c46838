import type { ValueOf } from '@/constants';
import { SORT_TYPE } from '@/constants';

import { findInsertion } from './findInsertion';
import { readPath } from './readPath';

export type SortOrder = 'asc' | 'desc';
type SortKey = string | number | undefined;
type Iteratee<T> = string | ((item: T) => unknown);
type SortType = ValueOf<typeof SORT_TYPE>;

interface SortOptions<T> {
  sortTypes?: readonly SortType[];
  iteratees?: readonly Iteratee<T>[];
  orders: readonly SortOrder[];
}

/** Dates compare by time; what has no place in an order is undefined. */
function toKey(value: unknown): SortKey {
  if (value == null || Number.isNaN(value)) return undefined;
  if (typeof value === 'string') return value;
  const number = Number(value);
  return Number.isNaN(number) ? undefined : number;
}

function toKeyReader<T>(iteratee: Iteratee<T> | undefined): (item: T) => unknown {
  if (iteratee === undefined) return (item) => item;
  return typeof iteratee === 'function' ? iteratee : (item) => readPath(item, iteratee);
}

/** Valuation ratios: a loss is dearer than any positive ratio. */
const getValuationGroup = (key: SortKey): number => (Number(key) > 0 ? 0 : Number(key) === 0 ? 1 : 2);

function compareKeys(a: SortKey, b: SortKey): number {
  if (a === b || a === undefined || b === undefined) return 0;
  if (typeof a === typeof b) return a < b ? -1 : 1;
  return String(a) < String(b) ? -1 : 1;
}

/** Lists that are sorted by a key; the probe is read by the same key function as the items. */
export class SortedListUtil {
  /** A sorted copy; items without a key come last in either order. */
  static sort<T>(list: readonly T[], { sortTypes = [], iteratees = [], orders }: SortOptions<T>): T[] {
    const readers = orders.map((_, index) => toKeyReader(iteratees[index]));
    const isValuation = sortTypes.includes(SORT_TYPE.COMPANY_OPERATION);
    const entries = list.map((item) => ({ item, keys: readers.map((read) => toKey(read(item))) }));
    const compare = (a: SortKey, b: SortKey, order: SortOrder): number => {
      if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
      const groups = isValuation ? getValuationGroup(a) - getValuationGroup(b) : 0;
      return (groups || compareKeys(a, b)) * (order === 'desc' ? -1 : 1);
    };
    return entries
      .sort((a, b) => {
        for (const [index, order] of orders.entries()) {
          const result = compare(a.keys[index], b.keys[index], order);
          if (result) return result;
        }
        return 0;
      })
      .map(({ item }) => item);
  }

  /** The item with the greatest key at or before the probe's. */
  static getLteItemFromSortedList<T, P = T>(
    list: readonly T[],
    order: SortOrder,
    probe: P,
    getKey: (item: T | P) => unknown = (item) => item,
  ): T | undefined {
    const key = toKey(getKey(probe));
    const compareTo = (item: T) => compareKeys(toKey(getKey(item)), key);
    if (order === 'asc') return list[findInsertion(list, (item) => compareTo(item) <= 0) - 1];
    const first = findInsertion(list, (item) => compareTo(item) > 0);
    return list[first];
  }

  /** The item with the smallest key at or after the probe's. */
  static getGteItemFromSortedList<T, P = T>(
    list: readonly T[],
    order: SortOrder,
    probe: P,
    getKey: (item: T | P) => unknown = (item) => item,
  ): T | undefined {
    const key = toKey(getKey(probe));
    const compareTo = (item: T) => compareKeys(toKey(getKey(item)), key);
    if (order === 'asc') return list[findInsertion(list, (item) => compareTo(item) < 0)];
    return list[findInsertion(list, (item) => compareTo(item) >= 0) - 1];
  }

  /** The item with an equal key; the probe is an item or, without a key function, a bare value. */
  static getItemFromSortedList<T, P = T>(
    list: readonly T[],
    order: SortOrder,
    probe: P,
    field?: string | null,
    getKey: (item: T | P) => unknown = (item) => (field ? readPath(item, field) : item),
  ): T | null {
    const found = SortedListUtil.getGteItemFromSortedList(list, order, probe, getKey);
    const isEqual = found !== undefined && compareKeys(toKey(getKey(found)), toKey(getKey(probe))) === 0;
    return isEqual ? found : null;
  }

  /** The items between two bounds, both included; a null bound is open. */
  static filterSortedList<T, P = T>(
    list: readonly T[],
    order: SortOrder,
    lower: P | null,
    upper: P | null,
    getKey: (item: T | P) => unknown = (item) => item,
  ): T[] {
    const [low, high] = [lower, upper].map((bound) => (bound === null ? undefined : toKey(getKey(bound))));
    const isBelow = (item: T) => low !== undefined && compareKeys(toKey(getKey(item)), low) < 0;
    const isAbove = (item: T) => high !== undefined && compareKeys(toKey(getKey(item)), high) > 0;
    const [isBefore, isAfter] = order === 'asc' ? [isBelow, isAbove] : [isAbove, isBelow];
    return list.slice(
      findInsertion(list, isBefore),
      findInsertion(list, (item) => !isAfter(item)),
    );
  }
}
