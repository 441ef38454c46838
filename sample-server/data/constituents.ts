import type { Company } from './companies';
import { companies } from './companies';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import { createRandom } from './random';

const LEVEL_SIZES = { one: 10_000, two: 100, three: 1 };
const HONG_KONG_INDUSTRY_SIZE = 9;

const cache = new Map<number, Company[]>();

/** The companies in an index or industry today, in a fixed order. */
export function getConstituents(collection: StockIndex | Industry): Company[] {
  const known = cache.get(collection._id) ?? findConstituents(collection);
  cache.set(collection._id, known);
  return known;
}

function findConstituents(collection: StockIndex | Industry): Company[] {
  if (collection.stockType === 'industry' && collection.areaCode === 'cn') {
    const size = LEVEL_SIZES[collection.level];
    const getBranch = (code: number) => Math.floor(code / size);
    return companies.filter(
      ({ areaCode, industryCode, delistedDay }) =>
        areaCode === 'cn' && !delistedDay && getBranch(industryCode) === getBranch(collection.tickerId),
    );
  }
  const markets = collection.stockType === 'index' ? collection.constituentsMarkets : [collection.market];
  const count = collection.stockType === 'index' ? collection.maxStocksNum : HONG_KONG_INDUSTRY_SIZE;
  const candidates = companies
    .filter(({ market, delistedDay, quirk }) => markets.includes(market) && !delistedDay && quirk !== 'no-data')
    .map((company) => ({ company, place: createRandom(`${collection._id} ${company._id}`)() }))
    .sort((a, b) => a.place - b.place)
    .map(({ company }) => company);
  // Some stay outside, to enter later.
  return candidates.slice(0, Math.min(count, Math.ceil(candidates.length * 0.8)));
}
