import { memoize, sumBy } from 'es-toolkit';

import type { Company } from './companies';
import { getWildDays, pickEventDays } from './event-days';
import { PLACES } from './names';
import type { PriceRow } from './PriceRow';
import { createRandom, pick, round } from './random';

interface Branch {
  branchName: string;
  buyAmount: number;
  sellAmount: number;
}

const TRADE_CODES = ['sp', 'spc', 'spa', 'tv', 'ta'];
const INSTITUTION = '机构专用';

const getValue = (row: PriceRow, code: string): number => Number(row[code] ?? 0);

/** A rising share ends near the highest price of its day, a falling one near the lowest. */
function toCandlestick(row: PriceRow) {
  const [close, change, amplitude] = [getValue(row, 'sp'), getValue(row, 'spc'), getValue(row, 'spa')];
  const high = close * (1 + amplitude * (change < 0 ? 0.9 : 0.1));
  return {
    close,
    // Exact enough to tell the amplitude.
    high: round(high),
    low: round(high / (1 + amplitude)),
    change,
    amount: getValue(row, 'ta'),
  };
}

const getBranchName = (random: () => number): string =>
  random() < 0.25 ? INSTITUTION : `${pick(random, PLACES)}证券${pick(random, PLACES)}路证券营业部`;

function getBranches(random: () => number, amount: number, isBuying: boolean): Branch[] {
  return Array.from({ length: 5 }, (_, index) => {
    const main = Math.round(amount * (0.09 - index * 0.012) * (0.7 + random() * 0.3));
    const other = Math.round(amount * random() * 0.01);
    return {
      branchName: getBranchName(random),
      buyAmount: isBuying ? main : other,
      sellAmount: isBuying ? other : main,
    };
  });
}

/** Some disclosures also tell which part of the day's trade each branch had. */
const withMarketShares = (branches: Branch[], amount: number) =>
  branches.map((branch) => ({
    ...branch,
    buyMarketShare: round(branch.buyAmount / amount),
    sellMarketShare: round(branch.sellAmount / amount),
  }));

const sumBought = (branches: Branch[]): number => sumBy(branches, ({ buyAmount }) => buyAmount);
const sumSold = (branches: Branch[]): number => sumBy(branches, ({ sellAmount }) => sellAmount);

/** The days on which an exchange disclosed who traded a mainland share. */
export const getTradingAbnormals = memoize((company: Company) => {
  const random = createRandom(`branches ${company._id}`);
  return getWildDays(company, TRADE_CODES).map((row, index) => {
    const amount = getValue(row, 'ta');
    const [buyList, sellList] = [getBranches(random, amount, true), getBranches(random, amount, false)];
    const isInstitution = ({ branchName }: Branch) => branchName === INSTITUTION;
    const [buyers, sellers] = [buyList.filter(isInstitution), sellList.filter(isInstitution)];
    const [bought, sold] = [sumBought(buyers), sumSold(sellers)];
    const [total, totalSold] = [sumBought(buyList), sumSold(sellList)];
    return {
      day: row.day,
      candlestick: toCandlestick(row),
      institutionBuyCount: buyers.length,
      institutionBuyAmount: bought,
      institutionSellCount: sellers.length,
      institutionSellAmount: sold,
      institutionNetPurchaseAmount: bought - sold,
      totalPurchaseAmount: total,
      totalSellAmount: totalSold,
      totalNetPurchaseAmount: total - totalSold,
      reasonForDisclosure: `日${getValue(row, 'spc') < 0 ? '跌' : '涨'}幅偏离值达到7%的前5只证券`,
      detail:
        index % 5 === 3
          ? { buyList: withMarketShares(buyList, amount), sellList: withMarketShares(sellList, amount) }
          : { buyList, sellList },
    };
  });
});

/** Deals in blocks; some days have several, of the same price too. */
export const getBlockDeals = memoize((company: Company) => {
  const random = createRandom(`block deals of ${company._id}`);
  return pickEventDays(company, 'block deals', 9, TRADE_CODES).flatMap((row, index) => {
    const close = getValue(row, 'sp');
    const tradingPrice = index % 5 === 0 ? close : round(close * (1.02 - random() * 0.12), 2);
    const count = company.stockCode === '699001' && index % 4 === 0 ? 3 : 1;
    return Array.from({ length: count }, () => {
      const tradingVolume = Math.round(getValue(row, 'tv') * (0.01 + random() * 0.05));
      return {
        day: row.day,
        candlestick: toCandlestick(row),
        tradingPrice,
        tradingVolume,
        tradingAmount: Math.round(tradingPrice * tradingVolume),
        discountRate: round(1 - tradingPrice / close),
        buyBranch: getBranchName(random),
        sellBranch: getBranchName(random),
      };
    });
  });
});
