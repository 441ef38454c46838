import type { BondIndex } from './bond-indices';
import type { Day } from './calendar';
import { addMonths, getToday, toDay } from './calendar';
import { companies } from './companies';
import { getConstituents } from './constituents';
import { convertibleBonds, getBonds } from './convertible-bonds';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { createRandom } from './random';

export type Collection = StockIndex | Industry | BondIndex;

interface ConstituentChange {
  day: Day;
  addedIds: number[];
  removedIds: number[];
  constituentsCount: number;
}

const YEARS = 10;
/** The securities of a day long ago: nobody has their records any more. */
const FORGOTTEN = [31, 32, 33];

/** What entered and left a collection twice a year, oldest first, and the number of its members after it. */
export function getConstituentChanges(collection: Collection): ConstituentChange[] {
  const isBond = collection.stockType === 'bond_index';
  const members = isBond ? getBonds(collection) : getConstituents(collection);
  const others = (isBond ? convertibleBonds : companies.filter(({ areaCode }) => areaCode === collection.areaCode))
    .map(({ _id }) => _id)
    .filter((id) => !members.some((member) => member._id === id));
  const thisYear = new Date(getToday() * 86_400_000).getUTCFullYear();
  const constituentsCount = 'stocksNum' in collection ? collection.stocksNum : members.length;
  const days = Array.from({ length: YEARS * 2 }, (_, index) =>
    toDay(thisYear - YEARS + 1 + Math.floor(index / 2), index % 2 ? 12 : 6, 11),
  ).filter((day) => day >= collection.startDay && day <= getToday());
  return days.map((day, index) => {
    const random = createRandom(`${collection._id} ${day}`);
    const pickIds = (ids: number[]) => ids.filter(() => random() < 0.08);
    const isFirst = index === 0;
    const all = members.map(({ _id }) => _id);
    const addedIds = isFirst ? [...FORGOTTEN, ...all] : pickIds(all);
    return { day, addedIds, removedIds: isFirst ? [] : pickIds(others), constituentsCount };
  });
}

export interface Weighting {
  id: number;
  weighting: number;
}

const MAX_WEIGHTINGS = 100;

/** The parts that the members make up on a day, the heaviest first. */
export function getWeightings(index: StockIndex, day: Day): Weighting[] {
  const raw = getConstituents(index).map(({ _id }) => ({
    id: _id,
    weight: createRandom(`weight ${_id}`)() ** 4 * (0.98 + createRandom(`${day} ${_id}`)() * 0.04) + 0.01,
  }));
  const total = raw.reduce((sum, { weight }) => sum + weight, 0);
  return raw
    .map(({ id, weight }) => ({ id, weighting: Math.round((weight / total) * 1e5) / 1e5 }))
    .sort((a, b) => b.weighting - a.weighting)
    .slice(0, MAX_WEIGHTINGS);
}

/** The last days of the months, or the last days, newest first. */
export const getWeightingDays = (granularity: unknown, lastDays: Day[]): Day[] =>
  granularity === 'm'
    ? Array.from({ length: 24 }, (_, index) => addMonths(getToday(), -index)).map((day) => {
        const date = new Date(day * 86_400_000);
        return toDay(date.getUTCFullYear(), date.getUTCMonth() + 1, 1) - 1;
      })
    : lastDays;
