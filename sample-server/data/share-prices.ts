import { memoize, sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from './calendar';
import { getLastTradingDay, getWeekdayNumber } from './calendar';
import { getBusinessModel } from './business-models';
import { countShares, getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { pickWildIndices } from './event-indices';
import type { TradingDays } from './PriceTable';
import { getTradingDays, keepAll } from './PriceTable';
import { createNoise, createWander, round } from './random';
import type { QuarterReport } from './reports';
import { getReports, getYear } from './reports';
import { createFinder } from './series';

interface Step {
  day: Day;
  factor: number;
}

/** Reads a factor that stays the same from one step to the next. */
function followSteps(steps: Step[]): (day: Day) => number {
  const find = createFinder(steps);
  return (day) => steps[find(day)]?.factor ?? 1;
}

/** Reads how many shares one share of the first day has become. */
export function followSplits(company: Company): (day: Day) => number {
  let factor = 1;
  return followSteps(
    getCapitalHistory(company)
      .states.filter(({ kind }) => kind === 'transfer')
      .map(({ day, total, added }) => ({ day, factor: (factor *= total / (total - added)) })),
  );
}

/** What investors pay for a company abroad, next to its price on the mainland. */
const FOREIGN_PRICE = 0.7;

/** The market takes so long to believe a report. */
const REPORT_DAYS = 60;

/** In a bad year it still expects such a part of what is usual. */
const LOWEST_HOPE = 0.7;

/** What moves all shares of an area at once, by the number of the weekday. */
const getMood = memoize((areaCode: AreaCode) => keepAll(createWander(`mood ${areaCode}`)));

/** The days on which a share was traded. */
export const getShareDays = memoize(({ quirk, areaCode, startDay, delistedDay, isSuspended }: Company): TradingDays => {
  if (quirk === 'no-data') return getTradingDays(0, -1, areaCode);
  return getTradingDays(startDay, delistedDay ?? getLastTradingDay(areaCode) - (isSuspended ? 30 : 0), areaCode);
});

/**
 * What a share of the first day is worth on each trading day, with the new shares that came of it: what the company earns
 * with it, at a multiple that wanders with its market and by itself.
 */
export const getWorths = memoize((company: Company): Float64Array => {
  const days = getShareDays(company);
  const reports = getReports(company);
  const { multiple, returnOnEquity } = getBusinessModel(company);
  const main = getMainShare(company);
  const [mood, wander] = [getMood(company.areaCode), createWander(`prices ${main._id}`)];
  const wanderAbroad = main === company ? undefined : createWander(`abroad ${company._id}`);
  const getSplit = followSplits(company);
  const getEarnings = (report: number): number => {
    const { equity, exchangeRate, publishDay } = reports[report] as QuarterReport;
    const profit = sumBy(getYear(reports, report), (quarter) => quarter.profit);
    const earned = Math.max(profit, equity * returnOnEquity * LOWEST_HOPE) * exchangeRate;
    return (earned * getSplit(publishDay)) / countShares(company, publishDay);
  };
  const worths = new Float64Array(days.length);
  let report = 0;
  let [before, now] = [getEarnings(0), getEarnings(0)];
  for (let index = 0; index < days.length; index++) {
    const day = days.getDay(index);
    while ((reports[report + 1]?.publishDay ?? Infinity) <= day) [before, now] = [now, getEarnings(++report)];
    const believed = Math.min(1, (day - (reports[report]?.publishDay ?? day)) / REPORT_DAYS);
    const number = getWeekdayNumber(day);
    const abroad = wanderAbroad ? FOREIGN_PRICE * Math.exp(wanderAbroad(index) * 0.005) : 1;
    worths[index] =
      (before + (now - before) * believed) *
      multiple *
      Math.exp(mood(number) * 0.011 + wander(number) * 0.014) *
      abroad;
  }
  addLeaps(company, worths);
  return worths;
});

/** Reads the price of a share on a trading day. */
export function createPrice(company: Company): (index: number) => number {
  const [worths, { getDay }, getSplit] = [getWorths(company), getShareDays(company), followSplits(company)];
  return (index) => round(Number(worths[index]) / getSplit(getDay(index)), 2) || 0.01;
}

/** The price calms down so many days after a leap. */
const LEAP_DAYS = 3;

/** On some days a share moves by 7 to 9 percent. */
function addLeaps(company: Company, worths: Float64Array): void {
  const noise = createNoise(`leaps ${company._id}`);
  const ordinary = worths.slice();
  for (const start of pickWildIndices(company, worths.length)) {
    const change = (0.076 + noise(2 * start) * 0.012) * (noise(2 * start + 1) < 0.55 ? 1 : -1);
    const leap = start && (Number(worths[start - 1]) * (1 + change)) / Number(ordinary[start]) - 1;
    for (let day = 0; day < LEAP_DAYS; day++) {
      worths[start + day] = Number(ordinary[start + day]) * (1 + leap * (1 - day / LEAP_DAYS));
    }
  }
}

/** Reads what one share of the first day has become, with all that was paid on it. */
export function followAdjustments(company: Company): (day: Day) => number {
  const [days, getPrice] = [getShareDays(company), createPrice(company)];
  const getSplit = followSplits(company);
  let factor = 1;
  const steps = getCapitalHistory(company).dividends.flatMap(({ exDay, perShare, exchangeRate }) => {
    // Another market may be closed on that day.
    const index = exDay ? days.findIndex(exDay - 1) + 1 : 0;
    if (!exDay || index < 1 || index >= days.length) return [];
    const previous = getPrice(index - 1);
    const split = getSplit(exDay) / getSplit(exDay - 1);
    factor *= (previous * split) / Math.max(previous - perShare * exchangeRate, previous / 2);
    return [{ day: exDay, factor }];
  });
  return followSteps(steps);
}
