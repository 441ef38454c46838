import type { Day } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import type { PriceRow } from './PriceRow';
import { getLastRows } from './price-series';
import { createRandom, round } from './random';
import { findLastIndex } from './series';

type Direction = 'ha' | 'ah';

const WINDOWS = [1, 5, 20, 60, 120];
const RECENT_DAYS = 12;
const TRADE_CODES = ['sp', 'tv', 'cmc', 'mm_nba'];
const CODES = { ha: ['ha_sh', 'ha_shm', ...TRADE_CODES], ah: ['ah_sh', 'ah_shm', ...TRADE_CODES] };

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
    holdingsToCapRatio: round(getHeld(row, direction) / getOutstanding(row), 5),
  }));

function summarize(rows: PriceRow[], count: number, direction: Direction) {
  const last = rows[rows.length - 1];
  const window = rows.slice(-count);
  const base = rows[rows.length - count - 1];
  const netBuyShares = getHeld(last, direction) - getHeld(base, direction);
  const netBuyAmount = window.reduce((sum, row) => sum + read(row, 'mm_nba'), 0);
  const volume = window.reduce((sum, row) => sum + read(row, 'tv'), 0);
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
    holdingsToCapRatio: round(getHeld(last, direction) / getOutstanding(last), 5),
    stockPrice: read(last, 'sp'),
    stockPriceChange: base ? round(read(last, 'sp') / read(base, 'sp') - 1) : 0,
  };
}

const ofMarket = (market: string): Company[] =>
  companies.filter((company) => company.market === market && !company.delistedDay && !company.quirk);

/** The shares that an exchange lists as most traded through the connect; both trade some of those of Hong Kong. */
export function getMostTraded(direction: Direction, exchange: 'sh' | 'sz'): Company[] {
  if (direction === 'ah') return exchange === 'sh' ? ofMarket('h').slice(0, 10) : ofMarket('h').slice(6, 16);
  return ofMarket('a')
    .filter((company) => company.exchange === exchange)
    .slice(0, 10);
}

/** What the connect of an exchange bought and sold of a share on a day. */
export function getConnectTurnover(company: Company, exchange: 'sh' | 'sz', row: PriceRow) {
  const random = createRandom(`top ten ${exchange} ${company._id} ${row.day}`);
  const totalTurnover = Math.round(read(row, 'ta') * (0.1 + random() * 0.2));
  const buyTurnover = Math.round(totalTurnover * (0.3 + random() * 0.4));
  const mutualMarketType = company.areaCode === 'hk' ? 'ah' : 'ha';
  return { mutualMarketType, exchange, totalTurnover, buyTurnover, sellTurnover: totalTurnover - buyTurnover };
}

const purchases = new Map<Direction, Map<Company, PriceRow[]>>();

/** What the connect bought lately of each share that it trades. */
function getPurchases(direction: Direction): Map<Company, PriceRow[]> {
  const traded = companies.filter(({ market }) => market === (direction === 'ha' ? 'a' : 'h'));
  const count = RECENT_DAYS + Math.max(...WINDOWS);
  const known =
    purchases.get(direction) ?? new Map(traded.map((company) => [company, getLastRows(company, count, ['mm_nba'])]));
  purchases.set(direction, known);
  return known;
}

/** The place of a company by what the connect bought in so many trading days up to one. */
function getRank(company: Company, direction: Direction, { day, count }: { day: Day; count: number }) {
  const sums = [...getPurchases(direction)].flatMap(([other, rows]) => {
    const end = findLastIndex(rows, day) + 1;
    if (rows[end - 1]?.day !== day) return [];
    const amount = rows.slice(Math.max(0, end - count), end).reduce((sum, row) => sum + read(row, 'mm_nba'), 0);
    return [{ other, amount }];
  });
  const own = sums.find(({ other }) => other === company)?.amount;
  if (own === undefined) return {};
  return { rank: 1 + sums.filter(({ amount }) => amount > own).length, total: sums.length };
}

/** The last days, and what the connect bought in the last days, weeks and months. */
export function getConnectInfo(company: Company, direction: Direction) {
  const rows = getLastRows(company, RECENT_DAYS + Math.max(...WINDOWS), CODES[direction]);
  if (!rows[0]?.[`${direction}_sh`]) return { recentDates: [], latest: {} };
  const recentDates = rows.slice(-RECENT_DAYS).map((row, index) => {
    const place = rows.length - RECENT_DAYS + index + 1;
    const { latestDay: _, ...day } = summarize(rows.slice(0, place), 1, direction);
    return {
      ...day,
      day: row.day,
      ...getRank(company, direction, { day: row.day, count: 1 }),
      // Such a day tells the amount only.
      ...(index === RECENT_DAYS - 3 && { topTenDay: row.day }),
    };
  });
  const latest = Object.fromEntries(
    WINDOWS.map((count) => {
      const window = summarize(rows, count, direction);
      return [count, { ...window, ...getRank(company, direction, { day: window.latestDay, count }) }];
    }),
  );
  return { recentDates: recentDates.reverse(), latest };
}
