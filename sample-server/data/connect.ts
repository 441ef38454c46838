import { memoize, sumBy } from 'es-toolkit';

import type { Day } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import type { PriceRow } from './PriceRow';
import { findRow, getLastRows } from './price-series';
import { createRandom, round } from './random';
import { findLastIndex } from './series';

type Direction = 'ha' | 'ah';

const WINDOWS = [1, 5, 20, 60, 120];
const RECENT_DAYS = 12;
const KNOWN_DAYS = RECENT_DAYS + Math.max(...WINDOWS);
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

/** What the connect bought lately of each share that it trades. */
const getPurchases = memoize((direction: Direction): Map<Company, PriceRow[]> => {
  const traded = companies.filter(({ market }) => market === (direction === 'ha' ? 'a' : 'h'));
  return new Map(traded.map((company) => [company, getLastRows(company, KNOWN_DAYS, ['mm_nba'])]));
});

/** The place of a company by what the connect bought in so many trading days up to one. */
function getRank(company: Company, direction: Direction, { day, count }: { day: Day; count: number }) {
  const sums = [...getPurchases(direction)].flatMap(([other, rows]) => {
    const end = findLastIndex(rows, day) + 1;
    if (rows[end - 1]?.day !== day) return [];
    const amount = sumBy(rows.slice(Math.max(0, end - count), end), (row) => read(row, 'mm_nba'));
    return [{ other, amount }];
  });
  const own = sums.find(({ other }) => other === company)?.amount;
  if (own === undefined) return {};
  return { rank: 1 + sums.filter(({ amount }) => amount > own).length, total: sums.length };
}

/** The last days of a share; none when the connect doesn't trade it. */
function getRecentRows(company: Company, direction: Direction): PriceRow[] {
  const codes = [...getHoldingCodes(direction), 'tv', 'mm_nba'];
  const rows = getLastRows(company, KNOWN_DAYS, codes);
  return rows[0]?.[`${direction}_sh`] ? rows : [];
}

/** What the connect bought in the last days, weeks and months. */
export function getConnectWindows(company: Company, direction: Direction) {
  const rows = getRecentRows(company, direction);
  return rows.length ? WINDOWS.map((count) => ({ count, ...summarize(rows, count, direction) })) : [];
}

/** The last days and those windows, with the place that a company takes in each. */
export function getConnectInfo(company: Company, direction: Direction) {
  const rows = getRecentRows(company, direction);
  const recentDates = rows.slice(-RECENT_DAYS).map((row, index) => {
    const place = rows.length - RECENT_DAYS + index + 1;
    const { latestDay: _, ...day } = summarize(rows.slice(0, place), 1, direction);
    return {
      ...day,
      day: row.day,
      ...getRank(company, direction, { day: row.day, count: 1 }),
      // Such a day tells the amount only.
      ...(findTopTrades(company, direction, row.day).length && { topTenDay: row.day }),
    };
  });
  const latest = Object.fromEntries(
    getConnectWindows(company, direction).map(({ count, ...window }) => [
      count,
      { ...window, ...getRank(company, direction, { day: window.latestDay, count }) },
    ]),
  );
  return { recentDates: recentDates.reverse(), latest };
}
