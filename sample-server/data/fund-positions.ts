import { memoize, sumBy } from 'es-toolkit';

import { FUND_SECOND_LEVEL as LEVEL } from '@/constants';

import type { Day } from './calendar';
import { splitDay } from './calendar';
import { toLots } from './capital-history';
import type { Company } from './companies';
import { companies } from './companies';
import type { Fund } from './funds';
import { funds } from './funds';
import { getWeightings } from './index-points';
import { findRow } from './price-series';
import { createNoise, createRandom, round } from './random';

const INDEX_PART = 0.94;
/** How much of their worth active funds have in shares; others have none. */
const ACTIVE_PARTS: Partial<Record<Fund['secondLevel'], number>> = {
  [LEVEL.COMPANY]: 0.88,
  [LEVEL.HYBRID]: 0.72,
  [LEVEL.QDII]: 0.86,
};
const PART_ABROAD = 0.1;

/** The part of a fund that is in shares on a day, and how much of that is in shares of the mainland and of Hong Kong. */
export function getShareParts({ _id, index, secondLevel, flags }: Fund, day: Day) {
  // Feeders hold another fund.
  const holdsShares = !flags.includes('feederFundFlag') && index?.stockType !== 'bond_index';
  const mean = holdsShares ? (index ? INDEX_PART : (ACTIVE_PARTS[secondLevel] ?? 0)) : 0;
  const all = mean && mean + (createRandom(`shares of ${_id} ${day}`)() - 0.5) * 0.08;
  const abroad = index ? Number(index.market !== 'a') : secondLevel === LEVEL.QDII ? 1 : PART_ABROAD;
  return { all, a: all * (1 - abroad), h: index?.market === 'us' ? 0 : all * abroad };
}

export const existsOn = ({ startDay, delistedDay = Infinity }: Fund, day: Day): boolean =>
  startDay <= day && day <= delistedDay;

/** By the id of a company: its part of all shares, and its place among them. */
type Portfolio = Map<number, { part: number; rank: number }>;

const toPortfolio = (parts: { id: number; weighting: number }[]): Portfolio =>
  new Map(parts.map(({ id, weighting }, index) => [id, { part: weighting, rank: index + 1 }]));

const ACTIVE_SIZE = 30;

/** A manager's taste lasts, and fashion changes every year; he buys most of what he likes best. */
function pickShares(manager: string, day: Day): { id: number; weighting: number }[] {
  const { year } = splitDay(day);
  const [taste, fashion] = [createNoise(`likes ${manager}`), createNoise(`fashion ${manager} ${year}`)];
  const liked = companies
    .flatMap((company, index) => {
      const isTraded = company.market === 'a' && company.startDay <= day && !company.delistedDay;
      return isTraded ? [{ id: company._id, place: taste(index) + fashion(index) * 0.4 }] : [];
    })
    .sort((a, b) => a.place - b.place)
    .slice(0, ACTIVE_SIZE);
  const weights = liked.map((_, index) => 1.2 * ACTIVE_SIZE - index);
  const total = sumBy(weights, (weight) => weight);
  return liked.map(({ id }, index) => ({ id, weighting: Number(weights[index]) / total }));
}

/** Funds that follow the same index hold the same, and so do the classes of one fund. */
const getPortfolio = memoize(
  ({ fund: { _id, index, family }, day }: { fund: Fund; day: Day }): Portfolio =>
    toPortfolio(index?.stockType === 'index' ? getWeightings(index, day) : pickShares(family ?? String(_id), day)),
  { getCacheKey: ({ fund: { _id, index, family }, day }) => `${index?._id ?? family ?? _id} ${day}` },
);

interface FundPosition {
  fund: Fund;
  shares: number;
  /** Of the fund's worth. */
  part: number;
  /** Among all that the fund holds. */
  rank: number;
}

/** What the mainland's funds hold of a company on a day. */
export function getFundPositions(company: Company, day: Day): FundPosition[] {
  const price = findRow(company, day, ['sp'])?.['sp'];
  if (!price) return [];
  return funds.flatMap((fund) => {
    const { a } = existsOn(fund, day) ? getShareParts(fund, day) : { a: 0 };
    const place = a ? getPortfolio({ fund, day }).get(company._id) : undefined;
    if (!place) return [];
    const part = a * place.part;
    const shares = toLots((part * (findRow(fund, day, ['as'])?.['as'] ?? 0)) / price);
    return shares ? [{ fund, shares, part: round(part), rank: place.rank }] : [];
  });
}
