import { memoize, orderBy } from 'es-toolkit';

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

/** The companies that an index or industry may have or had, those first that it likes best. */
export const getCandidates = memoize((collection: StockIndex | Industry): Company[] => {
  if (collection.stockType === 'industry') {
    const { level, market, tickerId } = collection;
    const getBranch = (code: number) => Math.floor(code / LEVEL_SIZES[level]);
    return companies.filter(
      (company) => company.market === market && getBranch(company.industryCode) === getBranch(tickerId),
    );
  }
  const { _id, sizeRank } = collection;
  const getRank = sizeRank === undefined ? (company: Company) => createRandom(`${_id} ${company._id}`)() : getSize;
  const eligible = companies.filter((company) => isEligible(collection, company));
  return orderBy(eligible, [getRank], ['desc']).slice(Math.round(eligible.length * (sizeRank ?? 0)));
});

/** Whether it has all companies of its kind; others leave some outside, to enter later. */
export const isWhole = (collection: StockIndex | Industry): boolean =>
  collection.stockType === 'industry' || Boolean(collection.marketScale);

/** The companies in an index or industry today, in a fixed order. */
export const getConstituents = memoize((collection: StockIndex | Industry): Company[] => {
  const listed = getCandidates(collection).filter(({ delistedDay }) => !delistedDay);
  if (collection.stockType === 'industry' || isWhole(collection)) return listed;
  return listed.slice(0, Math.min(collection.maxStocksNum, Math.ceil(listed.length * 0.8)));
});
