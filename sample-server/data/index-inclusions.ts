import type { Day } from './calendar';
import type { Company } from './companies';
import { getConstituentChanges } from './constituent-history';
import { indices } from './indices';

const HALF_YEAR = 183;

/** When indices took a company in or dropped it, oldest first. */
export function getInclusions({ _id }: Company) {
  const days = new Map<Day, { addedIds: number[]; removedIds: number[] }>();
  let stockCollectionIds: number[] = [];
  for (const index of indices) {
    const [first, ...later] = getConstituentChanges(index);
    // The first list that is known names all members, also those of an older index.
    const isOlder = first && index.startDay < first.day - HALF_YEAR;
    if (isOlder && first.addedIds.includes(_id)) stockCollectionIds.push(index._id);
    for (const { day, addedIds, removedIds } of isOlder || !first ? later : [first, ...later]) {
      const field = addedIds.includes(_id) ? 'addedIds' : removedIds.includes(_id) ? 'removedIds' : undefined;
      if (!field) continue;
      const changes = days.get(day) ?? { addedIds: [], removedIds: [] };
      changes[field].push(index._id);
      days.set(day, changes);
    }
  }
  return [...days]
    .sort(([a], [b]) => a - b)
    .map(([day, { addedIds, removedIds }]) => {
      stockCollectionIds = [...stockCollectionIds.filter((id) => !removedIds.includes(id)), ...addedIds];
      // Those that hold it from then on.
      return { day, stockCollectionIds, addedIds, removedIds };
    });
}
