/*
 * Checks that SortedListUtil sorts without touching its input and searches lists already sorted by
 * date. The sorting tests pin where missing values and losses go. The search tests run over the
 * same dates in rising and falling order, so every lookup must give the same answer whichever way
 * the list runs.
 */
import { describe, expect, it } from 'vitest';

import { SORT_TYPE } from '@/constants';
import { SortedListUtil } from '@/utils/SortedListUtil';

const day = (date: number) => ({ date: new Date(2024, 0, date) });
const ascending = [1, 3, 3, 5].map(day);
const descending = [...ascending].reverse();
const byDate = (item: { date: Date }) => item.date;

describe('SortedListUtil', () => {
  it('sorts a copy, stable, with missing values last in both orders', () => {
    const list = [{ v: 2, id: 'a' }, { v: null }, { v: 1 }, { v: 2, id: 'b' }, {}];
    const sorted = (orders: ('asc' | 'desc')[]) =>
      SortedListUtil.sort(list, { iteratees: ['v'], orders }).map((item) => ('id' in item ? item.id : item.v));
    expect(sorted(['asc'])).toEqual([1, 'a', 'b', null, undefined]);
    // Not the rising result reversed: a and b tie on 2 and keep their input order in both
    // directions, and the items without a value stay at the end.
    expect(sorted(['desc'])).toEqual(['a', 'b', 1, null, undefined]);
    expect(list[0]).toEqual({ v: 2, id: 'a' });
  });

  it('counts a loss as dearer than any positive ratio', () => {
    const ratios = [-5, 12, 0, 3, undefined, -1];
    const sort = (order: 'asc' | 'desc') =>
      SortedListUtil.sort(ratios, { sortTypes: [SORT_TYPE.COMPANY_OPERATION], orders: [order] });
    // Rising order is the positive ratios, then 0, then the negatives from -5 to -1, as a plain
    // numeric sort would not give.
    expect(sort('asc')).toEqual([3, 12, 0, -5, -1, undefined]);
    expect(sort('desc')).toEqual([-1, -5, 0, 12, 3, undefined]);
  });

  it.each([
    ['asc', ascending],
    ['desc', descending],
  ] as const)('finds the neighbours of a date in an %s list', (order, list) => {
    const lte = (date: number) => SortedListUtil.getLteItemFromSortedList(list, order, day(date), byDate);
    const gte = (date: number) => SortedListUtil.getGteItemFromSortedList(list, order, day(date), byDate);
    expect([lte(4), lte(5), lte(0)]).toEqual([day(3), day(5), undefined]);
    expect([gte(4), gte(1), gte(6)]).toEqual([day(5), day(1), undefined]);
    expect(SortedListUtil.getItemFromSortedList(list, order, day(5), 'date')).toEqual(day(5));
    expect(SortedListUtil.getItemFromSortedList(list, order, day(4), 'date')).toBeNull();
    // Both bounds are inclusive, so 2 to 5 keeps 3, 3 and 5. A null bound leaves that side open.
    expect(SortedListUtil.filterSortedList(list, order, day(2), day(5), byDate)).toHaveLength(3);
    expect(SortedListUtil.filterSortedList(list, order, null, day(1), byDate)).toEqual([day(1)]);
    expect(SortedListUtil.filterSortedList([], order, day(2), day(5), byDate)).toEqual([]);
  });
});
