import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, getToday, isTradingDay, isWeekday, toDay } from './calendar';
import { createRandom, nextGaussian, round } from './random';
import { findLastIndex } from './series';

const FIRST_DAY = toDay(1996, 1, 2);
const TRADING_DAYS = 250;

interface Walk {
  seed: string;
  /** Today's value. */
  value: number;
  /** Usual move of a year, as a fraction. */
  swing: number;
  growth?: number;
  decimals?: number;
}

/** A price of each weekday that ends with today's value, oldest first. */
export const getWalk = memoize(
  ({ seed, value, swing, growth = 0, decimals = 2 }: Walk) => {
    const random = createRandom(seed);
    const list: { day: Day; value: number }[] = [];
    let deviation = 0;
    for (let day = getToday(); day >= FIRST_DAY; day--) {
      if (!isWeekday(day)) continue;
      const years = (getToday() - day) / 365;
      list.push({ day, value: round(value * (1 + growth) ** -years * Math.exp(deviation), decimals) });
      deviation = deviation * 0.9995 + (nextGaussian(random) * swing) / Math.sqrt(TRADING_DAYS);
    }
    return list.reverse();
  },
  { getCacheKey: ({ seed }) => seed },
);

/** What a unit of a currency is worth in US dollars today, and how much that moves in a year. */
const CURRENCIES: Partial<Record<string, readonly [value: number, swing: number]>> = {
  USD: [1, 0],
  CNY: [0.1398, 0.035],
  HKD: [0.1285, 0.004],
  JPY: [0.00672, 0.1],
  EUR: [1.17, 0.08],
  GBP: [1.35, 0.09],
  SGD: [0.78, 0.05],
  RUB: [0.0125, 0.2],
  CAD: [0.73, 0.07],
  AUD: [0.66, 0.1],
  MOP: [0.1247, 0.004],
  TWD: [0.0327, 0.05],
  INR: [0.0114, 0.05],
  MYR: [0.237, 0.06],
};

const getDollars = (currency: string) => {
  const [value, swing] = CURRENCIES[currency] ?? [1, 0.1];
  return getWalk({ seed: `currency ${currency}`, value, swing, decimals: 8 });
};

/** Reads how much of one currency another is worth on a day, with six decimals. */
export function createRateReader(from: string, to: string): (day: Day) => number {
  if (from === to) return () => 1;
  const [read, divide] = [getDollars(from), getDollars(to)];
  return (day) => {
    const index = Math.max(0, findLastIndex(read, day));
    return round((read[index]?.value ?? NaN) / (divide[index]?.value ?? NaN), 6);
  };
}

export function getExchangeRates(from: string, to: string): { day: Day; value: number }[] {
  const getRate = createRateReader(from, to);
  return getDollars(from).map(({ day }) => ({ day, value: getRate(day) }));
}

/** What a unit of a currency is worth in another one today. */
export const getLastRate = (from: string, to: string): number =>
  round((CURRENCIES[from]?.[0] ?? 1) / (CURRENCIES[to]?.[0] ?? 1), 6);

/** By exchange, with today's value; a name begins with that of its exchange, sometimes with two. */
const CONTRACTS: Record<string, readonly (readonly [id: string, name: string, value: number])[]> = {
  xsge: [
    ['SCCI.XSGE', '上期商品指数', 1480],
    ['SGCUCI.XSGE', '上期期货铜价格指数', 6900],
    ['SGAUCI.XSGE', '上期期货黄金价格指数', 7650],
    ['SGAGCI.XSGE', '上期期货白银价格指数', 9100],
    ['RBCI.XSGE', '上期期货螺纹钢价格指数', 1210],
    ['SGIMCI.XSGE', '上期工业金属价格指数', 1650],
  ],
  xzce: [
    ['000001.ESCI.XZCE', '易盛农产品期货价格指数', 1160],
    ['000005.ESCI.XZCE', '易盛白糖期货价格指数', 1090],
    ['000006.ESCI.XZCE', '易盛棉花期货价格指数', 980],
    ['000010.ESCI.XZCE', '易盛郑商所能源化工指数', 1270],
  ],
  xdce: [
    ['DCCIFM001.XDCE', '大商所农产品期货价格综合指数', 1130],
    ['DCPFSI01.XDCE', '大商所铁矿石期货价格指数', 1890],
    ['DCPFSM01.XDCE', '大商所豆粕期货价格指数', 1720],
    ['DCPFM010.XDCE', '大商所易盛温度指数', 640],
  ],
};

export const getContracts = (exchange: string) => (CONTRACTS[exchange] ?? []).map(([_id, name]) => ({ _id, name }));

export function getContractPrices(id: string): { day: Day; value: number }[] {
  const [, , value = 0] =
    Object.values(CONTRACTS)
      .flat()
      .find(([other]) => other === id) ?? [];
  return getWalk({ seed: `futures ${id}`, value, swing: 0.18, growth: 0.03 }).filter(({ day }) => isTradingDay(day));
}

/** How many people and companies open accounts in a week or a month. */
const NEW_INVESTORS = {
  wi: { people: 3.2e5, swing: 0.25, companies: [700, 1200] },
  mi: { people: 1.5e6, swing: 0.3, companies: [3000, 4800] },
} as const;

/** The number of investors: weekly at first, monthly later. */
export function getInvestors(isMonthly: boolean): { day: Day; [code: string]: unknown }[] {
  const random = createRandom('investors');
  const today = getToday();
  const list: { day: Day; [code: string]: unknown }[] = [];
  const add = (type: keyof typeof NEW_INVESTORS, day: Day) => {
    const { people, swing, companies } = NEW_INVESTORS[type];
    const [fewest, most] = companies;
    const growth = 1.09 ** ((day - today) / 365);
    list.push({
      day,
      type,
      ni: Math.round(2.4e8 * growth),
      non_ni: Math.round(5.9e5 * growth),
      nni: Math.round(people * Math.exp(nextGaussian(random) * swing)),
      n_non_ni: Math.round(fewest + random() * (most - fewest)),
    });
  };
  const firstMonthEnd = isMonthly ? toDay(2015, 4, 30) : toDay(2019, 2, 28);
  for (let day = toDay(2015, 5, 8); day < firstMonthEnd - 6; day += 7) add('wi', day);
  for (let day = firstMonthEnd; day <= today - 8; day = addMonths(day + 1, 1) - 1) add('mi', day);
  return list;
}
