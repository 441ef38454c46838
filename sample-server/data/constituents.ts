import { memoize } from 'es-toolkit';

import type { Company } from './companies';
import { companies } from './companies';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { createRandom } from './random';

const LEVEL_SIZES = { one: 10_000, two: 100, three: 1 };

/** Whether an index takes such a company. */
export const isEligible = (
  { constituentsMarkets, constituentsExchange, branches }: StockIndex,
  { market, exchange, industryCode, quirk }: Company,
): boolean =>
  constituentsMarkets.includes(market) &&
  quirk !== 'no-data' &&
  (!constituentsExchange || exchange === constituentsExchange) &&
  (!branches || branches.includes(Math.floor(industryCode / 10_000)));

/** The companies in an index or industry today, in a fixed order. */
export const getConstituents = memoize((collection: StockIndex | Industry): Company[] => {
  if (collection.stockType === 'industry') {
    const { level, market, tickerId } = collection;
    const getBranch = (code: number) => Math.floor(code / LEVEL_SIZES[level]);
    return companies.filter(
      (company) =>
        company.market === market && !company.delistedDay && getBranch(company.industryCode) === getBranch(tickerId),
    );
  }
  const candidates = companies
    .filter((company) => isEligible(collection, company) && !company.delistedDay)
    .map((company) => ({ company, place: createRandom(`${collection._id} ${company._id}`)() }))
    .sort((a, b) => a.place - b.place)
    .map(({ company }) => company);
  // Some stay outside, to enter later.
  return candidates.slice(0, Math.min(collection.maxStocksNum, Math.ceil(candidates.length * 0.8)));
});
