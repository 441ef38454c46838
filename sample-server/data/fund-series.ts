import { getLastWeekday, getToday, isWeekday } from './calendar';
import { createMargin } from './flows';
import type { Fund } from './funds';
import type { PriceRow } from './PriceRow';
import { createRandom, nextGaussian, round } from './random';

/** What a fund's holdings are worth: its index with a small error, or a way of its own. */
function createGrowth(fund: Fund, indexRows: PriceRow[] | undefined, random: () => number) {
  const points = new Map(indexRows?.map((row) => [row.day, row['r_cp'] ?? row['cp'] ?? row['ip'] ?? row['mc']]));
  const risk = fund.secondLevel === 'bond' ? 0.002 : 0.01;
  let last: number | null | undefined;
  return (day: number): number => {
    const point = points.get(day);
    const change = point && last ? point / last - 1 : 0;
    last = point ?? last;
    const own = indexRows ? nextGaussian(random) * 2e-4 - 2e-5 : nextGaussian(random) * risk + 2e-4;
    return 1 + change + own;
  };
}

export function createFundSeries(fund: Fund, indexRows?: PriceRow[]): PriceRow[] {
  const random = createRandom(`prices ${fund._id}`);
  const isListed = fund.exchange !== 'jj';
  const hasNetValue = fund.quirk !== 'no-net-value';
  const grow = createGrowth(fund, indexRows, random);
  const last = getLastWeekday(fund.delistedDay ?? getToday());
  let [netValue, paid, adjustment, premium, previousPrice] = [1, 0, 1, 0, 0];
  let shares = Math.round((5e7 + random() ** 3 * 2e10) / 1e4) * 1e4;
  const hasMargin = fund.flags.includes('etfFundFlag');
  const addMargin = createMargin(random);
  const rows: PriceRow[] = [];
  for (let day = fund.startDay; day <= last; day++) {
    if (!isWeekday(day)) continue;
    const isBetween = (event: { day: number }) => event.day > (rows[rows.length - 1]?.day ?? day) && event.day <= day;
    netValue *= rows.length ? grow(day) : 1;
    const grown = netValue;
    for (const { amount } of fund.dividends.filter(isBetween)) {
      netValue -= amount;
      paid += amount;
    }
    for (const { ratio } of fund.splits.filter(isBetween)) {
      netValue /= ratio;
      shares *= ratio;
    }
    adjustment *= grown / netValue;
    previousPrice *= netValue / grown;
    // On some days nobody subscribes or redeems.
    const change = random() < 0.12 ? 0 : Math.round((shares * nextGaussian(random) * 0.008) / 1e4) * 1e4;
    shares += rows.length ? change : 0;
    const nv = round(netValue);
    premium = premium * 0.6 + nextGaussian(random) * 0.0015;
    const price = round(netValue * (1 + premium), 3);
    const scale = Math.round(shares * nv);
    const volume = Math.round(shares * 0.03 * Math.exp(nextGaussian(random) * 0.5));
    const row: PriceRow = { day };
    if (hasNetValue) {
      row['nv'] = nv;
      row['tnv'] = round(netValue + paid);
      row['zov_nv_fc'] = adjustment;
      row['shares'] = shares;
      row['as'] = scale;
    }
    if (isListed) {
      row['fp'] = price;
      row['fpc'] = previousPrice ? round(price / previousPrice - 1) : 0;
      row['et_v'] = volume;
      row['et_a'] = Math.round(volume * price);
      row['et_shares'] = shares;
      row['et_as'] = scale;
      row['et_snif'] = rows.length ? Math.round(change * nv) : 0;
      if (hasNetValue) row['p_nv_pr'] = round(price / nv - 1, 5);
      if (hasMargin) addMargin(row, { marketCap: scale, price });
    }
    rows.push(row);
    previousPrice = price;
  }
  if (hasNetValue) adjustNetValues(rows, adjustment);
  return rows;
}

/** Turns the factors collected on the way into net values that end at today's. */
function adjustNetValues(rows: PriceRow[], total: number): void {
  for (const row of rows) {
    row['zov_nv_fc'] = round((Number(row['nv']) * Number(row['zov_nv_fc'])) / total, 5);
  }
}
