import { difference, memoize, omit } from 'es-toolkit';

import type { BondIndex } from './bond-indices';
import type { Day } from './calendar';
import { addMonths, getToday, getTradingDayFrom, getTradingDayUpTo, splitDay, toDay } from './calendar';
import type { Company } from './companies';
import { getCandidates, getConstituents, isWhole } from './constituents';
import type { ConvertibleBond } from './convertible-bonds';
import { convertibleBonds, getBonds } from './convertible-bonds';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { createRandom } from './random';
import { findLastIndex } from './series';

type Collection = StockIndex | Industry | BondIndex;

/** Older changes aren't on record. */
const REVIEWS = 20;
/** The securities of a day long ago: nobody has their records any more. */
const FORGOTTEN = [31, 32, 33];

/** The days of the reviews since a first one, newest first. */
export function getReviewDays(start: Day): Day[] {
  const { year } = splitDay(getToday());
  return Array.from({ length: (year + 1 - splitDay(start).year) * 2 }, (_, index) =>
    getTradingDayFrom(toDay(year - Math.floor(index / 2), index % 2 ? 6 : 12, 11)),
  ).filter((day) => day >= start && day <= getToday());
}

const isListedOn = (member: Company | ConvertibleBond, day: Day): boolean =>
  !('startDay' in member) || (member.startDay < day && (member.delistedDay ?? Infinity) >= day);

/** Told backwards from those that are in the collection today; oldest first. */
const getReviews = memoize((collection: Collection) => {
  const isOfBonds = collection.stockType === 'bond_index';
  const candidates = isOfBonds ? convertibleBonds : getCandidates(collection);
  const hasAll = !isOfBonds && isWhole(collection);
  const days = getReviewDays(collection.startDay).slice(0, REVIEWS);
  let members: (Company | ConvertibleBond)[] = (isOfBonds ? getBonds(collection) : getConstituents(collection)).filter(
    (member) => isListedOn(member, days[0] ?? getToday()),
  );
  const reviews = days.map((day, index) => {
    const random = createRandom(`${collection._id} ${day}`);
    const before = days[index + 1];
    const constituentsCount = members.length;
    // The first ones have always been there.
    const added = members.filter(
      (member, place) =>
        before === undefined ||
        !isListedOn(member, before) ||
        (!hasAll && random() < (0.16 * place) / constituentsCount),
    );
    const others = candidates.filter(
      (candidate) => before !== undefined && !members.includes(candidate) && isListedOn(candidate, before),
    );
    const removed = hasAll ? others : others.slice(0, added.length);
    const [addedIds, removedIds] = [added, removed].map((list) => list.map(({ _id }) => _id)) as [number[], number[]];
    const review = { day, addedIds, removedIds, constituentsCount, members };
    members = [...difference(members, added), ...removed];
    return review;
  });
  reviews.reverse();
  const [first, second] = reviews;
  if (first && second) {
    first.addedIds.unshift(...FORGOTTEN);
    first.constituentsCount += FORGOTTEN.length;
    second.removedIds.push(...FORGOTTEN);
  }
  return reviews;
});

/** What entered and left a collection twice a year, oldest first, and the number of its members after it. */
export const getConstituentChanges = (collection: Collection) =>
  getReviews(collection)
    .filter(({ addedIds, removedIds }) => addedIds.length || removedIds.length)
    .map((review) => omit(review, ['members']));

/** The companies in an index or industry on a day. */
export function getConstituentsOn(collection: StockIndex | Industry, day: Day): Company[] {
  const reviews = getReviews(collection);
  const index = findLastIndex(reviews, day);
  // Since the newest review only those were added that were listed later.
  return index < reviews.length - 1 ? (reviews[Math.max(0, index)]?.members as Company[]) : getConstituents(collection);
}

/** The first day on which an index or industry has a member. */
export const getFirstDay = memoize((collection: StockIndex | Industry): Day =>
  Math.max(
    collection.startDay,
    Math.min(...getConstituentsOn(collection, collection.startDay).map(({ startDay }) => startDay)),
  ),
);

/** The last days of the months, or the last days, newest first. */
export const getWeightingDays = (granularity: unknown, lastDays: Day[]): Day[] =>
  granularity === 'm'
    ? Array.from({ length: 24 }, (_, index) => {
        const { year, month } = splitDay(addMonths(getToday(), -index));
        return getTradingDayUpTo(toDay(year, month, 1) - 1);
      })
    : lastDays;
