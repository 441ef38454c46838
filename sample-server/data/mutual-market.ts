import type { Day } from './calendar';
import type { PriceRow } from './PriceRow';
import { getPriceSeries } from './price-series';
import { createRandom, round } from './random';
import type { AnySecurity } from './securities';
import { securities } from './securities';

type Direction = 'ha' | 'ah';

const getHeld = (row: PriceRow | undefined, direction: Direction): number => Number(row?.[`${direction}_shm`] ?? 0);

/** Purchases and holdings of the connect in an index or industry, for each trading day. */
export const getMutualMarketDays = (security: AnySecurity, direction: Direction): PriceRow[] =>
  getPriceSeries(security).map((row) => ({
    ...row,
    shareholdingsAmountToMarketCapRatio: row['mc'] ? round(getHeld(row, direction) / row['mc'], 6) : null,
  }));

const WINDOWS = [1, 5, 20, 60, 120, 240];
const SHOWN_DAYS = 30;

/** The latest trading days, and what happened in the windows that end on the newest one. */
export function getMutualMarketInfo(security: AnySecurity, direction: Direction) {
  const days = getMutualMarketDays(security, direction);
  const priceCode = security.stockType === 'index' ? 'cp' : 'mc';
  const total = securities.filter(
    ({ stockType, areaCode }) => stockType === security.stockType && areaCode === security.areaCode,
  ).length;
  const getChange = (last: PriceRow | undefined, base: PriceRow | undefined) =>
    last?.[priceCode] && base?.[priceCode] ? round(last[priceCode] / base[priceCode] - 1, 6) : null;
  const last = days[days.length - 1];
  const latest = WINDOWS.flatMap((length) => {
    const window = days.slice(-length);
    const [first] = window;
    if (!last || !first || days.length <= length) return [];
    const random = createRandom(`rank ${length} ${security._id}`);
    return [
      [
        length,
        {
          day: first.day,
          latestDay: last.day as Day,
          netBuyAmount: window.reduce((sum, row) => sum + Number(row['mm_nba']), 0),
          priceChange: getChange(last, days[days.length - 1 - length]),
          rank: 1 + Math.floor(random() * total),
          total,
        },
      ] as const,
    ];
  });
  return {
    recentDates: days
      .slice(-SHOWN_DAYS)
      .map((row, index, shown) => ({
        day: row.day,
        netBuyAmount: row['mm_nba'] ?? 0,
        shareholdingsAmount: getHeld(row, direction),
        shareholdingsAmountToMarketCapRatio: row['shareholdingsAmountToMarketCapRatio'],
        price: row[priceCode] ?? null,
        priceChange: getChange(row, shown[index - 1] ?? days[days.length - 1 - SHOWN_DAYS]),
      }))
      .reverse(),
    latest: Object.fromEntries(latest),
  };
}
