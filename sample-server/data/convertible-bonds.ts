import { median, sumBy } from 'es-toolkit';

import { getStockId } from '@/utils/stockId';

import type { BondIndex } from './bond-indices';
import { getToday, getTradingDayUpTo } from './calendar';
import type { Company } from './companies';
import { companies } from './companies';
import { createRandom, nextGaussian, round } from './random';

export interface ConvertibleBond {
  _id: number;
  tickerId: number;
  stockCode: string;
  name: string;
  exchange: 'sh' | 'sz';
  company: Company;
}

export const convertibleBonds: ConvertibleBond[] = companies
  .filter(({ market, delistedDay, quirk }) => market === 'a' && !delistedDay && quirk !== 'no-data')
  .slice(0, 70)
  .map((company, index) => {
    const exchange = company.exchange === 'sz' ? 'sz' : 'sh';
    const tickerId = (exchange === 'sz' ? 123001 : 113001) + index;
    return {
      _id: getStockId('cn', tickerId, 'convertible_bond') ?? 0,
      tickerId,
      stockCode: String(tickerId),
      name: `${company.shortName.charAt(0)}${company.shortName.slice(-2, -1)}转债`,
      exchange,
      company,
    };
  });

export const toBondSummary = ({ company, ...bond }: ConvertibleBond) => ({
  ...bond,
  stockType: 'convertible_bond',
  shortName: bond.name,
  areaCode: 'cn',
  market: 'a',
  currency: company.currency,
});

export const getBonds = ({ stocksNum }: BondIndex): ConvertibleBond[] => convertibleBonds.slice(0, stocksNum);

const WINDOWS = ['m1', 'm3', 'm6', 'y1', 'y2'];

/** Bonds of each company, of 100 yuan. */
const ISSUED = 1.2e7;

/** A bond by the price of its share today; what was converted grows with the time looked back on. */
export function getBondMetrics({ _id }: ConvertibleBond, sharePrice: number) {
  const random = createRandom(`bond ${_id}`);
  const conversionPrice = round((sharePrice / (70 + random() * 60)) * 100, 2);
  const value = round((sharePrice / conversionPrice) * 100, 2);
  const premium = round(0.05 + random() * 0.5);
  const converted = WINDOWS.map((_, index) => Math.round((index + 1) ** 2 * random() * 2e4));
  const sums = converted.map((_, index) => converted.slice(0, index + 1).reduce((sum, count) => sum + count, 0));
  const price = round(value * (1 + premium), 3);
  return {
    cbCldDay: getTradingDayUpTo(getToday() - Math.floor(random() * 90)),
    cb_p: price,
    cb_p_cr: round(nextGaussian(random) * 0.012),
    // A low price and a low premium, in one figure.
    cb_dl: round(price + premium * 100, 2),
    cb_cd: premium,
    cb_cp: conversionPrice,
    cb_cv: value,
    ...Object.fromEntries(
      WINDOWS.flatMap((window, index) => [
        [`cb_cnc_${window}`, sums[index] ?? 0],
        [`cb_cnc_r_${window}`, round((sums[index] ?? 0) / ISSUED, 6)],
      ]),
    ),
  };
}

/** What the bonds of an index add up to today, by the codes of its days. */
export function sumUpBonds(bondIndex: BondIndex, readSharePrice: (company: Company) => number) {
  const bonds = getBonds(bondIndex).map((bond) => getBondMetrics(bond, readSharePrice(bond.company)));
  const add = (code: 'cb_p' | 'cb_cv') => Math.round(sumBy(bonds, (bond) => bond[code] * ISSUED));
  return {
    bt_mc: add('cb_p'),
    bt_cv: add('cb_cv'),
    bp_median: round(median(bonds.map(({ cb_p }) => cb_p)), 3),
    bcd_median: round(median(bonds.map(({ cb_cd }) => cb_cd))),
  };
}
