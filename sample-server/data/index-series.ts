import { once } from 'es-toolkit';

import { getLastTradingDay } from './calendar';
import { getConstituents } from './constituents';
import { createFlows, createTurnover } from './flows';
import type { StockIndex } from './indices';
import type { Industry } from './industries';
import type { Columns, PriceTable, TradingDays } from './PriceTable';
import { getTradingDays, keepLast } from './PriceTable';
import { createNoise, createRandom, createWander, round } from './random';

const BASE_POINT = 1000;
const TRADING_DAYS = 250;

/** Close points, with dividends and without; an index without its own has those of another publisher's. */
function createPoints(
  index: StockIndex,
  days: TradingDays,
  { marketCap, dividends }: Record<'marketCap' | 'dividends', (index: number) => number>,
): Columns {
  const range = createNoise(`ranges ${index._id}`);
  const getChange = (place: number) => (place ? marketCap(place) / marketCap(place - 1) - 1 : 0);
  const getReinvested = once(() => {
    let point = BASE_POINT;
    return Float64Array.from({ length: days.length }, (_, place) => {
      point *= 1 + getChange(place) + (place ? dividends(place) / TRADING_DAYS : 0);
      return round(point, 2);
    });
  });
  return {
    ...(index.quirk !== 'no-close-point' && {
      cp: (place) => round((BASE_POINT * marketCap(place)) / marketCap(0), 2),
      cpc: (place) => round(getChange(place), 6),
      cpa: (place) => round(Math.abs(getChange(place)) + range(place) * 0.012),
    }),
    ...(index.hasTotalReturn && { r_cp: (place) => getReinvested()[place] ?? null }),
  };
}

/** The points of an index on the days of another one that uses them. */
function borrowPoints({ findIndex, columns }: PriceTable, days: TradingDays): Columns {
  const borrow = (code: string) => (place: number) => columns[code]?.(findIndex(days.getDay(place))) ?? null;
  return Object.fromEntries(['cp', 'cpc', 'cpa'].map((code) => [code, borrow(code)]));
}

/** Industries with the same companies, such as one and the only one below it, are worth the same. */
const getSeed = (security: StockIndex | Industry): string =>
  security.stockType === 'industry'
    ? getConstituents(security)
        .map(({ _id }) => _id)
        .join()
    : String(security._id);

/** Ratios are those weighted by market cap; `weigh` gives the others. */
export function createIndexTable(security: StockIndex | Industry): PriceTable {
  const { market, areaCode, startDay } = security;
  const seed = getSeed(security);
  const random = createRandom(`prices ${seed}`);
  const index = security.stockType === 'index' ? security : undefined;
  const simulated = index?.simulated && createIndexTable(index.simulated);
  const firstDay = simulated ? Math.max(startDay, simulated.getDay(0)) : startDay;
  const days = getTradingDays(firstDay, getLastTradingDay(areaCode));
  const meanPayout = index?.quirk === 'no-dividend' ? 0 : 0.25 + random() * 0.2;
  const meanMultiple = 10 + random() * 25;
  const growth = 0.04 + random() * 0.08;
  const meanReturn = 0.07 + random() * 0.09;
  const meanMargin = 0.05 + random() * 0.12;
  const phase = random() * 6;
  const firstProfit = (index?.maxStocksNum ?? 40) * 8e8 * (0.5 + random());
  const wander = createWander(`prices ${seed}`);
  const multiple = keepLast((place) => meanMultiple * Math.exp(wander(place) * 0.012));
  const profit = (place: number) => firstProfit * (1 + growth / TRADING_DAYS) ** place;
  const marketCap = keepLast((place) => Math.round(profit(place) * multiple(place)));
  /** Loans follow the prices from afar. */
  const collateral = (place: number) => profit(place) * meanMultiple * (multiple(place) / meanMultiple) ** 0.3;
  /** Good and bad years follow one another. */
  const wave = (place: number, years: number) =>
    1 + 0.14 * Math.sin((days.getDay(place) / 365.25 / years) * 2 * Math.PI + phase);
  const dividends = (place: number) => (meanPayout * wave(place, 3.7)) / multiple(place);
  const priceToBook = (place: number) => multiple(place) * meanReturn * wave(place, 7);
  const circulating = (place: number) => Math.round(marketCap(place) * 0.78);
  const turnover = createTurnover(`prices ${seed}`, 0.0095, 0.15);
  return {
    ...days,
    columns: {
      mc: marketCap,
      mc_om: (place) => Math.round(marketCap(place) * 0.94),
      cmc: circulating,
      ecmc: (place) => Math.round(marketCap(place) * 0.46),
      pe_ttm: (place) => round(multiple(place)),
      d_pe_ttm: (place) => round(multiple(place) * 1.08),
      pb: (place) => round(priceToBook(place)),
      pb_wo_gw: (place) => round(priceToBook(place) / 0.95),
      ps_ttm: (place) => round(multiple(place) * meanMargin * wave(place, 5)),
      pcf_ttm: (place) => round(multiple(place) * 0.8),
      dyr: (place) => round(dividends(place), 5) || null,
      to_r: turnover,
      ta: (place) => Math.round(circulating(place) * turnover(place)),
      ...(index && (simulated ? borrowPoints(simulated, days) : createPoints(index, days, { marketCap, dividends }))),
      // What investors do with many companies evens out.
      ...createFlows(seed, market, {
        marketCap,
        collateral,
        price: (place) => (10 * marketCap(place)) / marketCap(0),
        pace: 0.2,
      }),
    },
  };
}
