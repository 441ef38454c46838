import type { BondIndex } from './bond-indices';
import { getLastTradingDay } from './calendar';
import type { Company } from './companies';
import { sumUpBonds } from './convertible-bonds';
import type { Column, PriceTable } from './PriceTable';
import { getTradingDays, keepLast } from './PriceTable';
import { createGaussian, createWander, round } from './random';

const EARLY_DAYS = 90;

/** The days of a bond index, which end with what its bonds add up to. */
export function createBondIndexTable(bondIndex: BondIndex, readSharePrice: (company: Company) => number): PriceTable {
  const table = createPrices(bondIndex);
  const scaled = Object.entries(sumUpBonds(bondIndex, readSharePrice)).map(([code, end]): [string, Column] => {
    const column = table.columns[code] as Column;
    const factor = end / Number(column(table.length - 1));
    const decimals = code.endsWith('_median') ? 4 : 0;
    const scale = (value: number | null) => (value === null ? null : round(value * factor, decimals));
    return [code, (index) => scale(column(index))];
  });
  return { ...table, columns: { ...table.columns, ...Object.fromEntries(scaled) } };
}

/** The worth of the shares that the bonds convert into drives their prices, with less force when it falls. */
function createPrices({ _id, stocksNum, startDay, areaCode }: BondIndex): PriceTable {
  const days = getTradingDays(startDay, getLastTradingDay(areaCode), areaCode);
  const bondAmount = stocksNum * 1.2e9;
  const [shares, mood] = [createWander(`shares of bonds ${_id}`), createWander(`premiums of bonds ${_id}`)];
  const trade = createGaussian(`trade ${_id}`);
  const conversion = keepLast((index) => Math.exp(shares(index) * 0.009 + 0.05));
  const premium = keepLast((index) => 0.3 + mood(index) * 0.004 - (conversion(index) - 1) * 0.2);
  const price = keepLast((index) => Math.max(0.8, conversion(index) * (1 + premium(index))));
  const points = keepLast((index) => round(price(index) * 100 * Math.exp((days.getDay(index) - startDay) * 0.0001), 2));
  // The conversion value wasn't worked out in the first months.
  const isEarly = (index: number) => days.getDay(index) < startDay + EARLY_DAYS;
  return {
    ...days,
    columns: {
      ip: points,
      ic: (index) => (index ? round(points(index) / points(index - 1) - 1, 6) : 0),
      ia: (index) => Math.round(bondAmount * price(index) * 0.03 * Math.exp(trade(index) * 0.4)),
      bt_mc: (index) => Math.round(bondAmount * price(index)),
      bt_cv: (index) => (isEarly(index) ? null : Math.round(bondAmount * conversion(index))),
      bp_median: (index) => round(price(index) * 97, 3),
      bcd_median: (index) => (isEarly(index) ? 0 : round(premium(index) * 1.1)),
    },
  };
}
