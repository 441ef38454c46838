import type { AreaCode } from '@/constants';
import { formatAreaDate } from '@/utils/dateText';

interface Trade {
  netBuyAmount?: number | null;
  priceChange?: number | null;
  /** Among all securities of the kind. */
  rank?: number | null;
  total?: number | null;
}

/** A trading day of an index or industry in the connect. */
export interface MutualMarketDay extends Trade {
  date: Date;
  shareholdingsAmount?: number | null;
  shareholdingsAmountToMarketCapRatio?: number | null;
  /** The close point of an index, the market cap of an industry. */
  price?: number | null;
}

/** The trading days from one date to another. */
interface MutualMarketWindow extends Trade {
  date: Date;
  latestDate: Date;
}

export interface MutualMarketInfo {
  /** Newest first. */
  recentDates?: MutualMarketDay[] | null;
  /** By their length in trading days. */
  latest?: Record<string, MutualMarketWindow | undefined> | null;
}

/** A day, or a window with its length. */
export type MutualMarketRow = MutualMarketDay & { days?: number; latestDate?: Date };

const WINDOWS = [5, 20, 60, 120, 240];

/** The latest days with the windows that end on them, the longest of a day first; without those that had no trade. */
export function getMutualMarketRows({ recentDates, latest }: MutualMarketInfo, areaCode: AreaCode): MutualMarketRow[] {
  const days = recentDates ?? [];
  if (!latest) return days;
  const rows: MutualMarketRow[] = [...days];
  const toDay = (date: Date) => formatAreaDate(date, { areaCode });

  const single = latest['1'];
  if (single) {
    const index = rows.findIndex(({ date }) => toDay(date) === toDay(single.latestDate));
    const day = rows[index];
    if (day) rows[index] = { ...day, rank: single.rank, total: single.total };
    else rows.push({ ...single, days: 1 });
  }
  for (const length of WINDOWS) {
    const window = latest[length];
    if (!window) continue;
    const index = rows.findIndex(({ date }) => date <= window.latestDate);
    rows.splice(index < 0 ? rows.length : index + 1, 0, { ...window, days: length });
  }
  const firstShown = latest['5']?.latestDate;
  return rows.filter(
    ({ netBuyAmount, days: length, date }) => netBuyAmount && (length || !firstShown || date >= firstShown),
  );
}
