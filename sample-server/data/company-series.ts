import { memoize, once } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { getLastTradingDay, getTradingDayUpTo, getWeekdayNumber, splitDay } from './calendar';
import { getBusinessModel } from './business-models';
import { countClass, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { pickWildIndices } from './event-indices';
import { createFlows, createTurnover } from './flows';
import type { PriceTable, TradingDays } from './PriceTable';
import { getTradingDays, keepAll, keepLast } from './PriceTable';
import { createNoise, createWander, round } from './random';
import type { QuarterReport } from './reports';
import { getReports, getTrailing } from './reports';
import { createFinder, findLastIndex } from './series';
import { getShareholderNumbers } from './shareholder-numbers';

/** In the currency of the share. */
interface Fundamentals {
  profit: number;
  deductedProfit: number;
  revenue: number;
  cash: number;
  equity: number;
  goodwill: number;
  dividend: number;
}

function getFundamentals(reports: QuarterReport[], index: number): Fundamentals {
  const { equity, goodwill, exchangeRate } = reports[index] as QuarterReport;
  const sum = (field: Parameters<typeof getTrailing>[2]) => getTrailing(reports, index, field) * exchangeRate;
  return {
    profit: sum('profit'),
    deductedProfit: sum('deductedProfit'),
    revenue: sum('revenue'),
    cash: sum('operatingCash'),
    equity: equity * exchangeRate,
    goodwill: goodwill * exchangeRate,
    dividend: sum('dividend'),
  };
}

interface Step {
  day: Day;
  factor: number;
}

const readStep = (steps: Step[], day: Day): number => steps[findLastIndex(steps, day)]?.factor ?? 1;

function followSteps(steps: Step[]): (day: Day) => number {
  const find = createFinder(steps);
  return (day) => steps[find(day)]?.factor ?? 1;
}

/** How many shares one share of the first day has become, by the days of the splits. */
const getSplits = memoize((company: Company): Step[] => {
  let factor = 1;
  return getCapitalHistory(company)
    .states.filter(({ kind }) => kind === 'transfer')
    .map(({ day, total, added }) => ({ day, factor: (factor *= total / (total - added)) }));
});

export const followSplits = (company: Company): ((day: Day) => number) => followSteps(getSplits(company));

/** What investors pay for a company abroad, next to its price on the mainland. */
const FOREIGN_PRICE = 0.7;

function createForeignPart(company: Company): (index: number) => number {
  const wander = createWander(`abroad ${company._id}`);
  return (index) => FOREIGN_PRICE * Math.exp(wander(index) * 0.005);
}

/** The market takes so long to believe a report. */
const REPORT_DAYS = 60;

/** In a bad year it still expects such a part of what is usual. */
const LOWEST_HOPE = 0.7;

/** What moves all shares of an area at once, by the number of the weekday. */
const getMood = memoize((areaCode: AreaCode) => keepAll(createWander(`mood ${areaCode}`)));

/** The price of a share: what the company earns with it, at a multiple that wanders with its market and by itself. */
function createPrices(company: Company, days: TradingDays, readFundamentals: (report: number) => Fundamentals) {
  const published = getReports(company).map(({ publishDay }) => ({ day: publishDay }));
  const findReport = createFinder(published);
  const { states } = getCapitalHistory(company);
  const getSplit = followSplits(company);
  const { multiple, returnOnEquity } = getBusinessModel(company);
  const main = getMainShare(company);
  const [mood, wander] = [getMood(company.areaCode), createWander(`prices ${main._id}`)];
  const getPart = main === company ? () => 1 : createForeignPart(company);
  /** By report, for a share of the first day. */
  const earnings: number[] = [];
  const countEarnings = (report: number): number => {
    const { profit, equity } = readFundamentals(report);
    const day = published[report]?.day ?? 0;
    const shares = states[Math.max(0, findLastIndex(states, day))]?.total ?? 1;
    return (Math.max(profit, equity * returnOnEquity * LOWEST_HOPE) * getSplit(day)) / shares;
  };
  const getEarnings = (report: number): number => (earnings[report] ??= countEarnings(report));
  const getOrdinary = keepLast((index) => {
    const day = days.getDay(index);
    const report = Math.max(0, findReport(day));
    const [before, now] = [getEarnings(Math.max(0, report - 1)), getEarnings(report)];
    const believed = Math.min(1, (day - (published[report]?.day ?? day)) / REPORT_DAYS);
    const earned = before + (now - before) * believed;
    const number = getWeekdayNumber(day);
    return earned * multiple * Math.exp(mood(number) * 0.011 + wander(number) * 0.014) * getPart(index);
  });
  const getLeap = createLeaps(company, days.length, getOrdinary);
  return keepAll((index) => round((getOrdinary(index) * getLeap(index)) / getSplit(days.getDay(index)), 2) || 0.01);
}

/** The price calms down so many days after a leap. */
const LEAP_DAYS = 3;

/** How far a share stands above its ordinary price, or below it, after a day on which it moved by 7 to 9 percent. */
function createLeaps(company: Company, length: number, getPrice: (index: number) => number): (index: number) => number {
  const noise = createNoise(`leaps ${company._id}`);
  /** How many days ago the price leapt, counted from 1. */
  const getPast = once(() => {
    const past = new Uint8Array(length);
    for (const start of pickWildIndices(company, length)) {
      if (start) for (let day = 0; day < LEAP_DAYS; day++) past[start + day] = day + 1;
    }
    return past;
  });
  const getLeap = (index: number): number => {
    const past = getPast()[index];
    if (!past) return 1;
    const start = index + 1 - past;
    const change = (0.076 + noise(2 * start) * 0.012) * (noise(2 * start + 1) < 0.55 ? 1 : -1);
    const leap = (getPrice(start - 1) * getLeap(start - 1) * (1 + change)) / getPrice(start) - 1;
    return 1 + leap * (1 - (index - start) / LEAP_DAYS);
  };
  return getLeap;
}

/** What one share of the first day has become, with all that was paid on it, by the days that were without dividend. */
function getAdjustments(company: Company, days: TradingDays, getPrice: (index: number) => number): Step[] {
  const splits = getSplits(company);
  let factor = 1;
  return getCapitalHistory(company).dividends.flatMap(({ exDay, perShare, exchangeRate }) => {
    // Another market may be closed on that day.
    const index = exDay ? days.findIndex(exDay - 1) + 1 : 0;
    if (!exDay || index < 1 || index >= days.length) return [];
    const previous = getPrice(index - 1);
    const split = readStep(splits, exDay) / readStep(splits, exDay - 1);
    factor *= (previous * split) / Math.max(previous - perShare * exchangeRate, previous / 2);
    return [{ day: exDay, factor }];
  });
}

export const getCompanyTable = memoize(createCompanyTable);

function createCompanyTable(company: Company): PriceTable {
  if (company.quirk === 'no-data') return { ...getTradingDays(0, -1, company.areaCode), columns: {} };
  const { _id, market, areaCode, startDay, delistedDay, isSuspended, isEventful, quirk } = company;
  const last = getTradingDayUpTo(delistedDay ?? getLastTradingDay(areaCode) - (isSuspended ? 30 : 0), areaCode);
  const days = getTradingDays(startDay, last, areaCode);
  const reports = getReports(company);
  const published = reports.map(({ publishDay }) => ({ day: publishDay }));
  const { states } = getCapitalHistory(company);
  const fundamentals: Fundamentals[] = [];
  const readFundamentals = (report: number) => (fundamentals[report] ??= getFundamentals(reports, report));
  const findReport = createFinder(published);
  const getBasis = (index: number) => readFundamentals(Math.max(0, findReport(days.getDay(index))));

  const price = createPrices(company, days, readFundamentals);
  const getStep = once(() => followSteps(getAdjustments(company, days, price)));
  const adjust = (index: number) => getStep()(days.getDay(index));
  const capital = states.map((state) => ({ total: state.total, ...countClass(company, state) }));
  const findState = createFinder(states);
  const count = (index: number, kind: 'total' | 'all' | 'free') =>
    capital[Math.max(0, findState(days.getDay(index)))]?.[kind] ?? 0;
  const marketCap = (index: number) => Math.round(price(index) * count(index, 'total'));
  const circulating = (index: number) => count(index, 'free');
  const tradedCap = (index: number) => Math.round(price(index) * circulating(index) * 0.7);

  // One day without any trade.
  const idleDay = isEventful && market === 'h' ? getTradingDayUpTo(last - 12, areaCode) : undefined;
  const ordinaryTurnover = createTurnover(`prices ${_id}`, 0.009);
  const turnover = (index: number) => (days.getDay(index) === idleDay ? 0 : ordinaryTurnover(index));
  const volume = (index: number) => Math.round(circulating(index) * turnover(index));
  const range = createNoise(`ranges ${_id}`);
  const getHolders = once(() => getShareholderNumbers(company));
  const holders = keepLast((index) => getHolders()[findLastIndex(getHolders(), days.getDay(index))]?.total ?? 0);
  const spikeYear = quirk === 'spike' ? splitDay(last).year - 4 : undefined;
  const getSpike = (index: number) => (spikeYear && splitDay(days.getDay(index)).year === spikeYear ? 40 : 1);

  /** The market cap as a multiple of what the company reports. */
  const ratio = (read: (basis: Fundamentals, index: number) => number) => (index: number) => {
    const value = read(getBasis(index), index);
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
      pe_ttm: ratio(({ profit }, index) => profit / getSpike(index)),
      d_pe_ttm: ratio(({ deductedProfit }, index) => deductedProfit / getSpike(index)),
      pb: ratio(({ equity }) => equity),
      pb_wo_gw: ratio(({ equity, goodwill }) => equity - goodwill),
      ps_ttm: ratio(({ revenue }) => revenue),
      pcf_ttm: ratio(({ cash }) => cash),
      pev: ratio(({ equity }) => equity * 1.4),
      ev_ebit_r: ratio(({ profit }) => profit * 1.25),
      ev_ebitda_r: ratio(({ profit }) => profit * 1.6),
      ey: (index) => round(getBasis(index).profit / marketCap(index)),
      dyr: (index) => round(getBasis(index).dividend / marketCap(index), 5) || null,
      shn: (index) => holders(index) || null,
      ecmc_psh: (index) => (holders(index) ? Math.round(tradedCap(index) / holders(index)) : null),
      ...createFlows(String(_id), market, { marketCap, price }),
    },
  };
}
