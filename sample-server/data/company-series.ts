import { memoize, once } from 'es-toolkit';

import { countClass, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { createFlows, createTurnover } from './flows';
import type { PriceTable } from './PriceTable';
import { keepAll, keepLast } from './PriceTable';
import { createNoise, round } from './random';
import { getReports } from './reports';
import { createFinder, findLastIndex } from './series';
import { createPrice, followAdjustments, getShareDays } from './share-prices';
import { getShareholderNumbers } from './shareholder-numbers';
import type { Figures } from './statement-figures';
import { getYearFigures } from './statement-figures';

export const getCompanyTable = memoize(createCompanyTable);

function createCompanyTable(company: Company): PriceTable {
  const days = getShareDays(company);
  if (!days.length) return { ...days, columns: {} };
  const { _id, market, isEventful } = company;
  const reports = getReports(company);
  const { states } = getCapitalHistory(company);
  const findReport = createFinder(reports.map(({ publishDay }) => ({ day: publishDay })));
  const getYear = memoize((report: number) => getYearFigures(reports, report) as Figures);
  /** What the company reported for the last year, in the currency of the share. */
  const readYear = (index: number, read: (year: Figures) => number) => {
    const year = getYear(Math.max(0, findReport(days.getDay(index))));
    return read(year) * year.exchangeRate;
  };

  const getPrice = once(() => createPrice(company));
  const price = keepLast((index) => getPrice()(index));
  const getAdjustment = once(() => followAdjustments(company));
  const adjust = (index: number) => getAdjustment()(days.getDay(index));
  const capital = states.map((state) => ({ total: state.total, ...countClass(company, state) }));
  const findState = createFinder(states);
  const count = (index: number, kind: 'total' | 'all' | 'free') =>
    capital[Math.max(0, findState(days.getDay(index)))]?.[kind] ?? 0;
  const marketCap = (index: number) => Math.round(price(index) * count(index, 'total'));
  const circulating = (index: number) => count(index, 'free');
  const tradedCap = (index: number) => Math.round(price(index) * circulating(index) * 0.7);

  // One day without any trade.
  const idleIndex = isEventful && market === 'h' ? days.length - 9 : undefined;
  const ordinaryTurnover = createTurnover(`prices ${_id}`);
  const turnover = (index: number) => (index === idleIndex ? 0 : ordinaryTurnover(index));
  const volume = (index: number) => Math.round(circulating(index) * turnover(index));
  const range = createNoise(`ranges ${_id}`);
  const getHolders = once(() => getShareholderNumbers(company));
  const holders = keepLast((index) => getHolders()[findLastIndex(getHolders(), days.getDay(index))]?.total ?? 0);

  /** The market cap as a multiple of what the company reports. */
  const ratio = (read: (year: Figures) => number) => (index: number) => {
    const value = readYear(index, read);
    return value ? round(marketCap(index) / value) : null;
  };
  const change = (index: number) =>
    index ? round((price(index) * adjust(index)) / (price(index - 1) * adjust(index - 1)) - 1) : 0;
  const adjusted = (index: number) => round((price(index) * adjust(index)) / adjust(days.length - 1), 3);
  return {
    ...days,
    columns: {
      sp: price,
      spc: change,
      spa: (index) => round(Math.abs(change(index)) + 0.002 + range(index) * 0.02),
      tv: volume,
      ta: keepAll((index) => Math.round(volume(index) * price(index))),
      to_r: turnover,
      bc_rights: (index) => round(price(index) * adjust(index), 2),
      zov_fc_rights: adjusted,
      fc_rights: adjusted,
      mc: marketCap,
      mc_om: (index) => Math.round(price(index) * count(index, 'all')),
      cmc: (index) => Math.round(price(index) * circulating(index)),
      ecmc: tradedCap,
      pe_ttm: ratio(({ profit }) => profit),
      d_pe_ttm: ratio(({ deductedProfit }) => deductedProfit),
      pb: ratio(({ equity }) => equity),
      pb_wo_gw: ratio(({ equity, goodwill }) => equity - goodwill),
      ps_ttm: ratio(({ revenue }) => revenue),
      pcf_ttm: ratio(({ operatingCash }) => operatingCash),
      pev: ratio(({ equity }) => equity * 1.4),
      ev_ebit_r: ratio(({ profit }) => profit * 1.25),
      ev_ebitda_r: ratio(({ profit }) => profit * 1.6),
      ey: (index) => round(readYear(index, ({ profit }) => profit) / marketCap(index)),
      dyr: (index) => round(readYear(index, ({ dividend }) => dividend) / marketCap(index), 5) || null,
      shn: (index) => holders(index) || null,
      ecmc_psh: (index) => (holders(index) ? Math.round(tradedCap(index) / holders(index)) : null),
      ...createFlows(String(_id), market, { marketCap, price }),
    },
  };
}
