/** What the connect bought of a company on a day, or in the trading days up to one. */
export interface ConnectRecord {
  /** The first day of a window. */
  date: Date;
  latestDate?: Date;
  netBuyShares?: number | null;
  netBuySharesRatio?: number | null;
  netBuySharesToTradingVolumeRatio?: number | null;
  netBuyAmount?: number | null;
  netBuyProfit?: number | null;
  netBuyProfitRatio?: number | null;
  holdingsAmount?: number | null;
  holdingsToCapRatio?: number | null;
  stockPrice?: number | null;
  stockPriceChange?: number | null;
  rank?: number | null;
  total?: number | null;
  /** Set where the amount is that of the ten most traded shares. */
  topTenDate?: Date;
}

export interface ConnectInfo {
  recentDates?: ConnectRecord[] | null;
  /** By the number of trading days. */
  latest?: Partial<Record<string, ConnectRecord>> | null;
}

export interface ConnectRow extends ConnectRecord {
  /** Trading days of a window. */
  day?: number;
  isWindow?: boolean;
}

const getLatestTime = ({ latestDate, date }: ConnectRecord): number => (latestDate ?? date).getTime();

/** The last days, each followed by the windows that end with it; a week is told day by day. */
export function getConnectRows({ recentDates, latest }: ConnectInfo): ConnectRow[] {
  const { 1: newest, ...windows } = latest ?? {};
  let rows: ConnectRow[] = (recentDates ?? []).map((row) =>
    newest && row.date.getTime() === newest.date.getTime() ? { ...row, ...newest, day: 1 } : row,
  );
  if (newest && !rows.some(({ day }) => day === 1)) rows.push({ ...newest, day: 1, isWindow: true });
  for (const [count, window] of Object.entries(windows)) {
    if (!window) continue;
    const index = rows.findIndex(({ date }) => date.getTime() <= getLatestTime(window));
    const place = index < 0 ? rows.length : index + 1;
    rows = [...rows.slice(0, place), { ...window, day: Number(count), isWindow: true }, ...rows.slice(place)];
  }
  const week = latest?.['5'];
  return week ? rows.filter(({ isWindow, date }) => isWindow || date.getTime() >= getLatestTime(week)) : rows;
}
