import { memoize, sortBy } from 'es-toolkit';

import type { Company } from './companies';
import { companies } from './companies';
import { getCompanyTable } from './company-series';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { readValue } from './PriceTable';
import { createRandom } from './random';

const LEVEL_SIZES = { one: 10_000, two: 100, three: 1 };

/** Whether an index takes such a company. */
const isEligible = (
  { constituentsMarkets, constituentsExchange, branches }: StockIndex,
  { market, exchange, industryCode, quirk }: Company,
): boolean =>
  constituentsMarkets.includes(market) &&
  quirk !== 'no-data' &&
  (!constituentsExchange || exchange === constituentsExchange) &&
  (!branches || branches.includes(Math.floor(industryCode / 10_000)));

const getSize = (company: Company): number => {
  const table = getCompanyTable(company);
  return readValue(table, 'mc', table.length - 1) ?? 0;
};

/** The companies that an index may have, those first that it likes best. */
export const getCandidates = memoize((index: StockIndex): Company[] => {
  const { sizeRank } = index;
  const getRank = sizeRank === undefined ? ({ _id }: Company) => createRandom(`${index._id} ${_id}`)() : getSize;
  const candidates = sortBy(
    companies.filter((company) => isEligible(index, company)),
    [getRank],
  ).reverse();
  return candidates.slice(Math.round(candidates.length * (sizeRank ?? 0)));
});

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
  const listed = getCandidates(collection).filter(({ delistedDay }) => !delistedDay);
  // Some stay outside, to enter later, unless the index stands for the whole market.
  const count = listed.length * (collection.marketScale ? 1 : 0.8);
  return listed.slice(0, Math.min(collection.maxStocksNum, Math.ceil(count)));
});
