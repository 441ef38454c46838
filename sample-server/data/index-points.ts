import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { getLastTradingDay } from './calendar';
import type { Company } from './companies';
import { getCompanyTable } from './company-series';
import { getConstituentsOn, getFirstDay, getReviewDays } from './constituent-history';
import type { StockIndex } from './indices';
import { getLastRate } from './market-series';
import { getTradingDays, readValue } from './PriceTable';
import { round } from './random';
import { getWorths } from './share-prices';

const getDays = memoize((index: StockIndex) =>
  getTradingDays(getFirstDay(index), getLastTradingDay(index.areaCode), index.areaCode),
);

/** What a share of the first day is worth, also with all that was paid on it. */
const getWorthsWithDividends = memoize((company: Company): Float64Array => {
  const { length, columns } = getCompanyTable(company);
  return new Float64Array(length).map((_, place) => Number(columns['bc_rights']?.(place)));
});

interface Part {
  company: Company;
  /** Counted as on the company's first day. */
  shares: number;
  worths: Float64Array;
  findIndex: (day: Day) => number;
}

const sumUp = (parts: Part[], day: Day): number => {
  let sum = 0;
  for (const { shares, worths, findIndex } of parts) sum += shares * (worths[findIndex(day)] ?? 0);
  return sum;
};

/** The shares that are worth the points of an index on the day of a review. */
function createBasket(index: StockIndex, day: Day, points: number, getWorthsOf: typeof getWorths): Part[] {
  const parts = getConstituentsOn(index, day).map((company): Part => {
    const table = getCompanyTable(company);
    const [worths, place] = [getWorthsOf(company), table.findIndex(day)];
    const weight =
      index.calculation === 'equal'
        ? 1
        : (readValue(table, 'ecmc', place) ?? 0) * getLastRate(company.currency, index.currency);
    return { company, shares: place < 0 ? 0 : weight / Number(worths[place]), worths, findIndex: table.findIndex };
  });
  const factor = points / sumUp(parts, day);
  for (const part of parts) part.shares *= factor;
  return parts.filter(({ shares }) => shares);
}

/** From one review to the next an index holds the same shares. */
function createPoints(index: StockIndex, getWorthsOf: typeof getWorths) {
  const { length, getDay, findIndex } = getDays(index);
  const points = new Float64Array(length).fill(index.firstPoint);
  const reviews = getReviewDays(getDay(0) + 1).map((day) => findIndex(day - 1) + 1);
  const starts = [0, ...reviews.reverse()];
  const baskets = starts.map((start, number) => {
    const parts = createBasket(index, getDay(start), points[start] as number, getWorthsOf);
    const end = starts[number + 1] ?? length - 1;
    points.fill(0, start, end + 1);
    // Each company's days lie side by side in memory.
    for (const { shares, worths, findIndex: find } of parts) {
      for (let place = start; place <= end; place++) points[place]! += shares * worths[find(getDay(place))]!;
    }
    return { start, parts };
  });
  return { points, baskets };
}

const getPlainPoints = memoize((index: StockIndex) => createPoints(index, getWorths));
const getPointsWithDividends = memoize((index: StockIndex) => createPoints(index, getWorthsWithDividends));

/** The points of an index on a day since it has members. */
export function readPoints(index: StockIndex, day: Day, withDividends = false): number {
  const { points } = (withDividends ? getPointsWithDividends : getPlainPoints)(index);
  return points[getDays(index).findIndex(day)] ?? index.firstPoint;
}

/** The parts that the members make up on a day, the heaviest first. */
export function getWeightings(index: StockIndex, day: Day): { id: number; weighting: number }[] {
  const place = Math.max(0, getDays(index).findIndex(day));
  const parts = getPlainPoints(index).baskets.findLast(({ start }) => start <= place)?.parts ?? [];
  const points = sumUp(parts, day);
  return parts
    .map(({ company, shares, worths, findIndex }) => ({
      id: company._id,
      weighting: round((shares * Number(worths[findIndex(day)])) / points, 5),
    }))
    .sort((a, b) => b.weighting - a.weighting);
}
