import type { Day } from './calendar';
import { addMonths, getLastWeekday, getToday } from './calendar';
import type { Company } from './companies';
import { getConstituents } from './constituents';
import { indices } from './indices';
import { createRandom } from './random';

interface Inclusion {
  day: Day;
  stockCollectionIds: number[];
  addedIds: number[];
  removedIds: number[];
}

const REVIEW_MONTHS = 6;

/** When indices took a company in or dropped it, oldest first; they look twice a year. */
export function getInclusions(company: Company): Inclusion[] {
  const random = createRandom(`inclusions ${company._id}`);
  const holding = indices.filter((index) => getConstituents(index).includes(company)).map(({ _id }) => _id);
  const others = indices.filter(({ _id, areaCode }) => areaCode === company.areaCode && !holding.includes(_id));
  const changes: Inclusion[] = [];
  let ids = holding;
  for (
    let day = getLastWeekday(getToday() - 20);
    day > company.startDay && changes.length < 40;
    day = getLastWeekday(addMonths(day, -REVIEW_MONTHS))
  ) {
    const addedIds = ids.filter(() => random() < 0.18);
    const removedIds = others.filter(({ _id }) => !ids.includes(_id) && random() < 0.04).map(({ _id }) => _id);
    if (addedIds.length || removedIds.length || !changes.length) {
      const added = addedIds.length || removedIds.length ? addedIds : ids.slice(0, 2);
      if (added.length || removedIds.length)
        changes.push({ day, stockCollectionIds: ids, addedIds: added, removedIds });
      ids = [...ids.filter((id) => !added.includes(id)), ...removedIds];
    }
  }
  return changes.reverse();
}
