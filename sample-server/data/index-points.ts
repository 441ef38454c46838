import { memoize, sumBy } from 'es-toolkit';

import type { Day } from './calendar';
import type { Company } from './companies';
import { getCompanyTable, getSplits, readStep } from './company-series';
import { getConstituentsOn, getFirstDay, getReviewDays } from './constituent-history';
import type { StockIndex } from './indices';
import { getLastRate } from './market-series';
import { readValue } from './PriceTable';

function readPrice(company: Company, day: Day, code: string): number {
  const table = getCompanyTable(company);
  return readValue(table, code, table.findIndex(day)) ?? 0;
}

/** What a company's share of the first day is worth, with the new shares that came of it. */
type ReadWorth = (company: Company, day: Day) => number;

const readWorth: ReadWorth = (company, day) => readPrice(company, day, 'sp') * readStep(getSplits(company), day);
const readWorthWithDividends: ReadWorth = (company, day) => readPrice(company, day, 'bc_rights');

/** From one review to the next the points of an index are what these shares are worth, counted as on their first day. */
interface Basket {
  day: Day;
  parts: { company: Company; shares: number }[];
}

const sumUp = ({ parts }: Basket, day: Day, read: ReadWorth): number =>
  sumBy(parts, ({ company, shares }) => shares * read(company, day));

/** Newest first. */
function createBaskets(index: StockIndex, read: ReadWorth): Basket[] {
  const { firstPoint, calculation, currency } = index;
  const firstDay = getFirstDay(index);
  const getWeight = (company: Company, day: Day) =>
    calculation === 'equal' ? 1 : readPrice(company, day, 'ecmc') * getLastRate(company.currency, currency);
  const baskets: Basket[] = [];
  for (const day of [...getReviewDays(firstDay + 1), firstDay].reverse()) {
    const points = baskets[0] ? sumUp(baskets[0], day, read) : firstPoint;
    const members = getConstituentsOn(index, day).filter((company) => read(company, day));
    const total = sumBy(members, (company) => getWeight(company, day));
    const count = (company: Company) => (points * getWeight(company, day)) / total / read(company, day);
    baskets.unshift({ day, parts: members.map((company) => ({ company, shares: count(company) })) });
  }
  return baskets;
}

const getBaskets = memoize((index: StockIndex) => createBaskets(index, readWorth));
const getBasketsWithDividends = memoize((index: StockIndex) => createBaskets(index, readWorthWithDividends));

const findBasket = (baskets: Basket[], day: Day): Basket =>
  baskets.find((basket) => basket.day <= day) ?? (baskets[baskets.length - 1] as Basket);

export const getPoints = (index: StockIndex, day: Day): number =>
  sumUp(findBasket(getBaskets(index), day), day, readWorth);

export const getPointsWithDividends = (index: StockIndex, day: Day): number =>
  sumUp(findBasket(getBasketsWithDividends(index), day), day, readWorthWithDividends);

const MAX_WEIGHTINGS = 100;

/** The parts that the members make up on a day, the heaviest first. */
export function getWeightings(index: StockIndex, day: Day): { id: number; weighting: number }[] {
  const points = getPoints(index, day);
  return findBasket(getBaskets(index), day)
    .parts.map(({ company, shares }) => ({
      id: company._id,
      weighting: Math.round(((shares * readWorth(company, day)) / points) * 1e5) / 1e5,
    }))
    .sort((a, b) => b.weighting - a.weighting)
    .slice(0, MAX_WEIGHTINGS);
}
