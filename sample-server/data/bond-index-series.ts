import type { BondIndex } from './bond-indices';
import { getLastWeekday, getToday, isWeekday } from './calendar';
import type { PriceRow } from './PriceRow';
import { createRandom, nextGaussian, round } from './random';

/** The worth of the shares that the bonds convert into drives their prices, with less force when it falls. */
export function createBondIndexSeries(bondIndex: BondIndex): PriceRow[] {
  const random = createRandom(`prices ${bondIndex._id}`);
  const bondAmount = bondIndex.stocksNum * 1.2e9;
  let conversion = 0.9;
  let premium = 0.28;
  let previous = 0;
  const rows: PriceRow[] = [];
  const last = getLastWeekday(getToday());
  for (let day = bondIndex.startDay; day <= last; day++) {
    if (!isWeekday(day)) continue;
    conversion *= Math.exp(nextGaussian(random) * 0.009 + 0.0001 - Math.log(conversion) * 0.0012);
    premium += nextGaussian(random) * 0.006 + (0.3 - premium) * 0.01 - (conversion - 1) * 0.002;
    const price = Math.max(0.8, conversion * (1 + premium));
    const ip = round(price * 100 * Math.exp((day - bondIndex.startDay) * 0.0001), 2);
    // The conversion value wasn't worked out in the first months.
    const isEarly = day < bondIndex.startDay + 90;
    rows.push({
      day,
      ip,
      ic: previous ? round(ip / previous - 1, 6) : 0,
      ia: Math.round(bondAmount * price * 0.03 * Math.exp(nextGaussian(random) * 0.4)),
      bt_mc: Math.round(bondAmount * price),
      bt_cv: isEarly ? null : Math.round(bondAmount * conversion),
      bp_median: round(price * 97, 3),
      bcd_median: isEarly ? 0 : round(premium * 1.1),
    });
    previous = ip;
  }
  return rows;
}
