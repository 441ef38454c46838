import { memoize, sumBy } from 'es-toolkit';

import type { Day } from './calendar';
import { getLastTradingDay } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import type { PriceRow } from './PriceRow';
import { findRow, getLastRows } from './price-series';
import { createRandom, round } from './random';

type Direction = 'ha' | 'ah';

const WINDOWS = [1, 5, 20, 60, 120];

/** What its holdings are worked out from. */
export const getHoldingCodes = (direction: Direction): string[] => [`${direction}_sh`, `${direction}_shm`, 'sp', 'cmc'];

const read = (row: PriceRow | undefined, code: string): number => Number(row?.[code] ?? 0);
const getHeld = (row: PriceRow | undefined, direction: Direction): number => read(row, `${direction}_sh`);
const getOutstanding = (row: PriceRow | undefined): number => read(row, 'cmc') / read(row, 'sp');

/** What the connect holds of a company, oldest first; the rows are sampled by the request. */
export const toHoldings = (rows: PriceRow[], direction: Direction) =>
  rows.map((row, index) => ({
    day: row.day,
    shareholdings: getHeld(row, direction),
    shareholdingsChange: index ? getHeld(row, direction) - getHeld(rows[index - 1], direction) : 0,
    shareholdingMoney: read(row, `${direction}_shm`),
    holdingsToCapRatio: round(getHeld(row, direction) / getOutstanding(row), 6),
  }));

function summarize(rows: PriceRow[], count: number, direction: Direction) {
  const last = rows[rows.length - 1];
  const window = rows.slice(-count);
  const base = rows[rows.length - count - 1];
  const netBuyShares = Math.round(sumBy(window, (row) => read(row, 'mm_nba') / read(row, 'sp')));
  const netBuyAmount = sumBy(window, (row) => read(row, 'mm_nba'));
  const volume = sumBy(window, (row) => read(row, 'tv'));
  const netBuyProfit = Math.round(netBuyShares * read(last, 'sp') - netBuyAmount);
  return {
    day: window[0]?.day ?? 0,
    latestDay: last?.day ?? 0,
    netBuyShares,
    netBuySharesRatio: round(netBuyShares / getOutstanding(last), 6),
    netBuySharesToTradingVolumeRatio: round(netBuyShares / volume),
    netBuyAmount,
    netBuyProfit,
    netBuyProfitRatio: netBuyAmount ? round(netBuyProfit / Math.abs(netBuyAmount)) : 0,
    holdingsAmount: read(last, `${direction}_shm`),
    holdingsToCapRatio: round(getHeld(last, direction) / getOutstanding(last), 6),
    stockPrice: read(last, 'sp'),
    stockPriceChange: base ? round(read(last, 'sp') / read(base, 'sp') - 1) : 0,
  };
}

const EXCHANGES = ['sh', 'sz'] as const;
type Exchange = (typeof EXCHANGES)[number];

const TOP = 10;
/** Of all that is traded of a share. */
const CONNECT_PARTS = { ha: 0.2, ah: 0.4 };

interface ConnectTrade {
  company: Company;
  row: PriceRow;
  mutualMarketType: Direction;
  exchange: Exchange;
  totalTurnover: number;
  buyTurnover: number;
  sellTurnover: number;
}

/** What the connect of an exchange bought and sold of a share; both exchanges trade those of Hong Kong. */
function toTrade(company: Company, row: PriceRow, exchange: Exchange): ConnectTrade {
  const mutualMarketType = company.areaCode === 'hk' ? 'ah' : 'ha';
  const partOfShanghai = 0.5 + createRandom(`exchanges ${company._id} ${row.day}`)() * 0.2;
  const part = mutualMarketType === 'ha' ? 1 : exchange === 'sh' ? partOfShanghai : 1 - partOfShanghai;
  const bought = read(row, 'mm_nba') * part;
  const total = Math.max(Math.abs(bought), read(row, 'ta') * CONNECT_PARTS[mutualMarketType] * part);
  const [buyTurnover, sellTurnover] = [Math.round((total + bought) / 2), Math.round((total - bought) / 2)];
  const totalTurnover = buyTurnover + sellTurnover;
  return { company, row, mutualMarketType, exchange, totalTurnover, buyTurnover, sellTurnover };
}

/** The shares with the highest turnover among those that an exchange trades through the connect, on a day of trade. */
export const getMostTraded = (direction: Direction, exchange: Exchange, day: Day): ConnectTrade[] =>
  companies
    .filter((company) =>
      direction === 'ah' ? company.market === 'h' : company.market === 'a' && company.exchange === exchange,
    )
    .flatMap((company) => {
      const row = findRow(company, day, ['sp', 'spc', 'ta', 'mm_nba']);
      return row?.day === day ? [{ company, row }] : [];
    })
    .sort((a, b) => read(b.row, 'ta') - read(a.row, 'ta'))
    .slice(0, TOP)
    .map(({ company, row }) => toTrade(company, row, exchange));

/** What the lists of the most traded shares say about one on a day. */
export const findTopTrades = (company: Company, direction: Direction, day: Day): ConnectTrade[] =>
  EXCHANGES.flatMap((exchange) => getMostTraded(direction, exchange, day)).filter((trade) => trade.company === company);

/** What the connect bought lately of the shares that it trades and that were traded on the newest day. */
const getPurchases = memoize((direction: Direction): Map<Company, PriceRow[]> => {
  const areaCode = direction === 'ha' ? 'cn' : 'hk';
  const traded = companies.filter(({ market }) => market === (direction === 'ha' ? 'a' : 'h'));
  const purchases = traded.map((company) => [company, getLastRows(company, Math.max(...WINDOWS), ['mm_nba'])] as const);
  return new Map(purchases.filter(([, rows]) => rows.at(-1)?.day === getLastTradingDay(areaCode)));
});

/** The place of a company by what the connect bought in the last trading days. */
function getRank(company: Company, direction: Direction, count: number) {
  const add = (rows: PriceRow[]) => sumBy(rows.slice(-count), (row) => read(row, 'mm_nba'));
  const own = getPurchases(direction).get(company);
  const sums = [...getPurchases(direction).values()].map(add);
  return own && { rank: 1 + sums.filter((sum) => sum > add(own)).length, total: sums.length };
}

/** What the connect bought in the last days, weeks and months; nothing of a share that it doesn't trade. */
export function getConnectWindows(company: Company, direction: Direction) {
  const rows = getLastRows(company, Math.max(...WINDOWS) + 1, [...getHoldingCodes(direction), 'tv', 'mm_nba']);
  return rows[0]?.[`${direction}_sh`] ? WINDOWS.map((count) => ({ count, ...summarize(rows, count, direction) })) : [];
}

/** Those windows, with the place that a company takes in each, and the newest day as the app looks for it. */
export function getConnectInfo(company: Company, direction: Direction) {
  const windows = getConnectWindows(company, direction);
  return {
    recentDates: windows.slice(0, 1).map(({ day }) => ({
      day,
      // Such a day tells the amount only.
      ...(findTopTrades(company, direction, day).length && { topTenDay: day }),
    })),
    latest: Object.fromEntries(
      windows.map(({ count, ...window }) => [count, { ...window, ...getRank(company, direction, count) }]),
    ),
  };
}
