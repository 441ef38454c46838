import { sumBy } from 'es-toolkit';

import type { PriceRow } from './PriceRow';
import { getLastRows, getPriceTable } from './price-series';
import type { PriceTable } from './PriceTable';
import { readValue } from './PriceTable';
import { round } from './random';
import type { AnySecurity } from './securities';
import { securities } from './securities';

type Direction = 'ha' | 'ah';

const getHeld = (row: PriceRow | undefined, direction: Direction): number => Number(row?.[`${direction}_shm`] ?? 0);

/** Purchases and holdings of the connect in an index or industry, beside its price. */
export const getConnectCodes = (direction: Direction): string[] => ['cp', 'mc', 'mm_nba', `${direction}_shm`];

export const withHeldParts = (rows: PriceRow[], direction: Direction): PriceRow[] =>
  rows.map((row) => ({
    ...row,
    shareholdingsAmountToMarketCapRatio: row['mc'] ? round(getHeld(row, direction) / row['mc'], 6) : null,
  }));

const WINDOWS = [1, 5, 20, 60, 120, 240];

/** How much more of a security the connect holds than so many trading days before. */
function getHoldingChange(table: PriceTable, direction: Direction, count: number): number | undefined {
  const last = table.length - 1;
  const getPart = (index: number) =>
    Number(readValue(table, `${direction}_shm`, index)) / Number(readValue(table, 'mc', index));
  return last < count ? undefined : getPart(last) - getPart(last - count);
}

/** Those that a ranking shows beside a security. */
const isAlike = (a: AnySecurity, b: AnySecurity): boolean =>
  a.stockType === b.stockType &&
  a.areaCode === b.areaCode &&
  (a.stockType !== 'industry' || (b.stockType === 'industry' && a.source === b.source && a.level === b.level));

function getRank(security: AnySecurity, direction: Direction, count: number) {
  const changes = securities
    .filter((other) => isAlike(security, other))
    .flatMap((other) => getHoldingChange(getPriceTable(other), direction, count) ?? []);
  const own = getHoldingChange(getPriceTable(security), direction, count) ?? 0;
  return { rank: 1 + changes.filter((change) => change > own).length, total: changes.length };
}

/** The newest trading day, and what happened in the windows that end on it. */
export function getMutualMarketInfo(security: AnySecurity, direction: Direction) {
  const days = getLastRows(security, Math.max(...WINDOWS) + 1, getConnectCodes(direction));
  const priceCode = security.stockType === 'index' ? 'cp' : 'mc';
  const getPriceChange = (count: number) => {
    const [last, base] = [days.at(-1)?.[priceCode], days.at(-1 - count)?.[priceCode]];
    return last && base ? round(last / base - 1, 6) : null;
  };
  const windows = WINDOWS.filter((count) => days.length > count).map((count) => [
    count,
    {
      day: days.at(-count)?.day,
      latestDay: days.at(-1)?.day,
      netBuyAmount: sumBy(days.slice(-count), (row) => Number(row['mm_nba'])),
      priceChange: getPriceChange(count),
      ...getRank(security, direction, count),
    },
  ]);
  return {
    recentDates: withHeldParts(days.slice(-1), direction).map((row) => ({
      day: row.day,
      netBuyAmount: row['mm_nba'] ?? 0,
      shareholdingsAmount: getHeld(row, direction),
      shareholdingsAmountToMarketCapRatio: row['shareholdingsAmountToMarketCapRatio'],
      price: row[priceCode] ?? null,
      priceChange: getPriceChange(1),
    })),
    latest: Object.fromEntries(windows),
  };
}
